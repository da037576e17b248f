import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { Pressable, View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import { followDrags } from '@/platform/drags.web';
import { useModalFocus } from '@/platform/modalFocus.web';

import { useClosingBackButton } from '../hooks';
import type { SheetDrawerProps } from './SheetDrawer';

const SLIDING = 250;
/** A quicker hand than so many points a millisecond throws the sheet. */
const THROW = 0.5;

/** The open sheet, moved by the browser itself, which spares it the weight of the phones' kit. */
export default function SheetDrawer({
  ref,
  heights,
  initialHeight,
  renderContent,
  disableGesture = false,
  onOverlayPress,
  onClose,
}: SheetDrawerProps) {
  const styles = useStyles();
  const sheet = useRef<View>(null);
  const overlay = useRef<View>(null);
  const resting = useRef(0);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  const highest = Math.max(...heights);

  const place = (height: number, duration: number) => {
    const moved = sheet.current as unknown as HTMLElement;
    const dimmed = overlay.current as unknown as HTMLElement;
    moved.style.transition = `transform ${duration}ms ease-out`;
    moved.style.transform = `translateY(${highest - height}px)`;
    dimmed.style.transition = `opacity ${duration}ms`;
    dimmed.style.opacity = String(Math.min(height / Math.min(...heights), 1));
  };

  const slideTo = (height: number) => {
    resting.current = height;
    place(height, SLIDING);
    clearTimeout(closing.current);
    if (height === 0) closing.current = setTimeout(onClose, SLIDING);
  };

  useImperativeHandle(ref, () => ({ slideTo, close: () => slideTo(0) }));
  useModalFocus(sheet);
  useClosingBackButton(!!onOverlayPress, onOverlayPress);

  const enter = useEffectEvent(() => {
    // Asking for its place makes the browser draw the sheet below the edge first.
    (sheet.current as unknown as HTMLElement).getBoundingClientRect();
    slideTo(initialHeight);
  });
  // Before anything else can close it.
  useLayoutEffect(() => {
    enter();
    return () => clearTimeout(closing.current);
  }, []);

  const dragTo = useEffectEvent((height: number) => place(Math.min(height, highest), 0));
  const release = useEffectEvent((height: number, speed: number) => {
    const points = [0, ...heights].sort((a, b) => a - b);
    const aim = height - (Math.abs(speed) > THROW ? Math.sign(speed) * highest : 0);
    slideTo(
      points.reduce((best, point) => (Math.abs(point - aim) < Math.abs(best - aim) ? point : best)),
    );
  });

  useEffect(() => {
    if (disableGesture) return;
    const element = sheet.current as unknown as HTMLElement;
    let from = 0;
    let last = { y: 0, at: 0, speed: 0 };
    return followDrags(
      element,
      {
        begins: (x, y) => {
          // A list inside the sheet scrolls back to its top before the sheet follows.
          const isScrolled = [...element.querySelectorAll('*')].some(
            ({ scrollTop }) => scrollTop > 0,
          );
          if (Math.abs(x) > Math.abs(y) || isScrolled) return false;
          from = resting.current;
          return true;
        },
        moves: (_x, y) => {
          const at = performance.now();
          last = { y, at, speed: (y - last.y) / Math.max(at - last.at, 1) };
          dragTo(from - y);
        },
        ends: () => {
          const hasRested = performance.now() - last.at > 100;
          release(from - last.y, hasRested ? 0 : last.speed);
        },
      },
      true,
    );
  }, [disableGesture]);

  return (
    <View style={styles.screen}>
      <View ref={overlay} style={styles.overlay}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={translate('CLOSE')}
          disabled={!onOverlayPress}
          style={{ flex: 1 }}
          onPress={onOverlayPress}
        />
      </View>
      <View
        ref={sheet}
        role="dialog"
        aria-modal
        tabIndex={-1}
        style={[styles.sheet, { height: highest }]}
      >
        {renderContent()}
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  screen: { position: 'absolute', inset: 0, zIndex: 10, overflow: 'hidden' },
  overlay: { position: 'absolute', inset: 0, opacity: 0, backgroundColor: palette.others.overlay },
  sheet: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    overflow: 'hidden',
    borderTopStartRadius: 16,
    borderTopEndRadius: 16,
    outlineWidth: 0,
    transform: [{ translateY: '100%' }],
    backgroundColor: palette.others.surface,
  },
}));
