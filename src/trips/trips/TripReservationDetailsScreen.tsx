import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { isSameId } from '@/core/ids';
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

/** The reservation that waits for its payment. */
export default observer(function TripReservationDetailsScreen() {
  const styles = useStyles();
  const { reservation, state, load } = useReservation();
  useEffect(() => void settingsStore.getTavrosaSettings(), []);
  useScreenBackButton(useCallback(leave, []));

  return (
    <View style={styles.screen}>
      <CartTripsHeader title={translate('TAVROSA_TRIPS')} />
      {reservation ? (
        <Pending reservation={reservation} />
      ) : (
        <BackendResourceWrapper state={state} errorNode={<LoadFailed onRetry={load} />}>
          <NoTrips />
        </BackendResourceWrapper>
      )}
    </View>
  );
});

/** It stays in sight when it is paid or cancelled, until the page has given way to the list. */
function useReservation() {
  const { mine } = tripReserve;
  const { pending, memberReservations, states } = mine;
  const isFocused = useIsFocused();
  const [hasAsked, setHasAsked] = useState(false);
  const [shown, setShown] = useState(pending);
  if (pending && pending !== shown) setShown(pending);

  const load = useCallback(async () => {
    await mine.getMemberReservations();
    setHasAsked(true);
  }, [mine]);
  useFocusEffect(useCallback(() => void load(), [load]));

  const state = (hasAsked && states.memberReservations) || LoadingState.LOADING;
  const hasOthers = state === LoadingState.SUCCESS && memberReservations.length > 0;
  // After a sign-out there is no list at all.
  const isOver = !pending && (shown ? !!states.memberReservations : hasOthers);
  const isCancelled =
    !!shown && !memberReservations.some(each => isSameId(each.reservationId, shown.reservationId));
  useEffect(() => {
    if (!isOver || !isFocused) return;
    // Whoever has paid meanwhile finds the trip among the member's own.
    outcomes.moveToMyTrips = !isCancelled;
    leave();
  }, [isOver, isFocused, isCancelled]);

  return { reservation: pending ?? shown, state: isOver ? LoadingState.LOADING : state, load };
}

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
