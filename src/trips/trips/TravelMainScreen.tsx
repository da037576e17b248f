import { useFocusEffect } from '@react-navigation/native';
import { observable } from 'mobx';
import { useCallback, useEffect, useState } from 'react';

import { navigationStore } from '@/core/navigation';
import { settingsStore } from '@/core/settingsStore';
import { translate } from '@/core/texts';
import { useNewest } from '@/ui/hooks';

import { ListTabs, useListTabs } from '../ListTabs';
import { outcomes } from '../outcomes';
import { tripReserve } from '../TripReserve';
import type { Reservation, Trip } from '../types';
import { TripReservationScreen } from './reservation/TripReservationScreen';
import { TripDetailsScreen } from './TripDetailsScreen';
import { TripList, type TripQueries, type TripTab } from './TripList';
import { TripRatingScreen } from './TripRatingScreen';

const TABS: TripTab[] = ['TRIPS', 'MY_TRIPS', 'PREVIOUS_TRIPS'];

/** What stands in the place of the list. */
interface Shown {
  view: 'details' | 'form' | 'rating';
  item: Trip | Reservation;
}

/** The home of the club's trips: those to book, the member's own, and those that are over. */
export default function TravelMainScreen() {
  const lists = useListTabs<TripTab, Shown>(TABS, outcomes.moveToMyTrips ? 'MY_TRIPS' : 'TRIPS');
  const { tab, shown, show } = lists;
  const [queries] = useState(() => observable.object<TripQueries>({}));

  useEffect(() => {
    const { catalogue, mine } = tripReserve;
    // What it still holds as unpaid may be paid by now.
    if (outcomes.moveToMyTrips && mine.pending) mine.memberReservations = [];
    outcomes.moveToMyTrips = false;
    void catalogue.loadTravelSettings();
    void catalogue.getTripsBranchesList();
    void catalogue.getTransactionType();
    void catalogue.getSourceList();
    void catalogue.getTravellerType();
    void catalogue.getPaymentMethods();
    void settingsStore.getTavrosaSettings();
  }, []);
  // Whoever comes back from the payment page may have paid.
  useFocusEffect(useCallback(() => void tripReserve.mine.getMemberReservations(), []));

  const openDetails = useNewest((item: Shown['item']) => {
    const { opened } = tripReserve;
    opened.resetTripItem();
    if (tab === 'TRIPS') {
      const { tripId, tripType } = item as Trip;
      opened.setTripType(tripType?.tripTypeId ?? null);
      void opened.getBookingLists(tripId);
    }
    show({ view: 'details', item });
  });

  const closeDetails = () => {
    tripReserve.opened.resetTripItem();
    show(undefined);
    if (tab === 'TRIPS') navigationStore.resetTo('travelMain');
  };

  const openRating = useNewest((item: Reservation) => show({ view: 'rating', item }));

  const view = () => {
    switch (shown?.view) {
      case 'details':
        return (
          <TripDetailsScreen
            opened={shown.item}
            tab={tab}
            pressReserve={() => {
              tripReserve.form.open(shown.item as Trip);
              show({ view: 'form', item: shown.item });
            }}
            pressBack={closeDetails}
          />
        );
      case 'form':
        return <TripReservationScreen trip={shown.item as Trip} />;
      case 'rating':
        return (
          <TripRatingScreen
            trip={('trip' in shown.item && shown.item.trip) || (shown.item as Trip)}
            pressBack={() => show(undefined)}
          />
        );
      default:
        return (
          <TripList
            key={lists.listKey}
            tab={tab}
            queries={queries}
            pressDetails={openDetails}
            pressRate={openRating}
          />
        );
    }
  };

  return (
    <ListTabs title={translate('TAVROSA_TRIPS')} lists={lists}>
      {view()}
    </ListTabs>
  );
}
