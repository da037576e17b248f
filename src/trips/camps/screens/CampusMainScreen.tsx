import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { settingsStore } from '@/core/settingsStore';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import { useNewest, useScreenBackButton } from '@/ui/hooks';

import type { Camp, CampReservation } from '../../campTypes';
import { CartTripsHeader } from '../../components/CartTripsHeader';
import { TabRow } from '../../components/TabRow';
import { outcomes } from '../../outcomes';
import { tripReserve } from '../../stores/TripReserve';
import { CampList } from '../components/CampList';
import { MyCampList } from '../components/MyCampList';
import { CampDetailsScreen } from './CampDetailsScreen';
import { CampReservationScreen } from './CampReservationScreen';
import { CampReservationView } from './CampReservationView';

const TABS = ['CAMPS', 'MY_CAMPS', 'PREVIOUS_CAMPS'] as const;
type Tab = (typeof TABS)[number];

/** What stands in the place of the list. */
type Shown =
  { view: 'details' | 'form'; camp: Camp } | { view: 'reservation'; reservation: CampReservation };

/** The home of the club's camps: those to book, the member's own, and those that are over. */
export default observer(function CampusMainScreen() {
  const styles = useStyles();
  const [tab, setTab] = useState<Tab>('CAMPS');
  const [shown, setShown] = useState<Shown>();
  /** Each press on a tab shows a fresh list. */
  const [visit, setVisit] = useState(0);

  useEffect(() => {
    const { camps, myCamps, campForm } = tripReserve;
    outcomes.moveToMyCapms = false;
    camps.getMissingChoices();
    void myCamps.getMemberCampusReservations();
    campForm.clearCampReservationObject();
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

  const openCamp = (camp: Camp) => {
    const { openedCamp, campForm } = tripReserve;
    openedCamp.resetCampusItem();
    if (tab === 'CAMPS') {
      void openedCamp.getAgeBracketsByCampId(camp.campId);
      campForm.setEmeregencyEmail(null);
      campForm.setEmeregencyPhone(null);
    }
    setShown({ view: 'details', camp });
  };

  const closeCamp = () => {
    setShown(undefined);
    if (tab === 'CAMPS') navigationStore.resetTo('campusMain');
  };

  const view = () => {
    switch (shown?.view) {
      case 'details':
        return (
          <CampDetailsScreen
            tripDetails={shown.camp}
            previousTrips={tab === 'PREVIOUS_CAMPS'}
            pressBack={closeCamp}
            pressReserve={() => setShown({ view: 'form', camp: shown.camp })}
          />
        );
      case 'form':
        return <CampReservationScreen tripDetails={shown.camp} />;
      case 'reservation':
        return <CampReservationView reservationId={shown.reservation.reservationId} />;
      default:
        return tab === 'MY_CAMPS' ? (
          <MyCampList
            key={visit}
            pressDetails={reservation => setShown({ view: 'reservation', reservation })}
          />
        ) : (
          <CampList
            key={`${tab} ${visit}`}
            previousTrips={tab === 'PREVIOUS_CAMPS'}
            pressDetails={openCamp}
          />
        );
    }
  };

  return (
    <View style={styles.screen}>
      <CartTripsHeader title={translate('TAVROSA_CAMPS')} />
      <TabRow
        tabs={[...TABS]}
        shown={tab}
        onPress={pressed => {
          setShown(undefined);
          setTab(pressed);
          setVisit(visit + 1);
        }}
      />
      {view()}
    </View>
  );
});

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
}));
