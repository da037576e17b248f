import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { PaymentMethod } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import type { Id } from '@/core/ids';
import { load } from '@/core/operation';

import { refusal, showPaymentFailure } from './answers';
import { paymentsEndpoints } from './endpoints';

/** What the club offers a member who may become a prime member. */
export interface PrimeDetails {
  hasPrime: boolean;
  paymentId: Id;
  totalAmount: number;
  /** Whom the prime membership covers. */
  personNames: string[];
  /** The key of a text. */
  reason?: string;
}

export interface PrimePaymentRequest {
  email?: string;
  fileNumber: string;
  mobile?: string;
  paymentMethod: PaymentMethod;
  paymentId: Id;
  totalAmount: number;
}

/** How the access-control server wraps what it says of prime memberships; 200 is its success. */
interface PrimeAnswer<T> {
  code: number;
  data?: T;
  reason?: string;
  message?: string;
}

const { AccessControlAxios } = Connections;
const OK = 200;

/** The prime membership, which is sold beside the renewal. */
export class PrimePayments {
  /** True from the start, so that the renewal waits for the first answer. */
  isLoadingPrime = true;
  primeDetails: PrimeDetails | undefined = undefined;
  /** Why the member can't become a prime member. */
  primeError: string | undefined = undefined;
  isLoadingPrimePaymentStart = false;
  primePaymentLink: string | undefined = undefined;

  constructor() {
    makeAutoObservable(this);
    forgetAtSignOut(this);
  }

  getPrimeDetails = async (membershipId: string): Promise<void> => {
    if (!membershipId) {
      this.isLoadingPrime = false;
      return;
    }
    await load(
      this,
      'isLoadingPrime',
      () =>
        AccessControlAxios.get<PrimeAnswer<PrimeDetails>>(
          paymentsEndpoints.getPrimeDetails(membershipId),
        ),
      ({ data: { code, data, reason } }) => {
        this.primeDetails = code === OK && data ? { ...data, reason } : undefined;
        if (code !== OK) this.primeError = reason;
      },
      // An offer from before may have been taken up since.
      () => (this.primeDetails = undefined),
    );
  };

  startPrimePayment = (request: PrimePaymentRequest): Promise<void> => {
    this.primePaymentLink = undefined;
    return load(
      this,
      'isLoadingPrimePaymentStart',
      () =>
        AccessControlAxios.post<PrimeAnswer<{ paymentUrl: string }>>(
          paymentsEndpoints.startPrimePayment,
          request,
        ),
      ({ data: body }) => {
        if (body.code !== OK || !body.data?.paymentUrl) throw refusal(body);
        this.primePaymentLink = body.data.paymentUrl;
      },
      showPaymentFailure,
    );
  };
}
