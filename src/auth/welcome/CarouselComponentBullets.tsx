import { useEffect, useMemo, useState } from 'react';
import {
  Animated,
  Image,
  PanResponder,
  View,
  type ImageSourcePropType,
  type PanResponderGestureState,
} from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { isMWeb } from '@/ui/platformConstants';

const PAGE_SHOWS = 3000;
/** In right-to-left layout the pages follow one another leftwards. */
const FORWARDS = isRTL ? 1 : -1;

const moveTo = (offset: Animated.Value, toValue: number) =>
  Animated.timing(offset, { toValue, duration: 450, useNativeDriver: !isMWeb }).start();

export interface CarouselPage {
  picture: ImageSourcePropType;
  /** Translation keys. */
  mainText: string;
  subText: string;
}

interface CarouselProps {
  pages: CarouselPage[];
  /** How much of the lower part other controls cover. */
  coveredHeight: number;
}

/** Pictures over the whole screen that follow one another by themselves or at a swipe. */
export function CarouselComponentBullets({ pages, coveredHeight }: CarouselProps) {
  const styles = useStyles();
  const [width, setWidth] = useState(0);
  const [page, setPage] = useState(0);
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    moveTo(offset, FORWARDS * page * width);
    const timer = setTimeout(() => setPage((page + 1) % pages.length), PAGE_SHOWS);
    return () => clearTimeout(timer);
  }, [page, pages.length, width, offset]);

  const swipes = useMemo(() => {
    const settle = (_event: unknown, { dx, vx }: PanResponderGestureState) => {
      const steps = Math.round((FORWARDS * (dx + vx * 150)) / width);
      const target = page + Math.max(-1, Math.min(1, steps));
      const next = Math.max(0, Math.min(pages.length - 1, target));
      setPage(next);
      moveTo(offset, FORWARDS * next * width);
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
        Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy),
      onPanResponderMove: (_event, { dx }) => offset.setValue(FORWARDS * page * width + dx),
      onPanResponderRelease: settle,
      onPanResponderTerminate: settle,
    });
  }, [offset, page, pages.length, width]);

  return (
    <View
      style={styles.carousel}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      {...swipes.panHandlers}
    >
      <Animated.View style={[styles.pages, { transform: [{ translateX: offset }] }]}>
        {pages.map(({ picture, mainText, subText }, index) => (
          <View
            key={mainText}
            style={[styles.page, { paddingBottom: coveredHeight }]}
            aria-hidden={index !== page}
          >
            <Image source={picture} resizeMode="cover" style={styles.picture} />
            <View style={styles.shade} />
            <View style={styles.upperHalf} />
            <View style={styles.texts}>
              <Typography textAlign="center" color="primaryText" style={styles.mainText}>
                {translate(mainText)}
              </Typography>
              <Typography textAlign="center" style={styles.subText}>
                {translate(subText)}
              </Typography>
            </View>
          </View>
        ))}
      </Animated.View>
      <View style={[styles.bullets, { bottom: coveredHeight }]} aria-hidden>
        {pages.map(({ mainText }, index) => (
          <Typography key={mainText} color="primaryText" style={styles.bullet}>
            {index === page ? '●' : '○'}
          </Typography>
        ))}
      </View>
    </View>
  );
}

const fill = { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0 } as const;

const useStyles = createStyles(({ palette, spacing }) => ({
  carousel: { ...fill, overflow: 'hidden' },
  pages: { flex: 1, flexDirection: 'row' },
  page: { width: '100%', height: '100%', flexShrink: 0 },
  picture: { ...fill, width: '100%', height: '100%' },
  shade: { ...fill, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  // The texts start half-way down, and higher where the buttons leave them too little room.
  upperHalf: { height: '50%', flexShrink: 1 },
  texts: {
    flexShrink: 0,
    gap: spacing(1),
    paddingHorizontal: spacing(3),
    paddingBottom: spacing(5),
  },
  mainText: { fontSize: 26, lineHeight: 36, fontWeight: '800' },
  subText: { color: palette.common.white },
  bullets: {
    ...fill,
    top: 'auto',
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing(1),
    paddingBottom: spacing(1.5),
  },
  bullet: { fontSize: 15, lineHeight: 18 },
}));
