import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import { route } from '@/core/route';
import { withPhoneLibrary } from '@/ui/fields/phoneLibrary';

import type { Entry } from './referrals/referralEntries';

type EventId = number | string;

export interface WebWheelParams {
  id?: EventId;
  /** The wheel follows a renewal that has just been paid. */
  fromRenewal?: boolean;
  fromETicketingList?: boolean;
}

declare module '@/core/navigation' {
  interface RouteParams {
    leadWheelOfFortuneScreen: { id: EventId };
    wheelTermsScreen: undefined;
    wheelOfFortuneScreen: WebWheelParams | undefined;
    wofNewScreen: WebWheelParams | undefined;
    fanSupportScreen: undefined;
    Talent: undefined;
    webViewScreen: { uri: string; title?: string };
    liveScooringScreen: { fromETicketingList?: boolean } | undefined;
    referalIntro: undefined;
    /** `previousContacts`: those whom the edit list holds already. */
    contactListScreen: { previousContacts?: Entry[] } | undefined;
    /** `isEditing`: the form for a new entry is open. */
    referralEdit: { selectedContacts?: Entry[]; isEditing?: boolean } | undefined;
    referralGift: undefined;
  }
}

const webWheel = () => import('./wheel/WebWheelScreen');
const member = { member: true };
const ofWheel = {
  ...member,
  optional: { id: 'id', fromRenewal: 'flag', fromETicketingList: 'flag' },
} as const;

export const engagement: FeatureArea = {
  routes: {
    leadWheelOfFortuneScreen: route(
      EGYPT_AND_GULF,
      () => withPhoneLibrary(import('./wheel/LeadWheelOfFortuneScreen')),
      { params: { id: 'id' } },
    ),
    wheelTermsScreen: route(EGYPT_AND_GULF, () => import('./wheel/WheelTermsScreen')),
    wheelOfFortuneScreen: route(EGYPT_AND_GULF, webWheel, ofWheel),
    wofNewScreen: route(EGYPT_AND_GULF, webWheel, ofWheel),
    fanSupportScreen: route(EGYPT_AND_GULF, () => import('./web/FanSupportScreen')),
    Talent: route(EGYPT_AND_GULF, () => import('./web/BrelioApp')),
    webViewScreen: route(EVERYWHERE, () => import('./web/WebViewScreen'), {
      params: { uri: 'page' },
    }),
    liveScooringScreen: route(EGYPT_AND_GULF, () => import('./web/LiveScooringScreen')),
    referalIntro: route(EVERYWHERE, () => import('./referrals/ReferralIntroScreen'), member),
    contactListScreen: route(EVERYWHERE, () => import('./referrals/ReferralContactsList'), member),
    referralEdit: route(EVERYWHERE, () => import('./referrals/ReferralEditList'), member),
    referralGift: route(EVERYWHERE, () => import('./referrals/ReferralGiftScreen'), {
      ...member,
      earlierSteps: true,
      instead: 'referalIntro',
    }),
  },
};
