import { images } from '@/assets/images';
import { paymentsImages } from '@/assets/payments';
import { renewalImages } from '@/assets/renewal';
import {
  Analytics,
  CardClickedEvent,
  Cards,
  PaymentEntity,
  PaymentMethodEvent,
  PaymentMethods,
} from '@/core/analytics';
import { showSuccess } from '@/core/banner';
import { config } from '@/core/config';
import { Countries, FeatureAvailablity, PaymentMethodCodes } from '@/core/enums';
import { answerOf } from '@/core/failure';
import { readAmount } from '@/core/money';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { oldPaymentStore } from '@/payments/OldPaymentStore';
import { placeOrder } from '@/payments/orders/placeOrder';
import type { PaymentMethodOption } from '@/payments/orders/requests';
import { rememberPage } from '@/payments/rememberPage';
import { OrderType } from '@/payments/vocabulary';

import { cardsDelivery } from '../cardDelivery/CardsDelivery';
import { DeliveryStatus } from '../cardDelivery/delivery';
import { oldCardsDelivery } from '../cardDelivery/OldCardsDelivery';
import { canPayAmountWithPoints } from '../current/payRenewal';

const fawryOrder = (description: string, productSKU: string) => ({
  description,
  orderItems: [
    {
      productSKU,
      description,
      price: oldPaymentStore.bill.totalAmount,
      quantity: '1',
      weight: '1',
    },
  ],
});

const renewalOrder = (productSKU: string) =>
  fawryOrder(`تجديد ${new Date().getFullYear()}`, productSKU);

function setFawryOrder(orderType: OrderType): void {
  if (orderType === OrderType.RENEWAL) oldPaymentStore.orders.setFawryOrder(renewalOrder('200'));
  else if (orderType === OrderType.WIFI_PACKAGE) {
    oldPaymentStore.orders.setFawryOrder(
      fawryOrder(translate('WIFI_PAYMENT_FAWRY_DESCRIPTION'), '10'),
    );
  } else oldPaymentStore.orders.setFawryOrder(undefined);
}

const sign = () => oldPaymentStore.orders.getFawryMessageSignature('2', '1');

/** Tells the club how the card reaches the member. */
async function requestCard(code: PaymentMethodCodes): Promise<void> {
  const { status } = cardsDelivery.cardsDeliveryStatus;
  if (status === DeliveryStatus.PENDING) {
    await oldPaymentStore.createCardDeliveryTransaction(code);
  } else if (status === DeliveryStatus.BranchPickup) {
    await oldPaymentStore.createBranchCardPickupTransaction(code);
  }
}

const logMethod = (method: PaymentMethods) =>
  Analytics.logEventPaymentMethodSelected(new PaymentMethodEvent(method, PaymentEntity.RENEWALS));

async function onPressPayWithFawry(): Promise<void> {
  logMethod(PaymentMethods.FAWRY);
  const whileHere = rememberPage();
  await whileHere(sign());
  await whileHere(requestCard(PaymentMethodCodes.Fawry));
  navigationStore.openAnother('fawryPaymentScreen', { backTo: true });
}

async function onPressPayWithPaymob(): Promise<void> {
  logMethod(PaymentMethods.PAY_WITH_PAYMOB);
  const isStillHere = navigationStore.rememberPlace();
  await requestCard(PaymentMethodCodes.Paymob);
  if (isStillHere()) navigationStore.openAnother('payWithPaymob');
}

async function onPressPayWithPoints(): Promise<void> {
  logMethod(PaymentMethods.VELKORA_POINTS);
  const isStillHere = navigationStore.rememberPlace();
  const isCardSent = cardsDelivery.cardsDeliveryStatus.status === DeliveryStatus.PENDING;
  // A branch needs no word of this way to pay, unless a courier was ordered before.
  if (isCardSent || oldPaymentStore.isCourierOrdered) await requestCard(PaymentMethodCodes.Points);
  if (isStillHere()) navigationStore.navigateTo('pointsPayment');
}

