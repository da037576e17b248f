import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { LoadingState } from '@/core/enums';
import { showFailure } from '@/core/failure';
import type { Id } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { load } from '@/core/operation';

import { academiesEndpoints } from './endpoints';
import type { Choice } from './registration/SportChoicesStore';

const { tavrosaAxios } = Connections;

/** The academies in which a player trains, one of them in detail, and the sports of a branch. */
export class MemberAcademiesStore {
  academies: Record<string, unknown>[] = [];
  academiesState = LoadingState.IDLE;
  selectedAcademy: Record<string, unknown> | undefined = undefined;
  selectedAcademyState = LoadingState.IDLE;
  branchSportList: Choice[] = [];
  branchSportState = LoadingState.IDLE;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get selectedAcademyCategoryIds(): Id[] {
    const categories = (this.selectedAcademy?.categories ?? []) as { articleCategoryId: Id }[];
    return categories.map(({ articleCategoryId }) => articleCategoryId);
  }

  getAcademies(memberId: Id): Promise<void> {
    return load(
      this,
      'academiesState',
      () =>
        tavrosaAxios.httpGet<Body<Record<string, unknown>[]>>(
          academiesEndpoints.getSRSsportsFamilyMembers(memberId),
          { params: { status: 'active' } },
        ),
      ({ data }) => (this.academies = data),
    );
  }

  getAcademyById(academyId: Id): Promise<void> {
    const isInFront = navigationStore.rememberPlace();
    return load(
      this,
      'selectedAcademyState',
      () =>
        tavrosaAxios.httpGet<Body<Record<string, unknown>>>(
          academiesEndpoints.getAcademy(academyId, 'local'),
        ),
      ({ data: { detailsPageBbackgroundImageURL: backgroundImage, ...academy } }) =>
        (this.selectedAcademy = {
          ...academy,
          backgroundImage,
          id: academy.academyId,
          subTitle: '',
        }),
      failure => {
        if (isInFront()) navigationStore.back();
        showFailure(failure);
      },
    );
  }

  getBranchesSports(branchId: Id): Promise<void> {
    return load(
      this,
      'branchSportState',
      () => tavrosaAxios.httpGet<Body<Choice[]>>(academiesEndpoints.getSRSbranchesSports(branchId)),
      ({ data }) => (this.branchSportList = data),
    );
  }
}
