import { makeAutoObservable, observableRef } from 'mobx';

import { Connections } from '@/core/api/connections';
import { LoadingState } from '@/core/enums';
import { orNothing, type ErrorBody } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import type { Id } from '@/core/ids';
import { listOf } from '@/core/keptAnswers';
import { dropAnswers, load, quietly } from '@/core/operation';

import { refusal, showPaymentFailure } from '../answers';
import { paymentsEndpoints } from '../endpoints';

export interface MemberPayment {
  transactionRequestId: number;
  paidOn: string;
  amount: number;
  /** In the server's words. */
  paymentMethod: string;
  /** The code of what was paid, such as "SRS". */
  transactionSystem: string;
  transactionSystemId: number;
  description?: string;
  hasEReceipt: boolean;
  /** The receipt's id at the tax office, for renewals. */
  etaDocumentUUID?: string;
}

interface LookupEntry {
  id: number;
  nameAr: string;
  nameEn: string;
}

export interface TransactionSystem extends LookupEntry {
  code: string;
}

export interface PaymentQrCode {
  /** Where the receipt is found. */
  qrCode: string;
  /** A picture of the code. */
  qrCodeImageBase64: string;
}

export interface ReceiptRequest {
  TransactionRequestId: number;
  etaDocumentUUID?: string;
}

const { AccessControlAxios } = Connections;

/** Everything that the membership has ever paid, and the receipts. */
export class PaymentHistory {
  /** There may be thousands, which never change by themselves. */
  memberPayments: MemberPayment[] = [];
  memberPaymentsState = LoadingState.IDLE;
  transactionSystems: TransactionSystem[] = [];
  isLoadingTransactionSystems = false;
  paymentMethodsList: LookupEntry[] = [];
  isLoadingPaymentMethods = false;
  paymentQrCode: PaymentQrCode | undefined = undefined;
  isLoadingPaymentQR = false;

  constructor() {
    makeAutoObservable(this, { memberPayments: observableRef });
    forgetAtSignOut(this);
  }

  get isLoadingMemberPayments(): boolean {
    return this.memberPaymentsState === LoadingState.LOADING;
  }

  getMemberPayments = (fileNumber: string, system?: Id, method?: Id): Promise<void> =>
    load(
      this,
      'memberPaymentsState',
      () =>
        orNothing(
          AccessControlAxios.get<MemberPayment[] | undefined>(
            paymentsEndpoints.getMemberPayments(fileNumber, system, method),
          ),
        ),
      answer => (this.memberPayments = listOf(answer?.data)),
      quietly,
    );

  getTransactionSystems = (): Promise<void> =>
    load(
      this,
      'isLoadingTransactionSystems',
      () => AccessControlAxios.get<TransactionSystem[]>(paymentsEndpoints.getTransactionSystems()),
      ({ data }) => (this.transactionSystems = data),
      quietly,
    );

  getPaymentMethods = (): Promise<void> =>
    load(
      this,
      'isLoadingPaymentMethods',
      () => AccessControlAxios.get<LookupEntry[]>(paymentsEndpoints.getPaymentMethods()),
      ({ data }) => (this.paymentMethodsList = data),
      quietly,
    );

  /** `done` hears whether there is a receipt to show. */
  getPaymentQR = (params: ReceiptRequest, done: (hasReceipt: boolean) => void): Promise<void> =>
    load(
      this,
      'isLoadingPaymentQR',
      () =>
        AccessControlAxios.get<PaymentQrCode & ErrorBody>(paymentsEndpoints.getPaymentQR(), {
          params,
        }),
      ({ status, data }) => {
        if (status !== 200) throw refusal(data);
        this.paymentQrCode = data;
        done(true);
      },
      failure => {
        showPaymentFailure(failure);
        done(false);
      },
    );

  /** The receipt has been closed; one that is still on its way is no longer wanted. */
  resetPaymentQr = (): void => {
    dropAnswers(this, 'isLoadingPaymentQR');
    this.paymentQrCode = undefined;
  };
}
