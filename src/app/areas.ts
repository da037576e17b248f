import type { FeatureArea } from '@/core/area';
import { home } from '@/home';
import { navigation } from '@/navigation';

/** The feature areas of the app; a new one adds its folder and its line here. */
export const areas: FeatureArea[] = [navigation, home];
