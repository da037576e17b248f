import type { FeatureArea } from '@/core/area';

export const trips: FeatureArea = {};
