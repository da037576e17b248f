import { observer } from 'mobx-react-lite';
import { TextInput, TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import {
  createStyles,
  ExtendedSVG,
  getTypographyVariant,
  Spinner,
  Typography,
  useTheme,
} from '@/core/theme';
import { INPUT_START, isRTL } from '@/platform/direction';

import type { ChatDraft } from './ChatDraft';

interface MessageFieldProps {
  draft: ChatDraft;
  onSend(): void;
}

/** Where the next message is written. One that can't be sent stays there. */
export const MessageField = observer(function MessageField({ draft, onSend }: MessageFieldProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { text, problem, isSending, isEmpty } = draft;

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
          onChangeText={draft.write}
          onSubmitEditing={onSend}
        />
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={translate('CHAT_SEND')}
          disabled={isEmpty || isSending}
          style={[styles.send, isEmpty && styles.idle]}
          onPress={onSend}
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
});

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
