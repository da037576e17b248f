import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { LoadingState } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import type { Id } from '@/core/ids';
import { addUp, readAmount, type Amount } from '@/core/money';
import { navigationStore } from '@/core/navigation';

import { refusal, showPaymentFailure } from '../answers';
import { paymentsEndpoints } from '../endpoints';
import { step } from '../step';
import { FawryVersion, type OrderType } from '../vocabulary';
import type { Bill } from './Bill';
import type { FawryOrder, OrderRequest, PaymentMethodOption, TransactionRequest } from './requests';

const { tavrosaAxios } = Connections;

/** Nothing can be paid without it. */
function needId(id: Id | undefined): Id {
  if (!id) throw refusal(undefined);
  return id;
}

/**
 * The order and the transaction with which the main API takes a payment: those that were created last. A page
 * that pays later keeps its own, since another one may have ordered something meanwhile.
 */
export class Orders {
  orderId: Id | undefined = undefined;
  orderType: OrderType | undefined = undefined;
  isLoadingCreateOrder = false;
  transactionId: Id | undefined = undefined;
  /** The bill is read anew while the transaction is paid, and may be lost then. */
  transactionAmount: Amount = 0;
  isLoadingCreateTransaction = false;
  /** With which the club signs the transaction for the card provider. */
  signature = '';
  loadingGetFawryMessageSignature = LoadingState.IDLE;
  fawryOrder: FawryOrder | undefined = undefined;
  /** The ways to pay that the checkout offers for the order. */
  paymentMethods: PaymentMethodOption[] = [];

  constructor(readonly bill: Pick<Bill, 'totalAmount' | 'deliveryFees' | 'setFees'>) {
    makeAutoObservable(this);
    forgetAtSignOut(this, ['bill']);
  }

  get isLoadingGetFawryMessageSignature(): boolean {
    return this.loadingGetFawryMessageSignature === LoadingState.LOADING;
  }

  /** Without an order there is nothing to pay, so a failure leads home unless the caller is `silent`. */
  createOrder = async (request: OrderRequest, silent = false): Promise<Id> => {
    const isStillHere = navigationStore.rememberPlace();
    const { data: orderId } = await step(
      this,
      'isLoadingCreateOrder',
      () => tavrosaAxios.httpPost<Body<Id>>(paymentsEndpoints.createOrder, request, ONCE),
      ({ data }) => {
        this.orderId = needId(data);
        this.orderType = request.orderType;
      },
      failure => {
        if (silent) return;
        showPaymentFailure(failure);
        if (isStillHere()) navigationStore.resetTo('main');
      },
    );
    return orderId;
  };

  getOrderByRelatedStore = async (shopId: Id): Promise<void> => {
    await step(
      this,
      'isLoadingCreateOrder',
      () =>
        tavrosaAxios.httpGet<Body<{ orderId?: Id } | undefined>>(
          paymentsEndpoints.getOrderByRelatedShopId(shopId),
        ),
      ({ data }) => (this.orderId = data?.orderId),
      showPaymentFailure,
    );
  };

  createTransaction = async (
    orderId: Id | undefined,
    withDelivery = false,
    total = this.bill.totalAmount,
  ): Promise<Id> => {
    if (!withDelivery) this.bill.setFees(0);
    return this.startTransaction({
      orderId,
      amount: withDelivery ? addUp([total, this.bill.deliveryFees]) : readAmount(total),
    });
  };

  createStoreTransaction = async (
    orderId: Id | undefined,
    amount: Amount,
  ): Promise<Id | undefined> =>
    amount && readAmount(amount) ? this.startTransaction({ orderId, amount }) : undefined;

  getFawryMessageSignature = async (
    itemCode: string,
    quantity: string,
    version = FawryVersion.V2,
  ): Promise<void> => {
    const path = paymentsEndpoints.createFawrySignature(this.transactionId ?? '', version);
    await step(
      this,
      'loadingGetFawryMessageSignature',
      () => tavrosaAxios.httpPost<Body<{ signature: string }>>(path, { itemCode, quantity }),
      ({ data }) => (this.signature = data.signature),
      showPaymentFailure,
    );
  };

  setFawryOrder = (order: FawryOrder | undefined): void => {
    this.fawryOrder = order;
  };

  setPaymentMethods = (methods: PaymentMethodOption[]): void => {
    this.paymentMethods = methods;
  };

  private startTransaction = async (request: TransactionRequest): Promise<Id> => {
    // It was made for the transaction before.
    this.signature = '';
    const { data: transactionId } = await step(
      this,
      'isLoadingCreateTransaction',
      () => tavrosaAxios.httpPost<Body<Id>>(paymentsEndpoints.createTransaction, request, ONCE),
      ({ data }) => {
        this.transactionId = needId(data);
        this.transactionAmount = request.amount;
      },
      showPaymentFailure,
    );
    return transactionId;
  };
}
