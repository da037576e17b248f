import { TouchableOpacity, View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { CountryFlagComponent } from '@/ui/fields/CountryFlagComponent';
import { TextField, type TextFieldProps } from '@/ui/fields/TextField';

interface PhoneNumberFieldProps extends Omit<TextFieldProps, 'kind' | 'label'> {
  /** That of a new number by default. */
  label?: string;
  /** A two-letter code; without it the box shows no flag. */
  country?: string;
  callingCode: string;
  /** Opens the choice of countries, where there is one. */
  onCountryPress?(): void;
}

/** Autofill and copied numbers bring the calling code along, which stands before the field already. */
function withoutCode(text: string, callingCode: string): string {
  const compact = text.replace(/[\s-]/g, '');
  return compact.startsWith(callingCode) ? compact.slice(callingCode.length) : text;
}

/** A phone number, behind the calling code of its country. */
export function PhoneNumberField({
  country,
  callingCode,
  onCountryPress,
  label = translate('NEW_PHONE'),
  onChangeText,
  ...field
}: PhoneNumberFieldProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole={onCountryPress ? 'button' : undefined}
        accessibilityLabel={onCountryPress && `${translate('CHOOSE_COUNTRY')}, ${callingCode}`}
        disabled={!onCountryPress}
        style={styles.country}
        onPress={onCountryPress}
      >
        {country && <CountryFlagComponent country={country} />}
        <Typography style={styles.code}>{callingCode}</Typography>
      </TouchableOpacity>
      <TextField
        {...field}
        kind="phone"
        label={label}
        style={styles.field}
        onChangeText={text => onChangeText(withoutCode(text, callingCode))}
      />
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing(1) },
  country: {
    minHeight: spacing(7.75),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
    borderWidth: 1,
    borderColor: palette.others.outline,
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  // The plus sign stays in front in Arabic too.
  code: { writingDirection: 'ltr' },
  field: { flex: 1 },
}));
