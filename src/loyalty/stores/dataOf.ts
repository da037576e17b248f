import { memberStore } from '@/account/stores/MemberStore';
import type { Body } from '@/core/api/ExtendedAxios';

/** What the answer holds, unless the member signs out before it is there. */
export const dataOf = async <T>(answer: Promise<Body<T>>): Promise<T> =>
  (await memberStore.whileSignedIn(answer)).data;
