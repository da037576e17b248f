import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/stores/MemberStore';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { Languages, LoadingState } from '@/core/enums';
import { showFailure } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { flagged, load } from '@/core/operation';

import { loyaltyEndpoints } from '../endpoints';
import type { VelkoraFamilyMember } from '../velkoraTypes';
import { velkoraStore } from './VelkoraStore';

const { tavrosaAxios } = Connections;

const askForMembers = (params: { hasWallet: boolean; hasSentRequest?: boolean }) =>
  tavrosaAxios.httpGet<Body<VelkoraFamilyMember[]>>(loyaltyEndpoints.getVelkoraFamilyMembers, {
    params,
  });

export const nameIn = (language: string | undefined, { name, nameAr }: VelkoraFamilyMember) =>
  (language === Languages.AR && nameAr) || name;

/** Who of the family shares the main member's wallet, and who may join it. */
export class VelkoraFamilyStore {
  newFamilyMembers: VelkoraFamilyMember[] = [];
  newFamilyMembersState = LoadingState.IDLE;
  familyMembersWithNoWallet: VelkoraFamilyMember[] = [];
  familyMembersWithNoWalletState = LoadingState.IDLE;
  /** Those who have asked to join; their number shows at the loyalty tab. */
  familyMembersWithRequests: VelkoraFamilyMember[] = [];
  isLoadingRequests = false;
  isLoadingAddFamilyMembers = false;
  isLoadingRejectNonMainMemberRequest = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getNewVelkoraFamilyMembers(): Promise<void> {
    return load(
      this,
      'newFamilyMembersState',
      () => askForMembers({ hasWallet: true }),
      ({ data }) => (this.newFamilyMembers = data),
    );
  }

  getVelkoraFamilyMembersWithNoWallet(): Promise<void> {
    return load(
      this,
      'familyMembersWithNoWalletState',
      () => askForMembers({ hasWallet: false }),
      ({ data }) => (this.familyMembersWithNoWallet = data),
    );
  }

  async getVelkoraFamilyMembersWithRequests(language: string = Languages.EN): Promise<void> {
    // It follows the wallet, which may come after the sign-out.
    if (!memberStore.isLoggedIn) return;
    await load(
      this,
      'isLoadingRequests',
      () => askForMembers({ hasWallet: false, hasSentRequest: true }),
      ({ data }) => {
        this.familyMembersWithRequests = data.map(member => ({
          ...member,
          name: nameIn(language, member),
        }));
      },
    );
  }

  /** Takes the members into the signed-in member's wallet. */
  addVelkoraFamilyMembers(added: VelkoraFamilyMember[]): Promise<boolean> {
    const members = added.map(({ phoneNumber, name, membershipId }) => ({
      mainMemberPhoneNumber: memberStore.user?.phoneNumber,
      memberPhoneNumber: phoneNumber,
      memberName: name,
      memberMembershipId: membershipId,
    }));
    return flagged(this, 'isLoadingAddFamilyMembers', () =>
      change(tavrosaAxios.httpPost(loyaltyEndpoints.getVelkoraFamilyMembers, { members }), () =>
        this.refreshRequests(added.map(({ membershipId }) => membershipId)),
      ),
    );
  }

  rejectNonMainMemberRequest(membershipId: string): Promise<boolean> {
    return flagged(this, 'isLoadingRejectNonMainMemberRequest', () =>
      change(
        tavrosaAxios.httpPut(loyaltyEndpoints.rejectNonMainMemberRequest, { membershipId }),
        () => this.refreshRequests([membershipId]),
      ),
    );
  }

  /** Tells whether the member has lost the way to the wallet. */
  async deleteVelkoraFamilyMember(memberPhoneNumber: string): Promise<boolean> {
    if (!(await velkoraStore.needVelkoraUserData())) return false;
    const { phoneNumber: mainMemberPhoneNumber } = velkoraStore.velkoraUserData;
    return change(
      tavrosaAxios.httpPut(loyaltyEndpoints.deleteVelkoraFamilyMember, {
        memberPhoneNumber,
        mainMemberPhoneNumber,
      }),
      () => {
        this.newFamilyMembers = this.newFamilyMembers.filter(
          ({ phoneNumber }) => phoneNumber !== memberPhoneNumber,
        );
        return this.getNewVelkoraFamilyMembers();
      },
    );
  }

  /** Nobody is answered twice, even where the newest requests can't be loaded. */
  private refreshRequests(answeredIds: string[]): Promise<void> {
    this.familyMembersWithRequests = this.familyMembersWithRequests.filter(
      ({ membershipId }) => !answeredIds.includes(membershipId),
    );
    return this.getVelkoraFamilyMembersWithRequests(memberStore.localLanguage);
  }
}

/**
 * Tells whether the change was made. Ends when the list is up to date, so that what was pressed stays
 * busy until then.
 */
async function change(answer: Promise<unknown>, refresh: () => Promise<void>): Promise<boolean> {
  try {
    await memberStore.whileSignedIn(answer);
    await refresh();
    return true;
  } catch (failure) {
    showFailure(failure);
    return false;
  }
}

export const velkoraFamilyStore = new VelkoraFamilyStore();
forgetAtSignOut(velkoraFamilyStore);
