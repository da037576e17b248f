import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Analytics, PaymentEntity, PaymentStatusEvent } from '@/core/analytics';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import type { PaymentMethodCodes } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { readAmount, type Amount } from '@/core/money';
import { settle } from '@/core/operation';
import { cardBranch, cardDelivery } from '@/core/services';

import { showPaymentFailure } from './answers';
import { renderBranchName } from './branchNames';
import { paymentsEndpoints } from './endpoints';
import { PaymentHistory } from './history/PaymentHistory';
import { Bill } from './orders/Bill';
import { MethodPayments } from './orders/MethodPayments';
import { Orders } from './orders/Orders';
import { PrimePayments } from './PrimePayments';
import { step } from './step';
import { RenewalStatus } from './vocabulary';

/** A line of the bill as the main API sends it. */
interface RenewalDto {
  renewalDocumentCode: string;
  renewalCategoryCode: string;
  renewalCategoryName: string;
  renewalAmount?: Amount;
  renewalTitle: string;
  renewalDocumentDueDate: string;
  renewalCompCode: string;
}

interface RenewalRecord extends Omit<RenewalDto, 'renewalAmount' | 'renewalTitle'> {
  amount: number;
  title: string;
}

interface RenewalAnswer {
  renewals: { records: RenewalDto[]; members: { memberType: string }[]; totalAmount: Amount };
  latestTransactionStatus?: RenewalStatus;
}

const { tavrosaAxios } = Connections;
const NOT_SET = 'not set';
const ENDED = [RenewalStatus.SUCCEEDED, RenewalStatus.FAILED];

/** The payments of the previous renewal road, which takes its bill from the main API. */
class OldPaymentStore {
  readonly bill = new Bill<RenewalRecord>();
  readonly orders = new Orders(this.bill);
  readonly methods = new MethodPayments(this.orders, () => this.isRenewalPaid());
  readonly prime = new PrimePayments();
  readonly history = new PaymentHistory();

  /** How the member's latest renewal payment stands. */
  latestTransactionStatus: RenewalStatus | undefined = undefined;
  /** Stays so until the card is to wait at a branch instead. */
  isCourierOrdered = false;

  constructor() {
    makeAutoObservable(this);
    forgetAtSignOut(this, ['bill', 'orders', 'methods', 'prime', 'history']);
  }

  getPaymentQR = (
    TransactionRequestId: number,
    done: (hasReceipt: boolean) => void,
  ): Promise<void> => this.history.getPaymentQR({ TransactionRequestId }, done);

  getMemberRenewal = async (): Promise<void> => {
    this.latestTransactionStatus = undefined;
    Object.assign(this.bill, { paymentRecords: [], totalAmount: 0, errorFetchingRenewals: false });
    await step(
      this.bill,
      'isLoadingRenewals',
      () => tavrosaAxios.httpGet<Body<RenewalAnswer>>(paymentsEndpoints.getMembershipRenewal),
      ({ data: { renewals, latestTransactionStatus: status } }) => {
        const records = this.mapRenewalsRecords(renewals.records);
        const total = readAmount(renewals.totalAmount);
        this.bill.paymentDetails = this.bill.mapPaymentDetails(renewals.members);
        this.bill.paymentRecords = records;
        this.bill.totalAmount = total;
        this.latestTransactionStatus = status;
        this.bill.setDue(!!total && status !== RenewalStatus.PROCESSING);
        if (status && ENDED.includes(status)) {
          Analytics.logEventPaymentStatus(
            new PaymentStatusEvent(PaymentEntity.RENEWALS, { status }),
          );
        }
      },
      () => (this.bill.errorFetchingRenewals = true),
    );
  };

  isRenewalPaid = async (): Promise<boolean> => {
    await this.getMemberRenewal();
    return !this.bill.isDue;
  };

  mapRenewalsRecords = (lines: RenewalDto[]): RenewalRecord[] =>
    lines.map(({ renewalAmount, renewalTitle, ...line }) => ({
      ...line,
      // The total, which is what is paid, comes by itself.
      amount: readAmount(renewalAmount ?? 0),
      title: renewalTitle,
    }));

  /** Has the card sent to the address that the member has given; does nothing without one. */
  createCardDeliveryTransaction = async (code: PaymentMethodCodes): Promise<unknown> => {
    const address = cardDelivery.current?.cardDeliveryAddress;
    if (!address) return undefined;
    this.isCourierOrdered = true;
    return this.requestCard({
      requestType: 'delivery',
      membershipId: memberStore.membership_id,
      cost: this.bill.deliveryFees,
      paymentMethod: code,
      transactionId: this.orders.transactionId,
      phone: memberStore.user?.phoneNumber,
      addressType: address.addressCategoryId,
      address: address.addressDetails,
      addressNotes: NOT_SET,
      latitude: NOT_SET,
      longitude: NOT_SET,
      deliveryDay: address.weekday || NOT_SET,
      deliveryTimeRange: address.time || NOT_SET,
      main: address.main,
      pickupBranch: this.renderBranchName(cardBranch.current?.cardBranch),
    });
  };

  createBranchCardPickupTransaction = async (code: PaymentMethodCodes): Promise<unknown> => {
    const pickupBranch = this.renderBranchName(cardBranch.current?.cardBranch);
    const answer = await this.requestCard({
      requestType: 'pickup',
      membershipId: memberStore.membership_id,
      cost: 0,
      paymentMethod: code,
      transactionId: this.orders.transactionId,
      phone: memberStore.user?.phoneNumber,
      addressType: 0,
      addressNotes: `pickup - ${pickupBranch}`,
      address: pickupBranch,
      main: false,
      pickupBranch,
    });
    this.isCourierOrdered = false;
    return answer;
  };

  renderBranchName = renderBranchName;

  private requestCard = async (request: object): Promise<unknown> => {
    const answer = await step(
      this.orders,
      'isLoadingCreateTransaction',
      () =>
        settle(['requestCard', request], () =>
          tavrosaAxios.httpPost<Body<unknown>>(
            paymentsEndpoints.createCardDeliveryTransaction,
            request,
            ONCE,
          ),
        ),
      undefined,
      showPaymentFailure,
    );
    return answer?.data;
  };
}

export const oldPaymentStore = new OldPaymentStore();
