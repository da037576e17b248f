import { useEffect, useRef, useState, type ReactNode } from 'react';
import {
  Animated,
  PanResponder,
  useWindowDimensions,
  View,
  type GestureResponderEvent,
  type PanResponderGestureState,
} from 'react-native';

import { createStyles } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { useWheel } from '@/platform/wheelZoom';
import { useNewest } from '@/ui/hooks';
import { isMWeb } from '@/ui/platformConstants';

interface ZoomablePagesProps {
  start: number;
  count: number;
  /** The page fills the given box. */
  renderPage(index: number): ReactNode;
  /** After a swipe down. */
  onClose(): void;
}

const LARGEST = 4;
const DOUBLE_TAP_ZOOM = 2.5;
const DOUBLE_TAP_WITHIN = 280;
const WHEEL_STEP = 1.2;
/** How far a finger goes before it counts as moving, as turning the page, as closing. */
const STILL = 8;
const TURN = 60;
const CLOSE = 110;

const forward = isRTL ? 1 : -1;
const clamp = (value: number, limit: number) => Math.max(-limit, Math.min(limit, value));

/** The distance between two fingers; nothing for one. */
function spanOf({ nativeEvent: { touches } }: GestureResponderEvent): number | undefined {
  if (!touches || touches.length < 2) return undefined;
  const [one, other] = touches;
  return Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY);
}

/**
 * Pages as a phone's own gallery has them: swiped through, enlarged by two fingers, a double tap or the
 * mouse's wheel, closed by a swipe down.
 */
export function ZoomablePages({ start, count, renderPage, onClose }: ZoomablePagesProps) {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const [box, setBox] = useState({ width, height: 0 });
  const [page, setPage] = useState(start);
  const [row] = useState(() => new Animated.Value(start * box.width * forward));
  const [zoom] = useState(() => new Animated.Value(1));
  const [place] = useState(() => new Animated.ValueXY());
  const now = useRef({ zoom: 1, x: 0, y: 0 });
  const began = useRef({ zoom: 1, x: 0, y: 0, span: 0 });
  const lastTap = useRef(0);
  const area = useRef<View>(null);

  const settle = (value: Animated.Value, toValue: number) =>
    Animated.spring(value, { toValue, bounciness: 0, useNativeDriver: !isMWeb }).start();

  const enlarge = (to: number) => {
    const factor = Math.max(1, Math.min(LARGEST, to));
    now.current = { zoom: factor, x: 0, y: 0 };
    settle(zoom, factor);
    Animated.spring(place, { toValue: { x: 0, y: 0 }, useNativeDriver: !isMWeb }).start();
  };

  /** Keeps the enlarged picture's edges from coming in. */
  const shift = (x: number, y: number) => {
    const spare = (now.current.zoom - 1) / 2;
    now.current.x = clamp(x, box.width * spare);
    now.current.y = clamp(y, box.height * spare);
    place.setValue({ x: now.current.x, y: now.current.y });
  };

  const turnTo = (next: number) => {
    const wanted = Math.max(0, Math.min(count - 1, next));
    settle(row, wanted * box.width * forward);
    if (wanted !== page) setPage(wanted);
  };

  useEffect(() => {
    row.setValue(page * box.width * forward);
    // Only a new size puts the pages anew; a turn moves them by itself.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [box.width, row]);

  useWheel(area, towardsPerson =>
    enlarge(now.current.zoom * (towardsPerson ? 1 / WHEEL_STEP : WHEEL_STEP)),
  );

  const begin = useNewest((event: GestureResponderEvent) => {
    began.current = { ...now.current, span: spanOf(event) ?? 0 };
  });

  const move = useNewest((event: GestureResponderEvent, { dx, dy }: PanResponderGestureState) => {
    const { span, zoom: from, x, y } = began.current;
    const width = spanOf(event);
    if (width !== undefined) {
      // The second finger may come later than the first.
      if (!span) began.current = { ...now.current, span: width };
      else now.current.zoom = Math.max(1, Math.min(LARGEST, (from * width) / span));
      zoom.setValue(now.current.zoom);
      shift(now.current.x, now.current.y);
      return;
    }
    if (span) return;
    if (now.current.zoom > 1) {
      shift(x + dx, y + dy);
    } else if (Math.abs(dx) > Math.abs(dy)) {
      row.setValue(page * box.width * forward + dx);
    } else {
      place.setValue({ x: 0, y: Math.max(0, dy) });
    }
  });

  const end = useNewest((_event: GestureResponderEvent, { dx, dy }: PanResponderGestureState) => {
    const isStill = Math.hypot(dx, dy) < STILL;
    if (began.current.span) {
      // The first finger may have begun to turn the page.
      turnTo(page);
      if (now.current.zoom < 1.05) enlarge(1);
    } else if (isStill) {
      const isSecond = Date.now() - lastTap.current < DOUBLE_TAP_WITHIN;
      lastTap.current = isSecond ? 0 : Date.now();
      if (isSecond) enlarge(now.current.zoom > 1 ? 1 : DOUBLE_TAP_ZOOM);
    } else if (now.current.zoom === 1) {
      const isAcross = Math.abs(dx) > Math.abs(dy);
      if (!isAcross && dy > CLOSE) {
        onClose();
        return;
      }
      Animated.spring(place, { toValue: { x: 0, y: 0 }, useNativeDriver: !isMWeb }).start();
      turnTo(isAcross && Math.abs(dx) > TURN ? page + Math.sign(dx * forward) : page);
    }
  });

  const [gestures] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // A button on a page is pressed, not swiped.
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.hypot(dx, dy) > STILL,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: begin,
      onPanResponderMove: move,
      onPanResponderRelease: end,
      onPanResponderTerminate: end,
    }),
  );

  const zoomed = { transform: [...place.getTranslateTransform(), { scale: zoom }] };
  return (
    <View
      ref={area}
      style={styles.area}
      onLayout={({ nativeEvent: { layout } }) =>
        setBox({ width: layout.width, height: layout.height })
      }
      {...gestures.panHandlers}
    >
      <Animated.View style={[styles.row, { transform: [{ translateX: row }] }]}>
        {Array.from({ length: count }, (_page, index) => (
          <Animated.View
            key={index}
            aria-hidden={index !== page}
            style={[styles.page, { width: box.width }, index === page && zoomed]}
          >
            {/* The neighbours are there when their turn comes. */}
            {Math.abs(index - page) <= 1 && renderPage(index)}
          </Animated.View>
        ))}
      </Animated.View>
    </View>
  );
}

const useStyles = createStyles(() => ({
  area: { flex: 1, overflow: 'hidden', touchAction: 'none', userSelect: 'none' },
  row: { flex: 1, flexDirection: 'row' },
  page: { height: '100%', alignItems: 'center', justifyContent: 'center' },
}));
