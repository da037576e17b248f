import { observer } from 'mobx-react-lite';

import { authStore } from '@/account/signIn/AuthStore';
import { ScreenNames } from '@/core/analytics';
import { useCountry } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Typography } from '@/core/theme';
import CodeConfirmationField from '@/ui/fields/CodeConfirmationField';
import { useCodeCheck } from '@/ui/fields/useCodeCheck';
import { RoadScreen } from '@/ui/pages/RoadScreen';
import { Logo } from '@/ui/pictures/Logo';

import { CustomerServiceLine } from '../CustomerServiceLine';
import { checkCode, codePhone, resendCode } from './registration';

/** The code that proves whose phone it is. */
export default observer(function SmsVerificationScreen() {
  const { country } = useCountry();
  const isVerifying = authStore.registration.codeVerificationLoading;
  const isSending =
    authStore.registration.phoneNumberSelectionLoading ||
    authStore.registration.newPhoneNumberLoading;

  const isRight = async (code: string) => {
    await checkCode(code, country);
    return authStore.registration.isValidCode;
  };
  // The code has done its work: nobody goes back to its screen.
  const { status, check } = useCodeCheck(isRight, () => navigationStore.replace('register'));
  const verify = (code: string) => {
    // A message may come late, while another one is asked for.
    if (!isSending) void check(code);
  };

  return (
    <RoadScreen leaveTo="welcomeScreen">
      <Logo />
      <Typography textAlign="center" style={{ marginBottom: 16 }}>
        {translate('ENTER_CODE')}
      </Typography>
      <CodeConfirmationField
        verificationHandler={verify}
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
