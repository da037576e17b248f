import { config } from '../config';
import { ExtendedAxios } from './ExtendedAxios';

/** Tells the country of the phone's network address. The app asks the person instead, for now. */
export const ipGeolocationAxios = new ExtendedAxios({
  axiosRequestConfig: { baseURL: config.IPSTACK_BASE_URL },
  defaultParams: { output: { value: 'json' }, fields: { value: 'country_code' } },
});
