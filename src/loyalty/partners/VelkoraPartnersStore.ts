import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { LoadingState } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { isSameId } from '@/core/ids';
import { listOf } from '@/core/keptAnswers';
import { load } from '@/core/operation';

import { loyaltyEndpoints } from '../endpoints';
import {
  isVelkoraPartner,
  type VelkoraPartner,
  type VelkoraPartnerBranch,
  type VelkoraPartnerCategory,
} from '../velkoraTypes';

const { tavrosaAxios } = Connections;

/** Where members collect and spend points. */
class VelkoraPartnersStore {
  /** By the titles of their categories. */
  velkoraPartners: VelkoraPartner[] = [];
  partnersState = LoadingState.IDLE;
  velkoraPartnerCategories: VelkoraPartnerCategory[] = [];
  partnerCategoriesState = LoadingState.IDLE;
  velkoraPartnerBranches: VelkoraPartnerBranch[] = [];
  partnerBranchesState = LoadingState.IDLE;
  /** Whose branches they are. */
  partnerWithBranches: number | undefined = undefined;

  private categoryId: number | undefined = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Those of one category, or all of them. */
  getVelkoraPartners(categoryId?: number): Promise<void> {
    if (!isSameId(categoryId, this.categoryId)) {
      this.categoryId = categoryId;
      this.velkoraPartners = [];
    }
    return load(
      this,
      'partnersState',
      () =>
        tavrosaAxios.httpGet<Body<VelkoraPartner[]>>(loyaltyEndpoints.getVelkoraPartnersRequest, {
          params: { categoryId },
        }),
      ({ data }) => (this.velkoraPartners = listOf(data).filter(isVelkoraPartner).sort(byCategory)),
    );
  }

  getVelkoraPartnerCategories(): Promise<void> {
    return load(
      this,
      'partnerCategoriesState',
      () =>
        tavrosaAxios.httpGet<Body<VelkoraPartnerCategory[]>>(
          loyaltyEndpoints.getVelkoraPartnerCategoriesRequest,
        ),
      ({ data }) => (this.velkoraPartnerCategories = data),
    );
  }

  getVelkoraPartnerBranches(id: number): Promise<void> {
    return load(
      this,
      'partnerBranchesState',
      () =>
        tavrosaAxios.httpGet<Body<VelkoraPartnerBranch[]>>(
          loyaltyEndpoints.getVelkoraPartnerBranchesRequest(id),
        ),
      ({ data }) => {
        this.velkoraPartnerBranches = listOf(data).filter(branch => typeof branch === 'object');
        this.partnerWithBranches = id;
      },
    );
  }
}

/** By the letters' codes, as the server's other lists are ordered, not by the rules of a language. */
function byCategory({ category: one }: VelkoraPartner, { category: other }: VelkoraPartner) {
  if (one.title === other.title) return 0;
  return one.title < other.title ? -1 : 1;
}

export const velkoraPartnersStore = new VelkoraPartnersStore();
forgetAtSignOut(velkoraPartnersStore);
