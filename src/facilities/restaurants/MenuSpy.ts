import { makeAutoObservable } from 'mobx';

import { isSameId } from '@/core/ids';
import { HEADER_HEIGHT } from '@/ui/ParallaxHeaderWithTabs';

import type { RestaurantCategory } from '../stores/RestaurantStore';

// The menu is drawn in just these heights, so that nothing has to be measured while it scrolls.
export const CATEGORY_TITLE_HEIGHT = 24;
export const CATEGORY_ITEM_CARD_HEIGHT = 100;
/** Half of it above a card, half below. */
export const CATEGORY_ITEM_CARD_VERTICAL_MARGIN = 16;

/** A category becomes current so long before a press on its chip would scroll to it. */
const CATEGORY_ITEM_HEIGHT = 50;

const heightOf = ({ restaurantCategoryMeals }: RestaurantCategory): number =>
  CATEGORY_TITLE_HEIGHT +
  restaurantCategoryMeals.length * (CATEGORY_ITEM_CARD_HEIGHT + CATEGORY_ITEM_CARD_VERTICAL_MARGIN);

/** Knows which category of a menu is in view, and where each begins on the page. */
export class MenuSpy {
  currentCategoryId: number | undefined;
  /** False from a press on a chip until the person scrolls again: the page is on its way there. */
  isFollowing = true;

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
    if (!isMenu) this.currentCategoryId = this.categories[0]?.restaurantCategoryId;
    else if (this.isFollowing) this.currentCategoryId = this.getCategoryOfScrollOffset(offset);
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
