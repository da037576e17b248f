import { observer } from 'mobx-react-lite';

import { NotificationBannerTypes, notificationBannerStore, showError } from '@/core/banner';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Typography } from '@/core/theme';
import CodeConfirmationField from '@/ui/fields/CodeConfirmationField';
import { useCodeCheck } from '@/ui/fields/useCodeCheck';
import { RoadScreen } from '@/ui/pages/RoadScreen';
import { Logo } from '@/ui/pictures/Logo';

import { memberStore } from '../member/MemberStore';

/** Takes the code that went to the new phone number, which completes the change. */
const VerifyNumberSmsScreen = observer(function VerifyNumberSmsScreen() {
  const { newPhoneNumber } = useRouteParams('verifyNumber');

  const resend = async () => {
    const answer = await memberStore.services.verifyPhoneNumber({ newPhoneNumber });
    if (answer?.error) showError(answer.message);
  };

  const change = async (code: string) => {
    const request = { newPhoneNumber, code: Number(code) };
    const answer = await memberStore.services.updatePhoneNumber(request);
    if (!answer || answer.error) {
      showError(answer?.message);
      return false;
    }
    memberStore.keepChanges({ phoneNumber: newPhoneNumber });
    memberStore.getCurrentUser().catch(() => {});
    notificationBannerStore.push({
      type: NotificationBannerTypes.SUCCESS,
      title: translate('SUCCESS'),
      text: answer.message,
    });
    return true;
  };

  const { status, check } = useCodeCheck(change, () =>
    navigationStore.endRoad(['validateNumber', 'verifyNumber'], 'successedScreen', {
      buttonText: translate('BACK_TO_PROFILE'),
      confirmationDescription: translate('SUCCED_SCREEN_VERIFIED_PHONE_NUMBER_TITLE'),
      confirmationTitle: translate('SUCCED_SCREEN_VERIFIED_PHONE_NUMBER_DESCRIPTION'),
      onPress: () => navigationStore.leaveTo('profileScreen'),
    }),
  );

  return (
    <RoadScreen title={translate('CHANGE_PHONE_NUMBER_HEDER_TEXT')} leaveTo="profileScreen">
      <Logo />
      <Typography textAlign="center" style={{ marginBottom: 16 }}>
        {translate('CHANGE_PHONE_NUMBER_ACTIVATION_CODE')}
      </Typography>
      <CodeConfirmationField
        verificationHandler={check}
        resendHandler={() => resend().catch(() => {})}
        isVerifying={memberStore.services.isLoadingUpdatePhoneNumber}
        verificationStatus={status}
        verifyButtonText={translate('CHANGE_PHONENUMBER')}
        phoneNumber={newPhoneNumber}
      />
    </RoadScreen>
  );
});

export default VerifyNumberSmsScreen;
