import { isSameDay } from 'date-fns/isSameDay';
import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { showInfo } from '@/core/banner';
import { dayKey } from '@/core/dates';
import { isSameId, type Id } from '@/core/ids';
import { isAmount, multiply, type Amount } from '@/core/money';
import { navigationStore } from '@/core/navigation';
import { beginCall } from '@/core/operation';
import { translate } from '@/core/texts';

import { isDayOver, readDate } from '../dates';
import { eTicketingStore } from '../ETicketingStore';
import { ticketsIn } from '../requests/requests';
import { tellRefusal } from '../service';
import type { Ticket, TicketRequest, TicketsOrder, VisitorContact } from '../types';
import { UNITS } from './Checkout';
import { mapPrices, priceOf, type DayPrice, type PriceMaps } from './prices';

const { catalogue, checkout, opened, wallet } = eTicketingStore;

export enum Step {
  DAY,
  VISITORS,
  METHOD,
  SUMMARY,
}

export interface PurchaseParams {
  /** A request that is paid now. */
  partialReservation?: TicketRequest;
  /** The tickets in the store are those of a request whose visitors change: `itemData`. */
  fromEdit?: boolean;
  item?: TicketRequest;
  itemData?: TicketRequest;
  fromTermsAndConditions?: boolean;
}

/** Links may say anything. */
const isRequest = (given: TicketRequest | undefined): given is TicketRequest =>
  typeof given === 'object' && given !== null;

const visitorOf = (ticket: Ticket): VisitorContact => ({
  visitorName: ticket.visitorName ?? '',
  visitorMobileNumber: ticket.visitorMobileNumber ?? '',
  visitorNationalId: ticket.visitorNationalId ?? '',
});

/** The purchase on the screen of the daily tickets; or a request that is paid or changed there. */
export class DailyPurchase {
  currentPosition = Step.DAY;
  numberOfTicket = 1;
  selectedStartDate = new Date();
  paymentMethod: number = UNITS;
  clubBranchId: Id | undefined = undefined;
  hasAcceptedTerms = false;
  isConfirming = false;
  partialReservation: TicketRequest | undefined = undefined;
  edited: { request: TicketRequest; visitors: VisitorContact[] } | undefined = undefined;
  /** Created here, but its payment page didn't open: the next try pays it instead of another one. */
  private unpaidRequestId: Id | undefined = undefined;
  private isReadingTerms = false;

  constructor({ partialReservation, fromEdit, itemData }: PurchaseParams) {
    makeAutoObservable(this);
    if (isRequest(partialReservation)) this.seed(partialReservation);
    else if (fromEdit && isRequest(itemData)) {
      const visitors = opened.reservationDetails.map(visitorOf);
      // Without tickets there is nobody to change, and an empty list would cancel the request.
      if (visitors.length === 0) this.seed(itemData);
      else {
        this.edited = { request: itemData, visitors };
        this.currentPosition = Step.VISITORS;
      }
    }
  }

  private seed(request: TicketRequest): void {
    this.partialReservation = request;
    this.selectedStartDate = readDate(request.ticketDate);
    this.numberOfTicket = ticketsIn(request) || 1;
    this.currentPosition = Step.METHOD;
    const visitors = (request.requestTickets ?? []).map(visitorOf);
    checkout.setVisitorsList(visitors.filter(({ visitorName }) => visitorName));
  }

  /** Where the purchase goes back to: a request that exists has its day and its visitors. */
  private get start(): Step {
    return this.partialReservation ? Step.METHOD : Step.DAY;
  }

  get prices(): PriceMaps | undefined {
    return catalogue.calendarDetails && mapPrices(catalogue.calendarDetails);
  }

  get dayPrice(): DayPrice | undefined {
    if (this.partialReservation) {
      const { ticketPriceUnits: unitsNumber, ticketPrice } = this.partialReservation;
      return { unitsNumber, ticketPrice, ticketPriceId: 0 };
    }
    return this.prices && priceOf(this.selectedStartDate, this.prices);
  }

