import { memberStore } from '@/account/member/MemberStore';
import { dayKey } from '@/core/dates';
import { isSameId, type Id } from '@/core/ids';
import { numberOf, type Amount } from '@/core/money';

import { readDate } from '../dates';
import { eticketingEndpoints } from '../endpoints';
import { ask, fileNumberOf } from '../service';
import {
  RequestStatus,
  type Ticket,
  type TicketRequest,
  type TicketsOrder,
  type VisitorContact,
} from '../types';

/** All kinds of requests, as the service counts them. */
const REQUEST_TYPE = 1;

export async function askRequests(asking = ask): Promise<TicketRequest[]> {
  const fileNumber = fileNumberOf(memberStore.membership_id);
  const path = eticketingEndpoints.getReservations(fileNumber, REQUEST_TYPE);
  return (await asking<TicketRequest[]>(path)) ?? [];
}

export const askTickets = async (requestId: Id): Promise<Ticket[]> =>
  (await ask<Ticket[]>(eticketingEndpoints.getReservationDetails(requestId))) ?? [];

/** It can neither be paid nor cancelled any more. */
export const isSettled = ({ statusId }: TicketRequest): boolean =>
  [RequestStatus.PAID, RequestStatus.CANCELLED].some(status => isSameId(status, statusId));

/** How many tickets it is for. */
export const ticketsIn = ({ numberOfTickets, requestTickets = [] }: TicketRequest): number =>
  numberOfTickets || requestTickets.length;

const findRequest = async (id: Id) =>
  (await askRequests()).find(request => isSameId(request.id, id));

/** One that the family has paid meanwhile is settled too, but not cancelled. */
export async function isCancelled(id: Id): Promise<boolean> {
  const request = await findRequest(id);
  return !request || isSameId(request.statusId, RequestStatus.CANCELLED);
}

export const isPaidWithUnits = async (id: Id): Promise<boolean> =>
  !!(await findRequest(id))?.isPaidByPoints;

/** Without the country's code or the zero in its place, whichever of them the service writes. */
const ownDigits = (phone: unknown) =>
  String(phone)
    .replace(/\D/g, '')
    .replace(/^(20|230|0)/, '');

const contactsIn = (people: { visitorName?: string; visitorMobileNumber?: string }[]) =>
  JSON.stringify(
    people
      .map(({ visitorName = '', visitorMobileNumber = '' }) => [
        visitorName.trim(),
        ownDigits(visitorMobileNumber),
      ])
      .sort(),
  );

/** Whether the tickets are for just these people, with these numbers. */
export const areNamed = (tickets: Ticket[], visitors: VisitorContact[]): boolean =>
  contactsIn(tickets) === contactsIn(visitors);

export const areFor = async (requestId: Id, visitors: VisitorContact[]): Promise<boolean> =>
  areNamed(await askTickets(requestId), visitors);

/** The request that this order has led to, if it isn't paid yet. An older one may cost more than is shown. */
export async function findUnpaid(
  order: TicketsOrder,
  units: Amount | undefined,
): Promise<TicketRequest | undefined> {
  for (const request of await askRequests()) {
    const isForDay = dayKey(readDate(request.ticketDate)) === order.ticketDate;
    const isAtPrice = units === undefined || numberOf(units) === numberOf(request.ticketPriceUnits);
    const isOpen = isForDay && isAtPrice && !isSettled(request);
    if (isOpen && (await areFor(request.id, order.visitors))) return request;
  }
  return undefined;
}
