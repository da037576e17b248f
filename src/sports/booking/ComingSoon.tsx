import { View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography, useTheme } from '@/core/theme';
import { LoadingBarSvgComponent } from '@/ui/pictures/LoadingBarSvgComponent';

/** In place of bookings that the club doesn't offer yet. */
export function ComingSoon() {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.place}>
      <Typography variant="h4" textAlign="center" style={styles.text}>
        {translate('COMING_SOON').toUpperCase()}
      </Typography>
      <LoadingBarSvgComponent fill={palette.primary.value} border={palette.others.onSurface} />
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  place: { alignItems: 'center', gap: 10, marginVertical: spacing(8) },
  text: { fontSize: 28, lineHeight: 38, fontWeight: '700' },
}));
