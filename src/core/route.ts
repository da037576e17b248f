import type { RouteNeeds, ScreenConfig } from './area';
import type { Countries } from './enums';
import type { LoadComponent } from './lazyCode';
import { lazyScreen } from './lazyScreen';

/**
 * The table entry of a screen whose code loads when it is first opened:
 *
 *     articleDetails: route(EVERYWHERE, () => import('./screens/ArticleScreen'), {
 *       params: { id: 'id' },
 *       instead: 'newsList',
 *     }),
 */
export const route = (
  countries: Countries[],
  load: LoadComponent<object>,
  needs?: RouteNeeds,
): ScreenConfig => ({ screen: lazyScreen(load), countries, needs });
