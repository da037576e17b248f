import { View } from 'react-native';

import type { Amount } from '@/core/money';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

import { hasFee } from '../amounts';

interface FeeRowProps {
  fee: Amount | undefined;
  /** The key of its name. */
  label?: string;
}

/** What the delivery costs; nothing while that isn't known, or when it is free. */
export function FeeRow({ fee, label = 'CARD_DELIVERY_FEES' }: FeeRowProps) {
  const styles = useStyles();
  if (!hasFee(fee)) return null;
  return (
    <View style={styles.row}>
      <Typography>{translate(label)}</Typography>
      <Typography style={styles.fee}>{`${fee} ${translate('EGP')}`}</Typography>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing(1),
    paddingHorizontal: spacing(2),
    borderWidth: 1,
    borderColor: palette.others.outline,
    borderRadius: spacing(1),
  },
  fee: { fontWeight: '700' },
}));
