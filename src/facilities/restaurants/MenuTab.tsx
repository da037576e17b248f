import { observer } from 'mobx-react-lite';
import { memo } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { useHasScreen } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { createStyles, Typography } from '@/core/theme';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';

import { picturesOf, priceOf } from './meals';
import {
  CATEGORY_ITEM_CARD_HEIGHT,
  CATEGORY_ITEM_CARD_VERTICAL_MARGIN,
  CATEGORY_TITLE_HEIGHT,
  heightOf,
  MEAL_HEIGHT,
  type MenuSpy,
} from './MenuSpy';
import type { RestaurantCategoryMeal } from './RestaurantStore';

/** All that a restaurant serves, of which only what is near the screen is drawn. */
export const MenuTab = observer(function MenuTab({ spy }: { spy: MenuSpy }) {
  const styles = useStyles();
  return spy.categories.map(category => {
    const [from, to] = spy.mealsNearby(category);
    return (
      <View key={category.restaurantCategoryId} style={{ height: heightOf(category) }}>
        <Typography accessibilityRole="header" numberOfLines={1} style={styles.category}>
          {category.name}
        </Typography>
        <View style={{ height: from * MEAL_HEIGHT }} />
        {category.restaurantCategoryMeals.slice(from, to).map(meal => (
          <MealCard key={meal.restaurantCategoryMealId} meal={meal} />
        ))}
      </View>
    );
  });
});

const MealCard = memo(function MealCard({ meal }: { meal: RestaurantCategoryMeal }) {
  const styles = useStyles();
  const hasScreen = useHasScreen();
  const { restaurantCategoryMealId, name } = meal;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={!hasScreen('menuItemsDetailsScreen')}
      style={styles.card}
      onPress={() =>
        navigationStore.navigateTo('menuItemsDetailsScreen', { itemId: restaurantCategoryMealId })
      }
    >
      <View style={styles.texts}>
        <Typography variant="subtitle1" numberOfLines={1}>
          {name}
        </Typography>
        <Typography variant="subtitle2" color="primaryInk">
          {priceOf(meal)}
        </Typography>
      </View>
      <ImageWithFallBack
        source={{ uri: picturesOf(meal)[0] }}
        fallBackUrl={images.placeHolder}
        resizeMode="cover"
        style={styles.picture}
      />
    </TouchableOpacity>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  category: {
    height: CATEGORY_TITLE_HEIGHT,
    lineHeight: CATEGORY_TITLE_HEIGHT,
    paddingHorizontal: spacing(2),
    fontWeight: '700',
  },
  card: {
    height: CATEGORY_ITEM_CARD_HEIGHT,
    flexDirection: 'row',
    marginVertical: CATEGORY_ITEM_CARD_VERTICAL_MARGIN / 2,
    backgroundColor: palette.others.surface,
  },
  texts: { flex: 1, justifyContent: 'center', gap: spacing(1), paddingHorizontal: spacing(2) },
  picture: { width: 100, height: CATEGORY_ITEM_CARD_HEIGHT },
}));
