import type { FeatureArea } from '@/core/area';
import { academyNews } from '@/core/services';

import { articleStore } from './stores/ArticleStore';

export const content: FeatureArea = {
  start() {
    academyNews.fill(articleStore);
  },
};
