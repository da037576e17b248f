import type { FeatureArea } from '@/core/area';

import { customScreensRecord, customScreensStore } from './stores/CustomScreensStore';
import { homeRecord, homeStore } from './stores/HomeStore';

export const home: FeatureArea = {
  stores: { homeStore, customScreensStore },
  records: [homeRecord, customScreensRecord],
};
