import { observer } from 'mobx-react-lite';
import { memo, useEffect } from 'react';

import { isSameId } from '@/core/ids';
import { translate } from '@/core/texts';
import { Button } from '@/core/theme';
import { StarRating } from '@/ui/StarRating';

import { tripReserve } from '../stores/TripReserve';
import { ReservationStatus, type Reservation, type Trip } from '../types';
import { kindOf, titleOf } from '../words';
import { PayButton } from './PayButton';
import { PictureCard, type PictureCardProps } from './PictureCard';

// Rows are drawn once, not at every letter of a search.

interface TripRowProps {
  trip: Trip;
  pressDetails(trip: Trip): void;
}

export const OfferedTrip = memo(function OfferedTrip({ trip, pressDetails }: TripRowProps) {
  return (
    <PictureCard
      {...cardOf(trip)}
      about={kindOf(trip)}
      isPressable
      pressTripDetails={() => pressDetails(trip)}
    />
  );
});

export const PastTrip = memo(function PastTrip({ trip, pressDetails }: TripRowProps) {
  return (
    <PictureCard
      {...cardOf(trip)}
      about={<StarRating size={14} label={translate('RATE')} value={trip.totalRate} />}
      pressTripDetails={() => pressDetails(trip)}
    />
  );
});

interface BookedTripProps {
  reservation: Reservation;
  pressDetails(reservation: Reservation): void;
  pressRate(reservation: Reservation): void;
}

/** A trip of the member's, with what can be done about it right from the list. */
export const BookedTrip = observer(function BookedTrip({
  reservation,
  pressDetails,
  pressRate,
}: BookedTripProps) {
  const { mine } = tripReserve;
  const { reservationId, reservationStatusId, paidAmount = 0, trip } = reservation;
  const { tripId = trip?.tripId } = reservation;
  const isPayable = reservationId && isSameId(reservationStatusId, ReservationStatus.UNPAID);
  const isPaid = isSameId(reservationStatusId, ReservationStatus.PAID);
  useEffect(() => {
    if (isPaid && tripId !== undefined) void mine.findRate(tripId);
  }, [isPaid, tripId, mine]);
  return (
    <PictureCard
      {...cardOf(trip)}
      pressTripDetails={() => pressDetails(reservation)}
      action={
        isPaid ? (
          <Button size="small" onPress={() => pressRate(reservation)}>
            {translate(mine.rates.get(String(tripId))?.rateId ? 'MY_RATE' : 'RATE')}
          </Button>
        ) : isPayable ? (
          <PayButton size="small" amount={paidAmount} />
        ) : undefined
      }
    />
  );
});

const cardOf = (trip: Trip | undefined): Pick<PictureCardProps, 'title' | 'image' | 'date'> => ({
  title: titleOf(trip),
  image: trip?.tripPhoto?.find(({ orderNumber }) => isSameId(orderNumber, 1))?.tripPhoto1,
  date: trip?.departureDate,
});
