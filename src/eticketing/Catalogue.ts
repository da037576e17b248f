import { makeAutoObservable } from 'mobx';

import type { RequestSettings } from '@/core/api/http';
import { LoadingState } from '@/core/enums';
import { isSameId, type Id } from '@/core/ids';
import { listOf } from '@/core/keptAnswers';
import type { Amount } from '@/core/money';
import { load, quietly } from '@/core/operation';

import { eticketingEndpoints } from './endpoints';
import { ask, PATIENCE, tellFailure } from './service';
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

  getBundleList = () => this.loadBundles(tellFailure);
  getCalendarDays = () => this.loadPrices(tellFailure);

  // For whoever is about to pay, and goes on with the prices at hand where no others come soon.
  refreshBundles = () => this.loadBundles(quietly, { timeout: PATIENCE });
  refreshPrices = () => this.loadPrices(quietly, { timeout: PATIENCE });

  /** What one ticket costs by a rule, as far as that is known. */
  unitsBy = (ticketPriceId: Id): Amount | undefined =>
    this.calendarDetails?.find(rule => isSameId(rule.ticketPriceId, ticketPriceId))?.unitsNumber;

  /** The list loads again when it next opens. */
  resetBundles = (): void => {
    this.bundleList = [];
  };

  private loadBundles = (tell: (failure: unknown) => void, settings?: RequestSettings) =>
    load(
      this,
      'bundleListState',
      () => ask<Bundle[]>(eticketingEndpoints.getBundleList(BRANCH_TYPE), settings),
      // What has no price is on sale to nobody.
      (bundles = this.bundleList) => {
        this.bundleList = listOf(bundles).filter(({ bundlePrice = '' }) => bundlePrice !== '');
      },
      tell,
    );

  private loadPrices = (tell: (failure: unknown) => void, settings?: RequestSettings) =>
    load(
      this,
      'calendarState',
      async () => {
        const path = eticketingEndpoints.getCalendarDetails(BRANCH_TYPE);
        const prices = await ask<TicketPrice[]>(path, settings);
        // Else it would read as if no tickets were sold.
        if (!prices) throw new Error('No prices came');
        return prices;
      },
      prices => (this.calendarDetails = listOf(prices)),
      tell,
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
