import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { authStore } from '@/account/signIn/AuthStore';
import { ScreenNames } from '@/core/analytics';
import { showError } from '@/core/banner';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Typography } from '@/core/theme';
import CodeConfirmationField from '@/ui/fields/CodeConfirmationField';
import { useCodeCheck } from '@/ui/fields/useCodeCheck';
import { FormScreen } from '@/ui/pages/FormScreen';
import { Logo } from '@/ui/pictures/Logo';
import CancelModal from '@/ui/sheets/CancelModal';

import { CustomerServiceLine } from '../CustomerServiceLine';
import { sendRecoveryCode } from './recovery';

/** The code that lets a member choose a new password. */
export default observer(function SmsForgotPassVerificationScreen() {
  const { id: method } = useRouteParams('SMSForgotPassVerification');
  const [isLeaving, setIsLeaving] = useState(false);
  const isVerifying = authStore.recovery.verifyResetCodeLoading;

  const isRight = async (verificationCode: string) => {
    const answer = await authStore.recovery.verifyResetPasswordCode({ verificationCode });
    if (answer.error) showError(answer.message);
    return !answer.error;
  };
  // The code has done its work: nobody goes back to its screen.
  const { status, check } = useCodeCheck(isRight, () => navigationStore.replace('resetPassword'));

  return (
    <FormScreen
      onBack={() => setIsLeaving(true)}
      overlay={<CancelModal modalVisible={isLeaving} onClose={() => setIsLeaving(false)} />}
    >
      <Logo />
      <Typography textAlign="center" style={{ marginBottom: 16 }}>
        {translate('ENTER_CODE')}
      </Typography>
      <CodeConfirmationField
        verificationHandler={check}
        resendHandler={() => sendRecoveryCode(method).catch(() => {})}
        isVerifying={isVerifying}
        verificationStatus={status}
        phoneNumber=""
      >
        <CustomerServiceLine source={ScreenNames.forgot_Password_Screen} />
      </CodeConfirmationField>
    </FormScreen>
  );
});
