import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { ScrollView, TouchableOpacity, useWindowDimensions } from 'react-native';

import { isSameId } from '@/core/ids';
import { createStyles, Typography } from '@/core/theme';
import { useMouseScroll } from '@/platform/mouseScroll';
import { offsetFromStart } from '@/platform/scrolling';

import type { MenuSpy } from './MenuSpy';

/** A chip with the space around it. */
const CATEGORY_WIDTH = 112;

interface MenuCategoryChipsProps {
  spy: MenuSpy;
  onPress(categoryId: number): void;
}

/** The menu's categories; the one in view is marked, and comes to the start of the row. */
export const MenuCategoryChips = observer(function MenuCategoryChips({
  spy,
  onPress,
}: MenuCategoryChipsProps) {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const list = useRef<ScrollView>(null);
  const { categories, currentCategoryId } = spy;
  useMouseScroll(list);

  useEffect(() => {
    // A pressed chip stays under the finger.
    if (!spy.isFollowing) return;
    const place = categories.findIndex(({ restaurantCategoryId }) =>
      isSameId(restaurantCategoryId, currentCategoryId),
    );
    const x = offsetFromStart(place * CATEGORY_WIDTH, categories.length * CATEGORY_WIDTH, width);
    list.current?.scrollTo({ x, animated: false });
  }, [spy, categories, currentCategoryId, width]);

  return (
    <ScrollView
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
    >
      {categories.map(({ restaurantCategoryId, name }) => {
        const isCurrent = isSameId(restaurantCategoryId, currentCategoryId);
        return (
          <TouchableOpacity
            key={restaurantCategoryId}
            accessibilityRole="tab"
            aria-selected={isCurrent}
            hitSlop={6}
            style={[styles.chip, isCurrent && styles.current]}
            onPress={() => onPress(restaurantCategoryId)}
          >
            <Typography
              variant="caption"
              textAlign="center"
              numberOfLines={1}
              color={isCurrent ? 'onPrimary' : 'onSurfaceMediumEmphasis'}
            >
              {name}
            </Typography>
          </TouchableOpacity>
        );
      })}
    </ScrollView>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  chip: {
    width: CATEGORY_WIDTH - spacing(2),
    height: 33,
    justifyContent: 'center',
    marginHorizontal: spacing(1),
    paddingHorizontal: spacing(1),
    borderWidth: 1,
    borderColor: palette.others.outlineMain,
    borderRadius: 17,
  },
  current: { borderColor: palette.primary.value, backgroundColor: palette.primary.value },
}));
