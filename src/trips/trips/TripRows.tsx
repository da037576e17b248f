import { observer } from 'mobx-react-lite';
import { memo, useEffect } from 'react';

import { LoadingState } from '@/core/enums';
import { isSameId, type Id } from '@/core/ids';
import { translate } from '@/core/texts';
import { Button } from '@/core/theme';
import { StarRating } from '@/ui/fields/StarRating';

import { PayButton } from '../PayButton';
import { PictureCard, type PictureCardProps } from '../PictureCard';
import { tripReserve } from '../TripReserve';
import { ReservationStatus, type Reservation, type Trip } from '../types';
import { kindOf, titleOf } from '../words';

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
export const BookedTrip = memo(function BookedTrip({
  reservation,
  pressDetails,
  pressRate,
}: BookedTripProps) {
  const { reservationId, reservationStatusId, paidAmount = 0, trip } = reservation;
  const { tripId = trip?.tripId } = reservation;
  const isPayable = reservationId && isSameId(reservationStatusId, ReservationStatus.UNPAID);
  const isPaid = isSameId(reservationStatusId, ReservationStatus.PAID);
  return (
    <PictureCard
      {...cardOf(trip)}
      pressTripDetails={() => pressDetails(reservation)}
      action={
        isPaid && tripId !== undefined ? (
          <RateButton tripId={tripId} onPress={() => pressRate(reservation)} />
        ) : isPayable ? (
          <PayButton size="small" reservation={reservation} amount={paidAmount} />
        ) : undefined
      }
    />
  );
});

/** Leads to the member's rating of a trip, as soon as it is known whether there is one. */
const RateButton = observer(function RateButton({
  tripId,
  onPress,
}: {
  tripId: Id;
  onPress(): void;
}) {
  const { rates, rateStates, findRate } = tripReserve.mine;
  useEffect(() => void findRate(tripId), [findRate, tripId]);
  const key = String(tripId);
  if (!rates.has(key) && rateStates[key] !== LoadingState.ERROR) return null;
  return (
    <Button size="small" onPress={onPress}>
      {translate(rates.get(key)?.rateId ? 'MY_RATE' : 'RATE')}
    </Button>
  );
});

const cardOf = (trip: Trip | undefined): Pick<PictureCardProps, 'title' | 'image' | 'date'> => ({
  title: titleOf(trip),
  image: trip?.tripPhoto?.find(({ orderNumber }) => isSameId(orderNumber, 1))?.tripPhoto1,
  date: trip?.departureDate,
});
