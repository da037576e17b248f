import type { Club } from '../../club';
import { Refusal, speaks, type Text } from '../../http';
import type { Person } from '../../people';
import { ruleFor } from './prices';
import { dayFromNow, takeUnits } from './units';

export interface Visitor {
  visitorName: string;
  visitorMobileNumber: string;
  visitorNationalId?: string;
}

enum Status {
  OPEN = 1,
  PAID = 2,
  /** The member has a number with which to pay at an outlet. */
  AWAITED = 3,
  CANCELLED = 6,
}

const STATUSES: Record<Status, Text> = {
  [Status.OPEN]: ['Not paid yet', 'لم يتم الدفع بعد'],
  [Status.PAID]: ['Paid', 'مدفوع'],
  [Status.AWAITED]: ['To be paid at an outlet', 'في انتظار الدفع بالمنفذ'],
  [Status.CANCELLED]: ['Cancelled', 'ملغي'],
};

interface Ticket {
  ticketId: number;
  visitor?: Visitor;
}

export interface TicketRequest {
  id: number;
  /** The membership, without the place in the family. */
  owner: string;
  status: Status;
  creationDate: string;
  ticketDate: string;
  /** For one ticket. */
  units: number;
  price: number;
  isPaidByUnits: boolean;
  tickets: Ticket[];
}

const visitor = (visitorName: string, visitorMobileNumber: string): Visitor => ({
  visitorName,
  visitorMobileNumber,
});

const HESHAM = visitor('Hesham Lotfy', '01003344556');
const RANIA = visitor('Rania Lotfy', '01003344557');

function sample(
  id: number,
  status: Status,
  [madeOn, day]: [number, number],
  units: number,
  visitors: (Visitor | undefined)[],
): TicketRequest {
  return {
    id,
    owner: '1001',
    status,
    creationDate: dayFromNow(madeOn, 18),
    ticketDate: dayFromNow(day),
    units,
    price: units === 4 ? 300 : 150,
    isPaidByUnits: status === Status.PAID,
    tickets: visitors.map((each, index) => ({ ticketId: id * 10 + index, visitor: each })),
  };
}

const createRequests = (): TicketRequest[] => [
  sample(4104, Status.OPEN, [-1, 6], 2, [HESHAM, RANIA]),
  sample(4103, Status.PAID, [-2, 4], 2, [HESHAM, undefined]),
  sample(4102, Status.CANCELLED, [-12, -9], 2, [RANIA]),
  sample(4101, Status.PAID, [-40, -36], 4, [HESHAM]),
  sample(4100, Status.OPEN, [-44, -41], 2, [RANIA]),
];

export const ownerOf = ({ membershipId }: Person): string => membershipId.split('_')[0];

/** The service refuses within an answer that says 200, in the member's own language. */
export function refuse(person: Person, english: string, arabic: string): Refusal {
  return new Refusal(200, { code: 422, reason: speaks(person)(english, arabic) });
}

export const requestsOf = (club: Club, person: Person): TicketRequest[] =>
  club.part(createRequests).filter(({ owner }) => owner === ownerOf(person));

export function requestOf(club: Club, person: Person, id: unknown): TicketRequest {
  const request = requestsOf(club, person).find(each => each.id === Number(id));
  if (!request) throw refuse(person, 'There is no such request.', 'لا يوجد طلب بهذا الرقم.');
  return request;
}

export function ticketOf(club: Club, person: Person, id: unknown) {
  for (const request of requestsOf(club, person)) {
    const ticket = request.tickets.find(({ ticketId }) => ticketId === Number(id));
    if (ticket) return { request, ticket };
  }
  throw refuse(person, 'There is no such ticket.', 'لا توجد تذكرة بهذا الرقم.');
}

export const isPaid = ({ status }: TicketRequest): boolean => status === Status.PAID;

const isSettled = ({ status }: TicketRequest) => [Status.PAID, Status.CANCELLED].includes(status);

/** Whether money or units can still be taken for it. */
export const isDue = (request: TicketRequest): boolean =>
  !isSettled(request) && request.ticketDate >= dayFromNow(0);

export function unsettled(club: Club, person: Person, id: unknown): TicketRequest {
  const request = requestOf(club, person, id);
  if (isSettled(request)) {
    throw refuse(person, 'This request is settled already.', 'تمت تسوية هذا الطلب بالفعل.');
  }
  return request;
}

