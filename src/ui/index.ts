import type { ImageSourcePropType } from 'react-native';

import { EGYPT_AND_GULF, EVERYWHERE, type FeatureArea } from '@/core/area';
import { lazyScreen } from '@/core/lazyScreen';

import type { DropdownOptionsParams } from './screens/DropdownOptions';
import type { PickerScreenParams } from './screens/PickerScreen';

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
    successedScreen: {
      confirmationTitle: string;
      confirmationDescription: string;
      buttonText: string;
      onPress(): void;
      /** Adds a second button before the main one. */
      BackText?: string;
      onPressBack?(): void;
    };
  }
}

/** Screens that the opening screen fills through their parameters. */
export const ui: FeatureArea = {
  routes: {
    dropdownOptions: {
      screen: lazyScreen(() => import('./screens/DropdownOptions')),
      countries: EGYPT_AND_GULF,
    },
    pickerScreen: {
      screen: lazyScreen(() => import('./screens/PickerScreen')),
      countries: EGYPT_AND_GULF,
    },
    requestSubmitted: {
      screen: lazyScreen(() => import('./screens/RequestSubmitted')),
      countries: EGYPT_AND_GULF,
    },
    successedScreen: {
      screen: lazyScreen(() => import('./screens/SuccessedScreen')),
      countries: EVERYWHERE,
    },
  },
};
