import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { View } from 'react-native';

import { createStyles, Typography, useTheme } from '@/core/theme';
import type { ChatMessage } from '@/platform/chatService.web';

export function MessageBubble({ isMine, text, sentAt }: ChatMessage) {
  const styles = useStyles();
  const { palette } = useTheme();
  const time = new Date(sentAt ?? NaN);
  const color = isMine ? palette.primary.contrast : palette.others.onSurface;
  return (
    <View style={[styles.bubble, isMine ? styles.mine : styles.theirs]}>
      <Typography style={{ color }}>{text}</Typography>
      <Typography variant="caption" textAlign="end" style={[{ color }, styles.time]}>
        {isValid(time) && format(time, 'HH:mm')}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  bubble: {
    maxWidth: '80%',
    paddingHorizontal: spacing(2),
    paddingTop: spacing(1.25),
    paddingBottom: spacing(0.75),
    borderRadius: spacing(2),
  },
  mine: {
    alignSelf: 'flex-end',
    borderBottomEndRadius: spacing(0.5),
    backgroundColor: palette.others.primaryMain,
  },
  theirs: {
    alignSelf: 'flex-start',
    borderBottomStartRadius: spacing(0.5),
    backgroundColor: palette.others.surface,
  },
  time: { opacity: 0.7 },
}));
