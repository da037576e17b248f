import { LoadingState } from '@/core/enums';

import { memberStore } from '../member/MemberStore';
import { memberDataStore, type MemberPictures } from './MemberDataStore';

/** Reads the family from the main API, which knows who has an account, and then from the ERP. */
export async function loadFamily(): Promise<void> {
  memberDataStore.getMemberDataState = LoadingState.IDLE;
  await memberStore.services.getMemberFamily();
  // Without the list everybody would seem to have no account, and their numbers could be changed.
  if (memberStore.services.familyMembersState !== LoadingState.SUCCESS) return;
  await memberStore.getCurrentUserFromStorage();
  const [membershipNumber] = memberStore.membership_id.split('_');
  if (!membershipNumber) return;
  const pictures: MemberPictures = Object.fromEntries(
    memberStore.services.familyMembers.map(({ membershipId, userInfo }) => [
      membershipId,
      userInfo?.profilePicture ?? '',
    ]),
  );
  await memberDataStore.getMemberData(membershipNumber, pictures);
}

/** Whether somebody of the family has the number already. */
export const isNumberInUse = (typed: string): boolean =>
  memberDataStore.members.some(
    ({ mobileNumber }) => mobileNumber && mobileNumber.trim() === typed.trim(),
  );
