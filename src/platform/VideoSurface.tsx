import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView, type VideoContentFit } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

export interface VideoSurfaceProps {
  /** An asset of the app, or an address. */
  source: number | string;
  isPaused: boolean;
  fit: VideoContentFit;
  onLoad(): void;
  onError(): void;
  onEnd(): void;
  /** The browser doesn't play before the person has pressed something. */
  onRefused(): void;
}

/** A video without controls of its own. */
export function VideoSurface({ source, isPaused, fit, onLoad, onError, onEnd }: VideoSurfaceProps) {
  const player = useVideoPlayer(source);
  useEventListener(player, 'sourceLoad', onLoad);
  useEventListener(player, 'playToEnd', onEnd);
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onError();
  });
  useEffect(() => {
    if (isPaused) player.pause();
    else player.play();
  }, [isPaused, player]);
  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit={fit}
      style={StyleSheet.absoluteFill}
    />
  );
}
