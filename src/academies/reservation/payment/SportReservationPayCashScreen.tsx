import { observer } from 'mobx-react-lite';

import { academiesImages } from '@/assets/academies';
import { images } from '@/assets/images';
import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles } from '@/core/theme';
import { PaymentOption } from '@/payments/PaymentOption';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { LoadedPart } from '../../LoadedPart';
import { PageNotice } from '../../PageNotice';
import { srsStore } from '../../SRSstore';
import type { InstalmentToPay } from '../types';
import { usePageLoad } from '../usePageLoad';
import { dueOf, isPaid } from './instalments';

const { payWithPointsIcon, srsCreditCard } = images.shared;

/** The ways in which the academy lets an instalment be paid. */
export default observer(function SportReservationPayCashScreen() {
  const styles = useStyles();
  const { memberId, reservationId, remainingAmount, instalmentId, academyId } = useRouteParams(
    'sportReservationPayCashScreen',
  );
  const { reservations } = srsStore;
  const { isLoadingReservationWithInstallments: progress, reservationWithInstallmentData: now } =
    reservations;
  const load = () => reservations.getSportReservationWithInstallmentsData(memberId, reservationId);
  const { state, retry } = usePageLoad({
    needs: [memberId, reservationId, instalmentId],
    load,
    state: progress,
    // Whoever comes back from a payment may have paid, though nothing said so.
    everyTime: true,
  });
  const { academy, reservation } = now ?? {};
  const ways = [
    academy?.enableFawryPayments && {
      text: 'PAY_WITH_FAWRY',
      image: srsCreditCard,
      open: (instalment: InstalmentToPay) =>
        navigationStore.openAnother('sportReservationPayWithFawry', {
          ...instalment,
          academy,
          reservation,
        }),
    },
    academy?.enableVelkoraPoints && {
      text: 'PAYMENT_METHODS_PAY_WITH_POINTS',
      image: payWithPointsIcon,
      open: (instalment: InstalmentToPay) =>
        navigationStore.openAnother('sportsReservationpayWithPoints', {
          ...instalment,
          academyId,
          reservation,
        }),
    },
    academy?.enablePayMobPayments && {
      text: 'PAY_WITH_PAYMOB',
      image: srsCreditCard,
      open: (instalment: InstalmentToPay) =>
        navigationStore.openAnother('SrsPayWithPaymob', { ...instalment, academyId }),
    },
  ].filter(way => !!way);

  /** The club may have heard of a payment since the page loaded, be it of a part. */
  const openIfDue = async (open: (instalment: InstalmentToPay) => void) => {
    const isStillHere = navigationStore.rememberPlace();
    await load();
    const latest = reservations.reservationWithInstallmentData;
    const isLoaded = reservations.isLoadingReservationWithInstallments === LoadingState.SUCCESS;
    if (!isLoaded || !latest || isPaid(latest, instalmentId) || !isStillHere()) return;
    const due = dueOf(latest, instalmentId) ?? remainingAmount;
    open({ memberId, reservationId, instalmentId, remainingAmount: due });
  };

  return (
    <ScreenContainerWithHeader
      noPadding
      containerStyles={styles.content}
      headerRender={<Header title={translate('PAYMENT_OPTIONS')} />}
    >
      {/* No way to pay while nobody knows whether there is something to. */}
      <LoadedPart state={progress === LoadingState.LOADING ? progress : state} retry={retry}>
        {now && isPaid(now, instalmentId) ? (
          <PageNotice
            image={academiesImages.sports.success}
            title={translate('SRS_RESERVATION_SUCCESS_TITLE')}
          >
            <Button size="block" onPress={navigationStore.back}>
              {translate('BACK')}
            </Button>
          </PageNotice>
        ) : (
          ways.map(({ text, image, open }) => (
            <PaymentOption
              key={text}
              methodName={translate(text)}
              methodImage={image}
              handler={() => void openIfDue(open)}
            />
          ))
        )}
      </LoadedPart>
    </ScreenContainerWithHeader>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  content: { gap: spacing(1.5), padding: spacing(2) },
}));
