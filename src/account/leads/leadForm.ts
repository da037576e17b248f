import { config } from '@/core/config';

export interface LeadForm {
  name: string;
  phone: string;
  terms: boolean;
}

const EGYPTIAN_MOBILE = /^01[0125][0-9]{8}$/;

/** The keys of what is wrong with each value; none for those that pass. */
export function leadFormErrors({ name, phone, terms }: LeadForm) {
  return {
    name: name ? undefined : 'NAME_REQUIRED',
    phone: !phone ? 'PHONE_REQUIRED' : EGYPTIAN_MOBILE.test(phone) ? undefined : 'PHONE_INVALID',
    terms: terms ? undefined : 'TERMS_REQUIRED',
  };
}

const TERMS = `${config.TV_URL}/uploadedimages/LEADS/T&C`;

export const leadTerms = { ar: `${TERMS}/AR.html`, en: `${TERMS}/EN.html` };
