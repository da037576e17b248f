import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/stores/MemberStore';
import { Connections } from '@/core/api/connections';
import { facilitiesEndpoints } from '../endpoints';
import type { Body } from '@/core/api/ExtendedAxios';
import { showFailure } from '@/core/failure';
import { flagged } from '@/core/operation';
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

/** The club's branches. */
export class BranchStore {
  /** The active branches of the chosen country. */
  allBranchesList: BranchListItem[] = [];
  isLoading = false;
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
