import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { LoadingState } from '@/core/enums';
import { showFailure } from '@/core/failure';
import { isSameId, type Id } from '@/core/ids';
import { recordOf } from '@/core/keptAnswers';
import { flagged, load, NOT_YET, quietly, settle } from '@/core/operation';
import { inTime } from '@/core/patience';

import { academiesEndpoints } from '../endpoints';
import { getRegistrations } from '../FamilyPlayersStore';
import { canCancel, isCancelled, isPaid, type CancelAnswer } from '../tab/reservationActions';
import type { ReservationDetails, ReservationInfo } from './types';

const { srsAxios, tavrosaAxios } = Connections;

/** Whether a player may book a place in an academy now. */
export interface ReservationValidity {
  isValid: boolean;
  /** Why not, as a code. */
  reason?: string;
  message?: string;
  /** The player, the academy and the trainings, as the reservation screens read them. */
  details?: ReservationInfo;
}

/** How a player's reservation in an academy stands. */
export class PlayerReservationsStore {
  academyReservations: ReservationValidity | undefined = undefined;
  loadingAcademyReservation = LoadingState.IDLE;
  /** One reservation with its instalments. */
  reservationWithInstallmentData: ReservationDetails | undefined = undefined;
  isLoadingReservationWithInstallments = LoadingState.IDLE;
  isLoadingCancelSportReservation = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getAcademyReservation(memberId: Id, academyId: Id): Promise<void> {
    this.academyReservations = undefined;
    return load(
      this,
      'loadingAcademyReservation',
      () =>
        tavrosaAxios.httpGet<Body<ReservationValidity>>(
          academiesEndpoints.getAcademyReservation(memberId, academyId),
        ),
      ({ data }) => (this.academyReservations = recordOf(data)),
      quietly,
    );
  }

  getSportReservationWithInstallmentsData(memberId: Id, reservationId: Id): Promise<void> {
    return load(
      this,
      'isLoadingReservationWithInstallments',
      () =>
        tavrosaAxios.httpGet<Body<ReservationDetails>>(
          academiesEndpoints.getSportReservationDetailsWithInstallments(memberId, reservationId),
        ),
      ({ data }) => (this.reservationWithInstallmentData = recordOf(data)),
      quietly,
    );
  }

  /** Whatever the server answers goes to `onResult`; a request that fails is told here. */
  async cancelSportReservation(
    canceledBy: Id,
    reservationId: Id,
    onResult: (response: { data: CancelAnswer }) => void,
  ): Promise<void> {
    const look = async () => {
      // One that was paid meanwhile can't be cancelled any more.
      const standing = (await getRegistrations(canceledBy)).filter(
        each => canCancel(each) || isPaid(each),
      );
      const isStanding = standing.some(each => isSameId(each.reservationId, reservationId));
      return !isStanding && { data: { code: 200 } };
    };
    const cancel = async () => {
      const answer = await srsAxios.get<CancelAnswer>(academiesEndpoints.cancelSportReservation(), {
        params: { canceledBy, reservationId },
      });
      // A copy that the phone has sent by itself is refused too, with a good status.
      if (isCancelled(answer.data)) return answer;
      return (await inTime(look()).catch(() => undefined)) || answer;
    };
    await flagged(this, 'isLoadingCancelSportReservation', async () => {
      const response = await memberStore.whileSignedIn(
        settle(['cancelSportReservation', reservationId], cancel, look, NOT_YET),
      );
      onResult(response);
    }).catch(showFailure);
  }
}