  /** Nothing where the service names no price: then there are no tickets for units. */
  get totalUnits(): number | undefined {
    return this.totalOf(this.dayPrice?.unitsNumber);
  }

  /** The same for money. */
  get totalPrice(): number | undefined {
    return this.totalOf(this.dayPrice?.ticketPrice);
  }

  private totalOf(price: Amount | undefined): number | undefined {
    return isAmount(price) ? multiply(price, this.numberOfTicket) : undefined;
  }

  get isOnline(): boolean {
    return this.paymentMethod !== UNITS;
  }

  /** What the chosen method takes. */
  get total(): number | undefined {
    return this.isOnline ? this.totalPrice : this.totalUnits;
  }

  /** The request that exists already, and is paid now. */
  private get requestId(): Id | undefined {
    return this.partialReservation?.id ?? this.unpaidRequestId;
  }

  /** A request that exists has its branch. */
  get needsBranch(): boolean {
    return this.isOnline && this.requestId === undefined;
  }

  // The clock isn't observed, so this is worked out at each call.
  isToday(): boolean {
    return isSameDay(this.selectedStartDate, new Date());
  }

  /** Money buys tickets for today only. */
  takesMoney(): boolean {
    return this.isToday() && this.totalPrice !== undefined;
  }

  /** Whether there is any way to pay for the day. */
  isOnSale(): boolean {
    return this.totalUnits !== undefined || this.takesMoney();
  }

  chooseDay = (day: Date): void => {
    this.selectedStartDate = day;
    if (!this.isToday()) this.chooseUnits();
  };

  updateCounter = (change: 'plus' | 'minus'): void => {
    if (change === 'plus') this.numberOfTicket += 1;
    else if (this.numberOfTicket > 1) this.numberOfTicket -= 1;
  };

  chooseUnits = (): void => {
    this.paymentMethod = UNITS;
    this.clubBranchId = undefined;
  };

  choosePaymentMethod = (methodId: number): void => {
    this.dropPayment();
    this.paymentMethod = methodId;
  };

  chooseBranch = (branchId: Id): void => {
    this.clubBranchId = branchId;
  };

  toggleTerms = (): void => {
    this.hasAcceptedTerms = !this.hasAcceptedTerms;
  };

  goTo = (step: Step): void => {
    this.dropPayment();
    if (this.leavePastDay()) return;
    this.currentPosition = step;
    if (step >= Step.METHOD) return;
    this.unpaidRequestId = undefined;
    checkout.setVisitorsList([]);
  };

  goBack = (): void => {
    const { partialReservation, currentPosition } = this;
    if (currentPosition === Step.DAY) navigationStore.resetTo('ETicketingHomeScreen');
    else if (currentPosition === Step.METHOD && partialReservation) {
      navigationStore.resetTo('ETicketingReservationsScreen');
    } else if (currentPosition === Step.VISITORS) {
      this.chooseUnits();
      // The day and the count on the first step are those of new tickets.
      this.edited = undefined;
      this.goTo(Step.DAY);
    } else this.goTo(currentPosition - 1);
  };

  /** From here on it is about new tickets. */
  startAnew = (): void => {
    if (this.partialReservation) {
      this.partialReservation = undefined;
      this.numberOfTicket = 1;
      this.selectedStartDate = new Date();
      this.chooseUnits();
    }
    this.edited = undefined;
    this.goTo(Step.DAY);
  };

  openTerms = (): void => {
    this.isReadingTerms = true;
  };

  /** The screen is in front, perhaps again; the terms lead back to the step that has opened them. */
  arrive({ partialReservation, fromEdit }: PurchaseParams): void {
    if (this.isReadingTerms) this.goTo(Step.SUMMARY);
    else if (isRequest(partialReservation)) {
      if (!isSameId(partialReservation.id, this.partialReservation?.id))
        this.seed(partialReservation);
    } else if (!fromEdit && (this.partialReservation || this.edited)) this.startAnew();
    this.isReadingTerms = false;
    this.leavePastDay();
  }

  leave = (): void => {
    this.closeConfirmation();
    if (!this.edited) this.currentPosition = this.start;
  };

