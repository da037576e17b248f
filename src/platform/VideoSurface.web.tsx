import { Asset } from 'expo-asset';
import { useEffect, useEffectEvent, useRef } from 'react';

export interface VideoSurfaceProps {
  /** An asset of the app, or an address. */
  source: number | string;
  isPaused: boolean;
  fit: 'contain' | 'cover' | 'fill';
  /** The player's own buttons, with which the person starts and pauses the video in its place. */
  hasControls?: boolean;
  onLoadStart?(): void;
  onLoad(): void;
  onError?(): void;
  onEnd(): void;
  /** The browser doesn't play before the person has pressed something. */
  onRefused?(): void;
}

/** A video that fills the view around it. */
export function VideoSurface({
  source,
  isPaused,
  fit,
  hasControls = false,
  onLoadStart,
  onLoad,
  onError,
  onEnd,
  onRefused,
}: VideoSurfaceProps) {
  const video = useRef<HTMLVideoElement>(null);
  const refused = useEffectEvent((error: unknown) => {
    // Pausing before the first picture breaks off playing too, which is no refusal.
    if (error instanceof DOMException && error.name === 'NotAllowedError') onRefused?.();
  });
  useEffect(() => {
    if (isPaused) video.current?.pause();
    else video.current?.play().catch(refused);
  }, [isPaused]);
  return (
    <video
      ref={video}
      src={typeof source === 'string' ? source : Asset.fromModule(source).uri}
      playsInline
      controls={hasControls}
      controlsList="nofullscreen"
      preload="auto"
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: fit }}
      onLoadStart={onLoadStart}
      onLoadedData={onLoad}
      onError={onError}
      onEnded={onEnd}
    />
  );
}
