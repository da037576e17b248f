import { makeAutoObservable } from 'mobx';

import { LoadingState } from '@/core/enums';
import { load } from '@/core/operation';

import { eticketingEndpoints } from './endpoints';
import { ask, tellFailure } from './service';
import type { BranchOption, Bundle, TicketPrice } from './types';

/** The venue whose tickets the app sells, as the service counts the kinds of branches. */
const BRANCH_TYPE = 1;

/** What is on sale, where and at which prices. */
export class Catalogue {
  bundleList: Bundle[] = [];
  bundleListState = LoadingState.IDLE;
  calendarDetails: TicketPrice[] | undefined = undefined;
  calendarState = LoadingState.IDLE;
  branches: BranchOption[] | undefined = undefined;
  branchesState = LoadingState.IDLE;

  constructor() {
    makeAutoObservable(this);
  }

  getBundleList = () =>
    load(
      this,
      'bundleListState',
      () => ask<Bundle[]>(eticketingEndpoints.getBundleList(BRANCH_TYPE)),
      (bundles = []) => (this.bundleList = bundles),
      tellFailure,
    );

  /** The list loads again when it next opens. */
  resetBundles = (): void => {
    this.bundleList = [];
  };

  getCalendarDays = () =>
    load(
      this,
      'calendarState',
      () => ask<TicketPrice[]>(eticketingEndpoints.getCalendarDetails(BRANCH_TYPE)),
      (prices = []) => (this.calendarDetails = prices),
      tellFailure,
    );

  getBranches = () =>
    load(
      this,
      'branchesState',
      () =>
        ask<{ id: number; value: string }[]>(
          eticketingEndpoints.getBranchesETicketing(BRANCH_TYPE),
        ),
      (branches = []) =>
        (this.branches = branches.map(({ id, value }) => ({ label: value, value: id }))),
      tellFailure,
    );
}
