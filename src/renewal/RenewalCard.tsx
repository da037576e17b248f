import { View } from 'react-native';

import { writeAmount, type Amount } from '@/core/money';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';

interface RenewalCardProps {
  /** Without one the card names no amount. */
  amount?: Amount;
  currency: string;
  message: string;
  action?: { label: string; onPress(): unknown; disabled?: boolean };
}

/** What is due for another year, and the way to pay it. */
export function RenewalCard({ amount, currency, message, action }: RenewalCardProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Typography accessibilityRole="header" style={styles.title}>
          {translate('RENEWAL_TITLE')}
        </Typography>
        {amount !== undefined && (
          <View style={styles.badge}>
            <Typography textAlign="center" style={styles.amount}>
              {`${writeAmount(amount)}\n${currency}`}
            </Typography>
          </View>
        )}
      </View>
      <Typography>{message}</Typography>
      {action && (
        <Button
          disabled={action.disabled}
          style={[styles.button, action.disabled && styles.disabled]}
          textStyle={styles.label}
          onPress={action.onPress}
        >
          {action.label}
        </Button>
      )}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    gap: spacing(2),
    padding: spacing(2.5),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing(2),
  },
  title: { flexShrink: 1, fontSize: 18, lineHeight: 26, fontWeight: '700' },
  badge: {
    minWidth: 88,
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1),
    borderWidth: 1,
    borderColor: palette.primary.value,
    borderRadius: spacing(1.5),
  },
  amount: { fontWeight: '700' },
  button: { minWidth: '50%' },
  disabled: { opacity: 0.4 },
  label: { textTransform: 'uppercase' },
}));
