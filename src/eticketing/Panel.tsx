import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import { Modal } from '@/ui/sheets/Modal';

interface PanelProps {
  isVisible: boolean;
  /** A press beside the panel, or the back key. */
  onClose(): void;
  children: ReactNode;
}

/** A card at the foot of the screen, over whatever is there. */
export function Panel({ isVisible, onClose, children }: PanelProps) {
  const styles = useStyles();
  return (
    <Modal transparent animationType="slide" visible={isVisible} onRequestClose={onClose}>
      <View style={styles.page}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={translate('CLOSE')}
          style={styles.outside}
          onPress={onClose}
        />
        <View style={styles.handle} />
        <View style={styles.card}>{children}</View>
      </View>
    </Modal>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  page: { flex: 1, justifyContent: 'flex-end', backgroundColor: palette.others.overlay },
  outside: { flex: 1 },
  handle: {
    alignSelf: 'center',
    width: '30%',
    height: 5,
    marginBottom: spacing(1),
    borderRadius: 3,
    backgroundColor: '#fff',
  },
  card: {
    alignItems: 'center',
    gap: spacing(2),
    padding: spacing(3),
    paddingBottom: spacing(5),
    borderTopStartRadius: spacing(3),
    borderTopEndRadius: spacing(3),
    backgroundColor: palette.others.surface,
  },
}));
