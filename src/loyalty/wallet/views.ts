import { AccessLevel } from '@/core/enums';

import type { VelkoraUser } from '../velkoraTypes';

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
  accessLevel?: string;
  isWalletLoaded: boolean;
  wallet: Pick<VelkoraUser, 'hasWallet' | 'isMainMember' | 'isEgyptianPhoneNumber'>;
}

/** By what was last known of the member: a view doesn't change while that is loaded again. */
export function chooseView({
  isOnline,
  isLoggedIn,
  accessLevel,
  isWalletLoaded,
  wallet,
}: Situation): View {
  const { hasWallet, isMainMember, isEgyptianPhoneNumber } = wallet;
  if (!isOnline) return View.OFFLINE;
  if (!isLoggedIn) return View.VISITOR;
  if (!hasWallet && !isMainMember) return View.OFFERS_ONLY;
  if (accessLevel === AccessLevel.LIMITED) return View.LOCKED;
  if (isWalletLoaded && !isEgyptianPhoneNumber) return View.CHANGE_PHONE;
  return hasWallet ? View.MEMBER : View.NO_WALLET;
}
