import { AccessLevel } from '@/core/enums';
import type { LoyaltyWallet } from '@/core/services';

/** The points that the member may use: none without a wallet, an Egyptian phone and full access. */
export const usablePoints = (wallet: LoyaltyWallet | undefined, accessLevel?: string): number =>
  wallet?.isEgyptianPhoneNumber && wallet.hasWallet && accessLevel !== AccessLevel.LIMITED
    ? (wallet.pointsBalance ?? 0)
    : 0;
