import { useEffect } from 'react';
import { Image, ScrollView, TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';

import { MealPictures } from './MealPictures';
import { priceOf } from './meals';
import { OpenedMeal } from './OpenedMeal';
import { restaurantStore, type RestaurantCategoryMeal } from './RestaurantStore';

/** A meal on black, for links and tiles that name this page. */
export default function RestaurantMenuItemScreen() {
  const { itemId } = useRouteParams('menuItemDetailsScreen');
  useEffect(() => restaurantStore.clearMeal, []);
  return <OpenedMeal id={itemId}>{meal => <MealPage meal={meal} />}</OpenedMeal>;
}

function MealPage({ meal }: { meal: RestaurantCategoryMeal }) {
  const styles = useStyles();
  return (
    <ScrollView style={styles.screen} showsVerticalScrollIndicator={false}>
      <View style={styles.pictures}>
        <MealPictures meal={meal} />
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={translate('BACK')}
          hitSlop={8}
          style={styles.back}
          onPress={navigationStore.back}
        >
          <Image source={images.back} resizeMode="contain" style={styles.arrow} />
        </TouchableOpacity>
      </View>
      <View style={styles.texts}>
        <Typography accessibilityRole="header" variant="h6" style={styles.text}>
          {meal.name}
        </Typography>
        <Typography style={styles.price}>{priceOf(meal, 'EGP')}</Typography>
        <Typography style={styles.text}>{meal.description}</Typography>
      </View>
    </ScrollView>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: 'black' },
  pictures: { height: 200 },
  back: { position: 'absolute', top: spacing(2), start: spacing(2) },
  arrow: { width: 24, height: 24, transform: [{ rotate: isRTL ? '0deg' : '180deg' }] },
  texts: { gap: spacing(1), padding: spacing(2) },
  text: { color: 'white' },
  price: { color: palette.primary.value },
}));
