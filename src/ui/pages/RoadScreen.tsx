import { useCallback, useRef, type ReactNode } from 'react';
import { Keyboard } from 'react-native';

import type { RouteName } from '@/core/navigation';

import { useScreenBackButton } from '../hooks';
import { BackBottomSheet } from '../sheets/BackBottomSheet';
import type { Sheet } from '../sheets/SlidingSheet';
import { FormScreen } from './FormScreen';

interface RoadScreenProps {
  title?: string;
  /** Where leaving the road leads; one screen back when it is absent. */
  leaveTo?: RouteName;
  username?: string;
  tapsCloseKeyboard?: boolean;
  /** What lies over the page, beside the question whether to leave. */
  overlay?: ReactNode;
  children: ReactNode;
}

/** A step of a road, which asks before it is left. */
export function RoadScreen({ leaveTo, overlay, ...screen }: RoadScreenProps) {
  const sheet = useRef<Sheet>(null);

  const askToLeave = useCallback(() => {
    Keyboard.dismiss();
    sheet.current?.snapTo(0);
    return true;
  }, []);
  useScreenBackButton(askToLeave);

  return (
    <FormScreen
      {...screen}
      onBack={askToLeave}
      overlay={
        <>
          <BackBottomSheet ref={sheet} navigation={leaveTo} goBack={!leaveTo} />
          {overlay}
        </>
      }
    />
  );
}
