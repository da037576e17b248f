import { makeAutoObservable } from 'mobx';

import type { HttpFailure } from '@/core/api/http';
import { travelService } from '@/core/api/travelClient';
import { LoadingState } from '@/core/enums';
import { isUnanswered } from '@/core/failure';
import type { Id } from '@/core/ids';
import { listOf } from '@/core/keptAnswers';

import { tripsEndpoints } from '../endpoints';
import { dropAll, fill, fillEntry, type States } from '../fill';
import { outcomes } from '../outcomes';
import type { Camp, CampAgeBracket, CampPriceGroup, CampTeam } from './campTypes';

/** A list whose refusal tells why there is none. */
const askAll = async <T>(path: string): Promise<T[]> =>
  listOf(await travelService.get<T[] | undefined>(path));

/** The camp that is open, with its prices and teams. None of it is ever another camp's. */
export class OpenedCamp {
  campusItem: Camp | null = null;
  ageBracketsByCampId: CampAgeBracket[] = [];
  campGroupedFeatures: CampPriceGroup[] = [];
  /** The price list of each age bracket, by its id as text. */
  groupPriceListMap = new Map<string, CampPriceGroup[]>();
  /** The teams that each camper may join, by file number. */
  memberTeamsMap = new Map<string, CampTeam[]>();
  states: States = {};
  private priceStates: States = {};
  private teamStates: States = {};

  constructor() {
    makeAutoObservable(this);
  }

  get getTeamsLoading(): boolean {
    return Object.values(this.teamStates).includes(LoadingState.LOADING);
  }

  /** For when another camp opens: lets go of the last one's data, late answers included. */
  resetCampusItem = (): void => {
    [this.states, this.priceStates, this.teamStates].forEach(dropAll);
    this.campusItem = null;
    this.ageBracketsByCampId = [];
    this.campGroupedFeatures = [];
    this.groupPriceListMap.clear();
    this.memberTeamsMap.clear();
  };

  getCampusById = (campId: Id) => fill(this, 'campusItem', tripsEndpoints.getCampById(campId));

  getFeaturesByCampId = (campId: Id) =>
    fill(this, 'campGroupedFeatures', tripsEndpoints.getFeaturesByCampId(campId));

  getAgeBracketsByCampId = (campId: Id) =>
    fill(this, 'ageBracketsByCampId', tripsEndpoints.getAgeBracketsByCampId(campId));

  getGroupedPriceList = (campId: Id, ageBracketId: Id) =>
    fillEntry(this.groupPriceListMap, this.priceStates, String(ageBracketId), () =>
      askAll(tripsEndpoints.getGroupsPriceList(campId, ageBracketId)),
    );

  /** Where none come, `failedTeamsObject` says why. */
  getMemberTeams = (fileNumber: string, campId: Id): Promise<void> => {
    outcomes.failedTeamsObject = null;
    const ask = () => askAll<CampTeam>(tripsEndpoints.getMemberTeams(fileNumber, campId));
    return fillEntry(this.memberTeamsMap, this.teamStates, fileNumber, ask, failure => {
      // What the club has said of another camper with this number still holds.
      if (!isUnanswered(failure)) this.memberTeamsMap.delete(fileNumber);
      outcomes.failedTeamsObject = failure as HttpFailure;
    });
  };
}
