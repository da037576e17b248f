import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';

import { Analytics, ProcessInitiatedEvent, ScreenNames } from '@/core/analytics';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { supportChat } from '@/core/services';
import { translate } from '@/core/texts';
import { createStyles, Spinner, Typography, useTheme } from '@/core/theme';
import Header from '@/ui/pages/Header';

/** How long the chat takes to cover this screen, in milliseconds. */
const COVERED_AFTER = 1000;

/** Opens the chat, which an iPhone may take seconds for, and is gone when the person comes back from it. */
export default function FreshChatScreen() {
  const styles = useStyles();
  const { palette } = useTheme();
  const { fromRegister } = useRouteParams('freshChatScreen');

  useFocusEffect(
    useCallback(() => {
      const isStillHere = navigationStore.rememberPlace();
      const leave = () => {
        if (!isStillHere()) return;
        if (fromRegister) navigationStore.back();
        else navigationStore.resetTo('main');
      };
      const open = async () => {
        try {
          await supportChat.current?.showConversations();
          Analytics.LogEventProcessInitiated(
            new ProcessInitiatedEvent('chat', { source: ScreenNames.FRESH_CHAT }),
          );
          setTimeout(leave, COVERED_AFTER);
        } catch {
          // Nobody is left on an empty screen; the notice may be in its place already.
          if (isStillHere()) navigationStore.leave();
        }
      };
      void open();
    }, [fromRegister]),
  );

  return (
    <View style={styles.screen}>
      <Header />
      <View style={styles.waiting}>
        <Spinner size="large" color={palette.primary.value} />
        <Typography textAlign="center">{translate('CHAT_OPENING')}</Typography>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  waiting: { flex: 1, justifyContent: 'center', gap: spacing(2), padding: spacing(4) },
}));
