import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/stores/MemberStore';
import { Connections } from '@/core/api/connections';
import { facilitiesEndpoints } from '../endpoints';
import type { Id } from '@/core/api/endpoints/encode';
import type { Body } from '@/core/api/ExtendedAxios';
import { LoadingState } from '@/core/enums';
import { showFailure } from '@/core/failure';
import { flagged, load, quietly } from '@/core/operation';
import { Settings } from '@/core/settings';
import { storage } from '@/platform/storage';

const { tavrosaAxios } = Connections;

export interface BranchListItem {
  branchId: number;
  title: string;
  /** The branch's id in the club's own systems. */
  tvkBranchId: number;
  availableCountries?: { countryId: number }[];
}

export interface BranchAcademy {
  academyId: number;
  title: string;
}

/** The club's branches. */
export class BranchStore {
  /** The active branches of the chosen country. */
  allBranchesList: BranchListItem[] = [];
  isLoading = false;
  /** The academies of the branch asked about last. */
  academies: BranchAcademy[] = [];
  academiesState = LoadingState.IDLE;
  /** The branch where the member collects the membership card. */
  cardBranch = '';
  /** A sentence of the server's that names it. */
  cardBranchMessage = '';

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getAllBranches(): Promise<void> {
    return flagged(this, 'isLoading', async () => {
      const availableCountries = await storage.getItem(Settings.ASYNC_STORAGE_KEYS.country);
      const { data } = await tavrosaAxios.httpGet<Body<BranchListItem[]>>(
        facilitiesEndpoints.getBranches,
        { params: { status: 'active', availableCountries } },
      );
      this.allBranchesList = data;
    }).catch(showFailure);
  }

  /** None of another branch are held meanwhile. */
  getAcademiesByBranchId(branchId: Id): Promise<void> {
    this.academies = [];
    return load(
      this,
      'academiesState',
      () =>
        tavrosaAxios.httpGet<Body<BranchAcademy[]>>(
          facilitiesEndpoints.getAcademiesByBranchId(branchId),
        ),
      ({ data }) => (this.academies = data),
      quietly,
    );
  }

  async getBranchName(membershipId: string): Promise<void> {
    try {
      const { data } = await memberStore.whileSignedIn(
        tavrosaAxios.httpGet<Body<{ branch?: string }>>(
          facilitiesEndpoints.getBranchName(membershipId),
        ),
      );
      this.cardBranch = data.branch ?? '';
    } catch (failure) {
      showFailure(failure);
    }
  }

  async getCardBranchNameByMembershipID(membershipId: string): Promise<void> {
    try {
      const { data } = await memberStore.whileSignedIn(
        Connections.tavrosaAPIC.get<{ message?: string }>(
          facilitiesEndpoints.getCardBranchByMembershipId(membershipId),
        ),
      );
      this.cardBranchMessage = data.message ?? '';
    } catch (failure) {
      showFailure(failure);
    }
  }

  forgetMember(): void {
    this.cardBranch = '';
    this.cardBranchMessage = '';
  }
}

export const branchStore = new BranchStore();
