import type { MemberProfile } from '@/account/member/member';
import { config } from '@/core/config';
import { readAmount } from '@/core/money';
import { phoneLibrary } from '@/ui/fields/phoneLibrary';

import type { Orders } from '../orders/Orders';
import { OrderType } from '../vocabulary';

const EGYPT = '20';

/** Egyptian numbers go to the provider as they are written there, all others as the club knows them. */
function mobileOf(number = ''): string {
  const parsed = phoneLibrary().parsePhoneNumberFromString(number);
  const isEgyptian = parsed?.isValid() && parsed.countryCallingCode === EGYPT;
  return parsed && isEgyptian ? parsed.formatNational().replace(/\s/g, '') : number;
}

/** Whose account receives the money. */
function merchantCode(orderType: OrderType | undefined, membershipId = ''): string | undefined {
  if (orderType === OrderType.WIFI_PACKAGE) return config.FAWRY_WIFI_PACKAGES_MERCHANT_CODE;
  if (orderType !== OrderType.RENEWAL) return undefined;
  return membershipId.startsWith('00400')
    ? config.FAWRY_MERCHANT_CODE_FOR_00400_USERS
    : config.FAWRY_MERCHANT_CODE_FOR_00100_USERS;
}

type Order = Pick<Orders, 'orderType' | 'transactionId' | 'transactionAmount' | 'signature'>;

/** What the card provider's plug-in is to charge. */
export const createChargeRequest = (member: MemberProfile, order: Order) => ({
  merchantCode: merchantCode(order.orderType, member.membershipId),
  merchantRefNum: `${order.transactionId}_${member.userId}`,
  customerName: member.firstName,
  customerMobile: mobileOf(member.phoneNumber),
  customerEmail: member.email,
  paymentExpiry: '',
  description: `تجديد ${new Date().getFullYear()}`,
  customerProfileId: member.membershipId?.split('_')[0],
  chargeItems: [
    {
      itemId: config.FAWRY_MARIVEL_PRODUCT_ID,
      price: readAmount(order.transactionAmount),
      quantity: 1,
    },
  ],
  paymentMethod: '',
  returnUrl: config.FAWRY_CHECKOUT_RETURN_URL,
  signature: order.signature,
});
