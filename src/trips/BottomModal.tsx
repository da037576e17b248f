import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { allowedMethods } from '@/payments/pay';
import { Modal } from '@/ui/sheets/Modal';

interface BottomModalProps {
  modalVisible: boolean;
  closeModal?(): void;
  /** The chooser doesn't hide itself. */
  selectedPaymentMethod?(methodId: number): void;
  /** Whose payment methods are offered. */
  systemType: 'Travel' | 'Camps';
  /** In place of the payment methods. */
  content?: ReactNode;
}

/** A sheet at the foot of the screen, in which the member chooses how to pay if nothing else. */
export function BottomModal({ modalVisible, closeModal, content, ...chooser }: BottomModalProps) {
  const styles = useStyles();
  return (
    <Modal transparent animationType="slide" visible={modalVisible} onRequestClose={closeModal}>
      <View style={styles.page}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={translate('CLOSE')}
          style={styles.outside}
          onPress={closeModal}
        />
        <View style={styles.sheet}>
          <View style={styles.handle} />
          {content ?? <PaymentMethods {...chooser} />}
        </View>
      </View>
    </Modal>
  );
}

const PaymentMethods = observer(function PaymentMethods({
  systemType,
  selectedPaymentMethod = () => {},
}: Pick<BottomModalProps, 'systemType' | 'selectedPaymentMethod'>) {
  const styles = useStyles();
  return (
    <>
      <Typography accessibilityRole="header" textAlign="center" style={styles.title}>
        {translate('SELECT_PAYMENT_METHOD')}
      </Typography>
      {allowedMethods(systemType, selectedPaymentMethod).map(
        ({ methodId, methodName, handler }) => (
          <Button key={methodId} variant="outlined" size="block" onPress={() => handler(methodId)}>
            {`${translate('PAY_WITH')} ${translate(methodName)}`}
          </Button>
        ),
      )}
    </>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  page: { flex: 1, justifyContent: 'flex-end' },
  outside: { flex: 1 },
  sheet: {
    gap: spacing(2),
    padding: spacing(3),
    paddingTop: spacing(1.5),
    paddingBottom: spacing(5),
    borderTopStartRadius: spacing(3),
    borderTopEndRadius: spacing(3),
    backgroundColor: palette.others.surface,
    boxShadow: '0 -4px 24px rgba(0, 0, 0, 0.35)',
  },
  handle: {
    width: 80,
    height: 5,
    alignSelf: 'center',
    borderRadius: 3,
    backgroundColor: palette.others.surfaceBold,
  },
  title: { marginBottom: spacing(1), fontWeight: '700' },
}));
