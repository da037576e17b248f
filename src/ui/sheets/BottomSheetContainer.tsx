import { useEffect, useRef, type ReactNode, type Ref } from 'react';
import { Keyboard } from 'react-native';

import { uiStore } from '@/core/uiStore';

import { SlidingSheet, type Sheet } from './SlidingSheet';

export interface BottomSheetContainerProps {
  /** Receives the sheet: `snapTo(0)` opens it and `snapTo(1)` closes it. */
  ref?: Ref<Sheet>;
  /** Heights from the bottom of the screen, open first and 0 last. */
  snapPoints?: number[];
  /** 0 counts as absent: a sheet starts closed. */
  initialSnap?: number;
  renderContent(): ReactNode;
  /** Called after a press on the dimmed screen has begun to close the sheet. */
  sheetPress?(): void;
  /** The content can't drag the sheet. */
  disableGesture?: boolean;
  /** False leaves the dimmed screen without effect. */
  touchableOpacity?: boolean;
  /** A press on the dimmed screen doesn't close the sheet. */
  disableCloseOnContainerClick?: boolean;
  /** Called when the sheet has slid out. */
  onClose?(): void;
}

/** A sheet from the foot of the screen. Place it last in the view that fills the screen. */
export function BottomSheetContainer({
  ref,
  snapPoints,
  initialSnap,
  renderContent,
  sheetPress,
  disableGesture,
  touchableOpacity = true,
  disableCloseOnContainerClick = false,
  onClose,
}: BottomSheetContainerProps) {
  const isOpen = useRef(false);

  const show = (isVisible: boolean) => {
    isOpen.current = isVisible;
    uiStore.setIsVisible(isVisible);
  };

  useEffect(
    () => () => {
      // A screen that goes away under its open sheet would leave the flag set for ever.
      if (isOpen.current) uiStore.setIsVisible(false);
    },
    [],
  );

  return (
    <SlidingSheet
      ref={ref}
      snapPoints={snapPoints}
      initialSnap={initialSnap || undefined}
      renderContent={renderContent}
      disableGesture={disableGesture}
      onOverlayPress={
        touchableOpacity && !disableCloseOnContainerClick
          ? close => {
              close();
              sheetPress?.();
            }
          : undefined
      }
      onOpenStart={() => show(true)}
      onCloseEnd={() => {
        Keyboard.dismiss();
        show(false);
        onClose?.();
      }}
    />
  );
}
