import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import {
  Analytics,
  codeVerifiableItems,
  OperationResponses,
  smsVerifiedEvent,
} from '@/core/analytics';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { showError, showSuccess } from '@/core/banner';
import { answerOf, isUnanswered, saysDone, showFailure, Unanswered } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import type { Id } from '@/core/ids';
import type { Amount } from '@/core/money';
import { navigationStore } from '@/core/navigation';
import { load, NOT_YET, settle } from '@/core/operation';
import { loyalty } from '@/core/services';
import { translate } from '@/core/texts';

import { pageAddress, refusal, showPaymentFailure } from '../answers';
import { paymentsEndpoints } from '../endpoints';
import { step } from '../step';
import { TRANSACTIONS_STATUS } from '../vocabulary';
import type { Orders } from './Orders';
import type { MPesaPaymentRequest, PointsPaymentRequest } from './requests';

/** The SRS server's own spelling. */
interface SRSPaymentStart {
  Data?: { PaymentLink?: string };
  Message?: string;
}

const { srsAxios, tavrosaAxios } = Connections;
/** The SRS server's number for Fawry. */
const FAWRY = 4;

const logCode = (result: OperationResponses) =>
  Analytics.logEventSmsVerified(
    new smsVerifiedEvent(codeVerifiableItems.POINTS_PAYMENT_VERIFICATION, result),
  );

const pointsLeft = (): number => loyalty.current?.velkoraUserData?.pointsBalance ?? 0;

/** The ways to pay a transaction, the current one unless another is named. A start empties the page address that the last one left. */
export class MethodPayments {
  payMobIFrameURL: string | undefined = undefined;
  isLoadingCreatePayMobTransaction = false;
  payMobIframe: string | undefined = undefined;
  IsLoadingPayMobIframe = false;
  isSendingVerificationCode = false;
  isSendingPointsPayment = false;
  numberOfPointsForPayment: number | undefined = undefined;
  theRemainingAfterPartialPayment: number | undefined = undefined;
  isLoadingPayWithMPesa = false;
  fawryPaymentLink = '';
  isLoadingSRSFawryPayment = false;

  constructor(
    readonly orders: Orders,
    /** Reads the renewal's bill anew, for whoever may have paid without hearing of it. */
    readonly isRenewalPaid: () => Promise<boolean>,
  ) {
    makeAutoObservable(this);
    forgetAtSignOut(this, ['orders']);
  }

  createPayMobTransaction = (amount: Amount): Promise<void> => {
    this.payMobIFrameURL = undefined;
    return load(
      this,
      'isLoadingCreatePayMobTransaction',
      () =>
        tavrosaAxios.httpPost<Body<{ iframeURL?: string }>>(
          paymentsEndpoints.createPayMobTransaction,
          { amount, requestSource: 'mobile' },
          ONCE,
        ),
      ({ data }) => (this.payMobIFrameURL = pageAddress(data.iframeURL)),
      showPaymentFailure,
    );
  };

  payWithPaymob = async (transactionId = this.orders.transactionId): Promise<string> => {
    this.payMobIframe = undefined;
    const { data: address } = await step(
      this,
      'IsLoadingPayMobIframe',
      () =>
        tavrosaAxios.httpPost<Body<string>>(
          paymentsEndpoints.payWitPaymob,
          { transactionId },
          ONCE,
        ),
      ({ data }) => (this.payMobIframe = pageAddress(data)),
      () => showError(translate('FAILED_LOADING_PAY_MOB_IFRAME')),
    );
    return address;
  };

  sendPointsVerificationCode = (): Promise<unknown> =>
    step(
      this,
      'isSendingVerificationCode',
      () => tavrosaAxios.httpPost(paymentsEndpoints.sendPaymentVerificationCode, {}, ONCE),
      () => showSuccess(translate('RENEWAL_SEND_VERIFICATION_SUCCESS')),
      () => showError(translate('RENEWAL_SEND_VERIFICATION_ERROR')),
    );

  payWithPoints = (
    points: number | undefined,
    code: string,
    transactionId = this.orders.transactionId,
  ): Promise<unknown> => this.spendPoints({ code, points, transactionId }, this.isRenewalPaid);

  /** `isPaid` looks whether the instalment is, after an answer that never came. */
  payReservationWithPoints = (
    points: number | undefined,
    code: string,
    sku: string,
    msisdn: string,
    isPaid?: () => Promise<boolean>,
    transactionId = this.orders.transactionId,
  ): Promise<unknown> => this.spendPoints({ code, points, transactionId, sku, msisdn }, isPaid);

