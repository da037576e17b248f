import { useEffect, useState, type ReactNode } from 'react';
import { Animated, PanResponder, View } from 'react-native';

import { createStyles } from '@/core/theme';
import { isRTL } from '@/platform/direction';

import { isMWeb } from '../platformConstants';

interface PagerProps {
  page: number;
  onPage(page: number): void;
  /** False for screens that show by themselves which page is in front. */
  hasDots?: boolean;
  /** After the last page comes the first. */
  isRound?: boolean;
  children: ReactNode[];
}

/** How far a finger moves before the pages follow, and before they turn. */
const GRIP = 12;
const TURN = 50;

/** Pages side by side, turned by swiping towards the start of the line. */
export function Pager({ page, onPage, hasDots = true, isRound = false, children }: PagerProps) {
  const styles = useStyles();
  const [width, setWidth] = useState(0);
  const [offset] = useState(() => new Animated.Value(0));
  const forward = isRTL ? 1 : -1;

  useEffect(() => {
    Animated.spring(offset, {
      toValue: page * width * forward,
      useNativeDriver: !isMWeb,
      bounciness: 0,
    }).start();
  }, [forward, offset, page, width]);

  const swipe = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
      Math.abs(dx) > GRIP && Math.abs(dx) > Math.abs(dy),
    onPanResponderRelease(_event, { dx }) {
      if (Math.abs(dx) < TURN) return;
      const turned = page + Math.sign(dx * forward);
      const count = children.length;
      if (isRound) onPage((turned + count) % count);
      else if (turned >= 0 && turned < count) onPage(turned);
    },
  });

  return (
    <View
      style={styles.frame}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      {...swipe.panHandlers}
    >
      <Animated.View style={[styles.pages, { transform: [{ translateX: offset }] }]}>
        {children.map((child, index) => (
          <View
            key={index}
            aria-hidden={index !== page}
            importantForAccessibility={index === page ? 'auto' : 'no-hide-descendants'}
            style={{ width }}
          >
            {child}
          </View>
        ))}
      </Animated.View>
      {hasDots && (
        <View style={styles.dots}>
          {children.map((_child, index) => (
            <View key={index} style={[styles.dot, index === page && styles.activeDot]} />
          ))}
        </View>
      )}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  frame: { flex: 1, overflow: 'hidden' },
  pages: { flex: 1, flexDirection: 'row' },
  dots: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(0.75),
    paddingBottom: spacing(3),
  },
  dot: {
    width: 4,
    height: 4,
    borderRadius: 2,
    opacity: 0.5,
    backgroundColor: palette.primary.value,
  },
  activeDot: { width: spacing(2), opacity: 1 },
}));
