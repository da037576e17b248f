import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';

import { authStore } from '@/account/signIn/AuthStore';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, Heading, Typography } from '@/core/theme';
import { _navigation } from '@/ui/_navigation';
import AuthFooterComponent from '@/ui/AuthFooterComponent';
import CustomerServiceComponent from '@/ui/CustomerServiceComponent';
import { RoadScreen } from '@/ui/pages/RoadScreen';
import { Logo } from '@/ui/pictures/Logo';

import { RadioRow } from '../RadioRow';
import { RecoveryMethod, sendRecoveryCode } from './recovery';

/** How the recovery code reaches the member. */
export default observer(function ChooseForgotPassSendMethodScreen() {
  const styles = useStyles();
  const isFocused = useIsFocused();
  const [chosen, setChosen] = useState<RecoveryMethod>();
  const { email, phoneNumber, sendResetCodeLoading: isLoading } = authStore.recovery;
  const methods = [
    ...(phoneNumber ? [RecoveryMethod.SMS] : []),
    ...(email ? [RecoveryMethod.EMAIL] : []),
  ];
  const method = chosen ?? methods[0];

  const send = async () => {
    const isStillHere = navigationStore.rememberPlace();
    // After a refused text message the code screen opens all the same: it can ask for another one.
    const isSent = await sendRecoveryCode(method).then(
      () => true,
      () => false,
    );
    if (isSent && isStillHere()) _navigation('SMSForgotPassVerification', method, false);
  };

  if (methods.length === 0) {
    return (
      <RoadScreen leaveTo="forgotpassword">
        <Logo />
        <Typography textAlign="center">{translate('FORGOT_PASS_NO_CONTACT')}</Typography>
        <View style={styles.service}>
          <CustomerServiceComponent />
        </View>
      </RoadScreen>
    );
  }
  return (
    <RoadScreen leaveTo="forgotpassword">
      <Logo />
      <Heading textAlign="start" style={styles.title}>
        {translate('FORGOT_PASS_CONFIRMATION_CODE')}
      </Heading>
      <View accessibilityRole="radiogroup" style={styles.methods}>
        {methods.map(each => (
          <RadioRow
            key={each}
            text={each === RecoveryMethod.SMS ? translate('FORGOT_PASS_PHONE_NUMBER') : email}
            isSelected={each === method}
            onPress={() => setChosen(each)}
          />
        ))}
      </View>
      <AuthFooterComponent
        btnText={translate('NEXT')}
        isDisabled={method === undefined || !isFocused || isLoading}
        isLoading={isLoading}
        onPress={send}
      />
    </RoadScreen>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  title: { marginBottom: spacing(3) },
  methods: { gap: spacing(1.5) },
  service: { flexDirection: 'row', justifyContent: 'center', marginTop: spacing(3) },
}));
