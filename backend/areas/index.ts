import type { AreaRoutes } from '../http';
import { core } from './core';

/** Every feature area's routes; a new area adds its line. */
export const areas: AreaRoutes[] = [core];
