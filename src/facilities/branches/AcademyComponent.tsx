import { Countries } from '@/core/enums';
import { useCountry } from '@/core/hooks';
import { translate } from '@/core/texts';
import { AcademyCard } from '@/ui/AcademyCard';

import type { BranchAcademy } from './BranchStore';

interface AcademyProps {
  academy: BranchAcademy;
  /** Nothing where the country has no page for academies. */
  onPress?(): unknown;
  isLoggedIn: boolean;
  /** Where the card stands, for the analytics. */
  sourceScreen: string;
}

/** An academy of a branch. */
export function AcademyComponent({ academy, isLoggedIn, ...card }: AcademyProps) {
  const isKenya = useCountry().country === Countries.KENYA;
  return (
    <AcademyCard
      {...card}
      academyId={academy.academyId}
      name={academy.title}
      picture={academy.previewCardImageURL}
      pictureSize={{ height: 120 }}
      words={
        isKenya
          ? translate('ACADEMY_LOGIN_KENYA')
          : isLoggedIn
            ? translate('ACADEMY_INFO')
            : undefined
      }
      isInvitation={isKenya || !isLoggedIn}
    />
  );
}
