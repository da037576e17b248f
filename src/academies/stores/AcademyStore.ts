import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/stores/MemberStore';
import { Connections } from '@/core/api/connections';
import { academiesEndpoints } from '../endpoints';
import type { Body } from '@/core/api/ExtendedAxios';
import { flagged } from '@/core/operation';
import { signedOut } from '@/core/session';

const { tavrosaAxios } = Connections;

/** The academy whose page is to open. */
export interface AcademySelection {
  academyId: number | string | undefined;
  isSubscribedTo: boolean;
}

/** A place that somebody of the family has in an academy of the main API. */
export interface AcademySubscription {
  academySubscriptionId: number;
  familyMemberMembershipId: string;
  name: string;
  /** The name in Arabic. */
  nameSecondLanguage: string;
  image: string | null;
  academy: { academyId: number | string; detailsPageBackgroundImageURL?: string };
  // The group whose training schedule the academy's page shows.
  branchId: number | string;
  levelId: number | string;
  ageBracketId: number | string;
}

/** The club's academies as the main API knows them. */
export class AcademyStore {
  selectedAcademyId: AcademySelection | undefined = undefined;
  subScribedAcademies: AcademySubscription[] = [];
  /** Set before the academy's page opens for a subscription. */
  selectedSubscribedAcademy: AcademySubscription | undefined = undefined;
  /** Whether the subscriptions are loading. */
  isLoading = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setCurrentAcademy(academy: AcademySelection): void {
    this.selectedAcademyId = academy;
  }

  async getAcademiesSubscription(): Promise<void> {
    await flagged(this, 'isLoading', async () => {
      const { data } = await memberStore.whileSignedIn(
        tavrosaAxios.httpGet<Body<AcademySubscription[]>>(
          academiesEndpoints.getAcademiesSubscription,
          { params: { status: 'active' } },
        ),
      );
      this.subScribedAcademies = data;
    }).catch(() => undefined);
  }

  async deleteAcademySubscription(subscriptionId: number): Promise<void> {
    try {
      await tavrosaAxios.httpDelete(academiesEndpoints.deleteSubScription(subscriptionId));
      await this.getAcademiesSubscription();
    } catch {
      console.debug('The subscription was not ended');
    }
  }

  /** The subscriptions belong to the member who is signed in. */
  reset(): void {
    this.selectedAcademyId = undefined;
    this.subScribedAcademies = [];
    this.selectedSubscribedAcademy = undefined;
  }
}

export const academyStore = new AcademyStore();
signedOut.listen(academyStore.reset);
