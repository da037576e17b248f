import type { ReactNode } from 'react';
import {
  TouchableOpacity,
  type GestureResponderEvent,
  type StyleProp,
  type TouchableOpacityProps,
  type ViewStyle,
} from 'react-native';

import {
  Analytics,
  CardClickedEvent,
  FormSubmittedEvent,
  LanguageChangedEvent,
  ModalOpenedEvent,
  OfferRedeemedEvent,
  ProcessInitiatedEvent,
  RequestEvent,
  ScreenViewedEvent,
  VelkoraFamilyAnsweredEvent,
  type AnalyticsEvent,
  type EventParams,
} from '@/core/analytics';
import type { Languages } from '@/core/enums';
import { usePress } from '@/core/press';

/** The kinds of event that a press can log. */
export enum EventTypes {
  ScreenView = 'ScreenView',
  FormSubmit = 'FormSubmit',
  ProcessInitiation = 'ProcessInitiation',
  CardClicked = 'CardClicked',
  LanguageChanged = 'LanguageChanged',
  modalOpened = 'ModalOpened',
  offerRedeemed = 'OfferRedeemed',
  request = 'Request',
  familyAnswered = 'FamilyRequestAnswered',
}

/** The event that each press logs; one whose title or parameters are missing isn't logged. */
interface PressAnalytics {
  analyticsEventType?: EventTypes;
  analyticsEventParams?: EventParams;
  screenEventTitle?: string;
  formEventTitle?: string;
  ProcessEventTitle?: string;
  cardEventTitle?: string;
  languageEventValue?: Languages;
  modalEventTitle?: string;
  requestEventTitle?: string;
}

interface TouchableOpacityExtendedProps
  extends PressAnalytics, Omit<TouchableOpacityProps, 'onPress'> {
  /** One that returns a promise keeps further presses away until that has ended. */
  onPress?(event: GestureResponderEvent): unknown;
  styleArr?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A press area that declares its analytics event, so that handlers needn't log it. */
export default function TouchableOpacityExtended({
  onPress,
  styleArr,
  ...props
}: TouchableOpacityExtendedProps) {
  const { press, isBusy } = usePress(onPress);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-busy={isBusy}
      disabled={isBusy}
      style={styleArr}
      {...props}
      onPress={event => {
        try {
          press(event);
        } catch (error) {
          console.debug('A press failed', error);
        }
        const pressed = eventOf(props);
        if (pressed) Analytics.logAnalyticsEvent(pressed);
      }}
    />
  );
}

function eventOf({
  analyticsEventType,
  analyticsEventParams: params,
  screenEventTitle,
  formEventTitle,
  ProcessEventTitle,
  cardEventTitle,
  languageEventValue,
  modalEventTitle,
  requestEventTitle,
}: PressAnalytics): AnalyticsEvent | '' | undefined {
  switch (analyticsEventType) {
    case EventTypes.ScreenView:
      return screenEventTitle && new ScreenViewedEvent(screenEventTitle, params);
    case EventTypes.FormSubmit:
      return formEventTitle && new FormSubmittedEvent(formEventTitle, params);
    case EventTypes.ProcessInitiation:
      return ProcessEventTitle && new ProcessInitiatedEvent(ProcessEventTitle, params);
    case EventTypes.CardClicked:
      return cardEventTitle && new CardClickedEvent(cardEventTitle, params);
    case EventTypes.LanguageChanged:
      return languageEventValue && new LanguageChangedEvent(languageEventValue);
    case EventTypes.modalOpened:
      return modalEventTitle && new ModalOpenedEvent(modalEventTitle);
    case EventTypes.request:
      return requestEventTitle && new RequestEvent(requestEventTitle, params);
    case EventTypes.familyAnswered:
      return params && new VelkoraFamilyAnsweredEvent(params);
    case EventTypes.offerRedeemed:
      return params && new OfferRedeemedEvent(params);
  }
}
