import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { showSuccess } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { isSameId, type Id } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { flagged, load, NOT_YET, refreshAnyway } from '@/core/operation';
import { inTime } from '@/core/patience';

import { eticketingEndpoints } from '../endpoints';
import {
  ask,
  askAgain,
  DONE,
  fileNumberOf,
  isDone,
  isRefused,
  PATIENCE,
  send,
  settleTickets,
  tellFailure,
  tellRefusal,
} from '../service';
import type { TicketRequest, UpcomingTickets, VisitorContact } from '../types';
import { areFor, areNamed, askRequests, isCancelled } from './requests';

/** The tickets that the member has asked for. */
export class TicketRequests {
  userReservations: TicketRequest[] = [];
  reservationsState = LoadingState.IDLE;
  /** Those whose day is still to come. */
  unUsedTickets: UpcomingTickets | undefined = undefined;
  unUsedTicketsState = LoadingState.IDLE;
  isEditTicketsLoading = false;
  isCancelReservationLoading = false;

  constructor() {
    makeAutoObservable(this);
  }

  getUserReservations = (): Promise<void> => this.askReservations(load);

  refreshReservations = (): Promise<void> => this.askReservations(refreshAnyway);

  private askReservations = async (loading: typeof load): Promise<void> => {
    if (!memberStore.membership_id) return;
    await loading(
      this,
      'reservationsState',
      () => askRequests(loading === refreshAnyway ? askAgain : ask),
      requests => (this.userReservations = requests),
      tellFailure,
    );
  };

  /** The same for whoever goes on afterwards, also without an answer. */
  refresh = (): Promise<void> => inTime(this.getUserReservations(), PATIENCE).catch(() => {});

  getUnUsedTickets = (): Promise<void> => this.askUnUsedTickets(load);

  /** Tickets may have been paid for at an outlet meanwhile. */
  refreshUnUsedTickets = (): Promise<void> => this.askUnUsedTickets(refreshAnyway);

  private askUnUsedTickets = async (loading: typeof load): Promise<void> => {
    const asking = loading === refreshAnyway ? askAgain : ask;
    const fileNumber = fileNumberOf(memberStore.membership_id);
    if (!fileNumber) return;
    await loading(
      this,
      'unUsedTicketsState',
      () => asking<UpcomingTickets>(eticketingEndpoints.getUnUsedTickets(fileNumber)),
      tickets => (this.unUsedTickets = tickets),
      tellFailure,
    );
  };

  /** Gives the request other visitors; whoever is missing among them loses the ticket. */
  editTicketsPurchase = (ticketRequestId: Id, visitors: VisitorContact[]): Promise<void> =>
    flagged(this, 'isEditTicketsLoading', async () => {
      const isStillHere = navigationStore.rememberPlace();
      const body = { ticketRequestId, numberOfTicket: visitors.length, visitors };
      const path = eticketingEndpoints.editTicketsReservation();
      const request = this.userReservations.find(({ id }) => isSameId(id, ticketRequestId));
      const tickets = request?.requestTickets;
      const answer = await settleTickets(
        ['editTicketsPurchase', ticketRequestId, visitors],
        () => send<{ message?: string }>(path, body),
        async () => {
          const isChanged = visitors.length
            ? await areFor(ticketRequestId, visitors)
            : await isCancelled(ticketRequestId);
          return isChanged && DONE;
        },
        tickets && (areNamed(tickets, visitors) ? DONE : NOT_YET),
      );
      if (!isDone(answer)) {
        tellRefusal({ message: answer.reason || answer.message });
        return;
      }
      await this.refresh();
      showSuccess(answer.data?.message);
      this.showList(isStillHere);
    }).catch(tellFailure);

  cancelReservationRequest = (id: Id): Promise<void> =>
    flagged(this, 'isCancelReservationLoading', async () => {
      const isStillHere = navigationStore.rememberPlace();
      const path = eticketingEndpoints.cancelTicketRequest(id);
      const answer = await settleTickets(
        ['cancelReservationRequest', id],
        () => send(path),
        async () => (await isCancelled(id)) && DONE,
        NOT_YET,
      );
      // The list tells the rest.
      if (isRefused(answer)) tellRefusal(answer);
      this.showList(isStillHere);
    }).catch(tellFailure);

  /** Shows the list anew; whoever has gone on meanwhile stays there. */
  showList(isStillHere: () => boolean): void {
    if (isStillHere()) navigationStore.resetTo('ETicketingReservationsScreen');
    else void this.getUserReservations();
  }
}
