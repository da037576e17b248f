import axios from 'axios';

import { config } from '../config';
import { ExtendedAxios } from './ExtendedAxios';

const TIMEOUT = 100_000;
const client = (baseURL: string) => axios.create({ baseURL, timeout: TIMEOUT });

/** One client for each of the club's services and way of signing in to it. */
export const Connections = {
  /** The main API; calls resolve with the body, those of the other clients with the whole answer. */
  tavrosaAxios: new ExtendedAxios({
    axiosRequestConfig: { baseURL: `${config.SERVER_URL}/api/v1`, timeout: TIMEOUT },
    defaultHeaders: { 'Cache-Control': 'no-cache' },
  }),
  tavrosaERPAxios: client(config.ERP_SERVER_URL),
  tavrosaAPIC: client(config.APIC_SERVER_URL),
  srsAxios: client(config.TV_SERVER_URL),
  newSrsAxios: client(config.SRS_NEW_SERVER_URL),
  AccessControlAxios: client(config.TV_SERVER_URL),
  ETicketingAxios: client(config.TV_SERVER_URL),
  tokenAccessControlAxios: client(config.TV_SERVER_URL),
  MdbTavrosaAPIC: client(config.MDB_APIC_SERVER_URL),
  genericAxios: new ExtendedAxios(),
  shippingAxiosInstance: client(config.SHIPING_SERVER_URL),
  LeadsAxios: axios.create({ baseURL: `${config.SERVER_URL}/api/v1/leads` }),
};
