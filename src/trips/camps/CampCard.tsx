import type { ReactNode } from 'react';

import { PictureCard } from '../PictureCard';
import { nameOf } from '../words';
import type { Camp } from './campTypes';
import { campTitle } from './words';

interface CampCardProps {
  item: Camp | undefined;
  /** Can be booked: shows its kind, and opens wherever it is pressed. */
  isActive?: boolean;
  pressTripDetails(): unknown;
  action?: ReactNode;
}

/** A camp in a list. */
export const CampCard = ({ item, isActive = false, ...card }: CampCardProps) => (
  <PictureCard
    title={campTitle(item)}
    titleLines={2}
    image={item?.coverImage}
    date={item?.departureDate}
    badge={isActive ? nameOf(item?.campType) : undefined}
    isPressable={isActive}
    {...card}
  />
);
