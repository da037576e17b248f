import { View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

/** Tells that the phone has no connection; it goes by itself once there is one. */
export default function NoInternetPlaceHolder() {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.container} accessibilityLiveRegion="polite">
      <ExtendedSVG
        svgFile={images.noInternetPlaceholder.noInternetSvg}
        color={palette.primary.value}
        width={120}
        height={120}
      />
      <Typography variant="h6" textAlign="center" style={styles.title}>
        {translate('NO_CONNECTION_PLACEHOLDER_TITLE')}
      </Typography>
      <Typography variant="body1" textAlign="center" style={styles.body}>
        {translate('NO_CONNECTION_PLACEHOLDER_BODY')}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  container: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.others.background,
  },
  title: { marginVertical: spacing(1.5), fontWeight: '700' },
  body: { marginVertical: spacing(2), paddingHorizontal: spacing(2.5) },
}));
