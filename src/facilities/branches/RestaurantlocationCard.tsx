import { BranchlocationCard, type BranchlocationCardProps } from '@/ui/BranchlocationCard';

/** A restaurant of a branch, with the way to it. */
export const RestaurantlocationCard = ({ image = null, ...card }: BranchlocationCardProps) => (
  <BranchlocationCard {...card} image={image} />
);
