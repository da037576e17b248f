import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, TouchableOpacity, useWindowDimensions, View } from 'react-native';

import { loyaltyImages } from '@/assets/loyalty';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Spinner, useTheme } from '@/core/theme';
import { VideoSurface } from '@/platform/VideoSurface';

const { playSVG, pauseSVG } = loyaltyImages.velkoraScreen;
const CONTROLS_LAST = 3000;

/** Films side by side, of which one plays at a time. */
export function VideoStrip({ addresses }: { addresses: string[] }) {
  const styles = useStyles();
  const { spacing } = useTheme();
  const { width } = useWindowDimensions();
  const [current, setCurrent] = useState(-1);
  const [isPlaying, setIsPlaying] = useState(false);
  const [hasControls, setHasControls] = useState(true);
  const hiding = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(hiding.current), []);

  const hideLater = () => {
    clearTimeout(hiding.current);
    hiding.current = setTimeout(() => setHasControls(false), CONTROLS_LAST);
  };
  const stop = () => {
    setIsPlaying(false);
    setHasControls(true);
    clearTimeout(hiding.current);
  };

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={100}
      contentContainerStyle={styles.strip}
      onScroll={isPlaying ? stop : undefined}
    >
      {addresses.map((address, index) => (
        <Video
          key={address}
          address={address}
          width={addresses.length > 1 ? width * 0.85 : width - 2 * spacing(2)}
          isCurrent={index === current}
          isPlaying={isPlaying && index === current}
          hasControls={hasControls}
          onStop={stop}
          onPress={() => {
            setHasControls(!hasControls);
            hideLater();
          }}
          onPlayPress={() => {
            setCurrent(index);
            setIsPlaying(index !== current || !isPlaying);
            hideLater();
          }}
        />
      ))}
    </ScrollView>
  );
}

interface VideoProps {
  address: string;
  width: number;
  isCurrent: boolean;
  isPlaying: boolean;
  hasControls: boolean;
  /** It has ended, or the browser doesn't play it. */
  onStop(): void;
  onPress(): void;
  onPlayPress(): void;
}

function Video({
  address,
  width,
  isCurrent,
  isPlaying,
  hasControls,
  onStop,
  onPress,
  onPlayPress,
}: VideoProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const [isBuffering, setIsBuffering] = useState(true);
  return (
    <Pressable
      // As one element, a phone's screen reader would never get to the button in it.
      accessible={!hasControls}
      accessibilityLabel={translate('VIDEO')}
      style={[styles.video, { width }]}
      onPress={onPress}
    >
      <View style={styles.surface}>
        <VideoSurface
          source={address}
          isPaused={!isPlaying}
          fit="cover"
          onLoadStart={() => setIsBuffering(true)}
          onLoad={() => setIsBuffering(false)}
          onError={() => setIsBuffering(false)}
          onEnd={onStop}
          onRefused={onStop}
        />
      </View>
      {hasControls && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={translate(isPlaying ? 'PAUSE' : 'PLAY')}
          style={styles.button}
          onPress={onPlayPress}
        >
          <ExtendedSVG
            svgFile={isPlaying ? pauseSVG : playSVG}
            color={palette.primary.contrast}
            width={28}
            height={28}
          />
        </TouchableOpacity>
      )}
      {isBuffering && isCurrent && (
        <Spinner size="large" color={palette.primary.value} style={styles.spinner} />
      )}
    </Pressable>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  strip: { gap: spacing(2), paddingHorizontal: spacing(2) },
  video: {
    overflow: 'hidden',
    aspectRatio: 16 / 9,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: spacing(2),
    backgroundColor: '#000',
  },
  surface: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  button: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 28,
    backgroundColor: palette.primary.value,
  },
  spinner: { position: 'absolute' },
}));
