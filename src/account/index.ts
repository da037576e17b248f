import type { FeatureArea } from '@/core/area';

export const account: FeatureArea = {};
