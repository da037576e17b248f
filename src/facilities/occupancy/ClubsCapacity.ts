import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { LoadingState } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { isSameId } from '@/core/ids';
import { load, quietly } from '@/core/operation';
import { translate } from '@/core/texts';
import { notificationStore } from '@/home/notifications/NotificationStore';

import { facilitiesEndpoints } from '../endpoints';
import { BRANCHES_FIREBASE_TOPICS } from './topics';

export interface BranchOccupancy {
  branchId: number;
  title: string;
  /** In percent, and at times above 100; 0 means that there is no figure. */
  occupancyRate: number;
  closed: boolean;
  /** The branch's number in the club's own systems; one of them is 0. */
  tvkBranchId: number;
}

/** How full a branch is, in a word. */
export function levelText(percentage: number, mode: 'full' | 'abbr' = 'full'): string {
  const level = percentage >= 75 ? 'HIGH' : percentage > 65 ? 'MEDIUM' : 'LOW';
  return translate(`CLUBS_OCCUPANCY_LEVEL_${level}${mode === 'abbr' ? '_ABBR' : ''}`);
}

/** How full the branches are, and which one the member cares for most. */
class ClubsCapacity {
  branchCapacity: BranchOccupancy[] = [];
  ratesState = LoadingState.IDLE;
  /** The last pick in the settings, saved or not. */
  selectedFavoriteBranch: BranchOccupancy | undefined = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** The member may choose another at any time. */
  get userFavoriteBranch(): BranchOccupancy | undefined {
    const favorite = memberStore.user?.favoriteBranch?.tvkBranchId;
    return this.branchCapacity.find(({ tvkBranchId }) => isSameId(tvkBranchId, favorite));
  }

  /** Only until there is something to show; what is held stays. */
  get isLoadingBranches(): boolean {
    const isUnderWay = [LoadingState.IDLE, LoadingState.LOADING].includes(this.ratesState);
    return isUnderWay && this.branchCapacity.length === 0;
  }

  /** There has never been anything to show. */
  get hasNoFigures(): boolean {
    return this.branchCapacity.length === 0 && this.ratesState === LoadingState.ERROR;
  }

  setSelectedFavoriteBranchId(branch: BranchOccupancy): void {
    this.selectedFavoriteBranch = branch;
  }

  clearFavoriteBranch(): void {
    this.selectedFavoriteBranch = undefined;
  }

  getAllBranches(): Promise<void> {
    return load(
      this,
      'ratesState',
      () =>
        Connections.tavrosaAxios.httpGet<Body<Partial<BranchOccupancy>[] | undefined>>(
          facilitiesEndpoints.getAllBranchesRates,
        ),
      ({ data = [] }) => {
        this.branchCapacity = data.filter(
          (branch): branch is BranchOccupancy => branch.occupancyRate !== undefined,
        );
      },
      quietly,
    );
  }

  getOccupancyData(mode: 'full' | 'abbr'): { percentage?: number; text?: string; closed: boolean } {
    const { occupancyRate, closed = false } = this.userFavoriteBranch ?? {};
    if (!occupancyRate) return { closed };
    return { percentage: occupancyRate, text: levelText(occupancyRate, mode), closed };
  }

  /** Asks for the news of one branch, if they are wanted, and for no other's. */
  async subscribeToBranchTopic(branch: number | undefined, isEnabled: boolean): Promise<void> {
    for (const [topic, tvkBranchId] of BRANCHES_FIREBASE_TOPICS) {
      if (isEnabled && isSameId(tvkBranchId, branch)) notificationStore.subscribeTopic(topic);
      else notificationStore.unsubscribeTopic(topic);
    }
  }
}

export const clubsCapacityStore = new ClubsCapacity();
forgetAtSignOut(clubsCapacityStore);
