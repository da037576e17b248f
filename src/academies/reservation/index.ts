import type { FeatureArea } from '@/core/area';

export const academyReservation: FeatureArea = {};
