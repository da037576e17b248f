import { observer } from 'mobx-react-lite';

import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { LoadedList } from '@/ui/pages/ListPage';

import { ListSearch } from '../ListSearch';
import { NoTrips } from '../NoTrips';
import { tripReserve } from '../TripReserve';
import type { Reservation, Trip } from '../types';
import { comingFirst, isFound } from '../words';
import { BookedTrip, OfferedTrip, PastTrip } from './TripRows';

export type TripTab = 'TRIPS' | 'MY_TRIPS' | 'PREVIOUS_TRIPS';

/** What is searched for on each tab. */
export type TripQueries = Partial<Record<TripTab, string>>;

interface TripListProps {
  tab: TripTab;
  queries: TripQueries;
  pressDetails(item: Trip | Reservation): void;
  pressRate(item: Reservation): void;
}

/** The trips of one tab, under a field to search them. */
export const TripList = observer(function TripList({
  tab,
  queries,
  pressDetails,
  pressRate,
}: TripListProps) {
  const { catalogue, mine } = tripReserve;
  const query = queries[tab] ?? '';
  const isWanted = (trip?: Trip) => isFound(query, trip?.tripTitleEnglish, trip?.tripTitleArabic);
  const search = (text: string) => (queries[tab] = text);
  const searchBar = (
    <ListSearch value={query} onChangeText={search} pressClearIcon={() => search('')} />
  );

  if (tab === 'MY_TRIPS') {
    return (
      <LoadedList
        rows={comingFirst(mine.memberReservations, ({ trip }) => trip).filter(({ trip }) =>
          isWanted(trip),
        )}
        state={mine.states.memberReservations ?? LoadingState.IDLE}
        load={mine.getMemberReservations}
        keyOf={({ reservationId = 0 }) => reservationId}
        introduction={searchBar}
        emptyText={<NoTrips />}
        renderRow={reservation => <BookedTrip {...{ reservation, pressDetails, pressRate }} />}
      />
    );
  }

  const isPrevious = tab === 'PREVIOUS_TRIPS';
  const trips = isPrevious ? catalogue.previousTrips : catalogue.allTrips;
  const Row = isPrevious ? PastTrip : OfferedTrip;
  return (
    <LoadedList
      rows={trips.filter(isWanted)}
      state={catalogue.states[isPrevious ? 'previousTrips' : 'allTrips'] ?? LoadingState.IDLE}
      load={isPrevious ? catalogue.getPreviousTrips : catalogue.getTripsList}
      keyOf={({ tripId }) => tripId}
      introduction={searchBar}
      emptyText={isPrevious ? <NoTrips /> : translate('NO_TRIPS_FOUND')}
      renderRow={trip => <Row trip={trip} pressDetails={pressDetails} />}
    />
  );
});
