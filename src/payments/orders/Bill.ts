import { addUp, type Amount } from '@/core/money';

import { PaymentHistory } from '../history/PaymentHistory';

/** What a member is to pay, line by line. */
export class Bill<Line extends { amount: Amount }> extends PaymentHistory {
  paymentRecords: Line[] = [];
  paymentDetails: { text: string }[] = [];
  totalAmount = 0;
  /** For the card's delivery to an address; not a part of the total. */
  deliveryFees = 0;
  isLoadingRenewals = false;
  errorFetchingRenewals = false;

  setPaymentRecords = (records: Line[]): void => {
    this.paymentRecords = records;
    this.totalAmount = addUp(records.map(({ amount }) => amount));
  };

  storeTotal = (total: number): void => {
    this.totalAmount = total;
  };

  setFees = (fees: number): void => {
    this.deliveryFees = fees;
  };

  mapPaymentDetails = (members: { memberType: string }[]): { text: string }[] =>
    members.map(({ memberType }) => ({ text: memberType }));
}
