import { TouchableOpacity, View, type TextStyle } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, StyleConstants, TextStyles, Typography } from '@/core/theme';

import { Modal } from './Modal';

interface CancelModalProps {
  modalVisible: boolean;
  /** Hides the dialog: the screen clears its flag here. */
  onClose(): void;
  onConfirm?(): void;
  /** Where confirming leads when there is no `onConfirm`; without both, one screen back. */
  navigationTarget?: string;
  mainMsg?: string;
  confirmButtonText?: string;
  mainMsgStyles?: TextStyle;
}

/** Asks before the person leaves a road and loses what was entered. */
export default function CancelModal({
  modalVisible,
  onClose,
  onConfirm,
  navigationTarget,
  mainMsg = translate('DO_YOU_WANT_TO_BACK'),
  confirmButtonText = translate('LEAVE'),
  mainMsgStyles,
}: CancelModalProps) {
  const styles = useStyles();

  const confirm = () => {
    onClose();
    if (onConfirm) onConfirm();
    else if (navigationTarget) navigationStore.resetHistory([{ routeName: navigationTarget }], 0);
    else navigationStore.back();
  };

  return (
    <Modal transparent animationType="slide" visible={modalVisible} onRequestClose={onClose}>
      <View style={styles.backdrop}>
        <View style={styles.box}>
          <Typography accessibilityRole="header" style={[styles.question, mainMsgStyles]}>
            {mainMsg}
          </Typography>
          <Typography style={styles.note}>{translate('ERASE_CONTENT')}</Typography>
          <View style={styles.buttons}>
            <TouchableOpacity
              accessibilityRole="button"
              style={[styles.button, styles.confirm]}
              onPress={confirm}
            >
              <Typography variant="textSemiBold" textAlign="center" style={styles.confirmText}>
                {confirmButtonText}
              </Typography>
            </TouchableOpacity>
            <TouchableOpacity
              accessibilityRole="button"
              style={[styles.button, styles.stay]}
              onPress={onClose}
            >
              <Typography variant="textSemiBold" textAlign="center" style={styles.stayText}>
                {translate('STAY')}
              </Typography>
            </TouchableOpacity>
          </View>
        </View>
      </View>
    </Modal>
  );
}

// The dialog looks the same in every theme.
const useStyles = createStyles(({ spacing }) => ({
  backdrop: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 43,
    paddingBottom: 15,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  box: {
    width: '100%',
    maxWidth: 420,
    alignSelf: 'center',
    padding: spacing(2.5),
    borderRadius: spacing(2),
    backgroundColor: StyleConstants.white,
    elevation: 5,
  },
  question: { ...TextStyles.h1Style, lineHeight: 32, color: StyleConstants.black },
  note: {
    ...TextStyles.pStyle,
    marginTop: 8,
    fontSize: 16,
    lineHeight: 22,
    color: 'rgba(0, 0, 0, 0.54)',
  },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: spacing(3) },
  button: { minHeight: 44, justifyContent: 'center', borderRadius: 22 },
  confirm: { width: 150, flexShrink: 1, backgroundColor: StyleConstants.darkBlack },
  confirmText: { color: StyleConstants.primary },
  stay: { width: 75 },
  stayText: { color: StyleConstants.black },
}));
