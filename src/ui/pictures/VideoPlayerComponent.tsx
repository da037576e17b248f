import { useEffect, useRef, useState, type ComponentProps } from 'react';
import {
  Image,
  Pressable,
  StyleSheet,
  TouchableOpacity,
  View,
  type ImageRequireSource,
} from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Spinner, useTheme } from '@/core/theme';
import { VideoSurface } from '@/platform/VideoSurface';

type Drawing = ComponentProps<typeof ExtendedSVG>['svgFile'];
type Media = ImageRequireSource | string;

interface VideoPlayerProps {
  /** An asset of the app, or an address. */
  videoURL: Media;
  /** Shown until the video has loaded. */
  thumbnailVideo?: Media;
  playIcon?: Drawing;
  pauseIcon?: Drawing;
  resizeMode?: 'contain' | 'cover' | 'stretch';
  /** True pauses the video and false plays it; without it the person alone decides. */
  isPlayingVideo?: boolean;
}

const OVERLAY_LASTS = 2000;

/** A video in its place on a page, with a play button that comes and goes. */
export function VideoPlayerComponent({
  videoURL,
  thumbnailVideo,
  playIcon = images.shared.playImage,
  pauseIcon = images.shared.pauseImage,
  resizeMode = 'contain',
  isPlayingVideo,
}: VideoPlayerProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const [isPaused, setIsPaused] = useState(isPlayingVideo ?? true);
  const [hasOverlay, setHasOverlay] = useState(true);
  const [loading, setLoading] = useState<'running' | 'done' | 'failed'>('running');
  const [hasEnded, setHasEnded] = useState(false);
  const hiding = useRef(new Set<ReturnType<typeof setTimeout>>());

  const [given, setGiven] = useState(isPlayingVideo);
  if (given !== isPlayingVideo) {
    setGiven(isPlayingVideo);
    if (isPlayingVideo !== undefined) setIsPaused(isPlayingVideo);
  }

  useEffect(() => {
    const timers = hiding.current;
    return () => timers.forEach(clearTimeout);
  }, []);

  const hasButton = hasOverlay && !hasEnded;

  const hideLater = () => {
    hiding.current.add(setTimeout(() => setHasOverlay(false), OVERLAY_LASTS));
  };

  const start = () => {
    setLoading('done');
    setIsPaused(isPlayingVideo ?? false);
    setHasOverlay(!hasOverlay);
    hideLater();
  };

  return (
    <View style={styles.box}>
      <VideoSurface
        source={videoURL}
        isPaused={isPaused}
        fit={resizeMode === 'stretch' ? 'fill' : resizeMode}
        onLoad={start}
        onError={() => setLoading('failed')}
        onEnd={() => setHasEnded(true)}
        onRefused={() => {
          setIsPaused(true);
          setHasOverlay(true);
        }}
      />
      <Pressable
        role="group"
        // As one element, a phone's screen reader would never get to the button in it.
        accessible={!hasButton}
        accessibilityLabel={translate('VIDEO')}
        style={[styles.layer, hasOverlay && styles.overlay]}
        onPress={() => {
          if (hasOverlay) hideLater();
          setHasOverlay(!hasOverlay);
        }}
      >
        {hasButton && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={translate(isPaused ? 'PLAY' : 'PAUSE')}
            activeOpacity={0.7}
            onPress={() => {
              setIsPaused(!isPaused);
              hideLater();
            }}
          >
            <ExtendedSVG
              svgFile={isPaused ? playIcon : pauseIcon}
              color="#fff"
              width={48}
              height={48}
            />
          </TouchableOpacity>
        )}
      </Pressable>
      {loading !== 'done' && (
        <View style={[styles.layer, styles.cover]}>
          {!!thumbnailVideo && (
            <Image
              source={typeof thumbnailVideo === 'string' ? { uri: thumbnailVideo } : thumbnailVideo}
              resizeMode={resizeMode}
              style={styles.thumbnail}
            />
          )}
          {loading === 'running' && <Spinner size="large" color={palette.primary.value} />}
        </View>
      )}
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  box: { flex: 1, position: 'relative', overflow: 'hidden' },
  layer: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' },
  overlay: { backgroundColor: 'rgba(0, 0, 0, 0.25)' },
  cover: { backgroundColor: palette.background.value },
  thumbnail: { ...StyleSheet.flatten(StyleSheet.absoluteFill), width: '100%', height: '100%' },
}));
