import { useNavigation } from '@react-navigation/native';
import { useEffect, type ReactNode } from 'react';
import { View } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { createStyles } from '@/core/theme';
import { KeyboardAwareScroll } from '@/platform/KeyboardAwareScroll';

import { Form } from '../fields/Form';
import Header from './Header';

interface FormScreenProps {
  title?: string;
  /** In place of going back one screen. */
  onBack?(): void;
  /** For password managers: whose password the form sets. */
  username?: string;
  /** Sheets and dialogs over the form. */
  overlay?: ReactNode;
  /** While the keyboard is open, a tap on a button only closes it. */
  tapsCloseKeyboard?: boolean;
  children: ReactNode;
}

/** A form that scrolls and keeps above the keyboard. */
export function FormScreen({
  title,
  onBack,
  username,
  overlay,
  tapsCloseKeyboard = false,
  children,
}: FormScreenProps) {
  const styles = useStyles();
  const navigation = useNavigation();
  const asksFirst = !!onBack;
  // An iPhone's swipe from the edge would leave without asking.
  useEffect(() => navigation.setOptions({ gestureEnabled: !asksFirst }), [navigation, asksFirst]);

  return (
    <View style={styles.screen}>
      <Header
        title={title}
        hasActionButton={asksFirst || navigationStore.canGoBack}
        onPress={onBack}
      />
      <KeyboardAwareScroll
        keyboardShouldPersistTaps={tapsCloseKeyboard ? 'never' : 'handled'}
        extraHeight={24}
        style={styles.fill}
        contentContainerStyle={styles.content}
      >
        <View style={styles.form}>
          <Form username={username}>{children}</Form>
        </View>
      </KeyboardAwareScroll>
      {overlay}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  form: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 520,
    alignSelf: 'center',
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(2),
  },
}));
