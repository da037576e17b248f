import { useState } from 'react';

import { images } from '@/assets/images';
import { showInfo } from '@/core/banner';
import { useRouteParams } from '@/core/hooks';
import { isSameId } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { PaymentFrame } from '@/payments/PaymentFrame';
import { PaymentPage } from '@/payments/PaymentPage';
import { isLastPage, readPaymentResult } from '@/payments/result/readPaymentResult';
import { showOutlet } from '@/payments/result/showEnd';
import { useNewAddresses } from '@/payments/useNewAddresses';
import { useScreenBackButton } from '@/ui/hooks';

import { eTicketingStore } from '../ETicketingStore';

const { checkout, requests, wallet } = eTicketingStore;

/** In references to tickets, whose visitors are named once they are paid. */
const TICKETS = 'ETicketing_Ticket';

/** Tickets whose payment was refused are paid in the next try, not bought once more. */
function tryAgain(): void {
  const unpaid = requests.userReservations.find(({ id }) => isSameId(id, checkout.ticketRequestId));
  navigationStore.navigateTo('ETicketingDailyTicketsScreen', { partialReservation: unpaid });
}

const showRefusal = (reason: string) =>
  navigationStore.navigateTo('ETicketingFailureScreen', {
    message: reason || translate('ET_SUCCESSFULLY_PURCHASED_ERRROR'),
    onButtonPress: tryAgain,
  });

const showSuccess = (onButtonPress: () => void) =>
  navigationStore.navigateTo('ETicketingSuccessScreen', {
    message: translate('ET_SUCCESSFULLY_PURCHASED'),
    onButtonPress,
  });

/** The money may be taken though the page never said so: there the member sees what has been paid. */
function showWhatIsPaid(isBundle: boolean): void {
  showInfo(translate('LOOK_BEFORE_PAYING'));
  void wallet.getMembersWalletPoints();
  if (isBundle) {
    navigationStore.resetHistory(
      [{ routeName: 'ETicketingHomeScreen' }, { routeName: 'PurchasedBundlesScreen' }],
      1,
    );
  } else navigationStore.resetTo('ETicketingReservationsScreen');
}

const goToTickets = () => navigationStore.resetTo('ETicketingHomeScreen');

/** The payment provider's page for tickets or a bundle, whose addresses tell how the payment went. */
export default function ETicketingPayWithFawry() {
  const styles = useStyles();
  const { palette } = useTheme();
  const { numberOfTicket = 1, package: bundle } = useRouteParams('ETicketingPayWithFawry');
  // Each payment has a page of its own, and keeps its address when the next one begins.
  const [address] = useState(checkout.PaymentData);

  const finish = () => {
    const { ticketRequestId: reservationId } = checkout;
    if (bundle || reservationId === undefined) goToTickets();
    else navigationStore.resetTo('ETicketingReservationDetailsScreen', { reservationId });
  };

  const nameVisitors = (ticketRequestId?: string) => () => {
    // Those whom the member has named before paying.
    const visitorList = checkout.visitorsList.slice();
    navigationStore.navigateTo('ETicketingAddVisitorsOptionsScreen', {
      ticketRequestId: ticketRequestId || undefined,
      numberOfTicket,
      visitorList: visitorList.length === numberOfTicket ? visitorList : undefined,
    });
  };

  const follow = useNewAddresses(visited => {
    const { outcome, reason, isForOutlet, outletNumber, reference } = readPaymentResult(
      visited,
      'tickets',
    );
    if (outcome === 'refused') {
      showRefusal(reason);
      return false;
    }
    if (outcome === 'paid' && reference?.includes(TICKETS)) {
      showSuccess(nameVisitors(reference.split('_')[2]));
    } else if (outcome === 'paid') {
      showSuccess(finish);
      void wallet.getMembersWalletPoints();
    } else if (isForOutlet && outletNumber) {
      showOutlet(outletNumber, goToTickets);
    } else if (isForOutlet) {
      goToTickets();
    }
    return outcome === 'paid' || isForOutlet;
  });

  const leave = () => {
    if (address) showWhatIsPaid(!!bundle);
    else navigationStore.back();
    return true;
  };
  useScreenBackButton(leave);
  const goHome = () => {
    if (address) showInfo(translate('LOOK_BEFORE_PAYING'));
    navigationStore.resetTo('main');
  };

  return (
    <PaymentFrame
      onBack={leave}
      rightButton={
        <ExtendedSVG
          svgFile={images.homeLightSVG}
          color={palette.others.onSurface}
          style={styles.home}
          accessibilityLabel={translate('HOME')}
          onPress={goHome}
        />
      }
    >
      {address ? (
        <PaymentPage
          address={address}
          title={translate('ET_PAY_ONLINE')}
          onNavigate={follow}
          isEnd={isLastPage}
        />
      ) : (
        <Typography textAlign="center">{translate('ERROR')}</Typography>
      )}
    </PaymentFrame>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  home: { marginEnd: spacing(2) },
}));
