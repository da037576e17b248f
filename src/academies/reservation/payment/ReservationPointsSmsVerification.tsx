import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { memberStore } from '@/account/member/MemberStore';
import { LoadingState } from '@/core/enums';
import { saysDone } from '@/core/failure';
import { useRouteParams } from '@/core/hooks';
import { loyalty } from '@/core/services';
import { translate } from '@/core/texts';
import { Typography } from '@/core/theme';
import { paymentStore } from '@/payments/NewPaymentStore';
import { useWayHome } from '@/payments/useWayHome';
import CodeConfirmationField from '@/ui/fields/CodeConfirmationField';
import { FormScreen } from '@/ui/pages/FormScreen';

import { LoadedPart } from '../../LoadedPart';
import { isInstalmentPaid } from '../AcademyReservationStore';
import { usePageLoad } from '../usePageLoad';

/** Takes the code from the text message, with which the points are paid. */
export default observer(function ReservationPointsSmsVerification() {
  const { reservation, instalment } = useRouteParams('ReservationPointsSmsVerificationScreen');
  const { isSendingPointsPayment } = paymentStore.methods;
  // Another bill may be looked at while the code is on its way.
  const [{ points, transactionId }] = useState(() => ({
    points: paymentStore.methods.numberOfPointsForPayment,
    transactionId: paymentStore.orders.transactionId,
  }));
  const isRecord = typeof reservation === 'object' && reservation !== null;
  // The store says how it went.
  const sendCode = () => paymentStore.methods.sendPointsVerificationCode().catch(() => undefined);
  const { state } = usePageLoad({
    needs: [isRecord || undefined, points, memberStore.user?.userId],
    load: sendCode,
    state: LoadingState.SUCCESS,
  });

  const goHome = useWayHome();
  const pay = async (code: string) => {
    if (paymentStore.methods.isSendingPointsPayment) return;
    const { SKUID = '', RedemptionMSISDN = '' } = reservation ?? {};
    try {
      await paymentStore.methods.payReservationWithPoints(
        points,
        code,
        SKUID,
        RedemptionMSISDN,
        () => isInstalmentPaid(instalment),
        transactionId,
      );
    } catch (failure) {
      // The member may correct the code; nothing is left to pay where somebody else was faster.
      if (!saysDone(failure)) return;
    }
    void loyalty.current?.getVelkoraUserData();
    goHome();
  };

  return (
    <FormScreen title={translate('PAY_WITH_POINT_TITLE')}>
      <LoadedPart state={state}>
        <Typography>{translate('RENEWAL_CODE_VERIFICATION_SCREEN_HEADER')}</Typography>
        <CodeConfirmationField
          verificationHandler={pay}
          resendHandler={sendCode}
          isVerifying={isSendingPointsPayment}
          phoneNumber={memberStore.user?.phoneNumber}
        />
      </LoadedPart>
    </FormScreen>
  );
});
