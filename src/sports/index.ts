import type { FeatureArea } from '@/core/area';

export const sports: FeatureArea = {};
