import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/stores/MemberStore';
import { Connections } from '@/core/api/connections';
import { academiesEndpoints } from '../endpoints';
import type { HttpAnswer } from '@/core/api/http';
import { LoadingState } from '@/core/enums';
import { flagged, tracked } from '@/core/operation';
import { signedOut } from '@/core/session';

const { srsAxios } = Connections;

type Id = number | string;

/** A member of the family as the sports registration server knows them. */
export interface Player {
  memberId: Id;
  name: string;
}

/** An academy of a player, and how far the player's reservation in it has come. */
export interface Registration {
  academyId: Id;
  academyImage?: string | null;
  reservationStatusKey?: string | null;
  reservationId?: Id | null;
  /** Whether the player may see the evaluation of their skills. */
  allowZentaroForMember?: boolean;
}

/** The server's answer to a cancellation; not every version of it writes the code the same way. */
export interface CancelAnswer {
  code?: Id;
  Code?: Id;
  message?: string;
}

/** The family's players and their academies on the older sports registration server. */
export class SRSstore {
  sportsFamilyMembers: Player[] = [];
  isLoadingSportsFamilyMembers = LoadingState.IDLE;
  /** The player for whom the reservation screens work. */
  currentSubscriberId: Id | undefined = undefined;
  /** The academies of the player who was asked for last. */
  subScribedAcademies: Registration[] = [];
  loadingAcademiesSubscription = LoadingState.IDLE;
  isLoadingCancelSportReservation = false;

  private newestRequest: { playerId: Id } | undefined = undefined;

  constructor() {
    makeAutoObservable<this, 'newestRequest'>(this, { newestRequest: false }, { autoBind: true });
  }

  setCurrentMember(memberId: Id): void {
    this.currentSubscriberId = memberId;
  }

  async getSportsFamilyMembers(fileNumber: string): Promise<void> {
    await tracked(this, 'isLoadingSportsFamilyMembers', async () => {
      const { data } = await memberStore.whileSignedIn(
        srsAxios.get<Player[]>(academiesEndpoints.getSRSmembersSameMembership(fileNumber)),
      );
      this.sportsFamilyMembers = data;
    }).catch(() => undefined);
  }

  /** Only the newest request counts: a late answer would show one player's academies as another's. */
  async getAcademiesSubscription(playerId: Id): Promise<void> {
    const request = { playerId };
    if (playerId !== this.newestRequest?.playerId) this.subScribedAcademies = [];
    this.newestRequest = request;
    this.loadingAcademiesSubscription = LoadingState.LOADING;
    try {
      const { data } = await srsAxios.get<{ data: Registration[] | null }>(
        academiesEndpoints.getSRSmemberAcadmies(playerId),
      );
      if (request !== this.newestRequest) return;
      this.subScribedAcademies = data.data ?? [];
      this.loadingAcademiesSubscription = LoadingState.SUCCESS;
    } catch {
      if (request === this.newestRequest) this.loadingAcademiesSubscription = LoadingState.ERROR;
    }
  }

  /** A request that fails says nothing; whatever the server answers goes to `onResult`. */
  async cancelSportReservation(
    canceledBy: Id,
    reservationId: Id,
    onResult: (response: HttpAnswer<CancelAnswer>) => void,
  ): Promise<void> {
    await flagged(this, 'isLoadingCancelSportReservation', async () => {
      const response = await memberStore.whileSignedIn(
        srsAxios.get<CancelAnswer>(academiesEndpoints.cancelSportReservation(), {
          params: { canceledBy, reservationId },
        }),
      );
      onResult(response);
    }).catch(() => undefined);
  }

  /** The players belong to the member who is signed in. */
  reset(): void {
    this.sportsFamilyMembers = [];
    this.isLoadingSportsFamilyMembers = LoadingState.IDLE;
    this.currentSubscriberId = undefined;
    this.subScribedAcademies = [];
    this.loadingAcademiesSubscription = LoadingState.IDLE;
    this.newestRequest = undefined;
  }
}

export const srsStore = new SRSstore();
signedOut.listen(srsStore.reset);
