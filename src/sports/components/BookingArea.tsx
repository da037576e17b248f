import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { createStyles } from '@/core/theme';

import { SportRervationStore } from '../store/SportRervationStore';
import { ReservationStatusValue } from '../store/vocabulary';
import { ReservedSportSummary } from './ReservedSportSummary';
import { summaryOf, ValidationErrors } from './ValidationErrors';

const { players } = SportRervationStore;

/** What the registration at a branch has brought: an unpaid booking, reasons against one, or neither. */
export function bookingObstacle(): 'reserved' | 'refused' | undefined {
  const { reservationStatus, validationErrors } = players.platyerDetails?.reservationInfo ?? {};
  if (reservationStatus?.id === ReservationStatusValue.Submitted) return 'reserved';
  return summaryOf(validationErrors) && 'refused';
}

interface BookingAreaProps {
  /** The answer to the booking itself is about to lead on. */
  isBooking: boolean;
  coninueClicked(): void;
  children: ReactNode;
}

/** The steps of a booking, or what stands against it. */
export const BookingArea = observer(function BookingArea({
  isBooking,
  coninueClicked,
  children,
}: BookingAreaProps) {
  const styles = useStyles();
  const obstacle = isBooking ? undefined : bookingObstacle();
  if (obstacle === 'reserved') return <ReservedSportSummary coninueClicked={coninueClicked} />;
  if (obstacle === 'refused') {
    return (
      <View style={styles.refusal}>
        <ValidationErrors errors={players.platyerDetails?.reservationInfo?.validationErrors} />
      </View>
    );
  }
  return children;
});

const useStyles = createStyles(({ spacing }) => ({
  refusal: { justifyContent: 'center', paddingVertical: spacing(5) },
}));
