import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { saysDone } from '@/core/failure';
import { navigationStore } from '@/core/navigation';
import { loyalty, renewalPaid } from '@/core/services';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import type { MethodPayments } from '@/payments/orders/MethodPayments';
import { useWayHome } from '@/payments/useWayHome';
import CodeConfirmationField from '@/ui/fields/CodeConfirmationField';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

/** The code from the text message, with which the member pays the renewal in points. */
export const PointsCodeScreen = observer(function PointsCodeScreen({
  store,
}: {
  store: MethodPayments;
}) {
  const styles = useStyles();
  // Another bill may be looked at while the code is on its way.
  const [{ points, transactionId }] = useState(() => ({
    points: store.numberOfPointsForPayment ?? 0,
    transactionId: store.orders.transactionId,
  }));
  const goHome = useWayHome();
  // Each failure has been told by the store; the member can ask for another code.
  const sendCode = () => void store.sendPointsVerificationCode().catch(() => {});

  useEffect(() => {
    // Without points there is nothing to confirm.
    if (points) store.sendPointsVerificationCode().catch(() => {});
  }, [store, points]);

  const pay = async (code: string) => {
    if (store.isSendingPointsPayment) return;
    const isStillHere = navigationStore.rememberPlace();
    try {
      await store.payWithPoints(points, code, transactionId);
    } catch (failure) {
      // The member may correct the code; nothing is left to pay where somebody else was faster.
      if (!saysDone(failure)) return;
    }
    void loyalty.current?.getVelkoraUserData();
    goHome();
    if (!isStillHere()) void renewalPaid.emit();
  };

  return (
    <ScreenContainerWithHeader
      headerRender={<Header title={translate('TOP_PANEL_RENEW_SUBSCRIPTION')} />}
      containerStyles={styles.content}
    >
      <Typography variant="subtitle2">
        {translate('RENEWAL_CODE_VERIFICATION_SCREEN_HEADER')}
      </Typography>
      <CodeConfirmationField
        resendHandler={sendCode}
        verificationHandler={pay}
        isVerifying={store.isSendingPointsPayment}
        style={styles.field}
      />
    </ScreenContainerWithHeader>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  content: { gap: spacing(3), paddingVertical: spacing(3) },
  field: { flex: 0, minHeight: 300 },
}));
