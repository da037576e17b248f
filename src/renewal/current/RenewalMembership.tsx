import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { Countries } from '@/core/enums';
import { useCountry } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { paymentStore } from '@/payments/NewPaymentStore';
import { OrderType, RenewalStatus } from '@/payments/vocabulary';

import { RenewalCard } from '../RenewalCard';

interface RenewalMembershipProps {
  renewalStatus: RenewalStatus;
  isHasRenewal: boolean;
  onRetry(): unknown;
}

/** Whether the membership is due for another year, and the way to renew it. */
export const RenewalMembership = observer(function RenewalMembership({
  renewalStatus,
  isHasRenewal,
  onRetry,
}: RenewalMembershipProps) {
  const styles = useStyles();
  const { country } = useCountry();
  const { totalAmount } = paymentStore.bill;
  const { userStatusMessage } = paymentStore;
  const currency = translate(country === Countries.KENYA ? 'GENERAL_SHELN' : 'EGP');

  if (userStatusMessage) {
    return (
      <View style={styles.notice}>
        <Typography textAlign="center">{userStatusMessage}</Typography>
      </View>
    );
  }
  if (renewalStatus === RenewalStatus.ERROR) {
    return (
      <RenewalCard
        currency={currency}
        message={translate('RENEWAL_SCREEN_ERROR')}
        action={{ label: translate('RETRY'), onPress: onRetry }}
      />
    );
  }
  const card = { amount: totalAmount, currency };
  if (renewalStatus === RenewalStatus.PROCESSING) {
    return <RenewalCard {...card} message={translate('RENEWAL_SCREEN_PROCESSING')} />;
  }
  if (!isHasRenewal) {
    return <RenewalCard {...card} message={translate('RENEWAL_SCREEN_NO_RENEWALS')} />;
  }
  return (
    <RenewalCard
      {...card}
      message={translate('SUCCESS_RETRIEVE_RENEWAL_AMOUNT_MSG')}
      action={{
        label: translate('RENEWAL_BUTTON_TEXT'),
        disabled: !totalAmount,
        onPress: () =>
          navigationStore.navigateTo('newPaymentCheckoutScreen', { orderType: OrderType.RENEWAL }),
      }}
    />
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  notice: {
    padding: spacing(3),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
}));
