import { Image, View } from 'react-native';

import { eticketingImages } from '@/assets/eticketing';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';

/** Leads a member without trips to those of the club. */
export function NoTrips() {
  const styles = useStyles();
  return (
    <View style={styles.empty}>
      <Image
        source={eticketingImages.eticketing.AddReservation}
        resizeMode="contain"
        style={styles.picture}
      />
      <Typography textAlign="center">{translate('NO_TRIPS_FOUND')}</Typography>
      <Button onPress={() => navigationStore.resetTo('travelMain')}>
        {translate('RESERVE_NOW')}
      </Button>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  empty: { alignItems: 'center', gap: spacing(3), marginTop: spacing(6) },
  picture: { width: 160, height: 160 },
}));
