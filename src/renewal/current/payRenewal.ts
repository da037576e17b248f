import { memberStore } from '@/account/member/MemberStore';
import { showError } from '@/core/banner';
import { config } from '@/core/config';
import { Countries, FeatureAvailablity, LoadingState } from '@/core/enums';
import { addUp } from '@/core/money';
import { loyalty } from '@/core/services';
import { SessionEnded } from '@/core/session';
import { translate } from '@/core/texts';
import { showPaymentError } from '@/payments/answers';
import type { CartItem } from '@/payments/cart/erpRequests';
import { paymentServiceERP } from '@/payments/cart/PaymentServiceStoreERP';
import { paymentStore } from '@/payments/NewPaymentStore';
import { openPaymentPage, type PaymentMethodERP, type PayingFeature } from '@/payments/pay';
import { rememberPage } from '@/payments/rememberPage';
import { TransactionSystemIdEnum } from '@/payments/vocabulary';

import { hasFee } from '../amounts';
import { cardsDelivery } from '../cardDelivery/CardsDelivery';
import { DeliveryStatus } from '../cardDelivery/delivery';

const transactionSystemId = TransactionSystemIdEnum.Renewals;

export const getRenewalSystemSystingKey = (country: Countries | undefined): PayingFeature =>
  country === Countries.KENYA ? 'KenyaRenewal' : 'Renewal';

export const canPayAmountWithPoints = (amount: number): boolean =>
  config.POINTS_PAYMENT_FEATURE === FeatureAvailablity.ENABLED &&
  !!loyalty.current?.canPayAmountWithPoints(amount);

/** Where the courier goes. Who has agreed to collect the card gets none, though an address comes later. */
const courierAddress = () =>
  cardsDelivery.cardsDeliveryStatus.status === DeliveryStatus.BranchPickup
    ? undefined
    : cardsDelivery.cardDeliveryAddress;

/** The bill, and the courier's fee where the card is sent. */
export function amountDue(): number {
  const { cardDeliveryAddress, cardsDeliveryFees: fee } = cardsDelivery;
  return addUp([paymentStore.bill.totalAmount, cardDeliveryAddress && hasFee(fee) ? fee : 0]);
}

/** The company that receives the money. */
function companyOf(country: Countries | undefined): number {
  if (country === Countries.KENYA) return 16;
  return memberStore.user?.membershipId?.startsWith('00400') ? 10 : 11;
}

/** The same line by line. */
function cartOf(compnyCodeId: number): CartItem[] {
  const line = { compnyCodeId, image: '', quantity: 1, sku: '', transactionSystemId } as const;
  const bill = paymentStore.bill.paymentRecords.map(record => ({
    ...line,
    amount: record.amount,
    description: record.title,
    systemItemId: `${record.documentCode}_${record.documentSubCategoryCode}`,
  }));
  if (!courierAddress()) return bill;
  return [
    ...bill,
    {
      ...line,
      amount: cardsDelivery.cardsDeliveryFees ?? 0,
      description: `Cards delivery package for membership ${memberStore.user?.membershipId}`,
      systemItemId: `SHIPING_${memberStore.membership_id}`,
    },
  ];
}

function mobileOf(country: Countries | undefined): string | undefined {
  if (country === Countries.KENYA) return paymentStore.kenyaPaymentInfo.phone;
  return country === Countries.EGYPT ? memberStore.user?.phoneNumber : '';
}

/** Tells the ERP what is paid, has the card sent if it is to be, and opens the payment page. */
export async function selectPaymentMethod(
  paymentMethod: PaymentMethodERP,
  country: Countries | undefined,
): Promise<void> {
  const { totalAmount: total } = paymentStore.bill;
  const address = courierAddress();
  // A paid renewal has no total until the club's systems have heard of the payment.
  if (!total) {
    showPaymentError();
    return;
  }
  if (address && country === Countries.EGYPT && !hasFee(cardsDelivery.cardsDeliveryFees)) {
    showError(translate('FAILED_TO_GET_DELIVERY_FEES'));
    return;
  }
  const whileHere = rememberPage();
  const owner = memberStore.membership_id;
  const company = companyOf(country);
  const cartItems = cartOf(company);

  if (!address) {
    await whileHere(memberStore.whileSignedIn(paymentServiceERP.resetPaymentCart()));
  }
  await whileHere(
    paymentServiceERP.initiatePayment({
      paymentMethod,
      transactionOwnerID: owner,
      transactionSystem: transactionSystemId,
      cartItems,
      description: 'Renewals',
    }),
  );
  const requestNumber = String(paymentServiceERP.requestNumber);
  if (address) {
    // Its number tells the courier's order for this cart from those for carts that were never paid.
    await whileHere(
      cardsDelivery.createCardsDeliveryRequest(requestNumber).catch(failure => {
        if (!(failure instanceof SessionEnded)) showPaymentError();
        throw failure;
      }),
    );
    cardsDelivery.updateCardDeliveryStatus(DeliveryStatus.PENDING);
  }
  const payment = paymentServiceERP.createPayment({
    // Without the courier's fee, which is a line of the cart.
    amount: { currency: 'EGP', paymentMethod, total },
    company,
    customer: {
      name: memberStore.user?.firstName,
      customerProfileId: owner,
      email: memberStore.user?.email,
      mobile: mobileOf(country),
    },
    paymentMethod: 'CARD',
    paymentStatus: 1,
    returnUrl: '',
    transaction: {
      description: 'Renewals',
      expiry: '',
      imageUrl: '',
      installmentNo: requestNumber,
      link: '',
      paidForID: paymentServiceERP.refrenceNumber,
      transactionID: `Renewal_${requestNumber}`,
      transactionOwnerID: owner,
    },
    message: '',
    eReceiptDto: {},
  });
  await whileHere(payment);
  if (paymentServiceERP.createPaymentState !== LoadingState.SUCCESS) return;
  openPaymentPage(paymentServiceERP.paymentIframeURL, { paymentMethod, fromRenewal: true });
}
