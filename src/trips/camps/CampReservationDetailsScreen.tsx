import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { useRouteParams } from '@/core/hooks';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';

import { CartTripsHeader } from '../CartTripsHeader';
import { tripReserve } from '../TripReserve';
import { CampReservationView } from './CampReservationView';

/** The reservation that was just made, or else the one that was opened last. */
export default observer(function CampReservationDetailsScreen() {
  const styles = useStyles();
  const { campDetails } = useRouteParams('campReservationDetailsScreen');
  const created = tripReserve.campForm.successfullyCampReservationObject?.reservationId;
  const reservationId = campDetails ? created : undefined;

  return (
    <View style={styles.screen}>
      <CartTripsHeader title={translate('TAVROSA_CAMPS')} />
      <CampReservationView reservationId={reservationId} />
    </View>
  );
});

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
}));
