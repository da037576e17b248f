import type { FeatureArea } from '@/core/area';

export const engagement: FeatureArea = {};
