import { View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

export function NotificationsEmptyScreen() {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.screen}>
      <ExtendedSVG
        svgFile={images.notificationsEmptySvg}
        color={palette.primary.value}
        width={200}
        height={200}
      />
      <Typography variant="h6" textAlign="center" style={styles.text}>
        {translate('NOTIFICATIONS_EMPTY_SCREEN')}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    padding: spacing(4),
    backgroundColor: palette.others.background,
  },
  text: { lineHeight: 24 },
}));
