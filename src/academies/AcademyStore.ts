import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { LoadingState } from '@/core/enums';
import { showFailure } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { isSameId, type Id } from '@/core/ids';
import { listOf } from '@/core/keptAnswers';
import { navigationStore } from '@/core/navigation';
import { load, quietly, settle, NOT_YET } from '@/core/operation';

import { AcademyPickerStore } from './AcademyPickerStore';
import { academiesEndpoints } from './endpoints';
import { SportsFamilyStore } from './players/SportsFamilyStore';

const { srsAxios, tavrosaAxios } = Connections;

/** The academy whose page is to open. */
export interface AcademySelection {
  academyId: Id | undefined;
  /** An `IDOrigin`; the main API's own ids need none. */
  dataSource?: string;
  isSubscribedTo: boolean;
}

/** An academy in the list of the sports server. */
export interface MasterDataAcademy {
  academyId: Id;
  /** By this the main API knows its page. */
  sportGroupId: Id;
  name: string;
  imageFile?: string;
  description?: string;
  ageFrom?: number | string;
  listOfBranches?: { id: Id; name: string }[];
}

/** A club in which an academy trains. */
export interface AcademyBranch {
  branchId: Id;
  title: string;
  latitude: Id;
  longitude: Id;
}

interface AcademyAnswer {
  academyId: Id;
  tvkAcademyId?: Id;
  title: string;
  description?: string;
  detailsPageBackgroundImageURL?: string;
  previewCardImageURL?: string;
  /** Addresses of pictures, by rows. */
  academyGallery?: string[][];
  branches?: AcademyBranch[];
  /** Those of its news. */
  categories?: { articleCategoryId: Id }[];
}

/** What an academy's page shows. */
export interface AcademyDetails extends AcademyAnswer {
  id: Id;
  subTitle: string;
  /** For which page it was loaded: several of them can be open, one above the other. */
  page: string;
}

/** A place that somebody of the family has in an academy of the main API. */
export interface AcademySubscription {
  academySubscriptionId: number;
  familyMemberMembershipId: string;
  name: string;
  /** The name in Arabic. */
  nameSecondLanguage: string;
  image?: string;
  academy: { academyId: Id; title?: string; detailsPageBackgroundImageURL?: string };
  // The group whose training schedule the academy's page shows.
  branchId: Id;
  levelId: Id;
  ageBracketId: Id;
}

export const pageOfAcademy = (academyId: Id, dataSource: string) => `${dataSource} ${academyId}`;
export const pageOfSportGroup = (sportGroupId: Id) => `sport group ${sportGroupId}`;

const askSubscriptions = () =>
  tavrosaAxios.httpGet<Body<AcademySubscription[]>>(academiesEndpoints.getAcademiesSubscription, {
    params: { status: 'active' },
  });

/** The club's academies, the one whose page is open, and the family's places in them. */
export class AcademyStore {
  academies: MasterDataAcademy[] = [];
  academiesState = LoadingState.IDLE;
  selectedAcademyId: AcademySelection | undefined = undefined;
  selectedAcademy: AcademyDetails | undefined = undefined;
  isLoadingAcademyDetails = false;
  subScribedAcademies: AcademySubscription[] = [];
  /** Set before the academy's page opens for a subscription. */
  selectedSubscribedAcademy: AcademySubscription | undefined = undefined;
  /** Whether the subscriptions are loading. */
  isLoading = false;

  readonly picker = new AcademyPickerStore(() => this.getAcademiesSubscription());
  readonly family = new SportsFamilyStore();

  constructor() {
    makeAutoObservable(this, { picker: false, family: false }, { autoBind: true });
  }

  get isLoadingAcademies(): boolean {
    return this.academiesState === LoadingState.LOADING;
  }

  get selectedAcademyCategoryIds(): Id[] {
    return (this.selectedAcademy?.categories ?? []).map(
      ({ articleCategoryId }) => articleCategoryId,
    );
  }

  getAcademies(): Promise<void> {
    return this.loadAcademies(showFailure);
  }

  /** For `nameOf`, whose callers do without names too. */
  async getNames(): Promise<void> {
    if (!this.academies.length) await this.loadAcademies(quietly);
  }

  nameOf(wanted: Id): string | undefined {
    return this.academies.find(({ academyId }) => isSameId(academyId, wanted))?.name;
  }

  setCurrentAcademy(academy: AcademySelection): void {
    this.selectedAcademyId = academy;
  }

  getAcademyById(academyId: Id, dataSource: string): Promise<void> {
    return this.loadPage(pageOfAcademy(academyId, dataSource), () =>
      academiesEndpoints.getAcademy(academyId, dataSource),
    );
  }

  getAcademyBySportGroupId(sportGroupId: Id): Promise<void> {
    return this.loadPage(pageOfSportGroup(sportGroupId), () =>
      academiesEndpoints.getAcademyByGroupId(sportGroupId),
    );
  }

  resetSelectedSubscribedAcademy(): void {
    this.selectedSubscribedAcademy = undefined;
  }

  getAcademiesSubscription(): Promise<void> {
    return load(
      this,
      'isLoading',
      askSubscriptions,
      ({ data }) => (this.subScribedAcademies = data),
      quietly,
    );
  }

  async deleteAcademySubscription(subscriptionId: number): Promise<void> {
    try {
      await memberStore.whileSignedIn(
        settle(
          ['deleteAcademySubscription', subscriptionId],
          () =>
            tavrosaAxios.httpDelete<unknown>(
              academiesEndpoints.deleteSubScription(subscriptionId),
              ONCE,
            ),
          async () => {
            const { data } = await askSubscriptions();
            const isThere = (each: AcademySubscription) =>
              isSameId(each.academySubscriptionId, subscriptionId);
            return !listOf(data).some(isThere);
          },
          NOT_YET,
        ),
      );
      await this.getAcademiesSubscription();
    } catch (failure) {
      showFailure(failure);
    }
  }

  private loadAcademies(tell: (failure: unknown) => void): Promise<void> {
    return load(
      this,
      'academiesState',
      () => srsAxios.get<{ data: MasterDataAcademy[] }>(academiesEndpoints.getAcademies),
      ({ data }) => (this.academies = data.data),
      tell,
    );
  }

  /** A page that gets no academy closes, unless the member has gone on from it. */
  private loadPage(page: string, pathOf: () => string): Promise<void> {
    const isInFront = navigationStore.rememberPlace();
    return load(
      this,
      'isLoadingAcademyDetails',
      () => tavrosaAxios.httpGet<Body<AcademyAnswer>>(pathOf()),
      ({ data }) => (this.selectedAcademy = { ...data, id: data.academyId, subTitle: '', page }),
      failure => {
        if (!isInFront()) return;
        navigationStore.back();
        showFailure(failure);
      },
    );
  }
}

export const academyStore = new AcademyStore();
forgetAtSignOut(academyStore, ['academies', 'academiesState', 'picker', 'family']);
forgetAtSignOut(academyStore.picker);
forgetAtSignOut(academyStore.family);
