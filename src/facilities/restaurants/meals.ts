import { translate } from '@/core/texts';

import type { RestaurantCategoryMeal } from './RestaurantStore';

type Meal = Pick<RestaurantCategoryMeal, 'price' | 'mealImages'>;

/** The addresses of a meal's pictures, without those that are still being uploaded. */
export const picturesOf = ({ mealImages }: Meal): string[] =>
  (mealImages ?? [])
    .filter(({ imageURL, isTempImagePath }) => imageURL && !isTempImagePath)
    .map(({ imageURL }) => imageURL);

/** Nothing for a meal without a price, such as one that changes daily. */
export const priceOf = ({ price }: Meal, currency = 'POUND'): string =>
  price || price === 0 ? `${price} ${translate(currency)}` : '';
