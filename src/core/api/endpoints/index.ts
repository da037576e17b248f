import { accountEndpoints } from './account';
import { startEndpoints } from './start';

/**
 * The paths of the club's services, relative to the client that sends them; those with ids in them are
 * functions. The spelling is the servers'. Every start loads these; the other areas have theirs in an
 * `endpoints.ts` of their own.
 */
export const Endpoints = { ...startEndpoints, ...accountEndpoints };
