import { View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography, useTheme } from '@/core/theme';

/** What a booking costs so far, and what the button does with it. */
export function TotalLabel({ amount, disabled }: { amount: number; disabled: boolean }) {
  const styles = useStyles();
  const { contrast, disabledContrast } = useTheme().palette.primary;
  const ink = { color: disabled ? disabledContrast : contrast };
  return (
    <View style={styles.row}>
      <Typography variant="textSemiBold" style={ink}>
        {`${translate('TOTAL_AMOUNT')} ${amount} ${translate('EGP')}`}
      </Typography>
      <Typography variant="textSemiBold" style={ink}>
        {translate('ADD_TO_CART')}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(() => ({
  row: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between' },
}));
