import { Countries } from '@/core/enums';
import { navigationStore } from '@/core/navigation';

const EGYPT = { length: 11, mobile: /^01[0125][0-9]{8}$/ };
const MAURITIUS = { length: 8, mobile: /^5[0-9]{7}$/ };

const numbering = () => (navigationStore.country === Countries.MAURITIUS ? MAURITIUS : EGYPT);

/** A visitor's number may come from abroad, but is never shorter than those of the member's country. */
export const isTooShort = (phone: string): boolean => phone.length < numbering().length;

/** A mobile number of the member's country. */
export const isMobileNumber = (text: string | null): boolean => numbering().mobile.test(text ?? '');
