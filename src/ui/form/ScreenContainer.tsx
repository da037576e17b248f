import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { createStyles } from '@/core/theme';
import { KeyboardAwareScroll } from '@/platform/KeyboardAwareScroll';

const CARD_MARGIN = 24;

interface ScreenContainerProps {
  headerRender?: ReactNode;
  children?: ReactNode;
  /** Drawn over the foot of the body, which leaves room for it. */
  bottomCard?: { height: number; render?(): ReactNode };
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Room between the focused field and the keyboard. */
  keyboardExtraHeight?: number;
}

/** The body of a form screen: it scrolls and keeps the focused field above the keyboard. */
export function ScreenContainer({
  headerRender,
  children,
  bottomCard,
  contentContainerStyle,
  keyboardExtraHeight = 0,
}: ScreenContainerProps) {
  const styles = useStyles();
  const cardSpace = bottomCard ? bottomCard.height + CARD_MARGIN : 0;
  return (
    <View style={styles.screen}>
      {headerRender}
      <View style={styles.body}>
        <KeyboardAwareScroll
          extraHeight={cardSpace + keyboardExtraHeight}
          automaticallyAdjustContentInsets={false}
          contentContainerStyle={[
            styles.content,
            { paddingBottom: cardSpace },
            contentContainerStyle,
          ]}
        >
          {children}
        </KeyboardAwareScroll>
        {bottomCard?.render && (
          <View style={[styles.card, { height: bottomCard.height }]}>{bottomCard.render()}</View>
        )}
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  body: { flex: 1 },
  content: { flexGrow: 1, flexDirection: 'column' },
  card: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    width: '100%',
    overflow: 'hidden',
    backgroundColor: palette.others.surface,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.23)',
  },
}));
