import { format } from 'date-fns/format';
import { memo } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { writeAmount } from '@/core/money';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

import type { MemberPayment } from './PaymentHistory';

const { sideMenu } = images;

/** The picture of each thing to pay for, by its code. */
const transactionDataMapping: Record<string, typeof sideMenu.TicketIcon | undefined> = {
  ETicketing: sideMenu.TicketIcon,
  SRS: sideMenu.barbell,
  OnlineSales: sideMenu.OnlineSales,
  PrimeMembership: sideMenu.Prime,
  Others: sideMenu.OthersPayments,
  Renewal: sideMenu.renewalSvg,
};

/** One old record without a date or an amount must not take the others away. */
function written(write: () => string): string {
  try {
    return write();
  } catch {
    return '';
  }
}

interface TransactionCardProps {
  payment: MemberPayment;
  /** What was paid for, in words. */
  system: string | undefined;
  onShowReceipt(payment: MemberPayment): void;
}

/** One payment of the history; a press shows its receipt, if it has one. */
export const TransactionCard = memo(function TransactionCard({
  payment,
  system,
  onShowReceipt,
}: TransactionCardProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { paidOn, amount, paymentMethod, transactionSystem, description, hasEReceipt } = payment;
  const paidAt = new Date(paidOn || NaN);
  const rows = [
    ['PAYMENTS_DATE', written(() => format(paidAt, 'dd/MM/yyyy'))],
    ['PAYMENTS_TIME', written(() => format(paidAt, 'hh:mm a'))],
    ['PAYMENTS_PRICE', written(() => `${writeAmount(amount)} ${translate('EGP')}`)],
    ['PAYMENTS_PAYMENT_METHOD', paymentMethod],
    ['PAYMENTS_DETAILS', description ?? ''],
  ];
  return (
    <TouchableOpacity
      accessibilityRole={hasEReceipt ? 'button' : undefined}
      disabled={!hasEReceipt}
      activeOpacity={0.7}
      style={styles.card}
      onPress={() => onShowReceipt(payment)}
    >
      <View style={styles.title}>
        <Typography variant="textSemiBold" color="primaryInk" style={{ flex: 1 }}>
          {system}
        </Typography>
        <ExtendedSVG
          svgFile={transactionDataMapping[transactionSystem] ?? sideMenu.TicketIcon}
          color={palette.others.primaryInk}
          width={24}
          height={24}
        />
      </View>
      {rows.map(([key, value]) => (
        <Typography key={key} variant="body2">
          <Typography variant="body2" style={{ fontWeight: '700' }}>
            {`${translate(key)}:  `}
          </Typography>
          {value}
        </Typography>
      ))}
      {hasEReceipt && (
        <Typography variant="textSemiBold" color="primaryInk" textAlign="end">
          {translate('PAYMENTS_SHOW_RECEIPT')}
        </Typography>
      )}
    </TouchableOpacity>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    gap: spacing(0.5),
    padding: spacing(2),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), marginBottom: spacing(1) },
}));
