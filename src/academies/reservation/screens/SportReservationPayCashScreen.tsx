import { observer } from 'mobx-react-lite';

import { images } from '@/assets/images';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import { PaymentOption } from '@/payments/components/PaymentOption';
import Header from '@/ui/Header';
import { ScreenContainerWithHeader } from '@/ui/ScreenContainerWithHeader';

import { srsStore } from '../../stores/SRSstore';
import { LoadedPart } from '../../LoadedPart';
import { academyReservationStore } from '../stores/AcademyReservationStore';
import { usePageLoad } from '../usePageLoad';

/** The ways in which the academy lets an instalment be paid. */
export default observer(function SportReservationPayCashScreen() {
  const styles = useStyles();
  const { memberId, reservationId, remainingAmount, instalmentId, academyId } = useRouteParams(
    'sportReservationPayCashScreen',
  );
  const { reservations } = srsStore;
  const { state, retry } = usePageLoad({
    needs: [memberId, reservationId, instalmentId],
    load: () => reservations.getSportReservationWithInstallmentsData(memberId, reservationId),
    state: reservations.isLoadingReservationWithInstallments,
  });
  const { academy, reservation = null } = academyReservationStore.reservationDetails ?? {};
  const instalment = { reservationId, instalmentId, remainingAmount };

  return (
    <ScreenContainerWithHeader
      noPadding
      containerStyles={styles.content}
      headerRender={<Header title={translate('PAYMENT_OPTIONS')} />}
    >
      <LoadedPart state={state} retry={retry}>
        {academy?.enableFawryPayments && (
          <PaymentOption
            methodName={translate('PAY_WITH_FAWRY')}
            methodImage={images.shared.srsCreditCard}
            handler={() =>
              navigationStore.navigateTo('sportReservationPayWithFawry', {
                ...instalment,
                academy,
                reservation,
              })
            }
          />
        )}
        {academy?.enableVelkoraPoints && (
          <PaymentOption
            methodName={translate('PAYMENT_METHODS_PAY_WITH_POINTS')}
            methodImage={images.shared.payWithPointsIcon}
            handler={() =>
              navigationStore.navigateTo('sportsReservationpayWithPoints', {
                ...instalment,
                academyId,
                reservation,
              })
            }
          />
        )}
        {academy?.enablePayMobPayments && (
          <PaymentOption
            methodName={translate('PAY_WITH_PAYMOB')}
            methodImage={images.shared.srsCreditCard}
            handler={() =>
              navigationStore.navigateTo('SrsPayWithPaymob', { ...instalment, academyId })
            }
          />
        )}
      </LoadedPart>
    </ScreenContainerWithHeader>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  content: { gap: spacing(1.5), padding: spacing(2) },
}));
