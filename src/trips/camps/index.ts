import type { FeatureArea } from '@/core/area';

export const camps: FeatureArea = {};
