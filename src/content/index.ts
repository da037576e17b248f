import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import { route } from '@/core/route';
import { academyNews, cachedContentCleared } from '@/core/services';

import { articleRecord, articleStore } from './news/ArticleStore';
import type { ViewedPicture } from './viewer/viewedPictures';

declare module '@/core/navigation' {
  interface RouteParams {
    newsList: undefined;
    articleDetails: { id: number | string };
    gallery: undefined;
    /** `selectedIndex`: the position among all pictures, row by row. */
    imageView: { img: ViewedPicture[][]; selectedIndex?: number };
  }
}

export const content: FeatureArea = {
  routes: {
    newsList: route(EVERYWHERE, () => import('./news/NewsListScreen')),
    articleDetails: route(EVERYWHERE, () => import('./news/NewsDetailScreen'), {
      params: { id: 'id' },
      instead: 'newsList',
    }),
    gallery: route(EGYPT_AND_GULF, () => import('./gallery/GalleryScreen')),
    imageView: route(EVERYWHERE, () => import('./viewer/ImageViewScreen'), {
      params: { img: 'code' },
    }),
  },
  records: [articleRecord],
  start() {
    academyNews.fill(articleStore);
    cachedContentCleared.listen(articleStore.clearFeaturedArticles);
  },
};