  setTheNumberOfPointsForPayment = (points: number): void => {
    this.numberOfPointsForPayment = points;
  };

  setTheRemainingForPartialPayment = (amount: number): void => {
    this.theRemainingAfterPartialPayment = amount;
  };

  PayOnDelivery = async (): Promise<void> => {
    const path = paymentsEndpoints.cashOnDelivery(this.orders.transactionId ?? '');
    try {
      await memberStore.whileSignedIn(
        settle(['payOnDelivery', this.orders.transactionId], () =>
          tavrosaAxios.httpPost(path, { status: TRANSACTIONS_STATUS.NEW }, ONCE),
        ),
      );
    } catch (failure) {
      showPaymentFailure(failure);
      throw failure;
    }
  };

  /** The request goes to the member's own phone, unless another is given and to be used. */
  payWithMPesa = async (phone: string, usesGivenPhone: boolean): Promise<void> => {
    const isStillHere = navigationStore.rememberPlace();
    const { transactionId, transactionAmount: amount } = this.orders;
    const phoneNumber = usesGivenPhone ? phone : memberStore.user?.phoneNumber;
    const request: MPesaPaymentRequest = { transactionId, phoneNumber, amount };
    await step(
      this,
      'isLoadingPayWithMPesa',
      () =>
        settle(
          ['payWithMPesa', transactionId],
          () => tavrosaAxios.httpPost(paymentsEndpoints.payWithMPesa, request, ONCE),
          this.isRenewalPaid,
          NOT_YET,
        ),
      undefined,
      // Though nothing is paid yet, the request may wait on the phone.
      failure => showPaymentFailure(isUnanswered(failure) ? new Unanswered() : failure),
    );
    if (!isStillHere()) {
      await this.tellElsewhere();
      return;
    }
    // Nobody goes back to pay the same bill again.
    navigationStore.resetHistory(
      [{ routeName: 'main' }, { routeName: 'mPesaPaymentSuccessScreen' }],
      1,
    );
  };

  startSRSFawryPayment = (
    fileNumber: string,
    installmentId: Id,
    email: string | undefined,
    phone: string | undefined,
  ): Promise<void> => {
    this.fawryPaymentLink = '';
    const params = { fileNumber, installmentId, paymentType: FAWRY, email, phone };
    return load(
      this,
      'isLoadingSRSFawryPayment',
      () => srsAxios.get<SRSPaymentStart>(paymentsEndpoints.initiateSRSFawryPayment, { params }),
      ({ status, data: { Data, Message } }) => {
        if (status !== 200) throw refusal({ message: Message });
        this.fawryPaymentLink = pageAddress(Data?.PaymentLink);
      },
      showPaymentFailure,
    );
  };

  /** Whoever reads something else by now hears whether the payment is through, or waits on the phone. */
  private tellElsewhere = async (): Promise<void> => {
    const isPaid = await this.isRenewalPaid().catch(() => false);
    showSuccess(translate(isPaid ? 'PAYMENT_SUCCESS_DESC' : 'MPESA_PAYMENT_SUCCESS_MAIN_TEXT'));
  };

  private spendPoints = (
    request: PointsPaymentRequest,
    isPaid?: () => Promise<boolean>,
  ): Promise<unknown> => {
    const points = pointsLeft();
    return step(
      this,
      'isSendingPointsPayment',
      async () => {
        const answer = await settle(
          ['payWithPoints', request.transactionId],
          () => tavrosaAxios.httpPost(paymentsEndpoints.payWithPoints, request, ONCE),
          isPaid,
        );
        if (answer === true) await loyalty.current?.getVelkoraUserData();
        return answer;
      },
      answer => {
        logCode(OperationResponses.SUCCESS);
        // Without an answer only the bill is known to be paid, which the family may have done by card.
        const areSpent = answer !== true || pointsLeft() < points;
        showSuccess(
          translate(areSpent ? 'RENEWAL_CODE_VERIFICATION_SUCCESS' : 'PAYMENT_SUCCESS_DESC'),
        );
      },
      failure => {
        logCode(OperationResponses.FAILURE);
        // Neither a broken line nor a bill that is paid already says anything about the code.
        if (!answerOf(failure) || saysDone(failure)) showFailure(failure);
        else showError(translate('RENEWAL_CODE_VERIFICATION_ERROR'));
      },
    );
  };
}
