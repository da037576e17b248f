import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { isValidPhoneNumber } from '@/account/phoneValidity';
import { memberStore } from '@/account/stores/MemberStore';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { TextField } from '@/ui/TextField';

import { wheelStore } from './WheelStore';

enum PhoneNumberType {
  MY_NUMBER = 'My Number',
  OTHER_NUMBER = 'Other Number',
}

const KINDS = [
  { kind: PhoneNumberType.MY_NUMBER, text: 'WIFI_SERVICES_MY_NUMBER' },
  { kind: PhoneNumberType.OTHER_NUMBER, text: 'WIFI_SERVICES_ANOTHER_NUMBER' },
];

/** Takes the phone number that gets the wifi package. */
export const PhoneNumberComponent = observer(function PhoneNumberComponent() {
  const styles = useStyles();
  const [chosen, setChosen] = useState<PhoneNumberType>();
  const [number, setNumber] = useState('');
  const isOther = chosen === PhoneNumberType.OTHER_NUMBER;
  // The country's code serves the check only.
  const isComplete = isOther ? isValidPhoneNumber(`+2${number}`, 'EG') : chosen !== undefined;

  const redeem = async () => {
    const isStillHere = navigationStore.rememberPlace();
    const phoneNumber = isOther ? number : memberStore.user?.phoneNumber;
    try {
      await wheelStore.redeemWifi(wheelStore.eventId ?? '', phoneNumber);
      if (isStillHere()) navigationStore.openRoute('wifiTutorialScreen');
    } catch {
      if (isStillHere()) navigationStore.resetTo('main');
    }
  };

  return (
    <View style={styles.form}>
      <Typography accessibilityRole="header" variant="subtitle2Bold">
        {translate('WIFI_CHOOSE_PHONE_NUMBER_TITLE')}
      </Typography>
      <View accessibilityRole="radiogroup" style={styles.kinds}>
        {KINDS.map(({ kind, text }) => (
          <TouchableOpacity
            key={kind}
            accessibilityRole="radio"
            aria-checked={chosen === kind}
            style={[styles.kind, chosen === kind && styles.chosen]}
            onPress={() => setChosen(kind)}
          >
            <Typography>{translate(text)}</Typography>
          </TouchableOpacity>
        ))}
      </View>
      {isOther && (
        <TextField
          label={translate('NEW_PHONE')}
          placeholder={translate('REGISTRATION_PHONE_PLACEHOLDER')}
          kind="phone"
          prefix="+2"
          value={number}
          onChangeText={setNumber}
        />
      )}
      <Button
        size="block"
        disabled={!isComplete}
        isLoading={wheelStore.isLoadingWifiRedeem}
        onPress={redeem}
      >
        {translate('WIFI_SUBSCRIBE_BUTTON')}
      </Button>
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  form: { alignSelf: 'stretch', gap: spacing(2) },
  kinds: { gap: spacing(1) },
  kind: {
    padding: spacing(2),
    borderWidth: 1,
    borderColor: palette.others.outlineMain,
    borderRadius: spacing(1.5),
  },
  chosen: { borderWidth: 2, borderColor: palette.primary.value },
}));
