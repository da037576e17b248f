import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { showInfo } from '@/core/banner';
import { Languages, LoadingState } from '@/core/enums';
import { showFailure, Unanswered } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { isSameId } from '@/core/ids';
import { listOf } from '@/core/keptAnswers';
import { flagged, load, settle, NOT_YET } from '@/core/operation';
import { SessionEnded } from '@/core/session';
import { translate } from '@/core/texts';

import { loyaltyEndpoints } from '../endpoints';
import type { VelkoraFamilyMember } from '../velkoraTypes';
import { velkoraStore } from '../wallet/VelkoraStore';

const { tavrosaAxios } = Connections;

async function askForMembers(params: {
  hasWallet: boolean;
  hasSentRequest?: boolean;
}): Promise<VelkoraFamilyMember[]> {
  const { data } = await tavrosaAxios.httpGet<Body<VelkoraFamilyMember[]>>(
    loyaltyEndpoints.getVelkoraFamilyMembers,
    { params },
  );
  return listOf(data);
}

const isAmong = (members: VelkoraFamilyMember[], id: string): boolean =>
  members.some(({ membershipId }) => isSameId(membershipId, id));

export const nameIn = (language: string | undefined, { name, nameAr }: VelkoraFamilyMember) =>
  (language === Languages.AR && nameAr) || name;

/** Who of the family shares the main member's wallet, and who may join it. */
class VelkoraFamilyStore {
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
      members => (this.newFamilyMembers = members),
    );
  }

  getVelkoraFamilyMembersWithNoWallet(): Promise<void> {
    return load(
      this,
      'familyMembersWithNoWalletState',
      () => askForMembers({ hasWallet: false }),
      members => (this.familyMembersWithNoWallet = members),
    );
  }

  async getVelkoraFamilyMembersWithRequests(language: string = Languages.EN): Promise<void> {
    // It follows the wallet, which may come after the sign-out.
    if (!memberStore.isLoggedIn) return;
    await load(
      this,
      'isLoadingRequests',
      () => askForMembers({ hasWallet: false, hasSentRequest: true }),
      members => {
        this.familyMembersWithRequests = members.map(member => ({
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
    const ids = added.map(({ membershipId }) => membershipId);
    return flagged(this, 'isLoadingAddFamilyMembers', () =>
      this.answerRequests(
        ids,
        settle(
          ['addVelkoraFamilyMembers', ids],
          () =>
            tavrosaAxios.httpPost<unknown>(
              loyaltyEndpoints.getVelkoraFamilyMembers,
              { members },
              ONCE,
            ),
          async () => {
            const sharing = await askForMembers({ hasWallet: true });
            return ids.every(id => isAmong(sharing, id));
          },
          NOT_YET,
        ),
      ),
    );
  }

  async rejectNonMainMemberRequest(membershipId: string): Promise<boolean> {
    const isAnswered = await flagged(this, 'isLoadingRejectNonMainMemberRequest', () =>
      this.answerRequests(
        [membershipId],
        settle(
          ['rejectNonMainMemberRequest', membershipId],
          () =>
            tavrosaAxios.httpPut<unknown>(
              loyaltyEndpoints.rejectNonMainMemberRequest,
              { membershipId },
              ONCE,
            ),
          async () => {
            const requesting = await askForMembers({ hasWallet: false, hasSentRequest: true });
            return !isAmong(requesting, membershipId);
          },
          NOT_YET,
        ),
      ),
    );
    if (isAnswered) await tellIfSharing(membershipId);
    return isAnswered;
  }

  /** Tells whether the member has lost the way to the wallet. */
  async deleteVelkoraFamilyMember(memberPhoneNumber: string): Promise<boolean> {
    if (!(await velkoraStore.needVelkoraUserData())) return false;
    const { phoneNumber: mainMemberPhoneNumber } = velkoraStore.velkoraUserData;
    const without = (members: VelkoraFamilyMember[]) =>
      members.filter(({ phoneNumber }) => phoneNumber !== memberPhoneNumber);
    // Children may have the same number.
    const timesIn = (members: VelkoraFamilyMember[]) => members.length - without(members).length;
    const timesBefore = timesIn(this.newFamilyMembers) || 1;
    const failure = await failureOf(
      settle(
        ['deleteVelkoraFamilyMember', memberPhoneNumber],
        () =>
          tavrosaAxios.httpPut<unknown>(
            loyaltyEndpoints.deleteVelkoraFamilyMember,
            { memberPhoneNumber, mainMemberPhoneNumber },
            ONCE,
          ),
        async () => timesIn(await askForMembers({ hasWallet: true })) < timesBefore,
        NOT_YET,
      ),
    );
    if (!failure) this.newFamilyMembers = without(this.newFamilyMembers);
    if (isListReachable(failure)) await this.getNewVelkoraFamilyMembers();
    return !failure;
  }

  /**
   * Tells whether the answer to the requests has arrived. Ends when their list is up to date, so that what
   * was pressed stays busy until then.
   */
  private async answerRequests(ids: string[], answer: Promise<unknown>): Promise<boolean> {
    const failure = await failureOf(answer);
    // Nobody is answered twice: a request that is still open comes back with the list.
    this.familyMembersWithRequests = this.familyMembersWithRequests.filter(
      ({ membershipId }) => !ids.includes(membershipId),
    );
    if (isListReachable(failure)) {
      await this.getVelkoraFamilyMembersWithRequests(memberStore.localLanguage);
    }
    return !failure;
  }
}

/** Another phone of the main member's may have approved before; the club then takes the "no" for nothing. */
async function tellIfSharing(membershipId: string): Promise<void> {
  const sharing = memberStore.whileSignedIn(askForMembers({ hasWallet: true }));
  if (isAmong(await sharing.catch(() => []), membershipId)) {
    showInfo(translate('SHARES_WALLET_ALREADY'));
  }
}

/** What went wrong, which the member has been told, or nothing. */
const failureOf = (answer: Promise<unknown>): Promise<unknown> =>
  memberStore.whileSignedIn(answer).then(
    () => undefined,
    failure => {
      showFailure(failure);
      return failure as unknown;
    },
  );

/** After a lost answer the list was asked for in vain; after a sign-out it is the next member's. */
const isListReachable = (failure: unknown): boolean =>
  !(failure instanceof Unanswered || failure instanceof SessionEnded);

export const velkoraFamilyStore = new VelkoraFamilyStore();
forgetAtSignOut(velkoraFamilyStore);
