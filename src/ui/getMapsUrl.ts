import { isIOS } from './platformConstants';

/** An address that opens the phone's maps at a place. */
export const getMapsUrl = (latitude: number, longitude: number, label: string): string =>
  isIOS
    ? `maps:0,0?q=${label}@${latitude}, ${longitude}`
    : `geo:0,0?q=${latitude}, ${longitude}(${label})`;
