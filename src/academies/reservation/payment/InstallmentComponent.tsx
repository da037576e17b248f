import { View } from 'react-native';

import type { Id } from '@/core/ids';
import { numberOf, type Amount } from '@/core/money';
import { translate } from '@/core/texts';
import { Button, createStyles } from '@/core/theme';
import { ValueRow } from '@/ui/ValueRow';

import type { Instalment } from '../types';

interface InstallmentProps {
  installmentInfo: Instalment;
  payNowButton(remainingAmount: Amount, instalmentId: Id, reservationId: Id): void;
}

/** What is due of one instalment, and the way to pay it. */
export function InstallmentComponent({ installmentInfo, payNowButton }: InstallmentProps) {
  const styles = useStyles();
  const { amount, paidAmount, remainingAmount, instalmentId, reservationId } = installmentInfo;
  return (
    <View style={styles.instalment}>
      <View style={styles.card}>
        <ValueRow label={`${translate('AMOUNT')}:`} value={amount} />
        <ValueRow label={`${translate('PAID_AMOUNT')}:`} value={paidAmount} />
        <View style={styles.line} />
        <ValueRow label={`${translate('REMAINING_AMOUNT')}:`} value={remainingAmount} />
      </View>
      <Button
        size="block"
        disabled={numberOf(remainingAmount) <= 0}
        onPress={() => payNowButton(remainingAmount, instalmentId, reservationId)}
      >
        {translate('PAY_NOW')}
      </Button>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  instalment: { gap: spacing(1.5) },
  card: {
    gap: spacing(1.5),
    padding: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  line: { height: 1, backgroundColor: palette.others.outline },
}));
