import { useRef, type ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { createStyles } from '@/core/theme';

/** The steps of a booking; each new one scrolls into view. */
export function BookingScroll({ children }: { children: ReactNode }) {
  const styles = useStyles();
  const scroll = useRef<ScrollView>(null);
  return (
    <ScrollView
      ref={scroll}
      style={styles.scroll}
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      onContentSizeChange={() => scroll.current?.scrollToEnd({ animated: true })}
    >
      {children}
    </ScrollView>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  scroll: { flex: 1 },
  content: { paddingHorizontal: spacing(2), paddingBottom: spacing(3) },
}));
