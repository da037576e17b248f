import { useEffect } from 'react';

import { navigationStore } from '@/core/navigation';
import { settingsStore } from '@/core/settingsStore';
import { translate } from '@/core/texts';
import { useNewest, useScreenReturn } from '@/ui/hooks';

import { ListTabs, useListTabs } from '../ListTabs';
import { outcomes } from '../outcomes';
import { tripReserve } from '../TripReserve';
import { CampDetailsScreen } from './CampDetailsScreen';
import { CampList } from './CampList';
import { CampReservationView } from './CampReservationView';
import type { Camp, CampReservation } from './campTypes';
import { MyCampList } from './MyCampList';
import { CampReservationScreen } from './reservation/CampReservationScreen';

const TABS = ['CAMPS', 'MY_CAMPS', 'PREVIOUS_CAMPS'] as const;

/** What stands in the place of the list. */
type Shown =
  { view: 'details' | 'form'; camp: Camp } | { view: 'reservation'; reservation: CampReservation };

/** The home of the club's camps: those to book, the member's own, and those that are over. */
export default function CampusMainScreen() {
  const lists = useListTabs<(typeof TABS)[number], Shown>(TABS, 'CAMPS');
  const { tab, shown, show } = lists;

  useEffect(() => {
    const { camps, myCamps, campForm } = tripReserve;
    // What it still holds as unpaid may be paid by now.
    if (outcomes.moveToMyCapms && myCamps.pending) myCamps.memberCampusReservations = [];
    outcomes.moveToMyCapms = false;
    void camps.getCampsSourceList();
    void camps.getCamperType();
    void camps.getGrades();
    void camps.getMedicalIssue();
    void myCamps.getMemberCampusReservations();
    campForm.clearCampReservationObject();
    void settingsStore.getTavrosaSettings();
  }, []);
  // Whoever comes back from the payment page may have paid, and books the next camp then.
  useScreenReturn(tripReserve.myCamps.refreshMemberCampusReservations);

  const openCamp = useNewest((camp: Camp) => {
    const { openedCamp, campForm } = tripReserve;
    openedCamp.resetCampusItem();
    if (tab === 'CAMPS') {
      void openedCamp.getAgeBracketsByCampId(camp.campId);
      campForm.setEmeregencyEmail(null);
      campForm.setEmeregencyPhone(null);
    }
    show({ view: 'details', camp });
  });

  const closeCamp = () => {
    show(undefined);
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
            pressReserve={() => show({ view: 'form', camp: shown.camp })}
          />
        );
      case 'form':
        return <CampReservationScreen tripDetails={shown.camp} />;
      case 'reservation':
        return <CampReservationView reservationId={shown.reservation.reservationId} isLoaded />;
      default:
        return tab === 'MY_CAMPS' ? (
          <MyCampList
            key={lists.listKey}
            pressDetails={reservation => show({ view: 'reservation', reservation })}
          />
        ) : (
          <CampList
            key={lists.listKey}
            previousTrips={tab === 'PREVIOUS_CAMPS'}
            pressDetails={openCamp}
          />
        );
    }
  };

  return (
    <ListTabs title={translate('TAVROSA_CAMPS')} lists={lists}>
      {view()}
    </ListTabs>
  );
}
