import { observer } from 'mobx-react-lite';

import { memberStore } from '@/account/member/MemberStore';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { oldPaymentStore } from '@/payments/OldPaymentStore';
import { OrderType, RenewalStatus } from '@/payments/vocabulary';

import { RenewalCard } from '../RenewalCard';
import { payAnotherWay } from './oldRenewal';

interface OldRenewalMembershipProps {
  renewalStatus: RenewalStatus | undefined;
  isHasRenewal: boolean;
}

interface Row {
  message: string;
  action?: [label: string, onPress: () => unknown];
}

const ROWS: Partial<Record<RenewalStatus | 'true' | 'false', Row>> = {
  [RenewalStatus.ERROR]: {
    message: 'RENEWAL_SCREEN_ERROR',
    action: ['RETRY', () => oldPaymentStore.getMemberRenewal().catch(() => {})],
  },
  [RenewalStatus.UNAVAILABLE]: { message: 'RENEWAL_SCREEN_UNAVAILABLE' },
  [RenewalStatus.PROCESSING]: { message: 'RENEWAL_SCREEN_PROCESSING' },
  [RenewalStatus.PENDING]: {
    message: 'RENEWAL_SCREEN_PENDING',
    action: ['CHANGE_PAYMENT_METHOD', payAnotherWay],
  },
  true: {
    message: 'SUCCESS_RETRIEVE_RENEWAL_AMOUNT_MSG',
    action: [
      'RENEWAL_BUTTON_TEXT',
      () => navigationStore.navigateTo('paymentCheckoutScreen', { orderType: OrderType.RENEWAL }),
    ],
  },
  false: { message: 'RENEWAL_SCREEN_NO_RENEWALS' },
};

/** How the renewal stands on its previous road, and the step that comes next. */
export const OldRenewalMembership = observer(function OldRenewalMembership({
  renewalStatus,
  isHasRenewal,
}: OldRenewalMembershipProps) {
  const currency = translate('EGP');
  if (!memberStore.membership_id) {
    return <RenewalCard currency={currency} message={translate('USER_STATUS_NOT_LOGGED_IN')} />;
  }
  const row = (renewalStatus && ROWS[renewalStatus]) ?? ROWS[`${isHasRenewal}`]!;
  return (
    <RenewalCard
      amount={oldPaymentStore.bill.totalAmount}
      currency={currency}
      message={translate(row.message)}
      action={row.action && { label: translate(row.action[0]), onPress: row.action[1] }}
    />
  );
});
