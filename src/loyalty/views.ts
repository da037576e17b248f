import { AccessLevel } from '@/core/enums';

import { emptyVelkoraUser, type VelkoraUser } from './velkoraTypes';

/** What the loyalty tab may show; always one of them. */
export enum View {
  OFFLINE,
  VISITOR,
  /** A family member outside the wallet has nothing but the offers. */
  OFFERS_ONLY,
  LOCKED,
  CHANGE_PHONE,
  NO_WALLET,
  MEMBER,
}

interface Situation {
  isOnline: boolean;
  isLoggedIn: boolean;
  /** Whether the member's own record is on its way. */
  isRecordLoading: boolean;
  accessLevel?: string;
  hasWalletFailed: boolean;
  wallet: Pick<
    VelkoraUser,
    'velkoraUserId' | 'hasWallet' | 'isMainMember' | 'isEgyptianPhoneNumber'
  >;
}

export function chooseView({
  isOnline,
  isLoggedIn,
  isRecordLoading,
  accessLevel,
  hasWalletFailed,
  wallet: { velkoraUserId, hasWallet, isMainMember, isEgyptianPhoneNumber },
}: Situation): View {
  if (!isOnline) return View.OFFLINE;
  if (!isLoggedIn) return View.VISITOR;
  if (!hasWallet && !isMainMember && !hasWalletFailed && !isRecordLoading) return View.OFFERS_ONLY;
  if (accessLevel === AccessLevel.LIMITED && !isRecordLoading) return View.LOCKED;
  const isLoaded = velkoraUserId !== emptyVelkoraUser.velkoraUserId;
  if (isLoaded && !isEgyptianPhoneNumber) return View.CHANGE_PHONE;
  return hasWallet || !isMainMember ? View.MEMBER : View.NO_WALLET;
}
