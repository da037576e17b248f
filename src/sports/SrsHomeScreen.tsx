import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';

import { sportsImages } from '@/assets/sports';
import { translate } from '@/core/texts';
import { Button, createStyles } from '@/core/theme';
import { VideoPlayerComponent } from '@/ui/pictures/VideoPlayerComponent';

import { contentAddress } from './content';
import { SportRervationStore } from './SportRervationStore';

const FILM = '/uploadedimages/SRS/Videos/SRSVideo.mp4';

/** Invites to the sports tab, once in a run of the app. */
export function SrsHomeScreen() {
  const styles = useStyles();
  const isFocused = useIsFocused();

  const handleLetsStartClicked = () => {
    SportRervationStore.catalogue.isSeenIntroVideo = true;
  };

  return (
    <View style={styles.screen}>
      <VideoPlayerComponent
        videoURL={contentAddress(FILM)}
        thumbnailVideo={sportsImages.newSrs.reserveVideoPlaceholder}
        resizeMode="cover"
        isPlayingVideo={!isFocused}
      />
      <View style={styles.veil} pointerEvents="none" />
      <Button size="block" style={styles.button} onPress={handleLetsStartClicked}>
        {`${translate('NEW_SRS_LETS_START')}.`}
      </Button>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  veil: { position: 'absolute', inset: 0, backgroundColor: `${palette.others.lightBorder}33` },
  button: { position: 'absolute', bottom: spacing(4), start: spacing(3), end: spacing(3) },
}));
