import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { Modal } from '@/ui/Modal';

interface AnswerSheetProps {
  /** The key of the answer that is about to be sent. */
  label: string;
  onConfirm(): Promise<void>;
  onClose(): void;
}

/** Asks once more before an answer goes out, since it can't be taken back. */
export function AnswerSheet({ label, onConfirm, onClose }: AnswerSheetProps) {
  const styles = useStyles();
  const [isSending, setIsSending] = useState(false);

  const confirm = () => {
    setIsSending(true);
    return onConfirm();
  };
  // What is on its way can't be called back.
  const close = () => {
    if (!isSending) onClose();
  };
  return (
    <Modal transparent animationType="slide" onRequestClose={close}>
      <Pressable accessibilityLabel={translate('CANCEL')} style={styles.backdrop} onPress={close} />
      <View style={styles.panel}>
        <Typography textAlign="center" style={styles.message}>
          {translate('APPROVED_CONFIRMATION_MESSAGE')}
        </Typography>
        <View style={styles.buttons}>
          <Button style={styles.button} onPress={confirm}>
            {translate(label)}
          </Button>
          <Button variant="outlined" disabled={isSending} style={styles.button} onPress={onClose}>
            {translate('CANCEL')}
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
