import { LinearGradient } from 'expo-linear-gradient';
import { useMemo, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { ImageBackgroundWithFallBack } from '@/ui/pictures/ImageBackgroundWithFallBack';

import { dayOf } from './words';

/** Dark enough below for words over a bright sky, and light above for the picture. */
const SHADE = ['rgba(0, 0, 0, 0.25)', 'rgba(0, 0, 0, 0.72)'] as const;

export interface PictureCardProps {
  title: string;
  titleLines?: number;
  image: string | undefined;
  /** When it begins. */
  date: string | undefined;
  /** What kind of trip it is, or how it was rated. */
  about?: ReactNode;
  /** In the top corner. */
  badge?: string;
  pressTripDetails(): unknown;
  /** The whole card opens the details, not only its button. */
  isPressable?: boolean;
  /** Beside the details button. */
  action?: ReactNode;
}

/** A trip or a camp in a list, over its cover. */
export function PictureCard({
  title,
  titleLines = 1,
  image: uri,
  date,
  about,
  badge,
  pressTripDetails,
  isPressable = false,
  action,
}: PictureCardProps) {
  const styles = useStyles();
  const source = useMemo(() => ({ uri }), [uri]);
  const Layer = isPressable ? Pressable : View;
  return (
    <ImageBackgroundWithFallBack
      source={source}
      fallBackUrl={images.placeHolder}
      resizeMethod="resize"
      style={styles.card}
      imageStyle={styles.picture}
    >
      <LinearGradient colors={SHADE} locations={[0, 0.35]} style={styles.shade} />
      <Layer accessible={false} focusable={false} style={styles.layer} onPress={pressTripDetails}>
        {!!badge && (
          <View style={styles.badge}>
            <Typography variant="caption" numberOfLines={1} style={styles.badgeText}>
              {badge}
            </Typography>
          </View>
        )}
        <Typography
          accessibilityRole="header"
          variant="h6"
          numberOfLines={titleLines}
          style={styles.title}
        >
          {title}
        </Typography>
        {typeof about === 'string' ? (
          <Typography variant="body2" style={styles.line}>
            {about}
          </Typography>
        ) : (
          about
        )}
        {!!date && (
          <Typography variant="body2" style={styles.line}>
            {dayOf(date)}
          </Typography>
        )}
        <View style={styles.buttons}>
          <Button
            size="small"
            variant="outlined"
            style={styles.details}
            textStyle={styles.line}
            onPress={pressTripDetails}
          >
            {translate('DETAILS')}
          </Button>
          {action}
        </View>
      </Layer>
    </ImageBackgroundWithFallBack>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: { minHeight: 190 },
  picture: { borderRadius: spacing(2) },
  shade: { position: 'absolute', inset: 0, borderRadius: spacing(2) },
  layer: {
    flex: 1,
    justifyContent: 'flex-end',
    gap: spacing(0.5),
    padding: spacing(2),
  },
  badge: {
    position: 'absolute',
    top: spacing(1.5),
    end: spacing(1.5),
    maxWidth: '60%',
    paddingHorizontal: spacing(1.5),
    paddingVertical: spacing(0.5),
    borderRadius: spacing(2),
    backgroundColor: palette.primary.value,
  },
  badgeText: { fontWeight: '700', color: palette.primary.contrast },
  title: { lineHeight: 24, fontWeight: '700', color: palette.others.primaryYellow },
  line: { color: palette.common.white },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(1), marginTop: spacing(1) },
  details: { borderColor: palette.common.white },
}));
