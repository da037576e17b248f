import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import { WithLoadingState } from '@/ui/pages/WithLoadingState';

import { BookingTab } from '../booking/BookingTab';
import { SportRervationStore } from '../SportRervationStore';
import { SRS_TYPE } from '../vocabulary';
import { OptionStep, PeriodStep, SerialStep } from './lockerSteps';

const { catalogue, lockers } = SportRervationStore;

/** The summary of an unpaid locker leads back to the first tab. */
function leaveLockers(): void {
  catalogue.setActiveTab(SRS_TYPE.ACADEMIES);
  navigationStore.resetToTab(TABS.SPORTS);
}

/** The lockers tab: rents lockers. */
export const Lockers = observer(function Lockers() {
  const { lockerReservationDto, lockersSerialState } = lockers;
  return (
    <BookingTab
      kind="lockers"
      sportStep={<OnlyAcademy />}
      booking={lockerReservationDto}
      hasChosen={lockerReservationDto.lockersSerials.length > 0}
      termsKey="NEW_SRS_LOCKERS_TERMS"
      notice={noticeOf(catalogue.selectedAcademy?.cancelReservationInMinutes)}
      registrationState={lockers.lockerRegestrationState}
      reservationState={lockers.lockerReservationState}
      coninueClicked={leaveLockers}
    >
      <OptionStep />
      <PeriodStep />
      <WithLoadingState loadingState={lockersSerialState}>
        <SerialStep />
      </WithLoadingState>
    </BookingTab>
  );
});

/** There is one list of lockers, however many the server sends, so nobody has to choose it. */
function OnlyAcademy() {
  useEffect(() => {
    [catalogue.selectedAcademy] = catalogue.academies;
  }, []);
  return null;
}

const DAY = 24 * 60;

function noticeOf(minutes: number | undefined): string {
  if (minutes === undefined) return translate('ADD_TO_CART_QUESTION');
  const days = minutes / DAY;
  const unit = translate(days === 1 ? 'DAY' : 'DAYS');
  return `${translate('NEW_SRS_LOCKER_CANCEL_RESERVATION')} ${days} ${unit}`;
}
