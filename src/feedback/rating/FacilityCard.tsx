import { View } from 'react-native';

import { images } from '@/assets/images';
import { createStyles, Typography } from '@/core/theme';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';

interface RatingFacilityClubCardProps {
  imageUrl?: string;
  name: string;
  facilityAreaTitle?: string;
  branchTitle?: string;
}

/** What is rated, or where to choose it. */
export function RatingFacilityClubCard({
  imageUrl,
  name,
  facilityAreaTitle = '',
  branchTitle = '',
}: RatingFacilityClubCardProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <ImageWithFallBack
        key={imageUrl}
        source={{ uri: imageUrl }}
        fallBackUrl={images.tavrosaPlaceholderIcon}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Typography accessibilityRole="header" style={styles.name}>
          {name}
        </Typography>
        <Typography variant="body2" color="onSurfaceMediumEmphasis">
          {facilityAreaTitle}
        </Typography>
        <Typography variant="body2" color="onSurfaceMediumEmphasis">
          {branchTitle}
        </Typography>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    borderRadius: spacing(2),
    overflow: 'hidden',
    backgroundColor: palette.others.surface,
  },
  picture: { width: '100%', height: 180 },
  texts: { gap: spacing(0.5), padding: spacing(2) },
  name: { fontSize: 18, lineHeight: 26, fontWeight: '700' },
}));
