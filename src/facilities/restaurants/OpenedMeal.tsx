import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';

import { LoadingState } from '@/core/enums';
import type { Id } from '@/core/ids';

import { OpenedPage } from '../OpenedPage';
import { restaurantStore, type RestaurantCategoryMeal } from './RestaurantStore';

async function open(id: Id | undefined): Promise<boolean> {
  await restaurantStore.getMenuItemById(id);
  return restaurantStore.newIsLoadingMeal !== LoadingState.ERROR;
}

interface OpenedMealProps {
  id: Id;
  children(meal: RestaurantCategoryMeal): ReactNode;
}

/** A page about one meal. */
export const OpenedMeal = observer(function OpenedMeal({ id, children }: OpenedMealProps) {
  return (
    <OpenedPage
      id={id}
      record={restaurantStore.selectedRestaurantMeal}
      idOf={meal => meal.restaurantCategoryMealId}
      load={open}
    >
      {children}
    </OpenedPage>
  );
});
