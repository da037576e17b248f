import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Image, ScrollView, View } from 'react-native';

import { loyaltyImages } from '@/assets/loyalty';
import { translate } from '@/core/texts';
import { createStyles, Heading, MODES, Typography } from '@/core/theme';
import { uiStore } from '@/core/uiStore';
import Header from '@/ui/pages/Header';

import { MediaTypes } from '../velkoraTypes';
import { velkoraAboutStore } from './VelkoraAboutStore';
import { VideoStrip } from './VideoStrip';

const { velkoraAboutHeaderLight, velkoraFamilyHeaderLogo } = loyaltyImages.velkoraScreen;

/** What the loyalty programme is. */
export default observer(function VelkoraAboutScreen() {
  const styles = useStyles();
  useEffect(() => void velkoraAboutStore.getVelkoraAbout(), []);
  const { media = [] } = velkoraAboutStore.velkoraAbout ?? {};
  const videos = media.filter(({ type }) => type === MediaTypes.VIDEO);
  return (
    <View style={styles.screen}>
      <View>
        <Header />
        <View style={styles.logoPlace}>
          <Image
            source={
              uiStore.mode === MODES.LIGHT ? velkoraAboutHeaderLight : velkoraFamilyHeaderLogo
            }
            resizeMode="contain"
            style={styles.logo}
          />
        </View>
      </View>
      <ScrollView contentContainerStyle={styles.page}>
        <Heading style={styles.words}>{translate('VELKORA_ABOUT_PRIMARY_TITLE')}</Heading>
        <VideoStrip addresses={videos.map(({ url }) => url)} />
        <Heading style={styles.words}>{translate('VELKORA_ABOUT_SECONDARY_TITLE')}</Heading>
        <View style={[styles.words, styles.box]}>
          <Typography variant="body2">{translate('VELKORA_ABOUT_DESCRIPTION')}</Typography>
        </View>
      </ScrollView>
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  logoPlace: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: spacing(1),
    pointerEvents: 'none',
  },
  logo: { width: 120, height: 36 },
  page: { gap: spacing(3), paddingVertical: spacing(2) },
  words: { marginHorizontal: spacing(2) },
  box: {
    padding: spacing(2),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
}));
