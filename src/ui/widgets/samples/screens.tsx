import { NavigationRouteContext } from '@react-navigation/native';
import type { ComponentType } from 'react';

import { images } from '@/assets/images';
import type { RouteName, RouteParams } from '@/core/navigation';

import DropdownOptions from '../../fields/DropdownOptions';
import PickerScreen from '../../fields/PickerScreen';
import FailureScreen from '../../pages/FailureScreen';
import RequestSubmitted from '../../pages/RequestSubmitted';
import SuccessedScreen from '../../pages/SuccessedScreen';

/** A screen as it looks when it is opened with these parameters. */
const opened = <N extends RouteName>(name: N, Screen: ComponentType, params: RouteParams[N]) =>
  function OpenedScreen() {
    return (
      <NavigationRouteContext.Provider value={{ key: name, name, params }}>
        <Screen />
      </NavigationRouteContext.Provider>
    );
  };

const nothing = () => undefined;

export const DropdownSample = opened('dropdownOptions', DropdownOptions, {
  title: 'Favourite branch',
  subtitle: 'Which club do you visit most?',
  selectProp: 'id',
  labelProp: 'name',
  selectedValue: 2,
  options: [
    { id: 1, name: 'Heliopolis', description: 'Open until 11 pm' },
    { id: 2, name: 'October' },
  ],
  onSelect: nothing,
});

export const PickerSample = opened('pickerScreen', PickerScreen, {
  value: 2,
  options: [
    { title: 'Heliopolis', value: 1 },
    { title: 'October', value: 2 },
  ],
  onChange: nothing,
});

export const RequestSample = opened('requestSubmitted', RequestSubmitted, {
  screenTitle: 'Payment',
  icon: images.requestSubmitted,
  title: 'Your order is on its way',
  description: 'Please pay the courier in cash.',
  buttonText: 'Back to home',
  onButtonPress: nothing,
});

export const SuccessSample = opened('successedScreen', SuccessedScreen, {
  confirmationTitle: 'Your number has changed',
  confirmationDescription: 'From now on, codes go to the new one.',
  buttonText: 'Done',
  onPress: nothing,
  BackText: 'Profile',
  onPressBack: nothing,
});

export const FailureSample = opened('failureScreen', FailureScreen, {
  confirmationTitle: 'Your number has not changed',
  confirmationDescription: 'Somebody else uses the new one.',
  buttonText: 'Done',
  onPress: nothing,
});
