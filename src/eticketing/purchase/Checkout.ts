import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { showSuccess } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import type { Id } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { flagged, NOT_YET } from '@/core/operation';
import { translate } from '@/core/texts';

import type { Catalogue } from '../Catalogue';
import { eticketingEndpoints } from '../endpoints';
import { findUnpaid, isPaidWithUnits } from '../requests/requests';
import type { TicketRequests } from '../requests/TicketRequests';
import { DONE, isDone, send, settleTickets, tellFailure, tellRefusal } from '../service';
import type {
  BundleOrder,
  CreatedRequest,
  ETicketingEnvelope,
  TicketsOrder,
  VisitorContact,
} from '../types';

/** The service's word for the app. */
export const SOURCE = 2;
/** In place of an online method. */
export const UNITS = 0;

/** Buys tickets and units. A ticket request stands once it is created, whether or not it gets paid. */
export class Checkout {
  /** For whom the tickets are that are being bought or changed. */
  visitorsList: VisitorContact[] = [];
  isPurchasing = LoadingState.IDLE;
  loadingPayWithUnits = false;
  /** The address of the payment page, if the last checkout has led to one. */
  PaymentData: string | undefined = undefined;
  /** The request that was last created, or paid, online. */
  ticketRequestId: Id | undefined = undefined;

  constructor(
    readonly requests: TicketRequests,
    readonly catalogue: Catalogue,
  ) {
    makeAutoObservable(this, { requests: false, catalogue: false });
  }

  setVisitorsList = (visitors: VisitorContact[]): void => {
    this.visitorsList = visitors;
  };

  /** Tells whether it is still about the same tickets: others begin with a list of visitors of their own. */
  rememberTickets(): () => boolean {
    const { visitorsList } = this;
    return () => this.visitorsList === visitorsList;
  }

  /** Creates a request and asks for the page on which it is paid. */
  ticketsPurchaseStart = (order: TicketsOrder, paymentMethod: number): Promise<void> =>
    this.openingPage(async () => {
      const answer = await this.create(order);
      const { ticketRequestId, message } = answer.data ?? {};
      if (!isDone(answer) || !ticketRequestId) {
        tellRefusal({ message: answer.reason || answer.message });
        return;
      }
      this.ticketRequestId = ticketRequestId;
      await memberStore.whileSignedIn(this.requests.refresh());
      showSuccess(message);
      this.keepPage(await this.checkOut(ticketRequestId, paymentMethod));
    });

  /** The same for a request that exists. */
  payRequestOnline = (ticketRequestId: Id, paymentMethod: number): Promise<void> =>
    this.openingPage(async () => {
      this.ticketRequestId = ticketRequestId;
      this.keepPage(await this.checkOut(ticketRequestId, paymentMethod));
    });

  bundlePurchaseStart = (order: BundleOrder): Promise<void> =>
    this.openingPage(async () =>
      this.keepPage(await send<string>(eticketingEndpoints.checkoutBundleReservation(), order)),
    );

  /** `done` gets the answer about the new request, however its payment went. */
  PayWithUnits = (
    order: TicketsOrder,
    done: (created: ETicketingEnvelope<CreatedRequest>) => void,
  ): Promise<void> =>
    flagged(this, 'loadingPayWithUnits', async () => {
      const isStillHere = this.rememberPlace();
      const answer = await this.create(order);
      const { ticketRequestId, message } = answer.data ?? {};
      if (ticketRequestId) {
        showSuccess(message);
        await this.finishWithUnits(ticketRequestId, isStillHere);
      }
      done(answer);
    }).catch(tellFailure);

  payRequestWithUnits = (ticketRequestId: Id): Promise<void> =>
    flagged(this, 'loadingPayWithUnits', () =>
      this.finishWithUnits(ticketRequestId, this.rememberPlace()),
    );

  private create = (order: TicketsOrder): Promise<ETicketingEnvelope<CreatedRequest>> =>
    settleTickets(
      ['createTicketsReservation', order],
      () => send<CreatedRequest>(eticketingEndpoints.createTicketsReservation(), order),
      async () => {
        const units = this.catalogue.unitsBy(order.ticketPricingId);
        const { id: ticketRequestId } = (await findUnpaid(order, units)) ?? {};
        return !!ticketRequestId && { ...DONE, data: { ticketRequestId, created: true } };
      },
      // One that waits for the same visitors already serves as well, whoever has made it.
      NOT_YET,
    );

  /** Tells whether the member still waits for these tickets. */
  private rememberPlace(): () => boolean {
    const isStillHere = navigationStore.rememberPlace();
    const areSameTickets = this.rememberTickets();
    return () => isStillHere() && areSameTickets();
  }

  private async finishWithUnits(requestId: Id, isStillHere: () => boolean): Promise<void> {
    if (!(await this.takeUnits(requestId))) {
      // Whoever isn't sure to have paid sees there whether it is due.
      this.requests.showList(isStillHere);
      return;
    }
    const message = translate('ET_SUCCESSFULLY_PURCHASED');
    if (!isStillHere()) showSuccess(message);
    else {
      navigationStore.navigateTo('ETicketingSuccessScreen', {
        message,
        onButtonPress: async () => {
          await this.requests.refresh();
          navigationStore.resetTo('ETicketingReservationDetailsScreen', {
            reservationId: requestId,
          });
        },
      });
    }
  }

  private async takeUnits(requestId: Id): Promise<boolean> {
    try {
      const answer = await settleTickets(
        ['payWithUnits', requestId],
        () => this.checkOut(requestId, UNITS),
        async () => (await isPaidWithUnits(requestId)) && { ...DONE, data: 'paid' },
        NOT_YET,
      );
      if (answer.data) return true;
      tellRefusal(answer);
    } catch (failure) {
      tellFailure(failure);
    }
    return false;
  }

  private checkOut = (ticketRequestId: Id, paymentMethod: number) =>
    send<string>(eticketingEndpoints.checkoutTicketsReservation(), {
      ticketRequestId,
      paymentMethod,
      source: SOURCE,
      ticketSourceTypes: paymentMethod === UNITS ? 0 : 1,
    });

  private async openingPage(work: () => Promise<void>): Promise<void> {
    this.isPurchasing = LoadingState.LOADING;
    this.PaymentData = undefined;
    this.ticketRequestId = undefined;
    try {
      await work();
      this.isPurchasing = LoadingState.SUCCESS;
    } catch (failure) {
      this.isPurchasing = LoadingState.ERROR;
      tellFailure(failure);
    }
  }

  private keepPage(answer: ETicketingEnvelope<string>): void {
    if (answer.data) this.PaymentData = answer.data;
    else tellRefusal(answer);
  }
}
