import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { settingsStore } from '@/core/settingsStore';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import { useNewest, useScreenBackButton } from '@/ui/hooks';

import { CartTripsHeader } from '../components/CartTripsHeader';
import { TabRow } from '../components/TabRow';
import { TripList, type TripTab } from '../components/TripList';
import { outcomes } from '../outcomes';
import { tripReserve } from '../stores/TripReserve';
import type { Reservation, Trip } from '../types';
import { TripDetailsScreen } from './TripDetailsScreen';
import { TripRatingScreen } from './TripRatingScreen';
import { TripReservationScreen } from './TripReservationScreen';

const TABS: TripTab[] = ['TRIPS', 'MY_TRIPS', 'PREVIOUS_TRIPS'];

/** What stands in the place of the list. */
interface Shown {
  view: 'details' | 'form' | 'rating';
  item: Trip | Reservation;
}

/** The home of the club's trips: those to book, the member's own, and those that are over. */
export default observer(function TravelMainScreen() {
  const styles = useStyles();
  const [tab, setTab] = useState<TripTab>(outcomes.moveToMyTrips ? 'MY_TRIPS' : 'TRIPS');
  const [queries, setQueries] = useState<Partial<Record<TripTab, string>>>({});
  const [shown, setShown] = useState<Shown>();
  /** Each press on a tab shows a fresh list. */
  const [visit, setVisit] = useState(0);

  useEffect(() => {
    outcomes.moveToMyTrips = false;
    const { catalogue, mine } = tripReserve;
    void catalogue.loadTravelSettings();
    void catalogue.getTripsBranchesList();
    void catalogue.getTransactionType();
    void catalogue.getSourceList();
    void catalogue.getTravellerType();
    void catalogue.getPaymentMethods();
    void mine.getMemberReservations();
    void settingsStore.getTavrosaSettings();
  }, []);

  const goBack = useNewest(() => {
    const before = TABS[TABS.indexOf(tab) - 1];
    if (before) setTab(before);
    else navigationStore.leaveTo('main');
  });
  useScreenBackButton(
    useCallback(() => {
      // The views that cover the list go back themselves.
      if (!shown) goBack();
      return !shown;
    }, [goBack, shown]),
  );

  const show = (view: Shown['view'], item: Shown['item']) => setShown({ view, item });

  const openDetails = (item: Shown['item']) => {
    const { opened } = tripReserve;
    opened.resetTripItem();
    if (tab === 'TRIPS') {
      const { tripId, tripType } = item as Trip;
      opened.setTripType(tripType?.tripTypeId ?? null);
      void opened.getBookingLists(tripId);
    }
    show('details', item);
  };

  const closeDetails = () => {
    tripReserve.opened.resetTripItem();
    setShown(undefined);
    if (tab === 'TRIPS') navigationStore.resetTo('travelMain');
  };

  const view = () => {
    switch (shown?.view) {
      case 'details':
        return (
          <TripDetailsScreen
            opened={shown.item}
            tab={tab}
            pressReserve={() => {
              tripReserve.form.open(shown.item as Trip);
              show('form', shown.item);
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
            pressBack={() => setShown(undefined)}
          />
        );
      default:
        return (
          <TripList
            key={`${tab} ${visit}`}
            tab={tab}
            query={queries[tab] ?? ''}
            search={query => setQueries({ ...queries, [tab]: query })}
            pressDetails={openDetails}
            pressRate={item => show('rating', item)}
          />
        );
    }
  };

  return (
    <View style={styles.screen}>
      <CartTripsHeader title={translate('TAVROSA_TRIPS')} />
      <TabRow
        tabs={TABS}
        shown={tab}
        onPress={pressed => {
          setShown(undefined);
          setTab(pressed);
          setVisit(visit + 1);
          tripReserve.form.resetRoomTravellers();
        }}
      />
      {view()}
    </View>
  );
});

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
}));
