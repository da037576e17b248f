import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/stores/MemberStore';
import type { Id } from '@/core/api/endpoints/encode';
import { showSuccess } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { flagged, load } from '@/core/operation';

import { eticketingEndpoints } from '../endpoints';
import { ask, fileNumberOf, isDone, send, tellFailure, tellRefusal } from '../service';
import type { TicketRequest, UpcomingTickets, VisitorContact } from '../types';

/** All kinds of requests, as the service counts them. */
const REQUEST_TYPE = 1;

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

  getUserReservations = async (): Promise<void> => {
    const fileNumber = fileNumberOf(memberStore.membership_id);
    if (!fileNumber) return;
    await load(
      this,
      'reservationsState',
      () => ask<TicketRequest[]>(eticketingEndpoints.getReservations(fileNumber, REQUEST_TYPE)),
      (requests = []) => (this.userReservations = requests),
      tellFailure,
    );
  };

  getUnUsedTickets = async (): Promise<void> => {
    const fileNumber = fileNumberOf(memberStore.membership_id);
    if (!fileNumber) return;
    await load(
      this,
      'unUsedTicketsState',
      () => ask<UpcomingTickets>(eticketingEndpoints.getUnUsedTickets(fileNumber)),
      tickets => (this.unUsedTickets = tickets),
      tellFailure,
    );
  };

  /** Gives the request other visitors; whoever is missing among them loses the ticket. */
  editTicketsPurchase = (ticketRequestId: Id, visitors: VisitorContact[]): Promise<void> =>
    flagged(this, 'isEditTicketsLoading', async () => {
      const showList = this.listOnceDone();
      const body = { ticketRequestId, numberOfTicket: visitors.length, visitors };
      const path = eticketingEndpoints.editTicketsReservation();
      const answer = await send<{ message?: string }>(path, body);
      if (!isDone(answer)) {
        tellRefusal({ message: answer.reason || answer.message });
        return;
      }
      await this.getUserReservations();
      showSuccess(answer.data?.message);
      showList();
    }).catch(tellFailure);

  cancelReservationRequest = (id: Id): Promise<void> =>
    flagged(this, 'isCancelReservationLoading', async () => {
      const showList = this.listOnceDone();
      const answer = await send(eticketingEndpoints.cancelTicketRequest(id));
      if (!isDone(answer)) tellRefusal(answer);
      showList();
    }).catch(tellFailure);

  /** Shows the list anew; whoever has gone on meanwhile stays there. */
  private listOnceDone(): () => void {
    const isStillHere = navigationStore.rememberPlace();
    return () => {
      if (isStillHere()) navigationStore.resetTo('ETicketingReservationsScreen');
      else void this.getUserReservations();
    };
  }
}
