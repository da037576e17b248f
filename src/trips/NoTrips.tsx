import { Image, View } from 'react-native';

import { eticketingImages } from '@/assets/eticketing';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';

interface NoTripsProps {
  text?: string;
  route?: 'travelMain' | 'campusMain';
}

/** Leads a member without trips, or without camps, to those of the club. */
export function NoTrips({
  text = translate('NO_TRIPS_FOUND'),
  route = 'travelMain',
}: NoTripsProps) {
  const styles = useStyles();
  return (
    <View style={styles.empty}>
      <Image
        source={eticketingImages.eticketing.AddReservation}
        resizeMode="contain"
        style={styles.picture}
      />
      <Typography textAlign="center">{text}</Typography>
      <Button onPress={() => navigationStore.resetTo(route)}>{translate('RESERVE_NOW')}</Button>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  empty: { alignItems: 'center', gap: spacing(3), marginTop: spacing(6) },
  picture: { width: 160, height: 160 },
}));
