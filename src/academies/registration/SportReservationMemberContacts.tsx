import { View } from 'react-native';

import { images } from '@/assets/images';
import type { Id } from '@/core/ids';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Spinner, Typography, useTheme } from '@/core/theme';
import type { PickerOption } from '@/ui/fields/CustomPickerComponent';
import { SelectField } from '@/ui/fields/SelectField';
import { TextField } from '@/ui/fields/TextField';

import type { ResponsibleContact } from './SportRegistrationStore';

interface MemberContactsProps {
  contact: ResponsibleContact;
  relationShipsList: PickerOption<Id>[];
  /** The relationships are on their way. */
  isLoading: boolean;
  /** Asks for them again, when they could not be loaded. */
  retry(): unknown;
  onChange(change: Partial<ResponsibleContact>): void;
  deleteAvailable: boolean;
  deletePress(): void;
}

/** One of the people whom the club calls about the player. */
export function SportReservationMemberContacts({
  contact: { name, mobile, relationId },
  relationShipsList,
  isLoading,
  retry,
  onChange,
  deleteAvailable,
  deletePress,
}: MemberContactsProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <Typography variant="subtitle1" style={styles.title}>
          {`${translate('SRS_RESPONSABLES')}: `}
        </Typography>
        {deleteAvailable && (
          <ExtendedSVG
            svgFile={images.checkout.deleteItem}
            color={palette.error.value}
            width={24}
            height={24}
            accessibilityLabel={translate('REMOVE_CONTACT')}
            onPress={deletePress}
          />
        )}
      </View>
      <TextField
        label={translate('NAME')}
        kind="name"
        value={name}
        onChangeText={text => onChange({ name: text })}
      />
      {isLoading ? (
        <Spinner color={palette.primary.value} style={styles.waiting} />
      ) : relationShipsList.length === 0 ? (
        <>
          <Typography variant="caption" color="onSurfaceMediumEmphasis">
            {translate('RELATIONSHIP')}
          </Typography>
          <Button variant="outlined" size="block" onPress={retry}>
            {translate('TRY_AGAIN')}
          </Button>
        </>
      ) : (
        <SelectField
          label={translate('RELATIONSHIP')}
          options={relationShipsList}
          value={relationId}
          onChange={id => onChange({ relationId: id })}
        />
      )}
      <TextField
        label={translate('MOBILE_NUMBER')}
        kind="number"
        selectTextOnFocus
        value={mobile}
        onChangeText={text => {
          if (/^\d{0,11}$/.test(text)) onChange({ mobile: text });
        }}
      />
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    gap: spacing(1.5),
    padding: spacing(2),
    borderWidth: 1,
    borderColor: palette.others.outline,
    borderRadius: spacing(1.5),
  },
  heading: { minHeight: 32, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  waiting: { height: spacing(7.5) },
}));
