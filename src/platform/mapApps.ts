import { Linking, Platform } from 'react-native';

export interface Place {
  latitude: number;
  longitude: number;
  /** Stands beside the marker, where the app writes one. */
  title: string;
}

export interface MapApp {
  name: string;
  /** An address that opens the app at the place. */
  addressOf(place: Place): string;
}

interface KnownApp extends MapApp {
  /** An address that only this app takes. */
  probe: string;
}

const at = ({ latitude, longitude }: Place) => `${latitude},${longitude}`;

const waze: KnownApp = {
  name: 'Waze',
  probe: 'waze://',
  addressOf: place => `waze://?ll=${at(place)}`,
};

const APPS: Record<string, KnownApp[]> = {
  ios: [
    {
      name: 'Apple Maps',
      probe: 'maps:',
      addressOf: place => `maps:?ll=${at(place)}&q=${encodeURIComponent(place.title)}`,
    },
    {
      name: 'Google Maps',
      probe: 'comgooglemaps://',
      // By its position: a search for the title may find another place.
      addressOf: place => `comgooglemaps://?q=${at(place)}`,
    },
    waze,
  ],
  android: [
    {
      name: 'Google Maps',
      probe: 'google.navigation:q=0,0',
      addressOf: place => `https://www.google.com/maps/search/?api=1&query=${at(place)}`,
    },
    waze,
  ],
};

/** The map apps on this phone that are known here. */
export async function installedMapApps(): Promise<MapApp[]> {
  const known = APPS[Platform.OS] ?? [];
  const isThere = await Promise.all(
    known.map(({ probe }) => Linking.canOpenURL(probe).catch(() => false)),
  );
  return known.filter((_, index) => isThere[index]);
}
