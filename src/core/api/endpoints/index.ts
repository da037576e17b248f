import { accountEndpoints } from './account';
import { startEndpoints } from './start';

/**
 * The paths of the club's services, relative to the client that sends them; those with ids in them are
 * functions. The spelling is the servers'. Every start loads these; the other areas' paths come from
 * the files beside this one.
 */
export const Endpoints = { ...startEndpoints, ...accountEndpoints };
