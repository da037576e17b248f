import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import { Button } from '@/core/theme';
import { useScreenBackButton } from '@/ui/hooks';

import { LoadedPart } from '../../LoadedPart';
import { academyReservationStore } from '../AcademyReservationStore';
import { ReservationData } from '../ReservationData';
import { StepPage, StepTitle } from '../StepPage';
import { usePageLoad } from '../usePageLoad';
import { InstallmentComponent } from './InstallmentComponent';
import { PayLaterPopup } from './PayLaterPopup';

/** The third step of a booking, to which the member returns for each instalment. */
export default observer(function SRSPaymentScreen() {
  const { memberId, reservationId, academyId, dueDate } = useRouteParams('SRSPaymentScreen');
  const [isLeaving, setIsLeaving] = useState(false);
  const { state, retry } = usePageLoad({
    needs: [memberId, reservationId],
    load: () => academyReservationStore.getReservationInfoAndInstallments(memberId, reservationId),
    state: academyReservationStore.isLoadingReservationDetails,
    // An instalment may have been paid meanwhile.
    everyTime: true,
  });

  /** Right after the booking its steps are behind the member, and the due date wants to be seen. */
  const leave = () => {
    if (dueDate) setIsLeaving(!isLeaving);
    else navigationStore.back();
    return true;
  };
  useScreenBackButton(leave, !!dueDate);

  const { reservation, installments = [] } = academyReservationStore.reservationDetails ?? {};
  const { amount, discountTypeName, discount, paidAmount, finalAmount, remainingAmount } =
    reservation?.paymentDetails ?? {};
  return (
    <StepPage position={2} title={translate('PAYMENT_DETAILS')} onBack={leave}>
      <LoadedPart state={state} retry={retry}>
        <StepTitle>{translate('RESERVATION_PAYMENT_DETAILS')}:</StepTitle>
        <ReservationData
          data={{
            [translate('AMOUNT')]: amount,
            [translate('DISCOUNT_TYPE')]: discountTypeName,
            [translate('DISCOUNT')]: discount,
            [translate('PAID_AMOUNT')]: paidAmount,
            [translate('FINAL_AMOUNT')]: finalAmount,
            [translate('REMAINING_AMOUNT')]: remainingAmount,
          }}
        />
        <StepTitle>{translate('INSTALLMENTS')}:</StepTitle>
        {installments.map(instalment => (
          <InstallmentComponent
            key={instalment.instalmentId}
            installmentInfo={instalment}
            payNowButton={(due, instalmentId) =>
              navigationStore.navigateTo('sportReservationPayCashScreen', {
                memberId,
                reservationId,
                academyId,
                remainingAmount: due,
                instalmentId,
                reservation,
              })
            }
          />
        ))}
        {!!dueDate && (
          <Button variant="outlined" size="block" onPress={leave}>
            {translate('GO_BACK')}
          </Button>
        )}
      </LoadedPart>
      <PayLaterPopup
        visible={isLeaving}
        dueDate={dueDate ?? ''}
        onRequestClose={() => setIsLeaving(false)}
        closeButtonOnPress={() => {
          setIsLeaving(false);
          navigationStore.resetToTab(TABS.CLUBS);
        }}
      />
    </StepPage>
  );
});
