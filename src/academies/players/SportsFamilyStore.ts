import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { showFailure } from '@/core/failure';
import type { Id } from '@/core/ids';
import { recordOf } from '@/core/keptAnswers';
import { flagged, settle } from '@/core/operation';

import { academiesEndpoints } from '../endpoints';

const { tavrosaAxios } = Connections;

/** Somebody of the own membership, as the sports server knows them. */
export interface SportsFamilyMember {
  membershipId: Id;
  nameAr: string;
  nameEn: string;
  imageURL?: string;
  /** -1 for those without an account in the app. */
  memberUserId: number;
}

/**
 * Adds somebody of the own membership to the sports family. Whoever calls an operation learns of its
 * failure too, and stays where they are.
 */
export class SportsFamilyStore {
  newSportsFamilyyMember: SportsFamilyMember | undefined = undefined;
  isVerifyingNewMember = false;
  isAddingNewMember = false;
  /** The academies of the person who was added last. */
  sportsFamilyMembers: Record<string, unknown>[] = [];
  isLoadingSportsFamilyMembers = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  async verifySportFamilyMember(membershipId: string): Promise<void> {
    await flagged(this, 'isVerifyingNewMember', async () => {
      const { data } = await memberStore.whileSignedIn(
        tavrosaAxios.httpGet<Body<SportsFamilyMember>>(
          academiesEndpoints.verifySportsFamilyMember(membershipId),
        ),
      );
      this.newSportsFamilyyMember = recordOf(data);
    }).catch(tell);
  }

  async addSportFamilyMember(familyMembershipId: string): Promise<void> {
    await flagged(this, 'isAddingNewMember', () =>
      memberStore.whileSignedIn(
        settle(['addSportFamilyMember', familyMembershipId], () =>
          tavrosaAxios.httpPost(
            academiesEndpoints.addSportFamilyMember,
            { familyMembershipId },
            ONCE,
          ),
        ),
      ),
    ).catch(tell);
  }

  async getSportsFamilyMembers(membershipId: string): Promise<void> {
    await flagged(this, 'isLoadingSportsFamilyMembers', async () => {
      const { data } = await memberStore.whileSignedIn(
        tavrosaAxios.httpGet<Body<Record<string, unknown>[]>>(
          academiesEndpoints.getSRSsportsFamilyMembers(membershipId),
        ),
      );
      this.sportsFamilyMembers = data;
    });
  }
}

function tell(failure: unknown): never {
  showFailure(failure);
  throw failure;
}
