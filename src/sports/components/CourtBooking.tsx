import { observer } from 'mobx-react-lite';

import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { LoadFailed } from '@/ui/LoadFailed';
import { WithLoadingState } from '@/ui/WithLoadingState';

import { SportRervationStore } from '../store/SportRervationStore';
import { BookingArea, bookingObstacle } from './BookingArea';
import { BookingScroll } from './BookingScroll';
import { BookingTerms } from './BookingTerms';
import { BranchStep } from './BranchStep';
import { ConfirmBottomSheetButton } from './ConfirmBottomSheetButton';
import { CourtStep, DateStep, DetailStep, SportStep, TimeStep } from './courtSteps';
import { TotalLabel } from './TotalLabel';
import { useBooking } from './useBooking';

const { catalogue, courts } = SportRervationStore;

/** One booking of a court, from the sport to the cart. */
export const CourtBooking = observer(function CourtBooking({ onEnd }: { onEnd(): void }) {
  const { courtRegestrationState, courtReservationState, courtTimeState } = courts;
  const { TOTAL_AMOUNT, courtReservationDto } = courts;
  const { register, book } = useBooking(courts, onEnd);
  const isBooking = courtReservationState === LoadingState.LOADING;
  const isIncomplete = TOTAL_AMOUNT === 0 || !courtReservationDto.termsAgreed;

  return (
    <>
      <BookingScroll>
        <WithLoadingState loadingState={catalogue.academiesState}>
          <SportStep onVisitorLeft={onEnd} />
        </WithLoadingState>
        <BranchStep kind="courts" onChosen={register} />
        <BookingArea isBooking={isBooking} coninueClicked={onEnd}>
          <WithLoadingState loadingState={courtRegestrationState}>
            <DetailStep />
            <CourtStep />
          </WithLoadingState>
          {courtRegestrationState === LoadingState.ERROR && (
            <LoadFailed onRetry={() => register()} />
          )}
          {!!courtReservationDto.courtId && <DateStep />}
          <WithLoadingState loadingState={courtTimeState}>
            <TimeStep />
          </WithLoadingState>
        </BookingArea>
        {courtReservationDto.selectionTime.length > 0 && (
          <BookingTerms booking={courtReservationDto} textKey="NEW_SRS_COURTS_TERMS" />
        )}
      </BookingScroll>
      {(isBooking || !bookingObstacle()) && (
        <ConfirmBottomSheetButton
          buttonContent={<TotalLabel amount={TOTAL_AMOUNT} disabled={isIncomplete} />}
          buttonDisabled={isIncomplete}
          sheetContent={noticeOf(catalogue.selectedAcademy?.cancelReservationInMinutes)}
          buttonText={translate('ADD_TO_CART')}
          clickLoadingState={courtReservationState}
          handleButtonClick={book}
        />
      )}
    </>
  );
});

/** Until when the game can be cancelled, where that is known. */
const noticeOf = (minutes: number | undefined): string =>
  minutes
    ? `${translate('NEW_SRS_COURT_CANCEL_RESERVATION')} ${minutes} ${translate('MINUTES')}`
    : '';