/** One that can still be paid. */
export function payable(club: Club, person: Person, id: unknown): TicketRequest {
  const request = unsettled(club, person, id);
  if (!isDue(request)) throw refuse(person, 'Its day is over.', 'انتهى يوم الزيارة.');
  return request;
}

export interface Order {
  ticketPricingId: number;
  ticketDate: string;
  numberOfTicket: number;
  visitors: Visitor[];
}

export function create(club: Club, person: Person, order: Order): TicketRequest {
  const { ticketDate, ticketPricingId, numberOfTicket, visitors = [] } = order;
  const rule = /^\d{4}-\d\d-\d\d$/.test(ticketDate) ? ruleFor(ticketDate) : undefined;
  if (
    !rule ||
    rule.ticketPriceId !== Number(ticketPricingId) ||
    ticketDate < dayFromNow(0).slice(0, 10)
  ) {
    throw refuse(person, 'No tickets are sold for this day.', 'لا تتوفر تذاكر لهذا اليوم.');
  }
  const areNamed = visitors.every(({ visitorName }) => visitorName?.trim());
  if (!(numberOfTicket > 0) || visitors.length !== numberOfTicket || !areNamed) {
    throw refuse(person, 'Every ticket needs a visitor.', 'يجب تحديد زائر لكل تذكرة.');
  }
  const requests = club.part(createRequests);
  const id = 1 + Math.max(...requests.map(each => each.id));
  const request: TicketRequest = {
    id,
    owner: ownerOf(person),
    status: Status.OPEN,
    creationDate: dayFromNow(0, new Date().getHours()),
    ticketDate: `${ticketDate}T00:00:00`,
    units: rule.unitsNumber,
    price: rule.ticketPrice,
    isPaidByUnits: false,
    tickets: visitors.map((each, index) => ({ ticketId: id * 10 + index, visitor: each })),
  };
  requests.unshift(request);
  return request;
}

/** Each visitor keeps a ticket; a request without any is cancelled. */
export function changeVisitors(person: Person, request: TicketRequest, visitors: Visitor[]): void {
  if (request.status !== Status.OPEN || visitors.length > request.tickets.length) {
    throw refuse(person, 'It can’t be changed any more.', 'لم يعد من الممكن تعديل الطلب.');
  }
  if (visitors.length === 0) request.status = Status.CANCELLED;
  else {
    request.tickets = request.tickets.slice(0, visitors.length).map(({ ticketId }, index) => {
      const visitor = visitors[index];
      return visitor.visitorName ? { ticketId, visitor } : { ticketId };
    });
  }
}

export function cancel(request: TicketRequest): void {
  request.status = Status.CANCELLED;
}

export function payWithUnits(club: Club, person: Person, request: TicketRequest): void {
  if (!takeUnits(club, request.owner, request.units * request.tickets.length)) {
    throw refuse(person, 'Your wallet holds too few units.', 'لا تكفي الوحدات في محفظتك.');
  }
  request.status = Status.PAID;
  request.isPaidByUnits = true;
}

export function markPaid(request: TicketRequest): void {
  request.status = Status.PAID;
}

export function awaitPayment(request: TicketRequest): void {
  request.status = Status.AWAITED;
}

export const showTicket = (request: TicketRequest, { ticketId, visitor }: Ticket) => ({
  ticketId,
  visitorName: visitor?.visitorName ?? '',
  visitorMobileNumber: visitor?.visitorMobileNumber ?? '',
  visitorNationalId: visitor?.visitorNationalId ?? '',
  generationDate: request.creationDate,
  ticketDate: request.ticketDate,
  ticketPrice: request.price,
  numberOfConsumedUnits: request.isPaidByUnits ? request.units : 0,
  isPaidByUnits: request.isPaidByUnits,
  ticketTypeDescriptionEn:
    'Day ticket for the pools of Marivel. Please show this code at the gate.',
  ticketTypeDescriptionAr:
    'تذكرة يومية لحمامات السباحة في ماريفيل. يرجى إظهار هذا الرمز عند البوابة.',
});

export const showRequest = (request: TicketRequest) => ({
  id: request.id,
  statusId: request.status,
  statusEnglish: STATUSES[request.status][0],
  statusArabic: STATUSES[request.status][1],
  creationDate: request.creationDate,
  ticketDate: request.ticketDate,
  numberOfTickets: request.tickets.length,
  requestTickets: request.tickets.map(ticket => showTicket(request, ticket)),
  ticketPriceUnits: request.units,
  ticketPrice: request.price,
  isPaidByPoints: request.isPaidByUnits,
});
