import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import type { Amount } from '@/core/money';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

import { price } from './words';

/** What a reservation costs so far. It alone is drawn anew when the sum changes, not the whole form. */
export const TotalRow = observer(function TotalRow({ form }: { form: { total: Amount } }) {
  const styles = useStyles();
  return (
    <View style={styles.total}>
      <Typography style={styles.bold}>{translate('TOTAL_AMOUNT')}</Typography>
      <Typography style={styles.bold}>{price(form.total)}</Typography>
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  total: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingTop: spacing(2),
    borderTopWidth: 1,
    borderColor: palette.others.outline,
  },
  bold: { fontWeight: '700' },
}));
