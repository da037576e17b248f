import { useState } from 'react';

import { translate } from '@/core/texts';
import { Button, Heading } from '@/core/theme';
import { paymentStore } from '@/payments/stores/NewPaymentStore';
import Header from '@/ui/Header';
import { Notice } from '@/ui/Notice';
import { ScreenContainerWithHeader } from '@/ui/ScreenContainerWithHeader';

import { PointsCodeScreen } from '../components/PointsCodeScreen';

/** Only links and the club's tiles open it, so the member has asked for no code yet. */
export default function RenewalPointsSmsVerification() {
  const [isConfirmed, setIsConfirmed] = useState(false);
  if (isConfirmed) return <PointsCodeScreen store={paymentStore} />;
  return (
    <ScreenContainerWithHeader
      noPadding
      headerRender={<Header title={translate('TOP_PANEL_RENEW_SUBSCRIPTION')} />}
    >
      <Notice>
        <Heading>{translate('PAY_WITH_POINT_TITLE')}</Heading>
        <Button size="block" onPress={() => setIsConfirmed(true)}>
          {translate('PAY_WITH_POINTS_CONFIRM_BUTTON')}
        </Button>
      </Notice>
    </ScreenContainerWithHeader>
  );
}
