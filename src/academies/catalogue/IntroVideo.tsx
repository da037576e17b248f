import { useState } from 'react';
import { Image, TouchableOpacity, useWindowDimensions, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, Spinner, useTheme } from '@/core/theme';
import { changeKeepAwake } from '@/platform/keepAwake';
import { VideoSurface } from '@/platform/VideoSurface';

interface IntroVideoProps {
  source: string;
  isLarge: boolean;
  onChangeSize(): void;
}

/** A film about the club's sports, which can grow to fill the window. */
export function IntroVideo({ source, isLarge, onChangeSize }: IntroVideoProps) {
  const styles = useStyles();
  const { palette, spacing } = useTheme();
  const window = useWindowDimensions();
  const [isLoading, setIsLoading] = useState(true);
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
        onError={() => setIsLoading(false)}
        onEnd={() => changeKeepAwake(false)}
      />
      {isLoading && (
        <View style={styles.waiting} pointerEvents="none">
          <Spinner size={30} color={palette.primary.value} />
        </View>
      )}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={translate(isLarge ? 'VIDEO_SMALLER' : 'VIDEO_LARGER')}
        style={styles.size}
        onPress={onChangeSize}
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
