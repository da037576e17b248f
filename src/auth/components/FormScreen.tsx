import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, View } from 'react-native';

import { createStyles } from '@/core/theme';
import { Form } from '@/ui/Form';
import Header from '@/ui/Header';

interface FormScreenProps {
  title?: string;
  /** In place of going back one screen. */
  onBack?(): void;
  /** For password managers: whose password the form sets. */
  username?: string;
  /** Sheets and dialogs over the form. */
  overlay?: ReactNode;
  children: ReactNode;
}

/** A form that scrolls and keeps above the keyboard. */
export function FormScreen({ title, onBack, username, overlay, children }: FormScreenProps) {
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      <Header title={title} onPress={onBack} />
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          <View style={styles.form}>
            <Form username={username}>{children}</Form>
          </View>
        </ScrollView>
      </KeyboardAvoidingView>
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
    paddingTop: spacing(2),
  },
}));
