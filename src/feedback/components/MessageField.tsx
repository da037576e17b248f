import { useState } from 'react';
import { TextInput, TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { Unanswered } from '@/core/failure';
import { translate } from '@/core/texts';
import {
  createStyles,
  ExtendedSVG,
  getTypographyVariant,
  Spinner,
  Typography,
  useTheme,
} from '@/core/theme';
import { readMessages, sendMessage, type ChatMessage } from '@/platform/chatService.web';
import { INPUT_START, isRTL } from '@/platform/direction';

interface MessageFieldProps {
  topic: string;
  /** The conversation so far. */
  messages?: ChatMessage[];
  /** Gets the conversation with the new message in it. */
  onSent(messages: ChatMessage[]): void;
}

/** Where the next message is written. One that can't be sent stays there. */
export function MessageField({ topic, messages, onSent }: MessageFieldProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const [text, setText] = useState('');
  const [isSending, setIsSending] = useState(false);
  /** The key of what went wrong with the last message. */
  const [problem, setProblem] = useState<string>();
  const isEmpty = !text.trim();

  const send = async () => {
    if (isEmpty || isSending) return;
    setIsSending(true);
    const timesIn = (read: ChatMessage[] = []) =>
      read.filter(message => message.isMine && message.text === text.trim()).length;
    try {
      const read = await sendMessage(topic, text).catch(async failure => {
        // The message may have arrived without its answer.
        const found = await readMessages(topic).catch(() => Promise.reject(new Unanswered()));
        if (timesIn(found) > timesIn(messages)) return found;
        throw failure;
      });
      onSent(read);
      setText('');
      setProblem(undefined);
    } catch (failure) {
      setProblem(failure instanceof Unanswered ? 'ANSWER_LOST' : 'CHAT_NOT_SENT');
    } finally {
      setIsSending(false);
    }
  };

  return (
    <View style={styles.bar}>
      {problem && (
        <Typography accessibilityRole="alert" variant="caption" color="error">
          {translate(problem)}
        </Typography>
      )}
      <View style={styles.row}>
        <TextInput
          allowFontScaling={false}
          accessibilityLabel={translate('CHAT_MESSAGE')}
          placeholder={translate('CHAT_MESSAGE')}
          placeholderTextColor={palette.others.placeholder}
          maxLength={2000}
          value={text}
          style={styles.input}
          submitBehavior="submit"
          enterKeyHint="send"
          onChangeText={setText}
          onSubmitEditing={send}
        />
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={translate('CHAT_SEND')}
          disabled={isEmpty || isSending}
          style={[styles.send, isEmpty && styles.idle]}
          onPress={send}
        >
          {isSending ? (
            <Spinner color={palette.primary.contrast} />
          ) : (
            <ExtendedSVG
              svgFile={images.shared.inviteIcon}
              color={palette.primary.contrast}
              style={{ transform: [{ scaleX: isRTL ? -1 : 1 }] }}
            />
          )}
        </TouchableOpacity>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  bar: {
    gap: spacing(1),
    padding: spacing(2),
    borderTopWidth: 1,
    borderTopColor: palette.others.outline,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  input: {
    flex: 1,
    minWidth: 0,
    height: spacing(6),
    paddingHorizontal: spacing(2),
    borderRadius: spacing(3),
    fontFamily: getTypographyVariant('body1').fontFamily,
    fontSize: 16,
    textAlign: INPUT_START,
    color: palette.others.onSurface,
    backgroundColor: palette.others.surface,
  },
  send: {
    width: spacing(6),
    height: spacing(6),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: spacing(3),
    backgroundColor: palette.others.primaryMain,
  },
  idle: { opacity: 0.5 },
}));
