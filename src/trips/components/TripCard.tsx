import type { Trip } from '../types';
import { titleOf } from '../words';
import { PictureCard, type PictureCardProps } from './PictureCard';

interface TripCardProps extends Pick<
  PictureCardProps,
  'about' | 'pressTripDetails' | 'isPressable' | 'action'
> {
  trip: Trip | undefined;
}

/** A trip in a list. */
export const TripCard = ({ trip, ...card }: TripCardProps) => (
  <PictureCard
    title={titleOf(trip)}
    image={trip?.tripPhoto?.find(({ orderNumber }) => orderNumber === 1)?.tripPhoto1}
    date={trip?.departureDate}
    {...card}
  />
);
