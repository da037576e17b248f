import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { images } from '@/assets/images';
import { StatusBarComponent } from '@/core/bars/StatusBarComponent';
import { translate } from '@/core/texts';
import {
  Button,
  createStyles,
  ExtendedSVG,
  Spinner,
  ThemeProvider,
  Typography,
  useTheme,
} from '@/core/theme';
import { uiStore } from '@/core/uiStore';
import { readMessages, type ChatMessage } from '@/platform/chatService.web';
import { useModalFocus } from '@/platform/modalFocus.web';
import { useBackButton, useInterval } from '@/ui/hooks';
import Header from '@/ui/pages/Header';

import { draftOf } from './ChatDraft';
import { MessageBubble } from './MessageBubble';
import { MessageField } from './MessageField';

interface ConversationPanelProps {
  topic: string;
  title: string;
  onClose(): void;
}

/** How often the panel looks for answers, in milliseconds. */
const LOOK_EVERY = 2000;

/** An answer from before the last message was sent may come after it. */
const newest = (read: ChatMessage[]) => (known: ChatMessage[] | undefined) =>
  known && known.length > read.length ? known : read;

/** A conversation with customer service, in the look of the app around it. */
export const ConversationPanel = observer(function ConversationPanel(
  props: ConversationPanelProps,
) {
  return (
    <SafeAreaProvider>
      <ThemeProvider mode={uiStore.mode}>
        <StatusBarComponent />
        <Conversation {...props} />
      </ThemeProvider>
    </SafeAreaProvider>
  );
});

function Conversation({ topic, title, onClose }: ConversationPanelProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const panel = useRef<View>(null);
  const list = useRef<ScrollView>(null);
  const [messages, setMessages] = useState<ChatMessage[]>();
  const [hasFailed, setHasFailed] = useState(false);
  const [draft] = useState(() => draftOf(topic));

  const show = (read: ChatMessage[]) => setMessages(newest(read));
  const load = useCallback(
    () =>
      readMessages(topic).then(
        read => {
          show(read);
          draft.update(read);
        },
        () => setHasFailed(true),
      ),
    [draft, topic],
  );
  const send = async () => {
    const read = await draft.send(messages);
    if (read) show(read);
  };
  useEffect(() => draft.watch(), [draft]);
  useEffect(() => void load(), [load]);
  useInterval(load, LOOK_EVERY);
  useModalFocus(panel);
  useBackButton(
    useCallback(() => {
      onClose();
      return true;
    }, [onClose]),
  );

  return (
    <View ref={panel} role="dialog" aria-modal tabIndex={-1} style={styles.panel}>
      <Header isHeaderExit title={translate(`CHAT_TOPIC_${title}`)} onPress={onClose} />
      {messages ? (
        <ScrollView
          ref={list}
          role="log"
          contentContainerStyle={styles.messages}
          onContentSizeChange={() => list.current?.scrollToEnd({ animated: false })}
        >
          <View style={styles.top}>
            <ExtendedSVG
              svgFile={images.shared.customerServicesImage}
              color={palette.primary.value}
              width={96}
              height={96}
            />
            <Typography variant="body2" color="onSurfaceMediumEmphasis" textAlign="center">
              {translate('CHAT_WELCOME')}
            </Typography>
          </View>
          {messages.map(message => (
            <MessageBubble key={message.id} {...message} />
          ))}
        </ScrollView>
      ) : (
        <View style={styles.waiting}>
          {hasFailed ? (
            <>
              <Typography textAlign="center">{translate('CHAT_NOT_LOADED')}</Typography>
              <Button onPress={load}>{translate('TRY_AGAIN')}</Button>
            </>
          ) : (
            <Spinner />
          )}
        </View>
      )}
      <MessageField draft={draft} onSend={send} />
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  panel: { flex: 1, outlineWidth: 0, backgroundColor: palette.others.background },
  messages: { flexGrow: 1, gap: spacing(1.5), padding: spacing(2) },
  top: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(1) },
  waiting: { flex: 1, justifyContent: 'center', gap: spacing(3), padding: spacing(4) },
}));
