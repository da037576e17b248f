import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { authStore } from '@/account/stores/AuthStore';
import { ScreenNames } from '@/core/analytics';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Typography } from '@/core/theme';
import CancelModal from '@/ui/CancelModal';
import CodeConfirmationField from '@/ui/CodeConfirmationField';
import { FormScreen } from '@/ui/FormScreen';
import { Logo } from '@/ui/Logo';
import { VerificationStatus } from '@/ui/VerificationStatus';

import { CustomerServiceLine } from '../components/CustomerServiceLine';
import { sendRecoveryCode } from '../recovery';

/** The code that lets a member choose a new password. */
export default observer(function SmsForgotPassVerificationScreen() {
  const { id: method } = useRouteParams('SMSForgotPassVerification');
  const [status, setStatus] = useState(VerificationStatus.NONE);
  const [isLeaving, setIsLeaving] = useState(false);
  const isVerifying = authStore.verifyResetCodeLoading;

  const check = async (verificationCode: string) => {
    if (isVerifying) return;
    const isStillHere = navigationStore.rememberPlace();
    try {
      const { error } = await authStore.verifyResetPasswordCode({ verificationCode });
      if (error) return;
      setStatus(VerificationStatus.SUCCESS);
      // The code is used up: nobody goes back to its screen.
      if (isStillHere()) navigationStore.replace('resetPassword');
    } catch {
      setStatus(VerificationStatus.FAILURE);
    }
  };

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
