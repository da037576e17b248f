import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { Image, View } from 'react-native';

import { isSameId } from '@/core/ids';
import { translate } from '@/core/texts';
import { Button, createStyles, Heading } from '@/core/theme';
import { openLink } from '@/platform/openLink';
import ComponentWithLoading from '@/ui/pages/ComponentWithLoading';
import { SlidingSheet, type Sheet } from '@/ui/sheets/SlidingSheet';

import { paymentStore } from '../NewPaymentStore';
import { TransactionSystemIdEnum } from '../vocabulary';
import type { MemberPayment } from './PaymentHistory';

const HEIGHT = 400;

interface ReceiptSheetProps {
  /** Whose receipt is wanted; the sheet is open as long as there is one. */
  payment: MemberPayment | undefined;
  onClose(): void;
}

/** The electronic receipt of a payment, as a code and as a page. */
export function ReceiptSheet({ payment, onClose }: ReceiptSheetProps) {
  const sheet = useRef<Sheet>(null);

  useEffect(() => {
    if (!payment) return;
    sheet.current?.snapTo(0);
    const { transactionRequestId, transactionSystemId, etaDocumentUUID } = payment;
    // Only those of renewals lie at the tax office.
    const isRenewal = isSameId(transactionSystemId, TransactionSystemIdEnum.Renewals);
    void paymentStore.history.getPaymentQR(
      {
        TransactionRequestId: transactionRequestId,
        ...(isRenewal && etaDocumentUUID && { etaDocumentUUID }),
      },
      hasReceipt => {
        if (!hasReceipt) sheet.current?.snapTo(1);
      },
    );
  }, [payment]);

  return (
    <SlidingSheet
      ref={sheet}
      snapPoints={[HEIGHT, 0]}
      onOverlayPress={close => close()}
      onCloseEnd={() => {
        paymentStore.history.resetPaymentQr();
        onClose();
      }}
      renderContent={() => <Receipt />}
    />
  );
}

const Receipt = observer(function Receipt() {
  const styles = useStyles();
  const { paymentQrCode: receipt } = paymentStore.history;
  return (
    <View style={styles.content}>
      <View style={styles.handle} />
      <Heading>{translate('PAYMENTS_RECEIPT_POPUP_TITLE')}</Heading>
      <View style={styles.panel}>
        <ComponentWithLoading isLoading={!receipt?.qrCodeImageBase64}>
          <Image
            accessibilityLabel={translate('PAYMENTS_RECEIPT_POPUP_TITLE')}
            source={{ uri: `data:image/png;base64,${receipt?.qrCodeImageBase64}` }}
            style={styles.code}
          />
        </ComponentWithLoading>
      </View>
      <Button
        size="block"
        disabled={!receipt}
        style={styles.button}
        onPress={() => receipt && openLink(receipt.qrCode)}
      >
        {translate('PAYMENTS_SCAN_RECEIPT')}
      </Button>
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  content: {
    height: HEIGHT,
    alignItems: 'center',
    gap: spacing(2),
    padding: spacing(2),
    backgroundColor: palette.others.surface,
  },
  handle: { width: '30%', height: 5, borderRadius: 3, backgroundColor: palette.others.outline },
  // Codes are read best on white.
  panel: {
    width: 216,
    height: 216,
    overflow: 'hidden',
    borderRadius: spacing(2),
    backgroundColor: '#fff',
  },
  code: { width: 184, height: 184, margin: 16 },
  button: { height: 55, borderRadius: 30 },
}));
