import { View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { images } from '@/assets/images';
import { Requests, ScreenNames } from '@/core/analytics';
import type { Id } from '@/core/ids';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

import ImageWithFallBack from './pictures/ImageWithFallBack';
import { showLocation } from './showLocation';
import TouchableOpacityExtended, { EventTypes } from './TouchableOpacityExtended';

export interface BranchlocationCardProps {
  label: string;
  /** A round picture before the label; `null` for one that is missing. */
  image?: string | null;
  branchId: Id;
  /** The branch's position. Without it the card only shows its label. */
  latitude?: Id;
  longitude?: Id;
}

/** A branch, or what is found in it, with the way there. */
export function BranchlocationCard({
  label,
  image,
  branchId,
  latitude,
  longitude,
}: BranchlocationCardProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const content = (
    <>
      {image !== undefined && (
        <ImageWithFallBack
          source={{ uri: image }}
          fallBackUrl={images.placeHolder}
          style={styles.picture}
        />
      )}
      <Typography variant="subtitle2Bold" numberOfLines={1} style={styles.label}>
        {label}
      </Typography>
    </>
  );
  if (latitude === undefined || longitude === undefined) {
    return <View style={styles.card}>{content}</View>;
  }
  const place = { title: label, latitude: Number(latitude), longitude: Number(longitude) };
  return (
    <TouchableOpacityExtended
      accessibilityRole="link"
      styleArr={styles.card}
      onPress={() => showLocation(place)}
      analyticsEventType={EventTypes.request}
      requestEventTitle={Requests.CLUB_LOCATION}
      analyticsEventParams={{
        club_id: String(branchId),
        source: ScreenNames.Academy_Details_Screen,
      }}
    >
      {content}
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
