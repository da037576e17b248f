import { View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { images } from '@/assets/images';
import { Requests, ScreenNames } from '@/core/analytics';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import ImageWithFallBack from '@/ui/ImageWithFallBack';
import TouchableOpacityExtended, { EventTypes } from '@/ui/TouchableOpacityExtended';

import { showLocation } from '../showLocation';

interface RestaurantlocationCardProps {
  label: string;
  image?: string;
  branchId: number;
  /** The branch's position. */
  latitude?: number;
  longitude?: number;
}

/** A restaurant of a branch, with the way to it. */
export function RestaurantlocationCard({
  label,
  image,
  branchId,
  latitude,
  longitude,
}: RestaurantlocationCardProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const hasPlace = latitude !== undefined && longitude !== undefined;
  return (
    <TouchableOpacityExtended
      accessibilityRole="link"
      styleArr={styles.card}
      onPress={() => hasPlace && showLocation({ latitude, longitude, title: label })}
      analyticsEventType={EventTypes.request}
      requestEventTitle={Requests.CLUB_LOCATION}
      analyticsEventParams={{
        club_id: String(branchId),
        source: ScreenNames.Academy_Details_Screen,
      }}
    >
      <ImageWithFallBack
        source={{ uri: image }}
        fallBackUrl={images.placeHolder}
        style={styles.picture}
      />
      <Typography variant="subtitle2Bold" numberOfLines={1} style={styles.label}>
        {label}
      </Typography>
      <View style={styles.line} />
      <ExtendedSVG
        svgFile={academiesImages.academeis.locationSvg}
        color={palette.primary.value}
        width={28}
        height={28}
      />
    </TouchableOpacityExtended>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    width: '100%',
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    paddingHorizontal: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  picture: { width: 32, height: 32, borderRadius: 16 },
  label: { flex: 1 },
  line: { width: 1, height: 39, backgroundColor: palette.others.outline },
}));
