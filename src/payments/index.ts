import type { FeatureArea } from '@/core/area';

export const payments: FeatureArea = {};
