import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { Languages } from '@/core/enums';
import { useLanguage } from '@/core/hooks';
import { createStyles, useTheme } from '@/core/theme';
import { useMouseScroll } from '@/platform/mouseScroll';
import { offsetFromStart } from '@/platform/scrolling';

import type { WidgetInstance } from '../customScreens/customScreen';
import { COLUMNS, useGrid } from './grid';

interface CarouselProps {
  widgetInstances: WidgetInstance[];
  /** In grid units. */
  itemWidth: number;
  /** "true": page by page, with a bullet for each item. */
  isCarousel?: string;
}

const NOT_MORE_OFTEN_THAN = 200;

/** The page at a distance from the list's start; none past the last one. */
export function pageAt(distance: number, count: number, pageWidth: number): number | undefined {
  const page = Math.floor((distance + 1) / pageWidth);
  return page < count ? page : undefined;
}

/** Widgets side by side, which scroll across. */
export function Carousel({ widgetInstances, itemWidth, isCarousel }: CarouselProps) {
  const styles = useStyles();
  const { spacing } = useTheme();
  const { unit, Widget } = useGrid();
  const [active, setActive] = useState<number | undefined>(0);
  const list = useRef<ScrollView>(null);
  useMouseScroll(list);

  const isPaged = isCarousel === 'true';
  const margins = { marginStart: spacing(1), marginEnd: spacing(1), marginTop: 0, marginBottom: 0 };
  return (
    <>
      <ScrollView
        ref={list}
        testID="carousel"
        horizontal
        pagingEnabled={isPaged}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={NOT_MORE_OFTEN_THAN}
        onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
          const distance = offsetFromStart(
            contentOffset.x,
            contentSize.width,
            layoutMeasurement.width,
          );
          setActive(pageAt(distance, widgetInstances.length, COLUMNS * unit));
        }}
        contentContainerStyle={styles.items}
      >
        {widgetInstances.map((widget, index) => (
          <View key={index} style={{ width: itemWidth * unit, height: '100%' }}>
            <Widget widget={widget} defaultPaddings={margins} />
          </View>
        ))}
      </ScrollView>
      {isPaged && <Bullets count={widgetInstances.length} active={active} />}
    </>
  );
}

function Bullets({ count, active }: { count: number; active: number | undefined }) {
  const styles = useStyles();
  const { language } = useLanguage();
  const pages = Array.from({ length: count }, (_, page) => page);
  if (language === Languages.AR) pages.reverse();
  return (
    <View style={styles.bullets}>
      {pages.map(page => (
        <View
          key={page}
          testID={page === active ? 'active-bullet' : undefined}
          style={[styles.bullet, page === active ? styles.active : styles.dot]}
        />
      ))}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  items: { minWidth: '100%', paddingBottom: spacing(1) },
  // Always from left to right: in Arabic the pages' own order is turned around instead.
  bullets: {
    flexDirection: 'row',
    direction: 'ltr',
    justifyContent: 'center',
    marginTop: spacing(1),
  },
  bullet: { borderRadius: 8, marginHorizontal: 6 },
  active: { width: 16, height: 12, borderRadius: 8, backgroundColor: palette.primary.value },
  dot: { width: 12, height: 12, borderWidth: 2, borderColor: palette.primary.value },
}));
