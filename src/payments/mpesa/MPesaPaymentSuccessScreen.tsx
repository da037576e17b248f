import { useEffect } from 'react';
import { Image } from 'react-native';

import { paymentsImages } from '@/assets/payments';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { Notice } from '@/ui/pages/Notice';

import { PaymentFrame } from '../PaymentFrame';
import { lookLater } from '../result/usePaymentResult';

/** The request is on the member's phone. */
export default function MPesaPaymentSuccessScreen() {
  const styles = useStyles();
  useEffect(lookLater, []);
  return (
    <PaymentFrame title={translate('TOP_PANEL_RENEW_SUBSCRIPTION')}>
      <Notice>
        <Image
          source={paymentsImages.RenewalPaymentScreen.mPesaSuccessPayment}
          resizeMode="contain"
          style={styles.picture}
        />
        <Typography variant="subtitle1" textAlign="center">
          {translate('MPESA_PAYMENT_SUCCESS_MAIN_TEXT')}
        </Typography>
        <Typography variant="subtitle1" color="onSurfaceMediumEmphasis" textAlign="center">
          {translate('MPESA_PAYMENT_SUCCESS_SUB_TEXT')}
        </Typography>
        <Button style={styles.button} onPress={() => navigationStore.navigateTo('main')}>
          {translate('MPESA_PAYMENT_SUCCESS_BUTTON')}
        </Button>
      </Notice>
    </PaymentFrame>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  picture: { width: spacing(20), height: spacing(20) },
  button: { width: spacing(40), maxWidth: '100%', marginTop: spacing(2) },
}));
