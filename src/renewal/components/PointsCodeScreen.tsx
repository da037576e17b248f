import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { navigationStore } from '@/core/navigation';
import { loyalty } from '@/core/services';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import { Button, createStyles, Heading, Typography } from '@/core/theme';
import CodeConfirmationField from '@/ui/CodeConfirmationField';
import Header from '@/ui/Header';
import { Notice } from '@/ui/Notice';
import { ScreenContainerWithHeader } from '@/ui/ScreenContainerWithHeader';

/** What both payment stores do for a payment with points. */
interface PointsPayments {
  numberOfPointsForPayment: number | undefined;
  isSendingPointsPayment: boolean;
  sendPointsVerificationCode(): Promise<unknown>;
  payWithPoints(points: number, code: string): Promise<unknown>;
}

interface PointsCodeScreenProps {
  store: PointsPayments;
  /** Whoever comes by a link or a tile has asked for no code yet. */
  asksFirst: boolean;
}

/** The code from the text message, with which the member pays the renewal in points. */
export function PointsCodeScreen({ store, asksFirst }: PointsCodeScreenProps) {
  const [isWanted, setIsWanted] = useState(!asksFirst);
  if (isWanted) return <CodeEntry store={store} />;
  return (
    <ScreenContainerWithHeader
      noPadding
      headerRender={<Header title={translate('TOP_PANEL_RENEW_SUBSCRIPTION')} />}
    >
      <Notice>
        <Heading>{translate('PAY_WITH_POINT_TITLE')}</Heading>
        <Button size="block" onPress={() => setIsWanted(true)}>
          {translate('PAY_WITH_POINTS_CONFIRM_BUTTON')}
        </Button>
      </Notice>
    </ScreenContainerWithHeader>
  );
}

const CodeEntry = observer(function CodeEntry({ store }: Pick<PointsCodeScreenProps, 'store'>) {
  const styles = useStyles();
  // Each failure has been told by the store; the member can ask for another code.
  const sendCode = () => void store.sendPointsVerificationCode().catch(() => {});

  useEffect(() => {
    store.sendPointsVerificationCode().catch(() => {});
  }, [store]);

  const pay = async (code: string) => {
    const isStillHere = navigationStore.rememberPlace();
    try {
      await store.payWithPoints(store.numberOfPointsForPayment ?? 0, code);
    } catch {
      return;
    }
    void loyalty.current?.getVelkoraUserData();
    if (isStillHere()) navigationStore.resetToTab(TABS.CLUBS);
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
        verificationHandler={code => void pay(code)}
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
