import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import { ONCE } from '@/core/api/mainClient';
import { travelService } from '@/core/api/travelClient';
import { LoadingState } from '@/core/enums';
import { orNothing } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import type { Id } from '@/core/ids';
import { listOf } from '@/core/keptAnswers';
import { load, quietly } from '@/core/operation';

import { showPaymentError } from '../answers';
import { erpEndpoints } from '../endpoints';
import { getLatestDateObjectFromArray } from '../renewalBill';
import { step } from '../step';
import { RenewalStatus, TransactionSystemIdEnum } from '../vocabulary';
import type { MultiPaymentRequest, PayRequest } from './erpRequests';

interface PaidTransaction {
  paidOn: string;
  /** The club's systems know of the payment. */
  isSystemNotified: boolean;
}

/** Payments of several lines at once through the ERP, and the page on which they are paid. */
class PaymentServiceStoreERP {
  getTransactionsState = LoadingState.IDLE;
  initiatePaymentSate = LoadingState.IDLE;
  createPaymentState = LoadingState.IDLE;
  resetCartSate = LoadingState.IDLE;
  requestNumber: Id | undefined = undefined;
  refrenceNumber: Id | undefined = undefined;
  /** The provider's page that the payment screen opens with. */
  paymentIframeURL: string | undefined = undefined;
  /** How the member's latest renewal payment stands; null without one. */
  latestTransactionStatus: RenewalStatus | null = null;

  constructor() {
    makeAutoObservable(this);
  }

  setPaymentURL = (url: string | undefined): void => {
    this.paymentIframeURL = url;
  };

  getPaiedTransactions = (): Promise<void> => {
    this.latestTransactionStatus = null;
    const params = {
      memberShipNumber: memberStore.membership_id,
      transactionSystem: TransactionSystemIdEnum.Renewals,
    };
    return load(
      this,
      'getTransactionsState',
      () =>
        orNothing(
          travelService.get<PaidTransaction[] | undefined>(erpEndpoints.paidTransactions, {
            params,
          }),
        ),
      answer => {
        const paid = listOf(answer);
        if (paid.length === 0) return;
        const { isSystemNotified } = getLatestDateObjectFromArray(paid, 'paidOn');
        this.latestTransactionStatus = isSystemNotified
          ? RenewalStatus.SUCCEEDED
          : RenewalStatus.PROCESSING;
      },
      () => (this.latestTransactionStatus = RenewalStatus.ERROR),
    );
  };

  resetPaymentCart = (): Promise<void> => {
    const path = erpEndpoints.clearCart(
      memberStore.user?.membershipId ?? '',
      TransactionSystemIdEnum.Renewals,
    );
    return load(
      this,
      'resetCartSate',
      () => orNothing(Connections.tavrosaAPIC.get(path, ONCE)),
      quietly,
      showPaymentError,
    );
  };

  initiatePayment = async (request: MultiPaymentRequest): Promise<void> => {
    await step(
      this,
      'initiatePaymentSate',
      () =>
        travelService.post<{ requestNumber?: Id; refrenceNumber?: Id } | undefined>(
          erpEndpoints.startMultiPayment,
          request,
        ),
      started => {
        // Nothing can be paid without it.
        if (!started?.requestNumber) throw new Error('The payment has no request number');
        this.requestNumber = started.requestNumber;
        this.refrenceNumber = started.refrenceNumber;
      },
      showPaymentError,
    );
  };

  /** Whether it worked shows in `createPaymentState`. */
  createPayment = (request: PayRequest): Promise<void> =>
    load(
      this,
      'createPaymentState',
      () =>
        travelService.post<{ transaction?: { link?: string } } | undefined>(
          erpEndpoints.pay,
          request,
        ),
      created => (this.paymentIframeURL = created?.transaction?.link),
      showPaymentError,
    );
}

export const paymentServiceERP = new PaymentServiceStoreERP();
forgetAtSignOut(paymentServiceERP);
