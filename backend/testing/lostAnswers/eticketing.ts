import { eTicketingStore } from '@/eticketing/ETicketingStore';
import { DailyPurchase, Step } from '@/eticketing/purchase/DailyPurchase';
import { areFor, isCancelled, isPaidWithUnits } from '@/eticketing/requests/requests';

import type { Change } from './change';

const { catalogue, checkout, opened, requests, wallet } = eTicketingStore;

const OPEN = 4104;
/** Its second ticket is nobody's. */
const PAID = 4103;

const DINA = { visitorName: 'Dina Shawky', visitorMobileNumber: '01001112223' };
const AMR = { visitorName: 'Amr Nagy', visitorMobileNumber: '01001112224' };

let purchase: DailyPurchase;

/** What is done has no button any more. */
const unless = (isDone: () => Promise<boolean>, press: () => unknown) => async () => {
  if (!(await isDone())) await press();
};

export const eticketingChanges: Change[] = [
  {
    route: 'tv POST /eticketing/Ticket/CreateReservation',
    prepare: async () => {
      await Promise.all([catalogue.getCalendarDays(), wallet.getMembersWalletPoints()]);
      checkout.setVisitorsList([DINA]);
      purchase = new DailyPurchase({});
      purchase.goTo(Step.SUMMARY);
      await purchase.confirm();
    },
    press: () => purchase.isConfirming && purchase.payWithUnits(),
  },
  {
    route: 'tv POST /eticketing/Ticket/CheckoutTicket',
    press: unless(
      () => isPaidWithUnits(OPEN),
      () => checkout.payRequestWithUnits(OPEN),
    ),
  },
  {
    route: 'tv POST /eticketing/Ticket/EditReservation',
    prepare: requests.getUserReservations,
    press: unless(
      () => areFor(OPEN, [DINA]),
      () => requests.editTicketsPurchase(OPEN, [DINA]),
    ),
  },
  {
    route: 'tv POST /eticketing/Ticket/CancelReservation',
    press: unless(
      () => isCancelled(OPEN),
      () => requests.cancelReservationRequest(OPEN),
    ),
  },
  {
    route: 'tv POST /eticketing/Ticket/AssignVisitor',
    prepare: () => opened.getReservationDetails(PAID),
    press: async () => {
      const ticket = opened.reservationDetails.find(({ visitorName }) => !visitorName);
      if (!ticket) return;
      await opened.assignVistorToTicket(ticket.ticketId, DINA, () =>
        opened.getReservationDetails(PAID),
      );
    },
  },
  {
    route: 'tv POST /eticketing/Ticket/request/AssignVisitors',
    press: unless(
      () => areFor(PAID, [DINA, AMR]),
      () => opened.assignVisitors(PAID, [DINA, AMR], () => {}),
    ),
  },
];

/** It only leads to a page on which the units are paid. */
export const eticketingWithoutTrace = ['tv POST /eticketing/Bundle/CheckoutBundle'];
