import { observer } from 'mobx-react-lite';

import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { Button } from '@/core/theme';
import { LoadedList } from '@/ui/ListPage';
import { SearchBar } from '@/ui/SearchBar';
import { StarRating } from '@/ui/StarRating';

import { tripReserve } from '../stores/TripReserve';
import { ReservationStatus, type Reservation, type Trip } from '../types';
import { kindOf } from '../words';
import { NoTrips } from './NoTrips';
import { PayButton } from './PayButton';
import { TripCard } from './TripCard';

export type TripTab = 'TRIPS' | 'MY_TRIPS' | 'PREVIOUS_TRIPS';

interface TripListProps {
  tab: TripTab;
  query: string;
  search(query: string): void;
  pressDetails(item: Trip | Reservation): void;
  pressRate(item: Reservation): void;
}

/** English titles in any case, Arabic ones as they were typed. */
const isFound = ({ tripTitleEnglish, tripTitleArabic }: Partial<Trip> = {}, query: string) =>
  !query ||
  !!tripTitleEnglish?.toLowerCase().includes(query.toLowerCase()) ||
  !!tripTitleArabic?.toLowerCase().includes(query);

/** The trips of one tab, under a field to search them. */
export const TripList = observer(function TripList({
  tab,
  query,
  search,
  pressDetails,
  pressRate,
}: TripListProps) {
  const { catalogue, mine } = tripReserve;
  const searchBar = (
    <SearchBar
      placeHolderText={translate('SEARCH')}
      value={query}
      onChangeText={search}
      pressClearIcon={() => search('')}
    />
  );

  if (tab === 'MY_TRIPS') {
    return (
      <LoadedList
        rows={mine.memberReservations.filter(({ trip }) => isFound(trip, query))}
        state={mine.states.memberReservations ?? LoadingState.IDLE}
        load={mine.getMemberReservations}
        keyOf={({ reservationId = 0 }) => reservationId}
        introduction={searchBar}
        emptyText={<NoTrips />}
        renderRow={reservation => (
          <TripCard
            trip={reservation.trip}
            pressTripDetails={() => pressDetails(reservation)}
            action={<NextStep reservation={reservation} pressRate={() => pressRate(reservation)} />}
          />
        )}
      />
    );
  }

  const isPrevious = tab === 'PREVIOUS_TRIPS';
  const trips = isPrevious ? catalogue.previousTrips : catalogue.allTrips;
  return (
    <LoadedList
      rows={trips.filter(trip => isFound(trip, query))}
      state={catalogue.states[isPrevious ? 'previousTrips' : 'allTrips'] ?? LoadingState.IDLE}
      load={isPrevious ? catalogue.getPreviousTrips : catalogue.getTripsList}
      keyOf={({ tripId }) => tripId}
      introduction={searchBar}
      emptyText={isPrevious ? <NoTrips /> : translate('NO_TRIPS_FOUND')}
      renderRow={trip => (
        <TripCard
          trip={trip}
          about={
            isPrevious ? (
              <StarRating size={14} label={translate('RATE')} value={trip.totalRate} />
            ) : (
              kindOf(trip)
            )
          }
          isPressable={!isPrevious}
          pressTripDetails={() => pressDetails(trip)}
        />
      )}
    />
  );
});

/** What the member can do about a reservation right from the list. */
function NextStep({ reservation, pressRate }: { reservation: Reservation; pressRate(): void }) {
  const { reservationId, reservationStatusId, paidAmount = 0, trip } = reservation;
  if (reservationStatusId === ReservationStatus.PAID && trip?.rates) {
    return (
      <Button size="small" onPress={pressRate}>
        {translate(trip.rates.length ? 'MY_RATE' : 'RATE')}
      </Button>
    );
  }
  const isPayable = reservationId && reservationStatusId === ReservationStatus.UNPAID;
  return isPayable ? <PayButton size="small" amount={paidAmount} /> : null;
}