async function onPressCashOnDelivery(): Promise<void> {
  const isStillHere = navigationStore.rememberPlace();
  await oldPaymentStore.methods.PayOnDelivery();
  if (isStillHere()) {
    navigationStore.navigateTo('requestSubmitted', {
      screenTitle: translate('PAYMENT_STATUS_CASH_ON_DELIVERY_SCREEN_TITLE_SUCCESS'),
      title: translate('PAYMENT_STATUS_CASH_ON_DELIVERY_TITLE_SUCCESS'),
      description: translate('PAYMENT_CASH_ON_DELIVERY_DESCRIPTION'),
      buttonText: translate('PAYMENT_STATUS_CASH_ON_DELIVERY_BUTTON'),
      onButtonPress: () => navigationStore.resetTo('main'),
      icon: images.requestSubmitted,
    });
  } else showSuccess(translate('PAYMENT_STATUS_CASH_ON_DELIVERY_TITLE_SUCCESS'));
  logMethod(PaymentMethods.CASH_ON_DELIVERY);
}

function setPaymentMethods(enableCashOnDelivery: boolean, isPayableWithPoints: boolean): void {
  const hasPaymob = config.PAYMOB_FEATURE === FeatureAvailablity.ENABLED;
  const option = (
    textKey: string,
    methodImage: PaymentMethodOption['methodImage'],
    handler: () => Promise<void>,
  ) => ({
    methodName: translate(textKey),
    methodImage,
    handler,
  });
  oldPaymentStore.orders.setPaymentMethods([
    option('PAYMENT_USING_CREDIT_CARD', renewalImages.creditCardSvg, onPressPayWithFawry),
    ...(hasPaymob
      ? [option('PAY_WITH_PAYMOB', renewalImages.creditCardSvg, onPressPayWithPaymob)]
      : []),
    ...(isPayableWithPoints
      ? [option('PAYMENT_METHODS_PAY_WITH_POINTS', renewalImages.velkoraSvg, onPressPayWithPoints)]
      : []),
    ...(enableCashOnDelivery
      ? [option('PAYMENT_CASH_ON_DELIVERY', paymentsImages.cashOnDelivery, onPressCashOnDelivery)]
      : []),
  ]);
}

export interface OldCheckout {
  orderType?: OrderType;
  wifiPackagesOptions?: unknown[];
  enableCashOnDelivery?: boolean;
}

/** Creates the order and its transaction, and leads on to the ways to pay. */
export async function onPressPayNow(
  { orderType = OrderType.RENEWAL, wifiPackagesOptions, enableCashOnDelivery = false }: OldCheckout,
  country: Countries | undefined,
  isCardSent: boolean,
): Promise<void> {
  const isStillHere = navigationStore.rememberPlace();
  // Nobody has the card sent for nothing because the fee is late.
  if (isCardSent) oldPaymentStore.bill.setFees(await rememberPage()(oldCardsDelivery.needFee()));
  await placeOrder({ orderType, wifiPackages: wifiPackagesOptions, isCardSent }).catch(showBill);
  if (country === Countries.KENYA && isStillHere()) {
    navigationStore.navigateTo('mPesaPaymentScreen');
  }
  if (country !== Countries.EGYPT) return;

  setFawryOrder(orderType);
  const amount = readAmount(oldPaymentStore.orders.transactionAmount);
  setPaymentMethods(enableCashOnDelivery, canPayAmountWithPoints(amount));
  Analytics.LogEventCardClicked(new CardClickedEvent(Cards.BILL_PAY_BUTTON));
  if (orderType === OrderType.WIFI_PACKAGE) {
    await sign();
    if (isStillHere()) navigationStore.openAnother('fawryPaymentScreen', { backTo: true });
  } else if (orderType === OrderType.RENEWAL && isStillHere()) {
    navigationStore.navigateTo('renewalPaymentOptionsScreen');
  }
}

/** The club may have refused because the bill has changed: the next press pays what is shown then. */
async function showBill(failure: unknown): Promise<never> {
  if (answerOf(failure)) await oldPaymentStore.getMemberRenewal();
  throw failure;
}

/** For a member whose payment at an outlet is still awaited. */
export async function payAnotherWay(): Promise<void> {
  const isStillHere = navigationStore.rememberPlace();
  await placeOrder().catch(showBill);
  oldPaymentStore.orders.setFawryOrder(renewalOrder('20'));
  // The provider takes only a signed bill.
  await sign();
  if (isStillHere()) navigationStore.openAnother('fawryPaymentScreen');
}
