import { View } from 'react-native';

import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';

/** Stands in the place of what could not be loaded. */
export function LoadFailed({ onRetry }: { onRetry(): unknown }) {
  const styles = useStyles();
  return (
    <View style={styles.place}>
      <Typography accessibilityRole="alert" textAlign="center">
        {translate('ERROR')}
      </Typography>
      <Button onPress={() => onRetry()}>{translate('TRY_AGAIN')}</Button>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  place: { flex: 1, justifyContent: 'center', gap: spacing(3), padding: spacing(4) },
}));
