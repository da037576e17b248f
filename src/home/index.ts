import type { FeatureArea } from '@/core/area';

import { homeRecord, homeStore } from './stores/HomeStore';

export const home: FeatureArea = {
  stores: { homeStore },
  records: [homeRecord],
};
