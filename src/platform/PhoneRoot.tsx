import type { ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';

/** What gestures and keyboard-aware screens need around the whole app. */
export const PhoneRoot = ({ children }: { children: ReactNode }) => (
  <GestureHandlerRootView>
    <KeyboardProvider>{children}</KeyboardProvider>
  </GestureHandlerRootView>
);
