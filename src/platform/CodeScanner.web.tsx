import { useEffect, useRef } from 'react';

import type { CodeScannerProps } from './CodeScanner';

export type { CodeScannerProps };

const PAUSE = 150;
/** Codes are found in small pictures too, and much sooner. */
const LONGEST_SIDE = 640;

/** What the video shows just now, or nothing before its first picture. */
function pictureOf(video: HTMLVideoElement, canvas: HTMLCanvasElement): ImageData | undefined {
  const scale = Math.min(1, LONGEST_SIDE / Math.max(video.videoWidth, video.videoHeight, 1));
  canvas.width = Math.round(video.videoWidth * scale);
  canvas.height = Math.round(video.videoHeight * scale);
  const context = canvas.getContext('2d', { willReadFrequently: true });
  if (!context || !canvas.width || !canvas.height) return undefined;
  context.drawImage(video, 0, 0, canvas.width, canvas.height);
  return context.getImageData(0, 0, canvas.width, canvas.height);
}

/** Shows the camera in the video and reads codes until the signal ends it. */
async function scan(
  video: HTMLVideoElement,
  signal: AbortSignal,
  onRead: (text: string) => void,
): Promise<void> {
  const camera = await navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment' },
  });
  const stop = () => camera.getTracks().forEach(track => track.stop());
  if (signal.aborted) return stop();
  signal.addEventListener('abort', stop);
  video.srcObject = camera;
  await video.play();
  const { default: findCode } = await import('jsqr');
  const canvas = document.createElement('canvas');
  while (!signal.aborted) {
    const picture = pictureOf(video, canvas);
    const code = picture && findCode(picture.data, picture.width, picture.height);
    if (code?.data) onRead(code.data);
    await new Promise(resolve => setTimeout(resolve, PAUSE));
  }
}

/** The camera of whatever the browser runs on. */
export function CodeScanner({ isActive, onRead, onRefused }: CodeScannerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const handlers = useRef({ onRead, onRefused });
  useEffect(() => {
    handlers.current = { onRead, onRefused };
  });

  useEffect(() => {
    if (!isActive || !video.current) return;
    const stopping = new AbortController();
    scan(video.current, stopping.signal, text => handlers.current.onRead(text)).catch(() => {
      if (!stopping.signal.aborted) handlers.current.onRefused();
    });
    return () => stopping.abort();
  }, [isActive]);

  return (
    <video
      ref={video}
      muted
      playsInline
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}
