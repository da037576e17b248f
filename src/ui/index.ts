import type { FeatureArea } from '@/core/area';

export const ui: FeatureArea = {};
