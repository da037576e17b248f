import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import { route } from '@/core/route';
import { supportChat } from '@/core/services';
import { withPhoneLibrary } from '@/ui/phoneLibrary';

import { lateChat } from './lateChat';

declare module '@/core/navigation' {
  interface RouteParams {
    contactUs: undefined;
    /** `fromRegister`: the chat leaves behind the screen that it was opened from. */
    freshChatScreen: { fromRegister?: boolean } | undefined;
    customerServiceUnavailable: undefined;
  }
}

export const feedback: FeatureArea = {
  routes: {
    contactUs: route(EVERYWHERE, () => withPhoneLibrary(import('./screens/ContactUsScreen'))),
    freshChatScreen: route(EVERYWHERE, () => import('./screens/FreshChatScreen')),
    customerServiceUnavailable: route(
      EGYPT_AND_GULF,
      () => import('./screens/CustomerServiceUnavailableModal'),
    ),
  },
  start() {
    supportChat.fill(lateChat);
  },
};
