import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { showError, showInfo } from '@/core/banner';
import { isSameId } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Spinner, useTheme } from '@/core/theme';
import { useNewest, useScreenBackButton } from '@/ui/hooks';

import { ImagesSwiper } from '../ImagesSwiper';
import { ReservationLines, totalOf } from '../ReservationLines';
import { Section } from '../Section';
import { tripReserve } from '../TripReserve';
import { Dates, Description, Prices, Programme } from '../TripSections';
import { ReservationStatus, type Reservation, type Trip } from '../types';
import { UnpaidActions } from '../UnpaidActions';
import { useShown } from '../useShown';
import { picturesOf, titleOf } from '../words';
import { RateRows } from './RateRows';
import { Reviews } from './Reviews';

interface TripDetailsProps {
  /** The trip or the reservation whose card was pressed. */
  opened: Trip | Reservation;
  tab: 'TRIPS' | 'MY_TRIPS' | 'PREVIOUS_TRIPS';
  pressReserve(): void;
  pressBack(): void;
}

/** One trip, with what its state lets the member do: reserve it, pay for it or cancel it. */
export const TripDetailsScreen = observer(function TripDetailsScreen({
  opened,
  tab,
  pressReserve,
  pressBack,
}: TripDetailsProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { height } = useWindowDimensions();
  const { mine, opened: store } = tripReserve;
  const { tripItem, hasFailed } = store;
  const { tripId } = opened;
  const isMine = tab === 'MY_TRIPS';

  const isShown = useShown();
  const isFocused = useIsFocused();
  const leave = useNewest(pressBack);
  useEffect(() => {
    if (tripId === undefined) return leave();
    void mine.getTripRateByMemberId(memberStore.membership_id, tripId);
    void store.getTripsByID(tripId);
  }, [tripId, leave, mine, store]);
  useEffect(() => {
    if (hasFailed && isFocused) leave();
  }, [hasFailed, isFocused, leave]);
  useScreenBackButton(
    useCallback(() => {
      leave();
      return true;
    }, [leave]),
  );

  if (!tripItem) {
    return <Spinner color={palette.primary.value} style={{ marginTop: height * 0.35 }} />;
  }

  const trip = { ...tripItem, ...tripItem.trip };
  const pending = isSameId(mine.pending?.tripId, tripItem.tripId) ? mine.pending : undefined;
  const listed = mine.memberReservations.find(
    ({ reservationId }) =>
      'reservationId' in opened && isSameId(reservationId, opened.reservationId),
  );
  // The list is read again before a payment, the trip isn't.
  const booked: Reservation = listed ?? pending ?? tripItem;
  const cover = ('trip' in opened && opened.trip) || (opened as Trip);

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <ImagesSwiper title={titleOf(cover)} pictures={picturesOf(cover)} pressBack={pressBack} />
      <View style={styles.sections}>
        {isMine && !!booked.reservationDetail?.length && (
          <ReservationLines lines={booked.reservationDetail} />
        )}
        <Programme {...trip} />
        <Dates {...trip} />
        {tab !== 'PREVIOUS_TRIPS' ? (
          <>
            <Prices price={tripItem.price} />
            <Description {...trip} />
            {isMine &&
              mine.memberTripRate &&
              !isSameId(booked.reservationStatusId, ReservationStatus.UNPAID) && (
                <Section title={translate('MY_TRIP_RATING')}>
                  <RateRows rate={mine.memberTripRate} />
                </Section>
              )}
          </>
        ) : (
          <>
            <Reviews rates={tripItem.rates ?? []} />
            <Button size="block" onPress={pressBack}>
              {translate('BACK_TO_PREVIOUS_TRIPS')}
            </Button>
          </>
        )}
        {tab === 'TRIPS' && !pending && (
          <Button size="block" onPress={() => reserve(opened as Trip, isShown, pressReserve)}>
            {translate('RESERVE')}
          </Button>
        )}
        {booked === pending && !isSameId(tripItem.reservationStatusId, ReservationStatus.PAID) && (
          <UnpaidActions
            systemType="Travel"
            reservation={booked}
            amount={totalOf(booked.reservationDetail)}
            cancel={mine.cancelPending}
            // The member may look at another tab by then.
            onCancelled={() => isShown() && pressBack()}
          />
        )}
      </View>
    </ScrollView>
  );
});

/** Opens the form, unless the trip is full or the member has another one to pay first. */
async function reserve(trip: Trip, isShown: () => boolean, openForm: () => void): Promise<void> {
  const { catalogue, opened, mine } = tripReserve;
  const isInFront = navigationStore.rememberPlace();
  // Without the prices, and who pays which, nobody could tell what to pay.
  await Promise.all([
    opened.isBookable(trip) || opened.getBookingLists(trip.tripId),
    catalogue.getMissingChoices(),
  ]);
  if (!opened.isBookable(trip) || !isShown() || !isInFront()) return;
  if (!catalogue.hasChoices) return showError(translate('ERROR'));

  const shared = opened.groupedFeatures.find(({ perTraveller }) => !perTraveller);
  if (shared?.features?.length === 0) {
    navigationStore.navigateTo('failureScreen', {
      confirmationTitle: translate('SOME_WENT_WRONG_FEATURE_CAPACITY'),
      confirmationDescription: translate('NO_FEATURE_CAPICITY_FOUND'),
      buttonText: translate('BACK_TO_TRIPS'),
      onPress: () => navigationStore.resetTo('travelMain'),
    });
  } else if (mine.pending) {
    showInfo(translate('RESERVATION_ALREADY_EXIST'));
  } else {
    openForm();
  }
}

const useStyles = createStyles(({ spacing }) => ({
  content: { paddingBottom: spacing(5) },
  sections: { gap: spacing(2.5), padding: spacing(2) },
}));
