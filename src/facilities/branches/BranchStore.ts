import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { showError } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import type { Id } from '@/core/ids';
import { load, quietly } from '@/core/operation';
import { Settings } from '@/core/settings';
import { translate } from '@/core/texts';
import { storage } from '@/platform/storage';

import { facilitiesEndpoints } from '../endpoints';
import { given, named } from '../given';
import type { Restaurant } from '../restaurants/RestaurantStore';

const { tavrosaAxios } = Connections;

enum BranchTypes {
  All = 'all',
  Club = 'club',
}

export interface BranchListItem {
  branchId: number;
  title: string;
  branchImage?: string;
  latitude?: number;
  longitude?: number;
  /** The branch's number in the club's own systems. */
  tvkBranchId: number;
  availableCountries?: { countryId: number }[];
}

/** A branch as the server sends it. */
interface Branch extends Omit<BranchListItem, 'branchImage'> {
  backgroundImageURL?: string;
  masterPlanImageURL?: string;
  branchGallery?: string[][];
}

export interface GateOpenTimeInterval {
  /** In English, such as "Saturday". */
  day: string;
  startTime: string;
  endTime: string;
}

export interface BranchGate {
  title: string;
  gateOpenTimeIntervals: GateOpenTimeInterval[];
}

/** All that a branch's page shows, but for what hangs off the branch. */
export interface BranchProfile extends Omit<Branch, 'backgroundImageURL'> {
  branchImage?: string;
  restaurants: Restaurant[];
  gates: BranchGate[];
}

export interface BranchAcademy {
  academyId: number;
  title: string;
  previewCardImageURL?: string;
}

/** Some come as the branch's own record of an academy, with the academy in it. */
type SentAcademy = BranchAcademy & { academy?: BranchAcademy };

export interface Facility {
  facilityId: number;
  name: string;
  imageUrl?: string;
  facilityCategory?: { facilityCategoryId: number; title: string };
  branch?: { title: string };
  facilityArea?: { title: string };
}

const ask = async <T>(path: string, params?: Record<string, unknown>): Promise<T> =>
  (await tavrosaAxios.httpGet<Body<T>>(path, { params })).data;

/** The club's branches, and what belongs to the one that was asked about last. */
class BranchStore {
  /** The active branches of the chosen country. */
  allBranchesList: BranchListItem[] = [];
  newIsLoading = LoadingState.IDLE;
  selectedBranch: BranchProfile | undefined = undefined;
  branchLoading = LoadingState.IDLE;
  academies: BranchAcademy[] = [];
  academiesState = LoadingState.IDLE;
  facilities: Facility[] = [];
  isLoadingBranchFacilities = false;
  branchRestaurants: Restaurant[] = [];
  branchRestaurantsState = LoadingState.IDLE;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get isLoading(): boolean {
    return this.newIsLoading === LoadingState.LOADING;
  }

  getAllBranches(branchType?: BranchTypes, dataSource?: string): Promise<void> {
    return load(
      this,
      'newIsLoading',
      async () => {
        // In place of the client's own; without a chosen country there is none at all.
        const availableCountries = await storage.getItem(Settings.ASYNC_STORAGE_KEYS.country);
        return ask<Branch[]>(facilitiesEndpoints.getBranches, {
          status: 'active',
          availableCountries,
          branchType,
          dataSource,
        });
      },
      branches => {
        this.allBranchesList = branches.map(({ backgroundImageURL, ...branch }) => ({
          ...branch,
          branchImage: backgroundImageURL,
        }));
      },
    );
  }

  resetBranchesList(): void {
    this.allBranchesList = [];
  }

  getBranchById(branchId: Id | undefined): Promise<void> {
    return load(
      this,
      'branchLoading',
      async () => {
        const id = given(branchId);
        const branch = named(await ask<Branch>(facilitiesEndpoints.getBranch(id)));
        const restaurants = await ask<Restaurant[]>(facilitiesEndpoints.getRestaurants);
        const gates = await ask<BranchGate[]>(facilitiesEndpoints.getBranchGates(id));
        return { branch, restaurants, gates };
      },
      ({ branch: { backgroundImageURL, ...branch }, restaurants, gates }) => {
        this.selectedBranch = { ...branch, branchImage: backgroundImageURL, restaurants, gates };
      },
    );
  }

  /** None of another branch are held meanwhile. */
  getAcademiesByBranchId(branchId: Id | undefined): Promise<void> {
    this.academies = [];
    return load(
      this,
      'academiesState',
      async () =>
        ask<SentAcademy[]>(facilitiesEndpoints.getAcademiesByBranchId(given(branchId)), {
          isActive: true,
        }),
      academies => {
        this.academies = academies.map(({ academy, ...own }) => ({ ...own, ...academy }));
      },
      quietly,
    );
  }

  /** The same goes for these. */
  getFacilitiesByBranchId(branchId: Id | undefined): Promise<void> {
    this.facilities = [];
    return load(
      this,
      'isLoadingBranchFacilities',
      async () =>
        ask<Facility[]>(facilitiesEndpoints.getFacilitiesByBranchId(given(branchId)), {
          status: 'active',
        }),
      facilities => (this.facilities = facilities),
      quietly,
    );
  }

  /** And for these. */
  getRestaurantsOfBranch(branchId: Id | undefined): Promise<void> {
    this.branchRestaurants = [];
    return load(
      this,
      'branchRestaurantsState',
      async () => ask<Restaurant[]>(facilitiesEndpoints.getRestaurantsByBranchId(given(branchId))),
      restaurants => (this.branchRestaurants = restaurants),
      () => showError(translate('GET_BRANCH_BY_ID_ERROR')),
    );
  }
}

export const branchStore = new BranchStore();
