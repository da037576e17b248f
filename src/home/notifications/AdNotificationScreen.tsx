import { Image, Pressable, View } from 'react-native';

import { images } from '@/assets/images';
import { showError } from '@/core/banner';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import {
  Button,
  createStyles,
  ExtendedSVG,
  StyleConstants,
  Typography,
  useTheme,
} from '@/core/theme';
import { openLink } from '@/platform/openLink';
import Header from '@/ui/pages/Header';

import { Picture } from '../Picture';

const openAdvertised = (link: string): Promise<void> =>
  openLink(/^http/.test(link) ? link : `http://${link}`).catch(() =>
    showError(translate('URL_NOT_VALID')),
  );

/** An advertisement that came as a notification. */
export default function AdNotificationScreen() {
  const { image } = useRouteParams('adNotificationScreen');
  return image ? <Poster image={image} /> : <Notice />;
}

function Poster({ image }: { image: string }) {
  const styles = useStyles();
  const { title, subTitle, showTitle, link } = useRouteParams('adNotificationScreen');
  return (
    <View style={styles.screen}>
      <Picture uri={image} style={styles.cover} />
      {showTitle && (
        <View style={[styles.cover, styles.shade]}>
          <Typography
            accessibilityRole="header"
            variant="h6"
            textAlign="center"
            style={[styles.title, styles.titleOnShade]}
          >
            {title}
          </Typography>
          <Typography variant="subtitle1" textAlign="center" style={styles.onShade}>
            {subTitle}
          </Typography>
        </View>
      )}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate('CLOSE')}
        hitSlop={8}
        style={styles.exit}
        onPress={navigationStore.back}
      >
        <Image source={images.staticNotifications.exitCircle} style={styles.exitPicture} />
      </Pressable>
      <View style={styles.fill} />
      <ShowMore link={link} />
    </View>
  );
}

function Notice() {
  const styles = useStyles();
  const { palette } = useTheme();
  const { title, subTitle, link } = useRouteParams('adNotificationScreen');
  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <Header />
      </View>
      <View style={[styles.fill, styles.notice]}>
        <ExtendedSVG
          svgFile={images.staticNotifications.staticNotificationSvg}
          color={palette.primary.value}
          width={180}
          height={180}
        />
        <Typography
          accessibilityRole="header"
          variant="h6"
          color="primaryInk"
          textAlign="center"
          style={styles.title}
        >
          {title}
        </Typography>
        <Typography textAlign="center">{subTitle}</Typography>
      </View>
      <ShowMore link={link} />
    </View>
  );
}

function ShowMore({ link }: { link?: string }) {
  const styles = useStyles();
  if (!link) return null;
  return (
    <Button
      style={styles.button}
      textStyle={styles.label}
      onPress={() => void openAdvertised(link)}
    >
      {translate('SHOW_MORE')}
    </Button>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  header: { paddingHorizontal: 10 },
  fill: { flex: 1 },
  cover: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0 },
  shade: {
    justifyContent: 'center',
    gap: spacing(1.5),
    padding: spacing(4),
    backgroundColor: palette.others.overlay,
  },
  titleOnShade: { color: StyleConstants.primaryYellow },
  onShade: { color: palette.common.white },
  exit: { alignSelf: 'flex-start', margin: spacing(2) },
  exitPicture: { width: 34, height: 34 },
  notice: { alignItems: 'center', justifyContent: 'center', gap: spacing(2), padding: spacing(4) },
  title: { fontSize: 22, lineHeight: 30, fontWeight: '700' },
  button: { width: '95%', marginVertical: spacing(2), borderRadius: spacing(4) },
  label: { color: palette.common.black },
}));
