import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { ScrollView, View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { settingsStore } from '@/core/settingsStore';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import { useScreenBackButton } from '@/ui/hooks';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';
import { LoadFailed } from '@/ui/pages/LoadFailed';

import { CartTripsHeader } from '../CartTripsHeader';
import { ImagesSwiper } from '../ImagesSwiper';
import { NoTrips } from '../NoTrips';
import { outcomes } from '../outcomes';
import { ReservationLines, totalOf } from '../ReservationLines';
import { tripReserve } from '../TripReserve';
import { Dates, Description, Programme } from '../TripSections';
import type { Reservation } from '../types';
import { UnpaidActions } from '../UnpaidActions';
import { picturesOf, titleOf } from '../words';

const leave = () => {
  navigationStore.resetTo('travelMain');
  return true;
};

/** Whoever has paid meanwhile finds the trip among the member's own. */
async function load(): Promise<void> {
  const { mine } = tripReserve;
  const isStillHere = navigationStore.rememberPlace();
  await mine.getMemberReservations();
  const isLoaded = mine.states.memberReservations === LoadingState.SUCCESS;
  if (!isLoaded || mine.pending || !mine.memberReservations.length || !isStillHere()) return;
  outcomes.moveToMyTrips = true;
  leave();
}

/** Not to the member's own, as after a payment. */
function leaveToTrips(): void {
  outcomes.moveToMyTrips = false;
  leave();
}

/** The reservation that waits for its payment. */
export default observer(function TripReservationDetailsScreen() {
  const styles = useStyles();
  const { mine } = tripReserve;
  const { pending } = mine;

  useEffect(() => void settingsStore.getTavrosaSettings(), []);
  useFocusEffect(useCallback(() => void load(), []));
  useScreenBackButton(useCallback(leave, []));

  return (
    <View style={styles.screen}>
      <CartTripsHeader title={translate('TAVROSA_TRIPS')} />
      {pending ? (
        <Pending reservation={pending} />
      ) : (
        <BackendResourceWrapper
          state={mine.states.memberReservations ?? LoadingState.LOADING}
          errorNode={<LoadFailed onRetry={load} />}
        >
          <NoTrips />
        </BackendResourceWrapper>
      )}
    </View>
  );
});

function Pending({ reservation }: { reservation: Reservation }) {
  const styles = useStyles();
  const { reservationDetail: lines = [] } = reservation;
  const trip = { ...reservation, ...reservation.trip };
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <ImagesSwiper title={titleOf(trip)} pictures={picturesOf(trip)} pressBack={leave} />
      <View style={styles.sections}>
        {lines.length > 0 && <ReservationLines lines={lines} />}
        <Programme {...trip} />
        <Dates {...trip} />
        <Description {...trip} />
        <UnpaidActions
          systemType="Travel"
          reservation={reservation}
          amount={totalOf(lines)}
          cancel={tripReserve.mine.cancelPending}
          onCancelled={leaveToTrips}
        />
      </View>
    </ScrollView>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  content: { paddingBottom: spacing(5) },
  sections: { gap: spacing(2.5), padding: spacing(2) },
}));
