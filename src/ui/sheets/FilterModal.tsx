import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { images } from '@/assets/images';
import { createStyles, MODES, useTheme } from '@/core/theme';

import Header from '../pages/Header';
import { Modal } from './Modal';

interface FilterModalProps {
  title?: string;
  visible?: boolean;
  onClose(): void;
  /** What the phone's back key does, if not the same. */
  onBack?(): void;
  /** The choices. */
  children: ReactNode;
  /** Stay at the foot. */
  buttons: ReactNode;
}

/** Asks over the whole screen what a list shall show. */
export function FilterModal({
  title,
  visible,
  onClose,
  onBack = onClose,
  children,
  buttons,
}: FilterModalProps) {
  const styles = useStyles();
  const { mode } = useTheme();
  return (
    <Modal animationType="slide" visible={visible} onRequestClose={onBack}>
      <SafeAreaView style={styles.screen}>
        <Header
          title={title}
          image={mode === MODES.LIGHT ? images.closeBlackButton : images.closeWhiteButton}
          onPress={onClose}
        />
        <View style={styles.page}>
          <View style={styles.choices}>{children}</View>
          {buttons}
        </View>
      </SafeAreaView>
    </Modal>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  page: { flex: 1, gap: spacing(2), padding: spacing(2), paddingBottom: spacing(4) },
  choices: { flex: 1, gap: spacing(2) },
}));
