import { Image, View } from 'react-native';

import { facilitiesImages } from '@/assets/facilities';
import { Requests, ScreenNames } from '@/core/analytics';
import { config } from '@/core/config';
import { createStyles, Typography } from '@/core/theme';
import { showLocation } from '@/ui/showLocation';
import TouchableOpacityExtended, { EventTypes } from '@/ui/TouchableOpacityExtended';

/** The address of a picture of the streets around a place, with a marker in their midst. */
export function mapPicture(latitude: number, longitude: number): string {
  const place = `${latitude}, ${longitude}`;
  const query = Object.entries({
    center: place,
    zoom: '15',
    size: '800x400',
    maptype: 'roadmap',
    markers: ['color:yellow', 'size=small', place].join('|'),
    key: config.GOOGLE_MAP_API_KEY,
  });
  const written = query.map(([name, value]) => `${name}=${encodeURIComponent(value)}`).join('&');
  return `${config.STATIC_MAP_URL}/maps/api/staticmap?${written}`;
}

interface MapProps {
  branchId: number;
  label: string;
  latitude?: number;
  longitude?: number;
}

/** Where a branch is. */
export function MapComponent({ branchId, label, latitude, longitude }: MapProps) {
  const styles = useStyles();
  if (latitude === undefined || longitude === undefined) return null;
  return (
    <TouchableOpacityExtended
      accessibilityRole="link"
      accessibilityLabel={label}
      styleArr={styles.card}
      onPress={() => showLocation({ latitude, longitude, title: label })}
      analyticsEventType={EventTypes.request}
      requestEventTitle={Requests.CLUB_LOCATION}
      analyticsEventParams={{
        club_id: String(branchId),
        source: ScreenNames.Branch_Details_Screen,
      }}
    >
      <Image
        source={{ uri: mapPicture(latitude, longitude) }}
        resizeMode="cover"
        style={styles.map}
      />
      <View style={styles.row}>
        <Image source={facilitiesImages.navigator} style={styles.icon} />
        <View style={styles.line} />
        <Typography variant="subtitle1" style={styles.label}>
          {label}
        </Typography>
      </View>
    </TouchableOpacityExtended>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    overflow: 'hidden',
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  map: { width: '100%', height: 246 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5), padding: spacing(1.5) },
  icon: { width: 28, height: 28 },
  line: { width: 1, height: 39, backgroundColor: palette.others.outline },
  label: { flex: 1, fontWeight: '700' },
}));
