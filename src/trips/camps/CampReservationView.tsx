import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { settingsStore } from '@/core/settingsStore';
import { createStyles, Spinner, useTheme } from '@/core/theme';
import { RefreshControl } from '@/platform/RefreshControl';
import { useScreenBackButton } from '@/ui/hooks';
import { LoadFailed } from '@/ui/pages/LoadFailed';

import { ImagesSwiper } from '../ImagesSwiper';
import { tripReserve } from '../TripReserve';
import { useShown } from '../useShown';
import { CamperGroups } from './CamperGroups';
import { NoCamps } from './CampList';
import { ReservationActions } from './ReservationActions';
import { campPictures, campTitle } from './words';

const leave = () => {
  navigationStore.resetTo('campusMain');
  return true;
};

/** One of the member's reservations, as the store holds it. */
export const CampReservationView = observer(function CampReservationView({
  reservationId,
  isLoaded = false,
}: {
  reservationId: number | undefined;
  /** The store holds it already. */
  isLoaded?: boolean;
}) {
  const styles = useStyles();
  const { palette } = useTheme();
  const isShown = useShown();
  const { myCamps } = tripReserve;
  const { memberCampusReservationDetails: details } = myCamps;
  const state = myCamps.states.memberCampusReservationDetails;

  useEffect(() => void settingsStore.getTavrosaSettings(), []);
  useScreenBackButton(useCallback(leave, []));

  const reload = useCallback(async () => {
    // Another phone may have booked anew: then that reservation is shown by now.
    const id = myCamps.openedReservation ?? reservationId;
    if (id) await myCamps.getMemberCampusReservationsById(id);
  }, [reservationId, myCamps]);
  // Whoever comes back from the payment page may have paid.
  const isFresh = useRef(isLoaded);
  useFocusEffect(
    useCallback(() => {
      if (!isFresh.current) void reload();
      isFresh.current = false;
    }, [reload]),
  );

  // Another phone has cancelled it.
  const isGone = !details && state === LoadingState.SUCCESS;
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isGone && isFocused) leave();
  }, [isGone, isFocused]);

  if (!details) {
    if (state === LoadingState.ERROR) return <LoadFailed onRetry={reload} />;
    return reservationId === undefined ? <NoCamps /> : <Spinner style={styles.waiting} />;
  }
  const { camp } = details;
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      refreshControl={
        <RefreshControl
          refreshing={false}
          // A payment that begins would lose its button, and with it its page.
          onRefresh={() => void (tripReserve.checkout.tripPaymentLoading || reload())}
          tintColor={palette.primary.value}
          colors={[palette.primary.value]}
        />
      }
    >
      {camp?.campPhoto && (
        <ImagesSwiper title={campTitle(camp)} pictures={campPictures(camp)} pressBack={leave} />
      )}
      <View style={styles.sections}>
        <CamperGroups details={details} />
        <ReservationActions details={details} onCancelled={() => isShown() && leave()} />
      </View>
    </ScrollView>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  waiting: { marginTop: spacing(30) },
  content: { paddingBottom: spacing(5) },
  sections: { gap: spacing(2.5), padding: spacing(2) },
}));
