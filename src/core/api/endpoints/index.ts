import { clubEndpoints } from './club';
import { mainEndpoints } from './main';
import { travelEndpoints } from './travel';

/**
 * The paths of the club's services, relative to the client that sends them; those with ids in them are
 * functions. The spelling is the servers'.
 */
export const Endpoints = { ...mainEndpoints, ...travelEndpoints, ...clubEndpoints };
