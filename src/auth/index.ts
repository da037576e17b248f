import type { FeatureArea } from '@/core/area';

export const auth: FeatureArea = {};
