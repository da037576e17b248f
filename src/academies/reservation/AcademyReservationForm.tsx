import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';

import { LoadedPart } from '../LoadedPart';
import { GroupForm } from './GroupForm';
import { handleNameLength } from './handleNameLength';
import { ReservationData } from './ReservationData';
import { StepPage, StepTitle } from './StepPage';

/** The first step of a booking, which leads to a group. */
export default function AcademyReservationForm() {
  const { reservationInfo } = useRouteParams('AcademyReservationForm');
  const { academy, memberRegistration, reservation } = reservationInfo?.details ?? {};
  return (
    <StepPage
      position={0}
      title={translate('ACADEMY_RESERVATION_FORM')}
      onBack={() => navigationStore.resetToTab(TABS.CLUBS)}
    >
      {academy && memberRegistration && reservation ? (
        <>
          <StepTitle>{translate('RESERVATION_INFO')}</StepTitle>
          <ReservationData
            data={{
              [translate('NAME')]: handleNameLength(memberRegistration.memberName),
              [translate('SEQUENCE_NUMBER')]: memberRegistration.fileNumber,
              [translate('SPORT')]: academy.name,
              [translate('LEVEL')]: memberRegistration.currentLevel,
              [translate('BRANCH')]: memberRegistration.branch,
            }}
          />
          <GroupForm
            key={`${memberRegistration.memberId} ${academy.academyId}`}
            {...{ academy, memberRegistration, reservation }}
          />
        </>
      ) : (
        <LoadedPart state={LoadingState.ERROR} />
      )}
    </StepPage>
  );
}
