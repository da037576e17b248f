import { isIOS } from './platformConstants';

/** An address that opens the phone's maps at a place. */
export function getMapsUrl(latitude: number, longitude: number, label: string): string {
  const position = `${latitude},%20${longitude}`;
  const name = encodeURIComponent(label);
  return isIOS ? `maps:0,0?q=${name}@${position}` : `geo:0,0?q=${position}(${name})`;
}
