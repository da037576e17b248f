import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/stores/MemberStore';
import { Connections } from '@/core/api/connections';
import { loyaltyEndpoints } from '../endpoints';
import type { Body } from '@/core/api/ExtendedAxios';
import { Languages } from '@/core/enums';
import { showFailure } from '@/core/failure';
import { flagged } from '@/core/operation';

import type { VelkoraFamilyMember } from '../velkoraTypes';
import { dataOf } from './dataOf';

const { tavrosaAxios } = Connections;

/** Who of the family may join the main member's wallet. */
export class VelkoraFamilyStore {
  /** Those who have asked to; their number shows at the loyalty tab. */
  familyMembersWithRequests: VelkoraFamilyMember[] = [];
  isLoadingAddFamilyMembers = false;
  isLoadingRejectNonMainMemberRequest = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  async getVelkoraFamilyMembersWithRequests(language: string = Languages.EN): Promise<void> {
    try {
      const members = await dataOf(
        tavrosaAxios.httpGet<Body<VelkoraFamilyMember[]>>(
          loyaltyEndpoints.getVelkoraFamilyMembers,
          {
            params: { hasWallet: false, hasSentRequest: true },
          },
        ),
      );
      this.familyMembersWithRequests =
        language === Languages.AR
          ? members.map(member => ({ ...member, name: member.nameAr ?? '' }))
          : members;
    } catch (failure) {
      showFailure(failure);
    }
  }

  /** Takes the members at these places of the list into the signed-in member's wallet. */
  addVelkoraFamilyMembers(places: number[], members: VelkoraFamilyMember[]): Promise<void> {
    return flagged(this, 'isLoadingAddFamilyMembers', async () => {
      const { user } = memberStore;
      const added = places.flatMap(place => members[place] ?? []);
      await dataOf(
        tavrosaAxios.httpPost<Body<unknown>>(loyaltyEndpoints.getVelkoraFamilyMembers, {
          members: added.map(({ phoneNumber, name, membershipId }) => ({
            mainMemberPhoneNumber: user?.phoneNumber,
            memberPhoneNumber: phoneNumber,
            memberName: name,
            memberMembershipId: membershipId,
          })),
        }),
      );
      await this.refreshRequests();
    }).catch(showFailure);
  }

  rejectNonMainMemberRequest(membershipId: string): Promise<void> {
    return flagged(this, 'isLoadingRejectNonMainMemberRequest', async () => {
      await dataOf(
        tavrosaAxios.httpPut<Body<unknown>>(loyaltyEndpoints.rejectNonMainMemberRequest, {
          membershipId,
        }),
      );
      await this.refreshRequests();
    }).catch(showFailure);
  }

  resetVelkoraFamilyStore(): void {
    this.familyMembersWithRequests = [];
    this.isLoadingAddFamilyMembers = false;
    this.isLoadingRejectNonMainMemberRequest = false;
  }

  /** The buttons stay busy until the answered request has left the list. */
  private refreshRequests(): Promise<void> {
    return this.getVelkoraFamilyMembersWithRequests(memberStore.localLanguage);
  }
}

export const velkoraFamilyStore = new VelkoraFamilyStore();
