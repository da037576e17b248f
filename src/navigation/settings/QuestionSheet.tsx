import type { ReactNode, Ref } from 'react';
import { View } from 'react-native';

import { createStyles, Typography } from '@/core/theme';
import { BottomSheetWrapper } from '@/ui/sheets/BottomSheetWrapper';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

const SNAP_POINTS = [250, 0];

interface QuestionSheetProps {
  ref: Ref<Sheet>;
  question: string;
  /** The two answers. */
  children: ReactNode;
}

export function QuestionSheet({ ref, question, children }: QuestionSheetProps) {
  const styles = useStyles();
  return (
    <BottomSheetWrapper
      setRef={ref}
      snapPoints={SNAP_POINTS}
      content={
        <View style={styles.content}>
          <Typography variant="textSemiBold" textAlign="center" style={styles.question}>
            {question}
          </Typography>
          {children}
        </View>
      }
    />
  );
}

const useStyles = createStyles(({ spacing }) => ({
  content: { alignSelf: 'stretch', gap: spacing(1.5), paddingHorizontal: spacing(3) },
  question: { marginBottom: spacing(1), fontSize: 16, lineHeight: 24 },
}));
