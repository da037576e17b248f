import { View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { Requests, ScreenNames } from '@/core/analytics';
import type { Id } from '@/core/api/endpoints/encode';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { openLink } from '@/platform/openLink';
import { getMapsUrl } from '@/ui/getMapsUrl';
import TouchableOpacityExtended, { EventTypes } from '@/ui/TouchableOpacityExtended';

export interface BranchlocationCardProps {
  branchId: Id;
  /** The club's name. */
  label: string;
  /** Without a position the card only names the club. */
  latitude?: Id;
  longitude?: Id;
}

/** A club where an academy trains, with the way to it. */
export function BranchlocationCard({
  branchId,
  label,
  latitude,
  longitude,
}: BranchlocationCardProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const name = (
    <Typography variant="subtitle2Bold" numberOfLines={1} style={styles.label}>
      {label}
    </Typography>
  );
  if (latitude === undefined || longitude === undefined) {
    return <View style={styles.card}>{name}</View>;
  }
  return (
    <TouchableOpacityExtended
      accessibilityRole="link"
      styleArr={styles.card}
      onPress={() => openLink(getMapsUrl(Number(latitude), Number(longitude), label))}
      analyticsEventType={EventTypes.request}
      requestEventTitle={Requests.CLUB_LOCATION}
      analyticsEventParams={{
        club_id: String(branchId),
        source: ScreenNames.Academy_Details_Screen,
      }}
    >
      {name}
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
  label: { flex: 1 },
  line: { width: 1, height: 39, backgroundColor: palette.others.outline },
}));