  /** A screen that was left open overnight must not sell yesterday's tickets. */
  private leavePastDay(): boolean {
    if (this.edited || !isDayOver(this.selectedStartDate)) return false;
    if (this.partialReservation) {
      navigationStore.resetTo('ETicketingReservationsScreen');
      return true;
    }
    this.selectedStartDate = new Date();
    this.chooseUnits();
    this.isConfirming = false;
    this.currentPosition = Step.DAY;
    return true;
  }

  /**
   * Whether the tickets still cost what the screen shows; else it shows the new price, for the member to press
   * again. A request that exists has its own.
   */
  private async isPriceAsShown(): Promise<boolean> {
    if (this.requestId !== undefined) return true;
    const isNewest = beginCall(this, 'isPriceAsShown');
    const { total } = this;
    await catalogue.refreshPrices();
    if (!isNewest()) return false;
    if (total !== undefined && this.total === total) return true;
    showInfo(translate('PRICE_CHANGED'));
    if (this.total === undefined) {
      this.isConfirming = false;
      this.goTo(Step.DAY);
    }
    return false;
  }

  confirm = async (): Promise<void> => {
    if (this.leavePastDay()) return;
    const { availableBalace = -1 } = wallet.walletDetails ?? {};
    // The family may have bought more on another phone.
    if (availableBalace < (this.totalUnits ?? 0)) await wallet.getMembersWalletPoints();
    this.isConfirming =
      this.currentPosition === Step.SUMMARY && !this.isOnline && !!wallet.walletDetails;
  };

  closeConfirmation = (): void => {
    this.dropPayment();
    this.isConfirming = false;
  };

  /** Whoever goes back, says no or chooses another way to pay while the price is read buys nothing. */
  private dropPayment(): void {
    beginCall(this, 'isPriceAsShown');
  }

  private order(clubBranchId: Id): TicketsOrder {
    return {
      fileNumber: memberStore.membership_id,
      ticketPricingId: this.dayPrice?.ticketPriceId ?? 0,
      ticketDate: dayKey(this.selectedStartDate),
      clubBranchId,
      numberOfTicket: this.numberOfTicket,
      visitors: checkout.visitorsList,
    };
  }

  payWithUnits = async (): Promise<void> => {
    if (checkout.loadingPayWithUnits || this.leavePastDay()) return;
    if (!(await this.isPriceAsShown())) return;
    const areSameTickets = checkout.rememberTickets();
    if (this.requestId !== undefined) {
      await checkout.payRequestWithUnits(this.requestId);
      await this.end(areSameTickets);
      return;
    }
    await checkout.PayWithUnits(this.order(1), answer => {
      if (answer.data?.created) void this.end(areSameTickets);
      else tellRefusal(answer);
    });
  };

  payOnline = async (): Promise<void> => {
    if (this.leavePastDay() || !(await this.isPriceAsShown())) return;
    const isStillHere = navigationStore.rememberPlace();
    const areSameTickets = checkout.rememberTickets();
    const { paymentMethod, numberOfTicket } = this;
    if (this.requestId !== undefined) {
      await checkout.payRequestOnline(this.requestId, paymentMethod);
    } else {
      const { email, phoneNumber: mobile } = memberStore.user ?? {};
      const order = { ...this.order(this.clubBranchId ?? 0), email, mobile };
      await checkout.ticketsPurchaseStart(order, paymentMethod);
    }
    if (!areSameTickets()) return;
    this.unpaidRequestId = checkout.ticketRequestId;
    // The page is that of the method chosen then.
    if (!checkout.PaymentData || !isStillHere() || this.paymentMethod !== paymentMethod) return;
    this.toStart();
    navigationStore.openAnother('ETicketingPayWithFawry', { numberOfTicket });
  };

  private end(areSameTickets: () => boolean): Promise<void> {
    if (areSameTickets()) this.toStart();
    return wallet.getMembersWalletPoints();
  }

  private toStart(): void {
    this.isConfirming = false;
    this.unpaidRequestId = undefined;
    this.chooseUnits();
    this.currentPosition = this.start;
  }
}
