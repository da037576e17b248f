import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';

import { lazyPart } from '../lazyPart';
import type { DrawerHandle } from './SheetDrawer';

// The kit behind the drawer is heavy, so it comes after the screen that may open it.
const loadDrawer = () => import('./SheetDrawer');
const SheetDrawer = lazyPart(loadDrawer);

/** What a sheet hands to its screen through `ref`. */
export interface Sheet {
  /** Moves to the snap point of that index; a height of 0 closes the sheet. */
  snapTo(index: number): void;
}

export interface SlidingSheetProps {
  ref?: Ref<Sheet>;
  /** Heights from the bottom of the screen, open first and 0 last. */
  snapPoints?: number[];
  initialSnap?: number;
  renderContent(close: () => void): ReactNode;
  disableGesture?: boolean;
  /** A press on the dimmed screen; without it, such a press has no effect. */
  onOverlayPress?(close: () => void): void;
  onOpenStart?(): void;
  onCloseEnd?(): void;
}

const DEFAULT_SNAP_POINTS = [290, 0];

/** The sheet itself, over a dimmed screen. It takes no room until it opens. */
export function SlidingSheet({
  ref,
  snapPoints = DEFAULT_SNAP_POINTS,
  initialSnap,
  renderContent,
  disableGesture,
  onOverlayPress,
  onOpenStart,
  onCloseEnd,
}: SlidingSheetProps) {
  const [openAt, setOpenAt] = useState(() => snapPoints[initialSnap ?? -1] || 0);
  const handle = useRef<DrawerHandle>(null);

  useEffect(() => {
    loadDrawer().catch(() => undefined); // tried again when the sheet opens
  }, []);

  const close = () => handle.current?.close();

  const end = () => {
    setOpenAt(0);
    onCloseEnd?.();
  };

  const snapTo = (index: number) => {
    const height = snapPoints[index] ?? 0;
    if (height > 0) {
      if (!openAt) onOpenStart?.();
      setOpenAt(height);
      handle.current?.slideTo(height);
    } else if (handle.current) {
      close();
    } else if (openAt) {
      end();
    }
  };
  // Screens may keep the sheet in their state, so it has to stay the same one.
  const latestSnapTo = useRef(snapTo);
  useEffect(() => {
    latestSnapTo.current = snapTo;
  });
  useImperativeHandle(ref, () => ({ snapTo: index => latestSnapTo.current(index) }), []);

  if (!openAt) return null;
  return (
    <SheetDrawer
      ref={handle}
      renderContent={() => renderContent(close)}
      disableGesture={disableGesture}
      heights={snapPoints.filter(height => height > 0)}
      initialHeight={openAt}
      onOverlayPress={onOverlayPress && (() => onOverlayPress(close))}
      onClose={end}
      onMissing={end}
    />
  );
}
