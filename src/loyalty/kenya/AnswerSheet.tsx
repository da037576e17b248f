import { Pressable, View } from 'react-native';

import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { Modal } from '@/ui/sheets/Modal';

interface AnswerSheetProps {
  /** The key of the answer that is about to be sent. */
  label: string;
  /** What is on its way can't be cancelled any more. */
  isSending: boolean;
  onConfirm(): Promise<void>;
  onClose(): void;
}

/** Asks once more before an answer goes out, since it can't be taken back. */
export function AnswerSheet({ label, isSending, onConfirm, onClose }: AnswerSheetProps) {
  const styles = useStyles();
  const closeText = translate(isSending ? 'CLOSE' : 'CANCEL');
  return (
    <Modal transparent animationType="slide" onRequestClose={onClose}>
      <Pressable accessibilityLabel={closeText} style={styles.backdrop} onPress={onClose} />
      <View style={styles.panel}>
        <Typography textAlign="center" style={styles.message}>
          {translate('APPROVED_CONFIRMATION_MESSAGE')}
        </Typography>
        <View style={styles.buttons}>
          <Button style={styles.button} onPress={onConfirm}>
            {translate(label)}
          </Button>
          <Button variant="outlined" style={styles.button} onPress={onClose}>
            {closeText}
          </Button>
        </View>
      </View>
    </Modal>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  backdrop: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  panel: {
    gap: spacing(4),
    padding: spacing(3),
    paddingBottom: spacing(5),
    backgroundColor: palette.others.surface,
  },
  message: { fontWeight: '700' },
  buttons: { flexDirection: 'row', gap: spacing(2) },
  button: { flex: 1, minWidth: 0 },
}));
