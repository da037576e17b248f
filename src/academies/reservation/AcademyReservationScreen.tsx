import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useRef } from 'react';

import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { LoadedPart } from '../LoadedPart';
import { srsStore } from '../SRSstore';
import type { ReservationValidity } from './PlayerReservationsStore';
import { ReservationImageHeader } from './ReservationImageHeader';
import { ReservationStatus } from './reservationStatus';
import { ScheduleScreen } from './ScheduleScreen';
import { usePageLoad } from './usePageLoad';

const ROUTE = 'AcademyReservationScreen';

/** Other reasons have pages of their own. */
const SHOWN_HERE: string[] = [
  ReservationStatus.ACCEPTED,
  ReservationStatus.REGISTRATION_NOT_APPROVED,
  ReservationStatus.REGISTRATION_REJECTED,
  ReservationStatus.ALREADY_RESERVED,
  ReservationStatus.NO_EVALUATION_TEST,
  ReservationStatus.INVALID_RESERVATION_PERIOD,
];

function explainElsewhere({ isValid, reason, message }: ReservationValidity): void {
  if (isValid || SHOWN_HERE.includes(reason ?? '')) return;
  navigationStore.navigateTo('TVKVerifyScreen', {
    responseType: reason ?? undefined,
    message: message ?? undefined,
    body: message ?? undefined,
  });
}

/** Tells whether a player may book a place in an academy now, and leads on. */
export default observer(function AcademyReservationScreen() {
  const { membershipId, academyId } = useRouteParams(ROUTE);
  const { reservations } = srsStore;
  const { state, retry } = usePageLoad({
    needs: [membershipId, academyId],
    load: () => reservations.getAcademyReservation(membershipId, academyId),
    state: reservations.loadingAcademyReservation,
  });
  const answer = state === LoadingState.SUCCESS ? reservations.academyReservations : undefined;

  // Whoever has looked at another page meanwhile reads it on the way back.
  const explained = useRef<ReservationValidity>(undefined);
  useFocusEffect(
    useCallback(() => {
      if (!answer || explained.current === answer) return;
      explained.current = answer;
      explainElsewhere(answer);
    }, [answer]),
  );

  return (
    <ScreenContainerWithHeader noPadding headerRender={<Header />}>
      <LoadedPart state={state} retry={retry}>
        {answer && (
          <>
            <ReservationImageHeader
              address={answer.details?.academy?.imageFile}
              name={answer.details?.memberRegistration?.memberName}
            />
            <ScheduleScreen validity={answer} />
          </>
        )}
      </LoadedPart>
    </ScreenContainerWithHeader>
  );
});
