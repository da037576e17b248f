import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { Animated, PanResponder, Pressable, View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import { useNewest } from '@/ui/hooks';

export interface Panel {
  open(): void;
  close(): void;
}

interface SlidingPanelProps {
  ref?: Ref<Panel>;
  /** 0 while the panel is open, minus the content's height while it is closed. */
  heightAnim: Animated.Value;
  fixedHeader: ReactNode;
  content: ReactNode;
  draggableItem: ReactNode;
  fixedHeaderHeight: number;
  contentHeight: number;
  draggableItemHeight: number;
}

/** Points in a second, from which a push throws the panel open or shut. */
const minimumSpeed = 240;
const SLOP = 4;

/** A panel that its handle pulls down from under a header. */
export function SlidingPanel({
  ref,
  heightAnim,
  fixedHeader,
  content,
  draggableItem,
  fixedHeaderHeight,
  contentHeight,
  draggableItemHeight,
}: SlidingPanelProps) {
  const styles = useStyles();
  const [isOpen, setIsOpen] = useState(false);
  const from = useRef(-contentHeight);

  const slide = (opens: boolean) => {
    setIsOpen(opens);
    from.current = opens ? 0 : -contentHeight;
    // The header's fading follows it, which the phones' own driver can't do.
    Animated.spring(heightAnim, {
      toValue: from.current,
      overshootClamping: true,
      useNativeDriver: false,
    }).start();
  };
  useImperativeHandle(ref, () => ({ open: () => slide(true), close: () => slide(false) }));

  const follow = useNewest((dy: number) =>
    heightAnim.setValue(Math.max(-contentHeight, Math.min(0, from.current + dy))),
  );
  const release = useNewest((dy: number, vy: number) => {
    const isThrown = Math.abs(vy * 1000) >= minimumSpeed;
    if (Math.abs(dy) < SLOP) slide(!isOpen);
    else slide(isThrown ? vy > 0 : from.current + dy > -contentHeight / 2);
  });
  const [gestures] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      onPanResponderMove: (_event, { dy }) => follow(dy),
      onPanResponderRelease: (_event, { dy, vy }) => release(dy, vy),
      onPanResponderTerminate: (_event, { dy, vy }) => release(dy, vy),
    }),
  );

  return (
    <View
      pointerEvents="box-none"
      style={[styles.panel, { height: fixedHeaderHeight + contentHeight + draggableItemHeight }]}
    >
      <Animated.View
        pointerEvents="box-none"
        style={[styles.sheet, { top: fixedHeaderHeight, transform: [{ translateY: heightAnim }] }]}
      >
        <View
          aria-hidden={!isOpen}
          importantForAccessibility={isOpen ? 'auto' : 'no-hide-descendants'}
          style={{ height: contentHeight }}
        >
          {content}
        </View>
        <View {...gestures.panHandlers} style={{ height: draggableItemHeight }}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={translate('CALENDAR_OPEN')}
            aria-expanded={isOpen}
            style={styles.handle}
          >
            {draggableItem}
          </Pressable>
        </View>
      </Animated.View>
      <View style={[styles.header, { height: fixedHeaderHeight }]}>{fixedHeader}</View>
    </View>
  );
}

const useStyles = createStyles(() => ({
  panel: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    overflow: 'hidden',
  },
  sheet: { position: 'absolute', start: 0, end: 0 },
  handle: { flex: 1, pointerEvents: 'none' },
  header: { position: 'absolute', top: 0, start: 0, end: 0 },
}));
