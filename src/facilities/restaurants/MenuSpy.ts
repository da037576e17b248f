import { makeAutoObservable } from 'mobx';

import { isSameId } from '@/core/ids';
import { HEADER_HEIGHT } from '@/ui/pages/ParallaxHeaderWithTabs';

import type { RestaurantCategory } from './RestaurantStore';

// The menu is drawn in just these heights, so that nothing has to be measured while it scrolls.
export const CATEGORY_TITLE_HEIGHT = 24;
export const CATEGORY_ITEM_CARD_HEIGHT = 100;
/** Half of it above a card, half below. */
export const CATEGORY_ITEM_CARD_VERTICAL_MARGIN = 16;

/** A category becomes current so long before a press on its chip would scroll to it. */
const CATEGORY_ITEM_HEIGHT = 50;

/** The menu is drawn in parts of this height, a screen at least. */
const PART = 1000;

export const MEAL_HEIGHT = CATEGORY_ITEM_CARD_HEIGHT + CATEGORY_ITEM_CARD_VERTICAL_MARGIN;

export const heightOf = ({ restaurantCategoryMeals }: RestaurantCategory): number =>
  CATEGORY_TITLE_HEIGHT + restaurantCategoryMeals.length * MEAL_HEIGHT;

/** Knows which category of a menu is in view, and where each begins on the page. */
export class MenuSpy {
  currentCategoryId: number | undefined;
  /** False from a press on a chip until the person scrolls again: the page is on its way there. */
  isFollowing = true;
  /** How many parts of the page have scrolled away. */
  private partsAbove = 0;

  constructor(readonly categories: RestaurantCategory[]) {
    this.currentCategoryId = categories[0]?.restaurantCategoryId;
    makeAutoObservable(this, { categories: false }, { autoBind: true });
  }

  /** Returns where the page has to scroll. */
  choose(categoryId: number): number {
    this.isFollowing = false;
    this.currentCategoryId = categoryId;
    return this.getScrollOffsetOfCategory(categoryId);
  }

  follow(): void {
    this.isFollowing = true;
  }

  /** Takes the page's offset; the other tabs have no categories to follow. */
  look(offset: number, isMenu: boolean): void {
    this.partsAbove = Math.floor(offset / PART);
    if (!isMenu) this.currentCategoryId = this.categories[0]?.restaurantCategoryId;
    else if (this.isFollowing) this.currentCategoryId = this.getCategoryOfScrollOffset(offset);
  }

  /** The meals to draw: those on the screen, and some above and below it. */
  mealsNearby(category: RestaurantCategory): [from: number, to: number] {
    const start = this.getScrollOffsetOfCategory(category.restaurantCategoryId);
    const { length } = category.restaurantCategoryMeals;
    const mealAt = (part: number) => {
      const place = Math.floor((part * PART - start) / MEAL_HEIGHT);
      return Math.min(length, Math.max(0, place));
    };
    return [mealAt(this.partsAbove - 1), mealAt(this.partsAbove + 3)];
  }

  getScrollOffsetOfCategory(categoryId: number): number {
    const place = this.categories.findIndex(({ restaurantCategoryId }) =>
      isSameId(restaurantCategoryId, categoryId),
    );
    if (place < 0) return 0;
    return this.categories
      .slice(0, place)
      .reduce((offset, category) => offset + heightOf(category), HEADER_HEIGHT);
  }

  getCategoryOfScrollOffset(offset: number): number | undefined {
    let left = offset - (HEADER_HEIGHT - CATEGORY_ITEM_HEIGHT);
    const inView = this.categories.find(category => {
      left -= heightOf(category);
      return left < 0;
    });
    return (inView ?? this.categories.at(-1))?.restaurantCategoryId;
  }
}
