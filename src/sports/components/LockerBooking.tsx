import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { showSuccess } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import { LoadFailed } from '@/ui/LoadFailed';
import { WithLoadingState } from '@/ui/WithLoadingState';

import { SportRervationStore } from '../store/SportRervationStore';
import { SRS_TYPE } from '../store/vocabulary';
import { nameOf } from '../words';
import { BookingArea, bookingObstacle } from './BookingArea';
import { BookingScroll } from './BookingScroll';
import { BookingTerms } from './BookingTerms';
import { cell } from './cell';
import { ConfirmBottomSheetButton } from './ConfirmBottomSheetButton';
import { RenderSelectionView } from './RenderSelectionView';
import { SportsCarousel } from './SportsCarousel';
import { TotalLabel } from './TotalLabel';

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
  const [branchId, setBranchId] = useState('');
  const isBooking = lockerReservationState === LoadingState.LOADING;
  const isIncomplete = TOTAL_AMOUNT === 0 || !lockerReservationDto.termsAgreed;

  const register = (id: string) => {
    setBranchId(id);
    return lockers.handleRegistration(id);
  };

  const addToCart = async () => {
    const isThere = navigationStore.rememberPlace();
    if (!(await lockers.addToCart())) return;
    onEnd();
    showSuccess(translate('ADDED_TO_CART'));
    if (isThere()) navigationStore.navigateTo('sportsReservationCartScreen');
  };

  return (
    <>
      <BookingScroll>
        <WithLoadingState loadingState={catalogue.academiesState}>
          <BranchStep onChosen={register} />
        </WithLoadingState>
        <BookingArea isBooking={isBooking} coninueClicked={leaveLockers}>
          <WithLoadingState loadingState={lockerRegestrationState}>
            <OptionStep />
            <PeriodStep />
          </WithLoadingState>
          {lockerRegestrationState === LoadingState.ERROR && (
            <LoadFailed onRetry={() => register(branchId)} />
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
          handleButtonClick={addToCart}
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

const BranchStep = observer(function BranchStep({ onChosen }: { onChosen(id: string): unknown }) {
  const { academyId, branches = [] } = catalogue.selectedAcademy ?? {};
  return (
    <RenderSelectionView
      title={translate('NEW_SRS_LOCKERS_BRANCHES_TITLE')}
      isListEmpty={branches.length === 0}
    >
      <SportsCarousel
        keyCarousel={`lockers-branches-${academyId}`}
        list={branches.map(branch => cell(nameOf(branch)))}
        selected={([place]) => {
          lockers.resetScreen(3);
          if (place !== undefined) void onChosen(String(branches[place].id));
        }}
        columns={2.25}
        selectionNo={1}
      />
    </RenderSelectionView>
  );
});

const OptionStep = observer(function OptionStep() {
  const { lockersOptions } = lockers.lockerViewData;
  return (
    <RenderSelectionView title={translate('NEW_SRS_LOCKERS_INFO_TITLE')}>
      <SportsCarousel
        keyCarousel="lockers-branches-4"
        list={lockersOptions.map(option => cell(nameOf(option)))}
        selected={([place]) => {
          if (place === undefined) lockers.clearStep('lockerOptionId');
          else void lockers.handleLockerAvilableTimes({ lockerOptionId: lockersOptions[place].id });
        }}
        columns={2.25}
        fallbackMessage={translate('NEW_SRS_LOCKERS_NO_INFO_TITLE')}
        selectionNo={1}
      />
    </RenderSelectionView>
  );
});

const PeriodStep = observer(function PeriodStep() {
  const { lockerOptionDetails: periods } = lockers.lockerViewData;
  return (
    <RenderSelectionView
      title={translate('NEW_SRS_LOCKERS_DETAILS_TITLE')}
      isListEmpty={periods.length === 0}
    >
      <SportsCarousel
        keyCarousel={`lockers-branches-options-${lockers.lockerReservationDto.lockerOptionId}`}
        list={periods.map(period => cell(nameOf(period)))}
        selected={([place]) => {
          if (place === undefined) lockers.clearStep('lockerOptionDetailId');
          else void lockers.handleLockerAvilableTimes({ lockerOptionDetailId: periods[place].id });
        }}
        columns={1.75}
        selectionNo={1}
      />
    </RenderSelectionView>
  );
});

const SerialStep = observer(function SerialStep() {
  const { lockerSerialNumbers: serials, chooseSerials } = lockers;
  return (
    <RenderSelectionView title={`${translate('NEW_SRS_LOCKERS_SERIAL_TITLE')} (${serials.length})`}>
      <SportsCarousel
        keyCarousel="lockers-branches-6"
        list={serials.map(({ serialNumber }) => cell(serialNumber))}
        selected={places => chooseSerials(serials.filter((_each, place) => places.includes(place)))}
        columns={4.2}
        fallbackMessage={translate('NEW_SRS_LOCKERS_NO_SERIALS')}
        selectionNo={1}
      />
    </RenderSelectionView>
  );
});
