import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView, type VideoContentFit } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { useIsShown } from './useIsShown';

export interface VideoSurfaceProps {
  /** An asset of the app, or an address. */
  source: number | string;
  isPaused: boolean;
  fit: VideoContentFit;
  /** The player's own buttons, with which the person starts and pauses the video in its place. */
  hasControls?: boolean;
  isMuted?: boolean;
  onLoadStart?(): void;
  onLoad(): void;
  onError?(): void;
  onEnd(): void;
  /** The browser doesn't play before the person has pressed something. */
  onRefused?(): void;
}

/** A video that fills the view around it, and pauses while another screen covers it. */
export function VideoSurface({
  source,
  isPaused,
  fit,
  hasControls = false,
  isMuted = false,
  onLoadStart,
  onLoad,
  onError,
  onEnd,
}: VideoSurfaceProps) {
  const player = useVideoPlayer(source, created => {
    created.muted = isMuted;
  });
  useEventListener(player, 'sourceChange', () => onLoadStart?.());
  useEventListener(player, 'sourceLoad', onLoad);
  useEventListener(player, 'playToEnd', onEnd);
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onError?.();
  });
  const isShown = useIsShown();
  useEffect(() => {
    if (isPaused || !isShown) {
      player.pause();
      return;
    }
    // Browsers begin anew by themselves.
    if (player.duration > 0 && player.currentTime >= player.duration) player.replay();
    player.play();
  }, [isPaused, isShown, player]);
  return (
    <VideoView
      player={player}
      nativeControls={hasControls}
      fullscreenOptions={{ enable: false }}
      contentFit={fit}
      style={StyleSheet.absoluteFill}
    />
  );
}
