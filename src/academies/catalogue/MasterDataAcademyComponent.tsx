import { AcademyCard } from '@/ui/AcademyCard';

import type { MasterDataAcademy } from '../AcademyStore';

interface MasterDataAcademyProps {
  academy: MasterDataAcademy;
  onPress(academy: MasterDataAcademy): void;
  isLoggedIn: boolean;
  /** Where the card stands, for the analytics. */
  sourceScreen: string;
}

/** An academy in the list, all of which opens its page. */
export const MasterDataAcademyComponent = ({
  academy,
  onPress,
  isLoggedIn,
  sourceScreen,
}: MasterDataAcademyProps) => (
  <AcademyCard
    academyId={academy.academyId}
    name={academy.name}
    picture={academy.imageFile}
    pictureSize={{ aspectRatio: 2.3 }}
    isInvitation={!isLoggedIn}
    sourceScreen={sourceScreen}
    onPress={() => onPress(academy)}
  />
);
