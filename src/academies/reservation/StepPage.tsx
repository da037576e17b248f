import type { ReactNode } from 'react';

import { createStyles, Typography } from '@/core/theme';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';
import StepIndicator from '@/ui/stepIndicator';

interface StepPageProps {
  title: string;
  /** Which of the booking's three steps it is, counted from 0. */
  position: number;
  /** In place of going back one screen. */
  onBack?(): void;
  children: ReactNode;
}

/** One step of the road from a group to its payment. */
export function StepPage({ title, position, onBack, children }: StepPageProps) {
  const styles = useStyles();
  return (
    <ScreenContainerWithHeader
      noPadding
      containerStyles={styles.content}
      headerRender={
        <>
          <Header title={title} onPress={onBack} />
          <StepIndicator currentPosition={position} />
        </>
      }
    >
      {children}
    </ScreenContainerWithHeader>
  );
}

export const StepTitle = ({ children }: { children: ReactNode }) => (
  <Typography accessibilityRole="header" variant="subtitle1" style={{ fontWeight: '700' }}>
    {children}
  </Typography>
);

const useStyles = createStyles(({ spacing }) => ({
  content: { gap: spacing(2), paddingHorizontal: spacing(2), paddingBottom: spacing(4) },
}));
