/** Browsers know no address of the device's own maps, so this is a map in the web. */
export const getMapsUrl = (latitude: number, longitude: number, _label: string): string =>
  `https://www.openstreetmap.org/?mlat=${latitude}&mlon=${longitude}#map=17/${latitude}/${longitude}`;
