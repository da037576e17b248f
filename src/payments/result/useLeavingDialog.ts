import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect } from 'react';

import { showInfo } from '@/core/banner';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { alert } from '@/platform/alert';

const BACK_ACTIONS = ['GO_BACK', 'POP'];

/**
 * Asks before the member goes back, be it by the header, the phone's back key or a swipe. Whatever else
 * takes the screen away, such as a sign-out, does so without a question.
 */
export function useLeavingDialog(isAsked: boolean, leave?: () => void): void {
  const navigation = useNavigation();
  usePreventRemove(isAsked, ({ data: { action } }) => {
    if (!BACK_ACTIONS.includes(action.type)) {
      navigation.dispatch(action);
      return;
    }
    const isStillHere = navigationStore.rememberPlace();
    alert(translate('CONFIRM_NAVIGATION'), translate('SURE_TO_GO_BACK'), [
      { text: translate('CANCEL_CHOICE'), style: 'cancel' },
      {
        text: translate('OK'),
        onPress: () => {
          if (!isStillHere()) return;
          // The money may be taken though the page never said so.
          showInfo(translate('LOOK_BEFORE_PAYING'));
          if (leave) leave();
          else navigation.dispatch(action);
        },
      },
    ]);
  });
}

/** Tells the same to whoever goes back without having been asked, while the provider's page is open. */
export function useLeavingWord(isOpen: boolean): void {
  const navigation = useNavigation();
  useEffect(() => {
    if (!isOpen) return undefined;
    return navigation.addListener('beforeRemove', ({ data: { action } }) => {
      if (BACK_ACTIONS.includes(action.type)) showInfo(translate('LOOK_BEFORE_PAYING'));
    });
  }, [isOpen, navigation]);
}
