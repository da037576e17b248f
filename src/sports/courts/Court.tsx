import { observer } from 'mobx-react-lite';

import { translate } from '@/core/texts';
import { WithLoadingState } from '@/ui/pages/WithLoadingState';

import { BookingTab } from '../booking/BookingTab';
import { SportRervationStore } from '../SportRervationStore';
import { CourtStep, DateStep, DetailStep, SportStep, TimeStep } from './courtSteps';

const { catalogue, courts } = SportRervationStore;

/** The courts tab: books games. */
export const Court = observer(function Court() {
  const { courtReservationDto, courtTimeState } = courts;
  return (
    <BookingTab
      kind="courts"
      sportStep={<SportStep />}
      booking={courtReservationDto}
      hasChosen={courtReservationDto.selectionTime.length > 0}
      termsKey="NEW_SRS_COURTS_TERMS"
      notice={noticeOf(catalogue.selectedAcademy?.cancelReservationInMinutes)}
      registrationState={courts.courtRegestrationState}
      reservationState={courts.courtReservationState}
    >
      <DetailStep />
      <CourtStep />
      {!!courtReservationDto.courtId && <DateStep />}
      <WithLoadingState loadingState={courtTimeState}>
        <TimeStep />
      </WithLoadingState>
    </BookingTab>
  );
});

const noticeOf = (minutes: number | undefined): string =>
  minutes === undefined
    ? translate('ADD_TO_CART_QUESTION')
    : `${translate('NEW_SRS_COURT_CANCEL_RESERVATION')} ${minutes} ${translate('MINUTES')}`;
