import { useState } from 'react';
import { View } from 'react-native';

import { useRouteParams } from '@/core/hooks';
import { translate } from '@/core/texts';
import { Button, createStyles, height, width } from '@/core/theme';
import ErrorView from '@/ui/pages/ErrorView';

import { PaymentFrame } from '../PaymentFrame';
import { PaymentPage } from '../PaymentPage';
import { readPaymentResult } from '../result/readPaymentResult';
import { showEnd, showOutlet } from '../result/showEnd';
import { useNewAddresses } from '../useNewAddresses';

/** A payment page that its opener has the address of, and whose outcome the opener hears. */
export default function FawryPayment() {
  const styles = useStyles();
  const {
    paymentURL,
    successMsg,
    successButtonText,
    errorButtonText,
    headerTitle,
    headerStyle,
    backColor,
    navigationHandlerCB,
    successCB,
    errorCB,
  } = useRouteParams('FawryPayment');
  const [error, setError] = useState('');

  const succeed =
    successCB ??
    (() =>
      showEnd({
        buttonText: successButtonText,
        confirmationTitle: successMsg,
        confirmationDescription: '',
        onPress: navigationHandlerCB,
      }));

  const follow = useNewAddresses(address => {
    const { outcome, isForOutlet, outletNumber, reason } = readPaymentResult(address, 'prime');
    if (isForOutlet && outletNumber && !outcome) showOutlet(outletNumber);
    else if (isForOutlet) navigationHandlerCB();
    else if (outcome === 'paid') succeed();
    else if (outcome === 'refused') (errorCB ?? setError)(reason || translate('PAYMENT_FAILED'));
    return isForOutlet || outcome === 'paid';
  });

  return (
    <PaymentFrame title={headerTitle} headerStyle={headerStyle} backColor={backColor}>
      {error ? (
        <View style={styles.error}>
          <ErrorView errorMessage={error} imageContainerStyle={styles.picture} />
          <Button size="block" onPress={navigationHandlerCB}>
            {errorButtonText}
          </Button>
        </View>
      ) : (
        <PaymentPage address={paymentURL} title={headerTitle} onNavigate={follow} />
      )}
    </PaymentFrame>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  error: { flex: 1, justifyContent: 'center', gap: spacing(4), padding: spacing(3) },
  picture: { width: width(250), height: height(250) },
}));
