import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Image, View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { renewalImages } from '@/assets/renewal';
import { Analytics, CardClickedEvent, Cards } from '@/core/analytics';
import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import type { Id } from '@/core/ids';
import { isAmount, numberOf } from '@/core/money';
import { navigationStore } from '@/core/navigation';
import { loyalty } from '@/core/services';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { paymentStore } from '@/payments/NewPaymentStore';
import { rememberPage } from '@/payments/rememberPage';
import { OrderPaymentMethods } from '@/payments/vocabulary';
import { formatNumber } from '@/ui/formatNumber';
import { useScreenReturn } from '@/ui/hooks';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { LoadedPart } from '../../LoadedPart';
import { usePageLoad } from '../usePageLoad';
import { orderInstalment } from './instalmentOrder';

const { LOADING, SUCCESS, ERROR } = LoadingState;

/** What an instalment costs in points, and whether the member's wallet holds them. */
export default observer(function SportsReservationPointsPayment() {
  const styles = useStyles();
  const { academyId, reservation, ...instalment } = useRouteParams(
    'sportsReservationpayWithPoints',
  );
  const amount = numberOf(instalment.remainingAmount);
  const [progress, setProgress] = useState(LOADING);
  const [transactionId, setTransactionId] = useState<Id>();

  const start = async () => {
    const whileHere = rememberPage();
    setProgress(LOADING);
    try {
      await whileHere(loyalty.current?.getVelkoraUserData());
      if (!isAmount(loyalty.current?.pointsFor(amount))) throw new Error('No points are named');
      setTransactionId(await orderInstalment(instalment, OrderPaymentMethods.POINTS));
      setProgress(SUCCESS);
    } catch {
      setProgress(ERROR);
    }
  };
  const { state, retry } = usePageLoad({
    needs: [instalment.reservationId, instalment.instalmentId, memberStore.user?.userId],
    load: start,
    state: progress,
  });
  // Nothing is ordered while another page is in front.
  useScreenReturn(() => progress === ERROR && retry?.());

  const balance = loyalty.current?.velkoraUserData?.pointsBalance ?? 0;
  const due = loyalty.current?.pointsFor(amount) ?? 0;
  const left = balance - due;

  const goOn = () => {
    Analytics.LogEventCardClicked(new CardClickedEvent(Cards.POINTS_PAYMENT_CONTINUED));
    // Another bill may have been ordered since.
    paymentStore.orders.transactionId = transactionId;
    paymentStore.methods.setTheNumberOfPointsForPayment(due);
    navigationStore.navigateTo('ReservationPointsSmsVerificationScreen', {
      reservation,
      academyId,
      instalment,
    });
  };

  return (
    <ScreenContainerWithHeader
      noPadding
      containerStyles={styles.content}
      headerRender={<Header title={translate('PAY_WITH_POINT_TITLE')} />}
    >
      <LoadedPart state={state} retry={retry}>
        <View style={[styles.card, styles.wallet]}>
          <Image source={renewalImages.pointsPayment.star} style={styles.star} />
          <Typography style={[styles.walletText, styles.fill]}>
            {translate('PAY_WITH_POINTS_MEMBER_POINTS_COUNT_HEADER')}
          </Typography>
          <Typography style={[styles.walletText, styles.strong]}>
            {balance ? formatNumber(balance) : translate('PAY_WITH_POINTS_MEMBER_POINTS_NO_POINTS')}
          </Typography>
        </View>
        <View style={[styles.card, styles.bill]}>
          <View style={styles.row}>
            <Typography style={styles.fill}>
              {`${translate('AMOUNT')} ${formatNumber(due)} ${translate('POINT')}`}
            </Typography>
            <Typography style={styles.strong}>
              {`${formatNumber(amount)} ${translate('EGP')}`}
            </Typography>
          </View>
          <View style={styles.line} />
          <View style={styles.row}>
            <Typography style={styles.fill}>
              {translate('PAY_WITH_POINTS_MEMBER_REMAINING_POINTS_HEADER')}
            </Typography>
            <Typography style={styles.strong}>
              {`${formatNumber(left)} ${translate('POINT')}`}
            </Typography>
          </View>
        </View>
        <Button size="block" disabled={!(left >= 0)} style={styles.confirm} onPress={goOn}>
          {translate('PAY_WITH_POINTS_CONFIRM_BUTTON')}
        </Button>
      </LoadedPart>
    </ScreenContainerWithHeader>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  content: { gap: spacing(2), padding: spacing(2) },
  card: { padding: spacing(2), borderRadius: spacing(1.5) },
  wallet: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    backgroundColor: palette.primary.value,
  },
  // Gold on gold would not be seen.
  star: { width: 28, height: 28, tintColor: palette.primary.contrast },
  walletText: { color: palette.primary.contrast },
  fill: { flex: 1 },
  strong: { fontWeight: '700' },
  bill: { gap: spacing(2), backgroundColor: palette.others.surface },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  line: { height: 1, backgroundColor: palette.others.outline },
  confirm: { marginTop: 'auto' },
}));
