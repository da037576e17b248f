import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { showError } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { TextField } from '@/ui/fields/TextField';
import { ContactsModal } from '@/ui/sheets/ContactsModal';
import { readVisitorContacts, type VisitorContact } from '@/ui/sheets/visitorContacts';

import { PHONENUMBER_REGEX, withoutEgyptsCode } from '../phoneNumber/phoneNumbers';
import { isNumberInUse } from './familyNumbers';
import { memberDataStore, type MemberView } from './MemberDataStore';
import { MemberName } from './MemberName';

interface MemberNumberFormProps {
  member: MemberView;
  onCancel(): void;
  onSaved(): void;
}

/** Sets the mobile number of a member who has no account yet. */
export const MemberNumberForm = observer(function MemberNumberForm({
  member,
  onCancel,
  onSaved,
}: MemberNumberFormProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const [number, setNumber] = useState('');
  const [contacts, setContacts] = useState<VisitorContact[]>();
  const isValid = PHONENUMBER_REGEX.test(number);

  const openContacts = async () => setContacts(await readVisitorContacts());

  const save = async () => {
    if (isNumberInUse(number)) {
      showError(translate('MEMBER_DATA_UPDATE_PHONE_NUMBER_IN_USED'));
      return;
    }
    const { membershipNumber, objectId } = member;
    await memberDataStore.updatetMemberData({ membershipNumber, mobileNumber: number, objectId });
    onSaved();
  };

  return (
    <>
      <ExtendedSVG
        svgFile={images.shared.forceUpdateIcon}
        color={palette.primary.value}
        width={80}
        height={80}
      />
      <Typography textAlign="center">
        {translate('MEMBER_DATA_UPDATE_CONFIRMATION_TEXT_1')}{' '}
        <Typography color="error" style={styles.name}>
          <MemberName member={member} />
        </Typography>
      </Typography>
      <View style={styles.row}>
        <TextField
          label={translate('MEMBER_DATA_UPDATE_PHONE')}
          kind="phone"
          value={number}
          error={number && !isValid ? '' : undefined}
          style={styles.fill}
          onChangeText={setNumber}
        />
        <ExtendedSVG
          svgFile={images.shared.contactButtonIcon}
          color={palette.primary.value}
          accessibilityLabel={translate('CHOOSE_FROM_CONTACTS')}
          onPress={() => openContacts().catch(() => {})}
        />
      </View>
      <View style={[styles.row, styles.buttons]}>
        <Button variant="outlined" size="block" style={styles.fill} onPress={onCancel}>
          {translate('CANCEL')}
        </Button>
        <Button
          size="block"
          style={styles.fill}
          disabled={!isValid}
          isLoading={memberDataStore.patchMemberDataState === LoadingState.LOADING}
          onPress={() => save().catch(() => {})}
        >
          {translate('SAVE')}
        </Button>
      </View>
      <ContactsModal
        contactsVisible={contacts !== undefined}
        contacts={contacts ?? []}
        closeContactsModal={() => setContacts(undefined)}
        onSelectContact={({ visitorMobileNumber }) => {
          setContacts(undefined);
          setNumber(withoutEgyptsCode(visitorMobileNumber));
        }}
      />
    </>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  name: { fontWeight: '700' },
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  fill: { flex: 1 },
  buttons: { marginTop: 'auto' },
}));
