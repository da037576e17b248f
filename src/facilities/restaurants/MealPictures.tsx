import type { ReactNode } from 'react';

import { Cards } from '@/core/analytics';
import { ImageSlider, ImageSliderDataTypes, ImageSliderSizes } from '@/ui/pictures/ImageSlider';

import { picturesOf } from './meals';
import type { RestaurantCategoryMeal } from './RestaurantStore';

interface MealPicturesProps {
  meal: RestaurantCategoryMeal;
  /** For a meal without pictures. */
  placeholder?: ReactNode;
}

/** The pictures of a meal; several take turns. */
export function MealPictures({ meal, placeholder = null }: MealPicturesProps) {
  const pictures = picturesOf(meal).map((imageURL, index) => ({
    id: index + 1,
    imageURL,
    type: ImageSliderDataTypes.SPORTS_AD,
  }));
  if (pictures.length === 0) return placeholder;
  return (
    <ImageSlider
      imageSliderItems={pictures}
      size={ImageSliderSizes.SMALL}
      eventTitle={Cards.SPORTS_AD}
      withOutOverLay={pictures.length === 1}
    />
  );
}
