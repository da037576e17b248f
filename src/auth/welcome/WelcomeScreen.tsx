import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { Image, useWindowDimensions, View } from 'react-native';

import { images } from '@/assets/images';
import { EGYPT_AND_GULF } from '@/core/area';
import { Countries } from '@/core/enums';
import { useCountry } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { createStyles, useTheme } from '@/core/theme';
import { uiStore } from '@/core/uiStore';
import CountrySpecific from '@/ui/CountrySpecific';
import { useScreenBackButton } from '@/ui/hooks';
import Header from '@/ui/pages/Header';

import { CarouselComponentBullets, type CarouselPage } from './CarouselComponentBullets';
import { LimitedUserEndAccessModel } from './LimitedUserEndAccessModel';
import { WelcomeButtons } from './WelcomeButtons';

const withTexts = (pictures: CarouselPage['picture'][]): CarouselPage[] =>
  pictures.map((picture, index) => ({
    picture,
    mainText: `${PLACES[index]}_WELCOME_MAIN_TEXT`,
    subText: `${PLACES[index]}_WELCOME_SUB_TEXT`,
  }));
const PLACES = ['FIRST', 'SECOND', 'THIRD'];

const PAGES = {
  [Countries.EGYPT]: withTexts([images.welcomeFour, images.welcomeTwo]),
  [Countries.KENYA]: withTexts([images.kenyaOne, images.kenyaTwo, images.kenyaThree]),
  [Countries.MAURITIUS]: withTexts([images.kenyaOne, images.kenyaTwo]),
};

/** Below this height the logo has no room between the header and the texts. */
const LOW = 620;

const clearEndOfAccess = () => uiStore.setLimitedUserEndAccessProperty(false);

/** The way into the signed-out app. */
export default observer(function WelcomeScreen() {
  const { country = Countries.EGYPT } = useCountry();
  const [buttonsHeight, setButtonsHeight] = useState(0);
  const styles = useStyles();
  const { palette } = useTheme();
  const isLow = useWindowDimensions().height < LOW;
  const logo = [styles.logo, isLow && styles.inHeader];

  const goBack = useCallback(() => {
    clearEndOfAccess();
    if (!navigationStore.canGoBack) return false;
    navigationStore.resetRedirectRoute();
    navigationStore.back();
    return true;
  }, []);
  useScreenBackButton(goBack, false);
  useEffect(() => clearEndOfAccess, []);

  if (uiStore.limitedUserEndAccess) return <LimitedUserEndAccessModel onClose={clearEndOfAccess} />;
  return (
    <View style={styles.screen}>
      <CarouselComponentBullets pages={PAGES[country]} coveredHeight={buttonsHeight} />
      <View style={styles.top} pointerEvents="box-none">
        <Header
          styles={styles.header}
          hasActionButton={navigationStore.canGoBack}
          backColor={palette.common.white}
          onPress={goBack}
        />
        <CountrySpecific availableCountry={EGYPT_AND_GULF}>
          <Image source={images.homeScreen.welcomeHeader} resizeMode="contain" style={logo} />
        </CountrySpecific>
        <CountrySpecific availableCountry={Countries.KENYA}>
          <Image source={images.homeScreen.homeHeader} resizeMode="contain" style={logo} />
        </CountrySpecific>
      </View>
      <LinearGradient
        colors={['transparent', 'rgba(0, 0, 0, 0.7)']}
        style={styles.buttons}
        onLayout={({ nativeEvent }) => setButtonsHeight(nativeEvent.layout.height)}
      >
        <WelcomeButtons />
      </LinearGradient>
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, justifyContent: 'space-between', backgroundColor: palette.common.black },
  top: { alignItems: 'center' },
  header: { backgroundColor: 'transparent' },
  logo: { width: 180, height: 56 },
  inHeader: { position: 'absolute', top: spacing(0.5), height: 48 },
  buttons: { paddingHorizontal: spacing(3), paddingTop: spacing(1), paddingBottom: spacing(3) },
}));
