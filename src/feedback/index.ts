import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import { lazyScreen } from '@/core/lazyScreen';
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
    contactUs: {
      screen: lazyScreen(() => withPhoneLibrary(import('./screens/ContactUsScreen'))),
      countries: EVERYWHERE,
    },
    freshChatScreen: {
      screen: lazyScreen(() => import('./screens/FreshChatScreen')),
      countries: EVERYWHERE,
    },
    customerServiceUnavailable: {
      screen: lazyScreen(() => import('./screens/CustomerServiceUnavailableModal')),
      countries: EGYPT_AND_GULF,
    },
  },
  start() {
    supportChat.fill(lateChat);
  },
};
