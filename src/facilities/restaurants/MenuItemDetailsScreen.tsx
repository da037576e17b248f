import { observer } from 'mobx-react-lite';
import { Image, ScrollView, View } from 'react-native';

import { images } from '@/assets/images';
import { Cards } from '@/core/analytics';
import type { Id } from '@/core/api/endpoints/encode';
import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import Header from '@/ui/Header';
import { ImageSlider, ImageSliderDataTypes, ImageSliderSizes } from '@/ui/ImageSlider';

import { OpenedPage } from '../components/OpenedPage';
import { restaurantStore, type RestaurantCategoryMeal } from '../stores/RestaurantStore';
import { picturesOf, priceOf } from './meals';

async function open(id: Id | undefined): Promise<boolean> {
  await restaurantStore.getMenuItemById(id);
  return restaurantStore.newIsLoadingMeal !== LoadingState.ERROR;
}

/** The page of one meal. */
export default observer(function MenuItemDetailsScreen() {
  const { itemId } = useRouteParams('menuItemsDetailsScreen');
  return (
    <OpenedPage
      id={itemId}
      record={restaurantStore.selectedRestaurantMeal}
      idOf={meal => meal.restaurantCategoryMealId}
      load={open}
    >
      {meal => <MealPage meal={meal} />}
    </OpenedPage>
  );
});

function MealPage({ meal }: { meal: RestaurantCategoryMeal }) {
  const styles = useStyles();
  const { name, description } = meal;
  const pictures = picturesOf(meal).map((imageURL, index) => ({
    id: index + 1,
    imageURL,
    type: ImageSliderDataTypes.SPORTS_AD,
  }));
  return (
    <View style={styles.screen}>
      <Header title={name} />
      <ScrollView showsVerticalScrollIndicator={false}>
        {pictures.length > 0 ? (
          <ImageSlider
            imageSliderItems={pictures}
            size={ImageSliderSizes.SMALL}
            eventTitle={Cards.SPORTS_AD}
            withOutOverLay={pictures.length === 1}
          />
        ) : (
          <Image source={images.placeHolder} resizeMode="cover" style={styles.placeholder} />
        )}
        <View style={styles.card}>
          <Typography variant="subtitle1" numberOfLines={2} style={styles.name}>
            {name}
          </Typography>
          <Typography variant="subtitle1" color="primaryInk">
            {priceOf(meal)}
          </Typography>
        </View>
        <View style={styles.description}>
          <Typography accessibilityRole="header" style={styles.heading}>
            {translate('SPECIFICATIONS')}
          </Typography>
          {description ? (
            <Typography>{description}</Typography>
          ) : (
            <Typography color="onSurfaceMediumEmphasis">{translate('NO_DESCRIPTION')}</Typography>
          )}
        </View>
      </ScrollView>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  placeholder: { width: '100%', height: 180 },
  // Lies over the foot of the pictures.
  card: {
    minHeight: 69,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    marginTop: -spacing(2),
    marginHorizontal: spacing(3),
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  name: { flex: 1, fontWeight: '700' },
  description: { gap: spacing(1), padding: spacing(3) },
  heading: { fontWeight: '700' },
}));
