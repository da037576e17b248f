import {
  lazy,
  Suspense,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';

import type { DrawerHandle } from './SheetDrawer';

// The kit behind the drawer is heavy, so it comes with the first sheet that opens.
const SheetDrawer = lazy(() => import('./SheetDrawer'));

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
  renderContent(): ReactNode;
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
  onOverlayPress,
  onOpenStart,
  onCloseEnd,
  ...drawer
}: SlidingSheetProps) {
  const [openAt, setOpenAt] = useState(() => snapPoints[initialSnap ?? -1] || 0);
  const handle = useRef<DrawerHandle>(null);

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
      handle.current.close();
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
    <Suspense fallback={null}>
      <SheetDrawer
        {...drawer}
        ref={handle}
        heights={snapPoints.filter(height => height > 0)}
        initialHeight={openAt}
        onOverlayPress={onOverlayPress && (() => onOverlayPress(() => handle.current?.close()))}
        onClose={end}
      />
    </Suspense>
  );
}
