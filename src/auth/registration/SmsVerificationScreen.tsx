import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { authStore } from '@/account/signIn/AuthStore';
import { ScreenNames } from '@/core/analytics';
import { useCountry } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Typography } from '@/core/theme';
import CodeConfirmationField from '@/ui/fields/CodeConfirmationField';
import { VerificationStatus } from '@/ui/fields/VerificationStatus';
import { useGoOn } from '@/ui/hooks';
import { RoadScreen } from '@/ui/pages/RoadScreen';
import { Logo } from '@/ui/pictures/Logo';

import { CustomerServiceLine } from '../CustomerServiceLine';
import { checkCode, codePhone, resendCode } from './registration';

/** The code that proves whose phone it is. */
export default observer(function SmsVerificationScreen() {
  const { country } = useCountry();
  const [status, setStatus] = useState(VerificationStatus.NONE);
  const isVerifying = authStore.registration.codeVerificationLoading;
  const isSending =
    authStore.registration.phoneNumberSelectionLoading ||
    authStore.registration.newPhoneNumberLoading;

  const check = async (code: string) => {
    // A message may come late: after its code was accepted, or while another one is asked for.
    if (isVerifying || isSending || status === VerificationStatus.SUCCESS) return;
    // Without an answer nobody knows whether the code is right.
    setStatus(VerificationStatus.NONE);
    await checkCode(code, country);
    const { isValidCode } = authStore.registration;
    setStatus(isValidCode ? VerificationStatus.SUCCESS : VerificationStatus.FAILURE);
  };

  // The code has done its work: nobody goes back to its screen.
  useGoOn(status, () => navigationStore.replace('register'));

  return (
    <RoadScreen leaveTo="welcomeScreen">
      <Logo />
      <Typography textAlign="center" style={{ marginBottom: 16 }}>
        {translate('ENTER_CODE')}
      </Typography>
      <CodeConfirmationField
        verificationHandler={code => check(code).catch(() => {})}
        resendHandler={() => resendCode().catch(() => {})}
        isVerifying={isVerifying}
        isVerificationAllowed={!isSending}
        verificationStatus={status}
        phoneNumber={codePhone()}
      >
        <CustomerServiceLine source={ScreenNames.forgot_Password_Screen} />
      </CodeConfirmationField>
    </RoadScreen>
  );
});
