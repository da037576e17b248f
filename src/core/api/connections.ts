import { tavrosaERPAxios } from './erpClient';
import { ExtendedAxios } from './ExtendedAxios';
import { LeadsAxios } from './leadsClient';
import { tavrosaAxios } from './mainClient';
import { ETicketingAxios, newSrsAxios, tokenAccessControlAxios } from './memberTokenClients';
import {
  AccessControlAxios,
  MdbTavrosaAPIC,
  shippingAxiosInstance,
  srsAxios,
} from './serviceTokenClients';
import { tavrosaAPIC } from './travelClient';

/**
 * One client for each of the club's services and way of signing in to it. The calls of `tavrosaAxios`
 * and `genericAxios` resolve with the body, those of the others with the whole answer.
 */
export const Connections = {
  /** The main API. */
  tavrosaAxios,
  /** The member's data in the ERP. */
  tavrosaERPAxios,
  /** Trips, camps, points. */
  tavrosaAPIC,
  /** Academies and their payments. */
  srsAxios,
  /** Sports reservation. */
  newSrsAxios,
  /** System settings and payments. */
  AccessControlAxios,
  ETicketingAxios,
  /** Access control, asked by the member. */
  tokenAccessControlAxios,
  /** The member database. */
  MdbTavrosaAPIC,
  /** Any address, without a token. */
  genericAxios: new ExtendedAxios(),
  shippingAxiosInstance,
  LeadsAxios,
};
