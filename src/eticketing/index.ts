import type { FeatureArea } from '@/core/area';

export const eticketing: FeatureArea = {};
