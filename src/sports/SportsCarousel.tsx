import { useEffect, useRef, useState, type ReactNode } from 'react';
import {
  ScrollView,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, MODES, Typography } from '@/core/theme';
import { useMouseScroll } from '@/platform/mouseScroll';
import { useNewest } from '@/ui/hooks';

import { tellMaximum } from './tell';

interface SportsCarouselProps {
  /** Names the list; another one begins with nothing chosen. */
  keyCarousel: string | number;
  /** Each item as it is drawn. */
  list: ReactNode[];
  /**
   * Told the chosen places after every change, in the order in which they were chosen; and that there
   * are none whenever the strip appears, which clears what hung on an earlier choice.
   */
  selected(places: number[]): void;
  disabled?: boolean;
  /** How many cells the width holds; a fraction lets the next one peep in. */
  columns?: number;
  /** For an empty list. */
  fallbackMessage?: string;
  /** How many can be chosen. */
  selectionNo?: number;
  /** In place of the box around each item. */
  overrideItemStyle?: StyleProp<ViewStyle>;
}

/** The cells fill what the page's margins leave. */
const columnWidth = (windowWidth: number, columns: number): number => (windowWidth - 32) / columns;

/** A strip of boxes from which one or several are chosen. */
export function SportsCarousel({
  keyCarousel,
  list,
  selected,
  disabled = false,
  columns,
  fallbackMessage,
  selectionNo,
  overrideItemStyle,
}: SportsCarouselProps) {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const strip = useRef<ScrollView>(null);
  const [selection, setSelection] = useState<number[]>([]);
  // Two taps may come before the strip is drawn again.
  const chosen = useRef<number[]>([]);
  const report = useNewest(selected);
  const most = selectionNo || 1;
  useMouseScroll(strip);

  const choose = useNewest((places: number[]) => {
    chosen.current = places;
    setSelection(places);
    report(places);
  });
  useEffect(() => choose([]), [keyCarousel, choose]);

  const toggle = (place: number) => {
    const { current } = chosen;
    if (current.includes(place)) choose(current.filter(each => each !== place));
    else if (current.length < most) choose([...current, place]);
    else if (most === 1) choose([place]);
    else tellMaximum(most);
  };

  if (list.length === 0) {
    return (
      <Typography color="error" textAlign="center">
        {fallbackMessage || translate('NEW_SRS_EMPTY_CAROUSEL')}
      </Typography>
    );
  }
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.cells}
    >
      {list.map((item, place) => {
        const isChosen = selection.includes(place);
        return (
          <View
            key={`${keyCarousel}-${place}`}
            style={[
              columns ? { width: columnWidth(width, columns) } : styles.wide,
              place > 0 && styles.after,
              place < list.length - 1 && styles.before,
            ]}
          >
            <TouchableOpacity
              accessibilityRole={most === 1 ? 'radio' : 'checkbox'}
              aria-checked={isChosen}
              activeOpacity={0.7}
              disabled={disabled}
              style={[styles.item, overrideItemStyle ?? styles.box, isChosen && styles.chosen]}
              onPress={() => toggle(place)}
            >
              {item}
            </TouchableOpacity>
          </View>
        );
      })}
    </ScrollView>
  );
}

const useStyles = createStyles(({ mode, palette, spacing }) => ({
  // The cells scroll through the page's margins.
  strip: { marginHorizontal: -spacing(2) },
  // Room for the boxes' lower edge, which the strip would cut at a fraction of a pixel.
  cells: { paddingHorizontal: spacing(2), paddingBottom: 1 },
  wide: { minWidth: spacing(20) },
  after: { paddingStart: spacing(1) },
  before: { paddingEnd: spacing(1) },
  item: { flex: 1, minHeight: spacing(4), borderColor: palette.others.lightBorder },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing(1),
    borderRadius: spacing(0.5),
    borderWidth: mode === MODES.LIGHT ? 1.5 : 1,
  },
  chosen: { borderColor: palette.primary.value },
}));
