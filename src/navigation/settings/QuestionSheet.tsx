import type { ReactNode } from 'react';
import { View } from 'react-native';

import { createStyles, Typography } from '@/core/theme';

/** A question above two buttons, for the inside of a bottom sheet. */
export function QuestionSheet({ question, children }: { question: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.sheet}>
      <View style={styles.handle} />
      <Typography variant="textSemiBold" textAlign="center" style={styles.question}>
        {question}
      </Typography>
      <View style={styles.buttons}>{children}</View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  sheet: { flex: 1, alignItems: 'center', paddingHorizontal: spacing(3), paddingTop: spacing(1.5) },
  handle: {
    width: 40,
    height: 4,
    borderRadius: 2,
    marginBottom: spacing(2.5),
    backgroundColor: palette.others.outlineMain,
  },
  question: { marginBottom: spacing(3), fontSize: 16, lineHeight: 24 },
  buttons: { alignSelf: 'stretch', gap: spacing(1.5) },
}));
