import { LinearGradient } from 'expo-linear-gradient';
import { useState, type ReactNode } from 'react';
import { Image, View, type ImageSourcePropType } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { FirebaseCrashlytics } from '@/core/telemetry';
import { translate } from '@/core/texts';
import {
  Button,
  createStyles,
  ExtendedSVG,
  Heading,
  MODES,
  Typography,
  useTheme,
} from '@/core/theme';
import { Pager } from '@/ui/pictures/Pager';

import { ListItem } from '../settings/ListItem';
import { ThemeSwitch } from '../settings/ThemeSwitch';

const leave = () => navigationStore.resetTo('main');

/** What the app is for, and in which theme. */
export function OnBoardingComponent() {
  const styles = useStyles();
  const { mode } = useTheme();
  const [page, setPage] = useState(0);
  const { home, homeDark, homeLight } = images.onBoarding;

  const nextPage = () => {
    FirebaseCrashlytics.crashLog('onBoarding - next page');
    setPage(1);
  };

  return (
    <View style={styles.screen}>
      <Pager page={page} onPage={setPage}>
        <Page
          picture={home}
          title={translate('ON_BOARDING_MAIN_TITLE')}
          description={translate('ON_BOARDING_MAIN_DESCRIPTION')}
          button={translate('NEXT')}
          onPress={nextPage}
        />
        <Page
          picture={mode === MODES.LIGHT ? homeLight : homeDark}
          title={translate('ON_BOARDING_SECONDARY_TITLE')}
          description={translate('ON_BOARDING_SECONDARY_DESCRIPTION')}
          button={translate('CONFIRM')}
          onPress={leave}
        >
          <ListItem
            item={{ title: translate('DARK_MODE'), icon: <ThemeSwitch />, disabled: true }}
            customStyle={styles.choice}
          />
        </Page>
      </Pager>
    </View>
  );
}

interface PageProps {
  picture: ImageSourcePropType;
  title: string;
  description: string;
  button: string;
  onPress(): void;
  children?: ReactNode;
}

function Page({ picture, title, description, button, onPress, children }: PageProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { background } = palette.others;
  return (
    <View style={styles.page}>
      <View style={styles.scene}>
        <Image source={picture} style={styles.picture} resizeMode="cover" />
        <LinearGradient
          colors={[`${background}00`, background]}
          locations={[0.5, 1]}
          style={styles.fade}
        />
      </View>
      <View style={styles.close}>
        <ExtendedSVG
          svgFile={images.onBoarding.closeSVG}
          color={palette.others.onSurface}
          accessibilityLabel={translate('CLOSE')}
          onPress={leave}
        />
      </View>
      <View style={styles.content}>
        {children}
        <Heading>{title}</Heading>
        <Typography variant="body2" color="onSurfaceMediumEmphasis" textAlign="center">
          {description}
        </Typography>
        <Button size="block" style={styles.button} onPress={onPress}>
          {button}
        </Button>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  page: { flex: 1 },
  scene: { flex: 1 },
  picture: { width: '100%', height: '100%' },
  fade: { position: 'absolute', start: 0, end: 0, top: 0, bottom: 0 },
  // Stays readable over any picture.
  close: {
    position: 'absolute',
    top: spacing(2),
    start: spacing(2),
    padding: spacing(1),
    borderRadius: spacing(2.5),
    backgroundColor: `${palette.others.background}A6`,
  },
  content: { gap: spacing(1.5), paddingHorizontal: spacing(3), paddingVertical: spacing(3) },
  button: { marginTop: spacing(1.5) },
  choice: { marginBottom: spacing(1), borderRadius: spacing(1.5) },
}));
