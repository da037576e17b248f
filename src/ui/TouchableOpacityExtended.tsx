import type { ReactNode } from 'react';
import {
  TouchableOpacity,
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
  type EventParams,
} from '@/core/analytics';
import type { Languages } from '@/core/enums';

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

interface TouchableOpacityExtendedProps extends PressAnalytics, TouchableOpacityProps {
  styleArr?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A press area that declares its analytics event, so that handlers needn't log it. */
export default function TouchableOpacityExtended({
  onPress,
  styleArr,
  analyticsEventType,
  analyticsEventParams,
  screenEventTitle,
  formEventTitle,
  ProcessEventTitle,
  cardEventTitle,
  languageEventValue,
  modalEventTitle,
  requestEventTitle,
  ...touchable
}: TouchableOpacityExtendedProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={styleArr}
      {...touchable}
      onPress={event => {
        try {
          onPress?.(event);
        } catch (error) {
          console.debug('A press failed', error);
        }
        logPress({
          analyticsEventType,
          analyticsEventParams,
          screenEventTitle,
          formEventTitle,
          ProcessEventTitle,
          cardEventTitle,
          languageEventValue,
          modalEventTitle,
          requestEventTitle,
        });
      }}
    />
  );
}

function logPress({
  analyticsEventType,
  analyticsEventParams: params,
  screenEventTitle,
  formEventTitle,
  ProcessEventTitle,
  cardEventTitle,
  languageEventValue,
  modalEventTitle,
  requestEventTitle,
}: PressAnalytics): void {
  switch (analyticsEventType) {
    case EventTypes.ScreenView:
      if (screenEventTitle) {
        Analytics.LogEventScreenViewed(new ScreenViewedEvent(screenEventTitle, params));
      }
      break;
    case EventTypes.FormSubmit:
      if (formEventTitle) {
        Analytics.logEventFormSubmitted(new FormSubmittedEvent(formEventTitle, params));
      }
      break;
    case EventTypes.ProcessInitiation:
      if (ProcessEventTitle) {
        Analytics.LogEventProcessInitiated(new ProcessInitiatedEvent(ProcessEventTitle, params));
      }
      break;
    case EventTypes.CardClicked:
      if (cardEventTitle) {
        Analytics.LogEventCardClicked(new CardClickedEvent(cardEventTitle, params));
      }
      break;
    case EventTypes.LanguageChanged:
      if (languageEventValue) {
        Analytics.logEventLanguageChanged(new LanguageChangedEvent(languageEventValue));
      }
      break;
    case EventTypes.modalOpened:
      if (modalEventTitle) Analytics.logModalOpenedEvent(new ModalOpenedEvent(modalEventTitle));
      break;
    case EventTypes.request:
      if (requestEventTitle) {
        Analytics.logRequestEvent(new RequestEvent(requestEventTitle, params));
      }
      break;
    case EventTypes.familyAnswered:
      if (params) Analytics.logVelkoraFamilyAnswered(new VelkoraFamilyAnsweredEvent(params));
      break;
    case EventTypes.offerRedeemed:
      if (params) Analytics.logOfferRedeemedEvent(new OfferRedeemedEvent(params));
      break;
  }
}
