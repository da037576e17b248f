import { Asset } from 'expo-asset';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useIsShown } from './useIsShown';
import type { VideoSurfaceProps } from './VideoSurface';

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
  onRefused,
}: VideoSurfaceProps) {
  const video = useRef<HTMLVideoElement>(null);
  const refused = useEffectEvent((error: unknown) => {
    // Pausing before the first picture breaks off playing too, which is no refusal.
    if (error instanceof DOMException && error.name === 'NotAllowedError') onRefused?.();
  });
  const isShown = useIsShown();
  useEffect(() => {
    if (isPaused || !isShown) video.current?.pause();
    else video.current?.play().catch(refused);
    // A new film begins to play too.
  }, [isPaused, isShown, source]);
  return (
    <video
      ref={video}
      src={typeof source === 'string' ? source : Asset.fromModule(source).uri}
      playsInline
      controls={hasControls}
      muted={isMuted}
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
