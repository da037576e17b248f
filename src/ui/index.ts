import type { ImageSourcePropType } from 'react-native';

import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import type { ErrorBody } from '@/core/failure';
import { route } from '@/core/route';

import type { DropdownOptionsParams } from './fields/DropdownOptions';
import type { PickerScreenParams } from './fields/PickerScreen';
import type { ResultNoticeProps } from './pages/ResultNotice';

declare module '@/core/navigation' {
  interface RouteParams {
    dropdownOptions: DropdownOptionsParams;
    pickerScreen: PickerScreenParams;
    requestSubmitted: {
      screenTitle: string;
      icon: ImageSourcePropType;
      title: string;
      description: string;
      buttonText: string;
      onButtonPress(): void;
    };
    successedScreen: ResultNoticeProps;
    failureScreen: Omit<ResultNoticeProps, 'confirmationDescription'> & {
      /** A text, or the body of the server's refusal. */
      confirmationDescription?: string | ErrorBody;
    };
  }
}

/** Screens that the opening screen fills through their parameters. */
export const ui: FeatureArea = {
  routes: {
    dropdownOptions: route(EGYPT_AND_GULF, () => import('./fields/DropdownOptions'), {
      params: { onSelect: 'code' },
    }),
    pickerScreen: route(EGYPT_AND_GULF, () => import('./fields/PickerScreen'), {
      params: { onChange: 'code' },
    }),
    requestSubmitted: route(EGYPT_AND_GULF, () => import('./pages/RequestSubmitted'), {
      params: { onButtonPress: 'code' },
    }),
    successedScreen: route(EVERYWHERE, () => import('./pages/SuccessedScreen'), {
      params: { onPress: 'code' },
    }),
    failureScreen: route(EVERYWHERE, () => import('./pages/FailureScreen'), {
      params: { onPress: 'code' },
    }),
  },
};
