import { observer } from 'mobx-react-lite';
import { Image, View } from 'react-native';

import { renewalImages } from '@/assets/renewal';
import { Analytics, CardClickedEvent, Cards } from '@/core/analytics';
import { loyalty } from '@/core/services';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { formatNumber } from '@/ui/formatNumber';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

const count = (value: number, unit: string) => `${formatNumber(value)} ${translate(unit)}`;

interface PointsSummaryProps {
  /** What the renewal costs in money. */
  amount: number;
  onConfirm(points: number): unknown;
}

/** What a renewal costs in points, and how many are left. */
export const PointsSummary = observer(function PointsSummary({
  amount,
  onConfirm,
}: PointsSummaryProps) {
  const styles = useStyles();
  const balance = loyalty.current?.velkoraUserData?.pointsBalance ?? 0;
  const points = loyalty.current?.pointsFor(amount) ?? 0;

  const confirm = () => {
    Analytics.LogEventCardClicked(new CardClickedEvent(Cards.POINTS_PAYMENT_CONTINUED));
    return onConfirm(points);
  };

  return (
    <View style={styles.screen}>
      <ScreenContainerWithHeader
        headerRender={<Header title={translate('TOP_PANEL_RENEW_SUBSCRIPTION')} />}
        containerStyles={styles.content}
      >
        <View style={styles.balance}>
          <Image source={renewalImages.pointsPayment.star} style={styles.star} />
          <Typography variant="subtitle1" style={styles.ink}>
            {translate('PAY_WITH_POINTS_MEMBER_POINTS_COUNT_HEADER')}
          </Typography>
          <Typography textAlign="end" style={[styles.ink, styles.count]}>
            {formatNumber(balance)}
          </Typography>
        </View>
        <View style={styles.bill}>
          <View style={[styles.row, styles.due]}>
            <View style={styles.words}>
              <Typography variant="subtitle2Bold">
                {translate('PAY_WITH_POINTS_MEMBER_RENEWAL_AMOUNT_HEADER')}
              </Typography>
              <Typography variant="subtitle2Bold">{count(points, 'POINT')}</Typography>
            </View>
            <Typography variant="subtitle2Bold">{count(amount, 'EGP')}</Typography>
          </View>
          <View style={styles.row}>
            <Typography variant="subtitle2Bold" style={styles.words}>
              {translate('PAY_WITH_POINTS_MEMBER_REMAINING_POINTS_HEADER')}
            </Typography>
            <Typography variant="subtitle2Bold">{count(balance - points, 'POINT')}</Typography>
          </View>
        </View>
      </ScreenContainerWithHeader>
      <View style={styles.footer}>
        <Button size="block" disabled={!(points > 0)} onPress={confirm}>
          {translate('PAY_WITH_POINTS_CONFIRM_BUTTON')}
        </Button>
      </View>
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  content: { gap: spacing(2), paddingVertical: spacing(2) },
  balance: {
    width: '95%',
    height: 64,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    paddingHorizontal: spacing(2),
    borderRadius: 8,
    backgroundColor: palette.primary.value,
  },
  star: { width: 20, height: 20, tintColor: '#141414' },
  ink: { color: '#141414' },
  count: { flex: 1, fontWeight: '700' },
  bill: {
    width: '95%',
    alignSelf: 'center',
    borderRadius: 8,
    backgroundColor: palette.others.surface,
  },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing(2),
    paddingHorizontal: spacing(2),
  },
  due: { minHeight: 80, borderBottomWidth: 1, borderBottomColor: palette.others.outline },
  words: { flex: 1, gap: spacing(0.5) },
  footer: { padding: spacing(2) },
}));
