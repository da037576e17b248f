import { makeAutoObservable } from 'mobx';

import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { addUp, type Amount } from '@/core/money';
import { renewalPaid } from '@/core/services';

/** What a member is to pay, line by line. */
export class Bill<Line extends { amount: Amount } = { amount: Amount }> {
  paymentRecords: Line[] = [];
  paymentDetails: { text: string }[] = [];
  totalAmount = 0;
  /** For the card's delivery to an address; not a part of the total. */
  deliveryFees = 0;
  isLoadingRenewals = false;
  errorFetchingRenewals = false;
  /** As the club last said, if it has: the home still asks for the renewal then. */
  isDue = true;

  constructor() {
    makeAutoObservable(this);
    forgetAtSignOut(this);
  }

  setPaymentRecords = (records: Line[]): void => {
    this.paymentRecords = records;
    this.totalAmount = addUp(records.map(({ amount }) => amount));
  };

  storeTotal = (total: number): void => {
    this.totalAmount = total;
  };

  setDue = (isDue: boolean): void => {
    if (this.isDue && !isDue) void renewalPaid.emit();
    this.isDue = isDue;
  };

  setFees = (fees: number): void => {
    this.deliveryFees = fees;
  };

  mapPaymentDetails = (members: { memberType: string }[]): { text: string }[] =>
    members.map(({ memberType }) => ({ text: memberType }));
}
