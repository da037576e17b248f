import type { FeatureArea } from '@/core/area';

export const renewal: FeatureArea = {};
