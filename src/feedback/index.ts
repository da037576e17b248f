import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import { route } from '@/core/route';
import { supportChat } from '@/core/services';
import { signedOut } from '@/core/session';
import { storage } from '@/platform/storage';
import { withPhoneLibrary } from '@/ui/fields/phoneLibrary';

import { lateChat } from './chat/lateChat';
import type { ChooseYourComplaintParams } from './rating/ChooseYourComplaintScreen';
import type { Opener } from './rating/useLeave';

declare module '@/core/navigation' {
  interface RouteParams {
    contactUs: undefined;
    /** `fromRegister`: the chat leaves behind the screen that it was opened from. */
    freshChatScreen: { fromRegister?: boolean } | undefined;
    customerServiceUnavailable: undefined;
    survey: undefined;
    surveyModal: undefined;
    surveySubmittedModal: undefined;
    ratingFacilityIntroScreen: undefined;
    qrScanning: undefined;
    /** `id`: what the scanned code says. */
    redirectScannedQRScreen: { id: number | string; fromDeepLink?: boolean };
    facilitiesGroupScreen: Opener | undefined;
    ratingFacility: Opener | undefined;
    PreviouslyRatedFacility: { id: number | string } & Pick<Opener, 'backToScreen'>;
    chooseYourComplaintScreen: ChooseYourComplaintParams;
  }
}

const FOR_MEMBERS = { member: true };
/** These show what a scanned code has loaded. */
const AFTER_SCANNING = {
  member: true,
  earlierSteps: true,
  instead: 'ratingFacilityIntroScreen',
};

export const feedback: FeatureArea = {
  routes: {
    contactUs: route(EVERYWHERE, () => withPhoneLibrary(import('./callBack/ContactUsScreen'))),
    freshChatScreen: route(EVERYWHERE, () => import('./chat/FreshChatScreen')),
    customerServiceUnavailable: route(
      EGYPT_AND_GULF,
      () => import('./chat/CustomerServiceUnavailableModal'),
      { speaksForClub: true, instead: 'contactUs' },
    ),
    survey: route(EGYPT_AND_GULF, () => import('./survey/Survey'), FOR_MEMBERS),
    surveyModal: route(EGYPT_AND_GULF, () => import('./survey/SurveyModal'), FOR_MEMBERS),
    surveySubmittedModal: route(
      EGYPT_AND_GULF,
      () => import('./survey/SurveySubmitted'),
      // The invitation tells whether it is true.
      { speaksForClub: true, instead: 'surveyModal' },
    ),
    ratingFacilityIntroScreen: route(
      EGYPT_AND_GULF,
      () => import('./rating/RatingFacilityIntroScreen'),
      FOR_MEMBERS,
    ),
    qrScanning: route(EGYPT_AND_GULF, () => import('./rating/QrScanningScreen'), FOR_MEMBERS),
    redirectScannedQRScreen: route(
      EGYPT_AND_GULF,
      () => import('./rating/RedirectScannedQRScreen'),
      { member: true, optional: { id: 'id', fromDeepLink: 'flag' } },
    ),
    facilitiesGroupScreen: route(
      EGYPT_AND_GULF,
      () => import('./rating/FacilitiesGroupScreen'),
      AFTER_SCANNING,
    ),
    ratingFacility: route(
      EGYPT_AND_GULF,
      () => import('./rating/RatingFacilityScreen'),
      AFTER_SCANNING,
    ),
    PreviouslyRatedFacility: route(
      EGYPT_AND_GULF,
      () => import('./rating/PreviouslyRatedFacilityScreen'),
      { member: true, params: { id: 'id' }, instead: 'ratingFacilityIntroScreen' },
    ),
    chooseYourComplaintScreen: route(
      EGYPT_AND_GULF,
      () => import('./rating/ChooseYourComplaintScreen'),
      { params: { sendYourComplaint: 'code' } },
    ),
  },
  start() {
    supportChat.fill(lateChat);
    // The store may not have loaded in this run, and its answers are those of the member before.
    signedOut.listen(() => storage.removeItem('surveyStore'));
  },
};
