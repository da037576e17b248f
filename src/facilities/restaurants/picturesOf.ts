import type { RestaurantCategoryMeal } from '../stores/RestaurantStore';

/** The addresses of a meal's pictures, without those that are still being uploaded. */
export const picturesOf = (mealImages: RestaurantCategoryMeal['mealImages'] = []): string[] =>
  mealImages.filter(({ isTempImagePath }) => !isTempImagePath).map(({ imageURL }) => imageURL);
