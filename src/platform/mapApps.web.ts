import type { MapApp } from './mapApps';

/** Browsers can't tell what is installed, so these are maps in the web. */
const maps: MapApp[] = [
  {
    name: 'Google Maps',
    addressOf: ({ latitude, longitude }) =>
      `https://www.google.com/maps/search/?api=1&query=${latitude},${longitude}`,
  },
  {
    name: 'OpenStreetMap',
    addressOf: ({ latitude, longitude }) =>
      `https://www.openstreetmap.org/?mlat=${latitude}&mlon=${longitude}#map=17/${latitude}/${longitude}`,
  },
];

export const installedMapApps = async (): Promise<MapApp[]> => maps;
