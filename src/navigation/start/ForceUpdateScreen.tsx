import { Platform, View } from 'react-native';

import { images } from '@/assets/images';
import { config } from '@/core/config';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Heading, Typography, useTheme } from '@/core/theme';
import { openLink } from '@/platform/openLink';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

const routeToCorrespondingStore = (): void => {
  const page =
    Platform.OS === 'android'
      ? `market://details?id=${config.ANDROID_PACKAGE}`
      : config.APPLE_STORE_URL;
  openLink(page).catch(() => {});
};

/** The server no longer speaks with this version: the only way on is the store. */
export default function ForceUpdateScreen() {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <ScreenContainerWithHeader containerStyles={styles.content}>
      <ExtendedSVG
        svgFile={images.shared.forceUpdateIcon}
        color={palette.primary.value}
        width={180}
        height={180}
      />
      <View style={styles.texts}>
        <Heading>{translate('UPDATE_SCREEN_HEADER')}</Heading>
        <Typography variant="body2" color="onSurfaceMediumEmphasis" textAlign="center">
          {translate('UPDATE_SCREEN_SUBHEADER')}
        </Typography>
      </View>
      <Button size="block" onPress={routeToCorrespondingStore}>
        {translate('UPDATE_SCREEN_BUTTON')}
      </Button>
    </ScreenContainerWithHeader>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(4),
    padding: spacing(2),
  },
  texts: { gap: spacing(1.5), maxWidth: 320 },
}));
