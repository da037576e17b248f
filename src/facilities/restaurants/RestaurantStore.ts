import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { showError } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import type { Id } from '@/core/ids';
import { listOf } from '@/core/keptAnswers';
import { dropAnswers, load, quietly } from '@/core/operation';
import { translate } from '@/core/texts';

import { facilitiesEndpoints } from '../endpoints';
import { given, named } from '../given';

const { tavrosaAxios } = Connections;

export interface RestaurantCategoryMeal {
  restaurantCategoryMealId: Id;
  name: string;
  price?: number | string;
  description?: string;
  /** Those still being uploaded are marked, and never shown. */
  mealImages?: { imageURL: string; isTempImagePath?: boolean }[];
}

export interface RestaurantCategory {
  restaurantCategoryId: number;
  name: string;
  restaurantCategoryMeals: RestaurantCategoryMeal[];
}

export interface Restaurant {
  restaurantId: Id;
  title: string;
  logoURL?: string;
  restaurantImages?: { imageURL: string }[];
}

export interface RestaurantWithMenu extends Restaurant {
  restaurantGallery?: string[][];
  branches?: { title: string }[];
  categories: RestaurantCategory[];
}

const ask = async <T>(path: string): Promise<T> => (await tavrosaAxios.httpGet<Body<T>>(path)).data;

/** The club's restaurants. Its failures are told by these words, whatever the language. */
class RestaurantStore {
  restaurants: Restaurant[] = [];
  restaurantsState = LoadingState.IDLE;
  /** The restaurants of the branch asked about last. */
  filteredRestaurants: Restaurant[] = [];
  filteredState = LoadingState.IDLE;
  selectedRestaurant: RestaurantWithMenu | undefined = undefined;
  newIsLoading = LoadingState.IDLE;
  selectedRestaurantMeal: RestaurantCategoryMeal | undefined = undefined;
  newIsLoadingMeal = LoadingState.IDLE;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getRestaurants(): Promise<void> {
    return load(
      this,
      'restaurantsState',
      () => ask<Restaurant[]>(facilitiesEndpoints.getRestaurants),
      restaurants => (this.restaurants = restaurants),
      () => showError(translate('GET_RESTAURANTS_ERROR')),
    );
  }

  getRestaurantsByBranchId(branchId: Id | undefined): Promise<void> {
    return load(
      this,
      'filteredState',
      async () => ask<Restaurant[]>(facilitiesEndpoints.getRestaurantsByBranchId(given(branchId))),
      restaurants => (this.filteredRestaurants = restaurants),
      () => showError(translate('GET_BRANCH_BY_ID_ERROR')),
    );
  }

  getRestaurantById(restaurantId: Id | undefined): Promise<void> {
    return load(
      this,
      'newIsLoading',
      async () => {
        const id = given(restaurantId);
        const restaurant = named(await ask<Restaurant>(facilitiesEndpoints.getRestaurant(id)));
        const categories = await ask<RestaurantCategory[]>(
          facilitiesEndpoints.getRestaurantCategories(id),
        );
        return {
          ...restaurant,
          restaurantId: id,
          categories: listOf(categories).map(category => ({
            ...category,
            restaurantCategoryMeals: listOf(category.restaurantCategoryMeals),
          })),
        };
      },
      restaurant => (this.selectedRestaurant = restaurant),
      () => showError(translate('GET_RESTAURANT_BY_ID_ERROR')),
    );
  }

  getMenuItemById(mealId: Id | undefined): Promise<void> {
    return load(
      this,
      'newIsLoadingMeal',
      async () => {
        const id = given(mealId);
        const meal = await ask<RestaurantCategoryMeal>(facilitiesEndpoints.getMealById(id));
        return { ...named(meal), restaurantCategoryMealId: id };
      },
      meal => (this.selectedRestaurantMeal = meal),
      quietly,
    );
  }

  clearMeal(): void {
    this.selectedRestaurantMeal = undefined;
  }

  resetRestaurantsList(): void {
    dropAnswers(this, 'restaurantsState');
    this.restaurants = [];
  }

  resetFilteredList(): void {
    dropAnswers(this, 'filteredState');
    this.filteredRestaurants = [];
  }
}

export const restaurantStore = new RestaurantStore();
