import { config } from '@/core/config';
import { AccessLevel, TvkKycStatus } from '@/core/enums';
import { uiStore } from '@/core/uiStore';

import { memberStore } from '../member/MemberStore';

export const isLimited = (): boolean => memberStore.user?.accessLevel === AccessLevel.LIMITED;

/** As the server counts them. The record on the phone may be older than the end of the access. */
export const remainingDays = (): number | undefined =>
  uiStore.limitedUserEndAccess ? 0 : memberStore.user?.remainingDays;

function daysLimit(): string {
  const { kycStatus, kycFilled } = memberStore.user ?? {};
  if (kycStatus === TvkKycStatus.REQUEST_RESENT) {
    return config.LIMITED_USER_DAYS_LIMIT_REQUEST_RESENT;
  }
  return kycFilled ? config.LIMITED_USER_DAYS_LIMIT_EXTENDED : config.LIMITED_USER_DAYS_LIMIT;
}

/** How much of the ring of remaining days is filled, in percent. */
export const getFilledPercentage = (): number =>
  ((remainingDays() ?? 0) / Number(daysLimit())) * 100;
