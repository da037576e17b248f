import { makeAutoObservable } from 'mobx';

import type { HttpFailure } from '@/core/api/http';
import { LoadingState } from '@/core/enums';
import type { Id } from '@/core/ids';

import { tripsEndpoints } from '../endpoints';
import { dropAll, fill, fillEntry, type States } from '../fill';
import { outcomes } from '../outcomes';
import type { Camp, CampAgeBracket, CampPriceGroup, CampTeam } from './campTypes';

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
    fillEntry(
      this.groupPriceListMap,
      this.priceStates,
      String(ageBracketId),
      tripsEndpoints.getGroupsPriceList(campId, ageBracketId),
    );

  /** Where none come, `failedTeamsObject` says why. */
  getMemberTeams = (fileNumber: string, campId: Id): Promise<void> => {
    outcomes.failedTeamsObject = null;
    this.memberTeamsMap.delete(fileNumber);
    const path = tripsEndpoints.getMemberTeams(fileNumber, campId);
    return fillEntry(this.memberTeamsMap, this.teamStates, fileNumber, path, failure => {
      outcomes.failedTeamsObject = failure as HttpFailure;
    });
  };
}
