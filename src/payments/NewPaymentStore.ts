import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import { travelService } from '@/core/api/travelClient';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { translate } from '@/core/texts';

import { paymentServiceERP } from './cart/PaymentServiceStoreERP';
import { erpEndpoints } from './endpoints';
import { PaymentHistory } from './history/PaymentHistory';
import { Bill } from './orders/Bill';
import { MethodPayments } from './orders/MethodPayments';
import { Orders } from './orders/Orders';
import { PrimePayments } from './PrimePayments';
import { toViewMapper, type PaymentRecord, type RenewalLine } from './renewalBill';
import { step } from './step';
import { RenewalStatus } from './vocabulary';

interface DatabaseMember {
  membershipNumber: number | string;
  sequenceNumber: number | string;
  personStatusId: number | string;
}

const { MdbTavrosaAPIC } = Connections;
const ACTIVE = 101;

/** What a status of the member database means to the member; new ones may have no text yet. */
function statusMessage(status: number | string | undefined): string {
  const key = `USER_STATUS_${status}`;
  const text = translate(key);
  return text === key ? translate('USER_STATUS_UNKNOWN') : text;
}

/** The payments of the signed-in member. */
class NewPaymentStore {
  readonly bill = new Bill<PaymentRecord>();
  readonly orders = new Orders(this.bill);
  readonly methods = new MethodPayments(this.orders, () => this.isRenewalPaid());
  readonly prime = new PrimePayments();
  readonly history = new PaymentHistory();

  isHasRenewal = true;
  renewalStatus = RenewalStatus.INITIATED;
  /** The member's status in the member database. */
  userStatus: number | string | undefined = undefined;
  /** Stands in the renewal's place for members who aren't active. */
  userStatusMessage: string | undefined = undefined;
  /** The phone on which a Kenyan member confirms the payment. */
  kenyaPaymentInfo = { phone: '' };

  constructor() {
    makeAutoObservable(this);
    forgetAtSignOut(this, ['bill', 'orders', 'methods', 'prime', 'history']);
  }

  getMemberStatus = async (membershipId: string | undefined): Promise<void> => {
    if (!membershipId) {
      this.userStatusMessage = translate('USER_STATUS_NOT_LOGGED_IN');
      this.bill.isLoadingRenewals = false;
      return;
    }
    await step(
      this.bill,
      'isLoadingRenewals',
      () =>
        MdbTavrosaAPIC.get<{ data: DatabaseMember[] } | undefined>(
          Endpoints.getMembershipMembers(membershipId),
        ),
      ({ data: body }) => {
        const member = body?.data.find(
          ({ membershipNumber, sequenceNumber }) =>
            `${membershipNumber}_${sequenceNumber}` === memberStore.membership_id,
        );
        this.userStatus = member?.personStatusId;
        if (Number(this.userStatus) !== ACTIVE) {
          this.userStatusMessage = statusMessage(this.userStatus);
        }
      },
    );
  };

  resetUserStatus = (): void => {
    this.userStatus = undefined;
    this.userStatusMessage = undefined;
  };

  /** The bill as the ERP has it, unless a payment of it is known already. */
  getMemberRenewal = async (): Promise<void> => {
    Object.assign(this.bill, { paymentRecords: [], totalAmount: 0, errorFetchingRenewals: false });
    const [membershipNumber] = memberStore.membership_id.split('_');
    await step(
      this.bill,
      'isLoadingRenewals',
      async () => {
        await paymentServiceERP.getPaiedTransactions();
        return travelService.get<{ d: { results: RenewalLine[] } }>(
          erpEndpoints.renewalAmount(membershipNumber),
        );
      },
      ({ d }) => {
        const { records, totalAmount } = toViewMapper(d.results);
        const { latestTransactionStatus } = paymentServiceERP;
        const isPaid =
          latestTransactionStatus === RenewalStatus.PROCESSING ||
          latestTransactionStatus === RenewalStatus.SUCCEEDED;
        this.bill.paymentRecords = records;
        this.bill.paymentDetails = [];
        this.bill.totalAmount = isPaid ? 0 : totalAmount;
        this.renewalStatus = latestTransactionStatus ?? RenewalStatus.SUCCEEDED;
        this.isHasRenewal = this.getIsHasRenewal();
        this.bill.setDue(!!this.bill.totalAmount);
      },
      () => {
        this.renewalStatus = RenewalStatus.ERROR;
        this.bill.errorFetchingRenewals = true;
      },
    );
  };

  isRenewalPaid = async (): Promise<boolean> => {
    await this.getMemberRenewal();
    if (this.renewalStatus === RenewalStatus.ERROR) throw new Error('Nobody knows of a payment');
    return !this.bill.totalAmount;
  };

  getIsHasRenewal = (): boolean =>
    paymentServiceERP.latestTransactionStatus !== RenewalStatus.SUCCEEDED &&
    this.bill.paymentRecords.length > 0;
}

export const paymentStore = new NewPaymentStore();
