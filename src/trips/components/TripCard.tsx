import { useMemo, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { ImageBackgroundWithFallBack } from '@/ui/ImageBackgroundWithFallBack';

import type { Trip } from '../types';
import { dayOf, titleOf } from '../words';

interface TripCardProps {
  trip: Trip | undefined;
  /** What kind of trip it is, or how it was rated. */
  about?: ReactNode;
  pressTripDetails(): void;
  /** The whole card opens the details, not only its button. */
  isPressable?: boolean;
  /** Beside the details button. */
  action?: ReactNode;
}

/** A trip in a list, over its cover. */
export function TripCard({
  trip = { tripId: 0 },
  about,
  pressTripDetails,
  isPressable = false,
  action,
}: TripCardProps) {
  const styles = useStyles();
  const uri = trip.tripPhoto?.find(({ orderNumber }) => orderNumber === 1)?.tripPhoto1;
  const source = useMemo(() => ({ uri }), [uri]);
  const Layer = isPressable ? Pressable : View;
  return (
    <ImageBackgroundWithFallBack
      source={source}
      fallBackUrl={images.placeHolder}
      style={styles.card}
      imageStyle={styles.picture}
    >
      <Layer accessible={false} focusable={false} style={styles.layer} onPress={pressTripDetails}>
        <Typography accessibilityRole="header" variant="h6" numberOfLines={1} style={styles.title}>
          {titleOf(trip)}
        </Typography>
        {typeof about === 'string' ? (
          <Typography variant="body2" style={styles.line}>
            {about}
          </Typography>
        ) : (
          about
        )}
        {!!trip.departureDate && (
          <Typography variant="body2" style={styles.line}>
            {dayOf(trip.departureDate)}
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
  layer: {
    flex: 1,
    justifyContent: 'flex-end',
    gap: spacing(0.5),
    padding: spacing(2),
    borderRadius: spacing(2),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  title: { lineHeight: 24, fontWeight: '700', color: palette.others.primaryYellow },
  line: { color: palette.common.white },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(1), marginTop: spacing(1) },
  details: { borderColor: palette.common.white },
}));
