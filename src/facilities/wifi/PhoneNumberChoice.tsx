import { View } from 'react-native';

import { PhoneNumberField } from '@/account/phoneNumber/PhoneNumberField';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

import { PhoneNumberMethod } from './PhoneNumberMethod';
import { CALLING_CODE, PhoneNumberType } from './phoneNumbers';

const METHODS = [
  [PhoneNumberType.MY_NUMBER, 'WIFI_SERVICES_MY_NUMBER'],
  [PhoneNumberType.OTHER_NUMBER, 'WIFI_SERVICES_ANOTHER_NUMBER'],
] as const;

interface PhoneNumberChoiceProps {
  method: PhoneNumberType | undefined;
  setMethod(method: PhoneNumberType): void;
  /** The typed one. */
  number: string;
  setNumber(number: string): void;
}

/** Whose phone an internet package is about: the member's own, or another whose number is typed. */
export function PhoneNumberChoice({
  method,
  setMethod,
  number,
  setNumber,
}: PhoneNumberChoiceProps) {
  const styles = useStyles();
  return (
    <>
      <Typography accessibilityRole="header" style={styles.title}>
        {translate('WIFI_CHOOSE_PHONE_NUMBER_TITLE')}
      </Typography>
      <View accessibilityRole="radiogroup" style={styles.methods}>
        {METHODS.map(([type, text], index) => (
          <PhoneNumberMethod
            key={type}
            index={index}
            text={translate(text)}
            selected={method === type}
            setSelectedMethod={setMethod}
          />
        ))}
      </View>
      {method === PhoneNumberType.OTHER_NUMBER && (
        <>
          <Typography variant="subtitle2">{translate('WIFI_BILL_PHONE_NUMBER')}</Typography>
          <PhoneNumberField
            country="EG"
            callingCode={CALLING_CODE}
            value={number}
            onChangeText={setNumber}
            placeholder={translate('REGISTRATION_PHONE_PLACEHOLDER')}
            selectTextOnFocus
          />
        </>
      )}
    </>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  title: { fontWeight: '700' },
  methods: {
    overflow: 'hidden',
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
}));
