import { observer } from 'mobx-react-lite';

import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import { LoadFailed } from '@/ui/LoadFailed';
import { WithLoadingState } from '@/ui/WithLoadingState';

import { SportRervationStore } from '../store/SportRervationStore';
import { SRS_TYPE } from '../store/vocabulary';
import { BookingArea, bookingObstacle } from './BookingArea';
import { BookingScroll } from './BookingScroll';
import { BookingTerms } from './BookingTerms';
import { BranchStep } from './BranchStep';
import { ConfirmBottomSheetButton } from './ConfirmBottomSheetButton';
import { OptionStep, PeriodStep, SerialStep } from './lockerSteps';
import { TotalLabel } from './TotalLabel';
import { useBooking } from './useBooking';

const { catalogue, lockers } = SportRervationStore;

/** The summary of an unpaid locker leads back to the first tab. */
function leaveLockers(): void {
  catalogue.setActiveTab(SRS_TYPE.ACADEMIES);
  navigationStore.resetToTab(TABS.SPORTS);
}

/** One locker's rent, from the branch to the cart. */
export const LockerBooking = observer(function LockerBooking({ onEnd }: { onEnd(): void }) {
  const { lockerRegestrationState, lockerReservationState, lockersSerialState } = lockers;
  const { TOTAL_AMOUNT, lockerReservationDto } = lockers;
  const { register, book } = useBooking(lockers, onEnd);
  const isBooking = lockerReservationState === LoadingState.LOADING;
  const isIncomplete = TOTAL_AMOUNT === 0 || !lockerReservationDto.termsAgreed;

  return (
    <>
      <BookingScroll>
        <WithLoadingState loadingState={catalogue.academiesState}>
          <BranchStep kind="lockers" onChosen={register} />
        </WithLoadingState>
        <BookingArea isBooking={isBooking} coninueClicked={leaveLockers}>
          <WithLoadingState loadingState={lockerRegestrationState}>
            <OptionStep />
            <PeriodStep />
          </WithLoadingState>
          {lockerRegestrationState === LoadingState.ERROR && (
            <LoadFailed onRetry={() => register()} />
          )}
          <WithLoadingState loadingState={lockersSerialState}>
            <SerialStep />
          </WithLoadingState>
        </BookingArea>
        {lockerReservationDto.lockersSerials.length > 0 && (
          <BookingTerms booking={lockerReservationDto} textKey="NEW_SRS_LOCKERS_TERMS" />
        )}
      </BookingScroll>
      {(isBooking || !bookingObstacle()) && (
        <ConfirmBottomSheetButton
          buttonContent={<TotalLabel amount={TOTAL_AMOUNT} disabled={isIncomplete} />}
          buttonDisabled={isIncomplete}
          sheetContent={noticeOf(catalogue.selectedAcademy?.cancelReservationInMinutes)}
          buttonText={translate('ADD_TO_CART')}
          clickLoadingState={lockerReservationState}
          handleButtonClick={book}
        />
      )}
    </>
  );
});

const DAY = 24 * 60;

/** Until when the locker can be given back, where that is known. */
function noticeOf(minutes: number | undefined): string {
  if (!minutes) return '';
  const days = minutes / DAY;
  const unit = translate(days === 1 ? 'DAY' : 'DAYS');
  return `${translate('NEW_SRS_LOCKER_CANCEL_RESERVATION')} ${days} ${unit}`;
}
