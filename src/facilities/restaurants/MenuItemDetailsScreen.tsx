import { Image, ScrollView, View } from 'react-native';

import { images } from '@/assets/images';
import { useRouteParams } from '@/core/hooks';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import Header from '@/ui/pages/Header';

import { MealPictures } from './MealPictures';
import { priceOf } from './meals';
import { OpenedMeal } from './OpenedMeal';
import type { RestaurantCategoryMeal } from './RestaurantStore';

/** The page of one meal. */
export default function MenuItemDetailsScreen() {
  const { itemId } = useRouteParams('menuItemsDetailsScreen');
  return <OpenedMeal id={itemId}>{meal => <MealPage meal={meal} />}</OpenedMeal>;
}

function MealPage({ meal }: { meal: RestaurantCategoryMeal }) {
  const styles = useStyles();
  const { name, description } = meal;
  return (
    <View style={styles.screen}>
      <Header title={name} />
      <ScrollView showsVerticalScrollIndicator={false}>
        <MealPictures
          meal={meal}
          placeholder={
            <Image source={images.placeHolder} resizeMode="cover" style={styles.placeholder} />
          }
        />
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
