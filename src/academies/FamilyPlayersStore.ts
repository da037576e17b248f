import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import { LoadingState } from '@/core/enums';
import { isSameId, type Id } from '@/core/ids';
import { listOf } from '@/core/keptAnswers';
import { load, quietly } from '@/core/operation';

import { academiesEndpoints } from './endpoints';

const { srsAxios } = Connections;

/** A member of the family as the sports registration server knows them. */
export interface Player {
  memberId: Id;
  name: string;
}

/** An academy of a player, and how far the player's reservation in it has come. */
export interface Registration {
  academyId: Id;
  academyImage?: string;
  reservationStatusKey?: string;
  reservationId?: Id;
  /** Whether the player may see the evaluation of their skills. */
  allowZentaroForMember?: boolean;
}

export async function getRegistrations(playerId: Id): Promise<Registration[]> {
  const { data } = await srsAxios.get<{ data?: Registration[] }>(
    academiesEndpoints.getSRSmemberAcadmies(playerId),
  );
  return listOf(data.data);
}

/** The family's players, and where each of them trains. */
export class FamilyPlayersStore {
  sportsFamilyMembers: Player[] = [];
  isLoadingSportsFamilyMembers = LoadingState.IDLE;
  /** The player for whom the reservation screens work. */
  currentSubscriberId: Id | undefined = undefined;
  /** The academies of the player who was asked for last. */
  subScribedAcademies: Registration[] = [];
  loadingAcademiesSubscription = LoadingState.IDLE;
  private askedPlayerId: Id | undefined = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setCurrentMember(memberId: Id): void {
    this.currentSubscriberId = memberId;
  }

  getSportsFamilyMembers(fileNumber: string): Promise<void> {
    return load(
      this,
      'isLoadingSportsFamilyMembers',
      () => srsAxios.get<Player[]>(academiesEndpoints.getSRSmembersSameMembership(fileNumber)),
      ({ data }) => (this.sportsFamilyMembers = data),
      quietly,
    );
  }

  getAcademiesSubscription(playerId: Id): Promise<void> {
    if (!isSameId(playerId, this.askedPlayerId)) this.subScribedAcademies = [];
    this.askedPlayerId = playerId;
    return load(
      this,
      'loadingAcademiesSubscription',
      () => getRegistrations(playerId),
      registrations => (this.subScribedAcademies = registrations),
      quietly,
    );
  }
}
