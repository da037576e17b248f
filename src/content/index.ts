import type { FeatureArea } from '@/core/area';

export const content: FeatureArea = {};
