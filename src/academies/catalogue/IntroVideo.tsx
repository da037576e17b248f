import { useEffect, useRef, useState, type RefObject } from 'react';
import {
  ActivityIndicator,
  Image,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type ScrollView,
} from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, useTheme } from '@/core/theme';
import { changeKeepAwake } from '@/platform/keepAwake';
import { VideoSurface } from '@/platform/VideoSurface';

interface IntroVideoProps {
  source: string;
  /** The page that the video closes, which follows it when it grows. */
  page: RefObject<ScrollView | null>;
}

/** The page has to be laid out with the large video before it can scroll to it. */
const GROWS_WITHIN = 100;

/** A film about the club's sports, which can grow to fill the window. */
export function IntroVideo({ source, page }: IntroVideoProps) {
  const styles = useStyles();
  const { palette, spacing } = useTheme();
  const window = useWindowDimensions();
  const [isLoading, setIsLoading] = useState(true);
  const [isLarge, setIsLarge] = useState(false);
  const scrolling = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(scrolling.current), []);

  const changeSize = () => {
    clearTimeout(scrolling.current);
    setIsLarge(!isLarge);
    if (isLarge) page.current?.scrollTo({ y: 0, animated: true });
    else scrolling.current = setTimeout(() => page.current?.scrollToEnd(), GROWS_WITHIN);
  };

  const height = isLarge ? Math.max(window.height - 100, window.width) : spacing(25);
  return (
    <View style={[styles.box, { height }]}>
      <VideoSurface
        source={source}
        fit="cover"
        isPaused
        hasControls
        onLoadStart={() => setIsLoading(true)}
        onLoad={() => setIsLoading(false)}
        onEnd={() => changeKeepAwake(false)}
      />
      {isLoading && (
        <View style={styles.waiting} pointerEvents="none">
          <ActivityIndicator size={30} color={palette.primary.value} />
        </View>
      )}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={translate(isLarge ? 'VIDEO_SMALLER' : 'VIDEO_LARGER')}
        style={styles.size}
        onPress={changeSize}
      >
        <Image
          source={isLarge ? images.closeWhiteButton : images.videoPlayer.fullscreen}
          resizeMode="contain"
          style={styles.icon}
        />
      </TouchableOpacity>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  box: { width: '100%', overflow: 'hidden', backgroundColor: '#000' },
  waiting: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  size: { position: 'absolute', top: 0, start: 0, padding: spacing(1) },
  icon: { width: 30, height: 30 },
}));
