import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

export interface CodeScannerProps {
  /** The camera rests otherwise. */
  isActive: boolean;
  /** Called again and again while a code is in sight. */
  onRead(text: string): void;
  /** The app may not use the camera, or there is none. */
  onRefused(): void;
}

/** What the camera sees, filling its parent, with an eye on QR codes. */
export function CodeScanner({ isActive, onRead, onRefused }: CodeScannerProps) {
  const [permission, ask] = useCameraPermissions();
  const isGranted = permission?.granted;
  const mayAsk = permission?.canAskAgain;

  useEffect(() => {
    if (isGranted !== false) return;
    // On Android the first refusal changes nothing in what is known here.
    if (mayAsk) ask().then(answer => !answer.granted && onRefused(), onRefused);
    else onRefused();
    // Once for each answer, not for each new handler.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [isGranted, mayAsk]);

  if (!isGranted) return null;
  return (
    <CameraView
      active={isActive}
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={isActive ? ({ data }) => onRead(data) : undefined}
      style={StyleSheet.absoluteFill}
    />
  );
}
