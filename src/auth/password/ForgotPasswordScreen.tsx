import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { authStore } from '@/account/signIn/AuthStore';
import { Countries } from '@/core/enums';
import { useCountry } from '@/core/hooks';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import AuthFooterComponent from '@/ui/AuthFooterComponent';
import { parseArabic } from '@/ui/fields/parseArabic';
import { TextField } from '@/ui/fields/TextField';
import { RoadScreen } from '@/ui/pages/RoadScreen';

import { MembershipFields, useMembershipNumbers } from '../MembershipFields';

/** Recovery begins with whose password is forgotten. */
export default observer(function ForgotPasswordScreen() {
  const { country } = useCountry();
  const styles = useStyles();
  const isFocused = useIsFocused();
  const numbers = useMembershipNumbers();
  const [email, setEmail] = useState('');
  const isKenya = country === Countries.KENYA;
  const isLoading =
    authStore.recovery.selectResetMethodLaoding || authStore.recovery.kenyaChangePasswordLaoding;
  const canSubmit = numbers.isComplete && (!isKenya || email !== '') && isFocused && !isLoading;

  const submit = () => {
    if (!canSubmit) return;
    Keyboard.dismiss();
    const { membershipId, sequenceNumber } = numbers;
    const lookup = isKenya
      ? authStore.recovery.kenyaSendOtp({
          membershipId: `${membershipId}_${sequenceNumber}`,
          email,
        })
      : authStore.recovery.selectResetPasswordMethod({ membershipId, sequenceNumber });
    lookup.catch(() => {});
  };

  return (
    <RoadScreen title={translate('CHANGE_PASSWORD')} leaveTo="login">
      <MembershipFields
        numbers={numbers}
        membershipPlaceholder="LOGIN_MEMBERSHIP_PLACEHOLDER"
        sequencePlaceholder="LOGIN_SEQUENCE_PLACEHOLDER"
        autoFocus
        onSubmit={submit}
      />
      {isKenya && (
        <TextField
          kind="email"
          label={translate('EMAIL')}
          placeholder={translate('EMAIL')}
          value={email}
          selectTextOnFocus
          style={styles.email}
          onChangeText={text => setEmail(parseArabic(text))}
          onSubmitEditing={submit}
        />
      )}
      <AuthFooterComponent
        btnText={translate('CHANGE_PASSWORD')}
        isDisabled={!canSubmit}
        isLoading={isLoading}
        onPress={submit}
      />
    </RoadScreen>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  email: { marginTop: spacing(1.5) },
}));
