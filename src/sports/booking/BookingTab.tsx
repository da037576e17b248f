import { observer } from 'mobx-react-lite';
import { useEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import { useScreenReturn } from '@/ui/hooks';
import { LoadFailed } from '@/ui/pages/LoadFailed';
import { WithLoadingState } from '@/ui/pages/WithLoadingState';

import { isReserved, refusalOf } from '../players/outcome';
import { SportRervationStore } from '../SportRervationStore';
import { ReservedSportSummary } from '../training/ReservedSportSummary';
import { ValidationErrors } from '../ValidationErrors';
import { BookingScroll } from './BookingScroll';
import { BookingTerms } from './BookingTerms';
import { BranchStep } from './BranchStep';
import { ComingSoon } from './ComingSoon';
import { ConfirmBottomSheetButton } from './ConfirmBottomSheetButton';
import { TotalLabel } from './TotalLabel';

const { catalogue, players } = SportRervationStore;

interface BookingTabProps {
  kind: 'courts' | 'lockers';
  /** Comes before the branch, at which the member is registered. */
  sportStep: ReactNode;
  /** What is chosen there. */
  children: ReactNode;
  booking: { termsAgreed: boolean };
  /** Whether there is something to agree to the terms of. */
  hasChosen: boolean;
  termsKey: string;
  /** Until when it can be cancelled; a mere question where that isn't known. */
  notice: string;
  registrationState: LoadingState;
  reservationState: LoadingState;
  /** Leaves the summary of a booking that waits to be paid; without it the next one begins. */
  coninueClicked?(): void;
}

/** A tab in which one thing after another is booked. */
export const BookingTab = observer(function BookingTab(props: BookingTabProps) {
  const { resetScreen } = SportRervationStore[props.kind];
  const [round, setRound] = useState(0);

  useEffect(() => () => resetScreen(1), [resetScreen]);

  const startAgain = () => {
    resetScreen(1);
    setRound(round + 1);
  };

  const { academies, academiesState } = catalogue;
  if (academiesState === LoadingState.SUCCESS && academies.length === 0) return <ComingSoon />;
  // Each booking starts with strips on which nothing is marked, and with its sheet closed.
  return <Booking key={round} {...props} startAgain={startAgain} />;
});

/** One booking, from its first step to the cart. */
const Booking = observer(function Booking({
  kind,
  sportStep,
  children,
  booking,
  hasChosen,
  termsKey,
  notice,
  registrationState,
  reservationState,
  startAgain,
  coninueClicked = startAgain,
}: BookingTabProps & { startAgain(): void }) {
  const styles = useStyles();
  const { TOTAL_AMOUNT, handleRegistration, addToCart } = SportRervationStore[kind];
  const [branchId, setBranchId] = useState('');
  const { platyerDetails } = players;
  // The answer to the booking itself is about to lead on, and shows nothing here.
  const isBooking = reservationState === LoadingState.LOADING;
  const hasBooked = !isBooking && isReserved(platyerDetails);
  const isRefused = !isBooking && !!refusalOf(platyerDetails);
  const isOpen = !hasBooked && !isRefused;
  const isIncomplete = TOTAL_AMOUNT === 0 || !booking.termsAgreed;
  // What waited to be paid, or for the renewal, may have been paid on another page.
  useScreenReturn(players.refreshDetails);

  const register = (id: string) => {
    if (!memberStore.user?.membershipId) {
      navigationStore.setRedirectRoute(TABS.SPORTS);
      navigationStore.openRoute('login');
      return;
    }
    setBranchId(id);
    void handleRegistration(id);
  };

  const book = async () => {
    const isThere = navigationStore.rememberPlace();
    if (!(await addToCart())) return;
    startAgain();
    if (isThere()) navigationStore.navigateTo('sportsReservationCartScreen');
  };

  const area = () => {
    if (hasBooked) return <ReservedSportSummary coninueClicked={coninueClicked} />;
    if (isRefused) {
      return (
        <View style={styles.refusal}>
          <ValidationErrors errors={platyerDetails?.reservationInfo?.validationErrors} />
        </View>
      );
    }
    if (registrationState === LoadingState.ERROR) {
      return <LoadFailed onRetry={() => handleRegistration(branchId)} />;
    }
    return <WithLoadingState loadingState={registrationState}>{children}</WithLoadingState>;
  };

  return (
    <>
      <BookingScroll>
        <WithLoadingState loadingState={catalogue.academiesState}>
          {sportStep}
          <BranchStep kind={kind} onChosen={register} />
        </WithLoadingState>
        {catalogue.academiesState === LoadingState.ERROR && (
          <LoadFailed onRetry={catalogue.getAcademiesList} />
        )}
        {area()}
        {isOpen && hasChosen && <BookingTerms booking={booking} textKey={termsKey} />}
      </BookingScroll>
      {isOpen && (
        <ConfirmBottomSheetButton
          buttonContent={<TotalLabel amount={TOTAL_AMOUNT} disabled={isIncomplete} />}
          buttonDisabled={isIncomplete}
          sheetContent={notice}
          buttonText={translate('ADD_TO_CART')}
          clickLoadingState={reservationState}
          handleButtonClick={book}
        />
      )}
    </>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  refusal: { justifyContent: 'center', paddingVertical: spacing(5) },
}));
