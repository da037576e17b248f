import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/stores/MemberStore';
import type { Id } from '@/core/api/endpoints/encode';
import { LoadingState } from '@/core/enums';
import { dropAnswers, flagged, load } from '@/core/operation';

import { eticketingEndpoints } from '../endpoints';
import { ask, send, tellFailure } from '../service';
import type { ETicketingEnvelope, Ticket, VisitorContact } from '../types';

type Done = (answer: ETicketingEnvelope<unknown>) => unknown;

/** The tickets of the request that is on screen, and the code of one of them. */
export class OpenedRequest {
  reservationDetails: Ticket[] = [];
  detailsState = LoadingState.IDLE;
  /** A PNG picture in base64. */
  ticketQrCode = '';
  qrCodeState = LoadingState.IDLE;
  isLoadingAddVisitor = false;
  isLoadingAssignVisitors = false;

  constructor() {
    makeAutoObservable(this);
  }

  /** Says whether these are the tickets that the store now holds. */
  getReservationDetails = async (requestId: Id): Promise<boolean> => {
    let isKept = false;
    await load(
      this,
      'detailsState',
      () => ask<Ticket[]>(eticketingEndpoints.getReservationDetails(requestId)),
      (tickets = []) => {
        this.reservationDetails = tickets;
        isKept = true;
      },
      tellFailure,
    );
    return isKept;
  };

  /** The screen that has asked for the tickets is gone. */
  closeReservationDetails = (): void => {
    dropAnswers(this, 'detailsState');
    this.reservationDetails = [];
  };

  assignVistorToTicket = (ticketId: Id, visitor: VisitorContact, done: Done): Promise<void> =>
    flagged(this, 'isLoadingAddVisitor', async () => {
      const userFileNumber = memberStore.membership_id;
      const body = { ticketId, visitor, userFileNumber };
      await done(await send(eticketingEndpoints.assignVisitor(), body));
    }).catch(tellFailure);

  assignVisitors = (requestId: Id, visitors: VisitorContact[], done: Done): Promise<void> =>
    flagged(this, 'isLoadingAssignVisitors', async () => {
      const userFileNumber = memberStore.membership_id;
      const body = { requestId, visitors, userFileNumber };
      await done(await send(eticketingEndpoints.assignVisitors(), body));
    }).catch(tellFailure);

  /** `done` hears whether there is a code, unless the ticket was closed before. */
  getTicketQR = (ticketId: Id, done: (hasCode: boolean) => void): Promise<void> =>
    load(
      this,
      'qrCodeState',
      () => ask<{ qrImage?: string }>(eticketingEndpoints.getTicketQR(ticketId)),
      code => {
        this.ticketQrCode = code?.qrImage ?? '';
        if (!this.ticketQrCode) tellFailure(undefined);
        done(!!this.ticketQrCode);
      },
      failure => {
        tellFailure(failure);
        done(false);
      },
    );

  resetQR = (): void => {
    dropAnswers(this, 'qrCodeState');
    this.ticketQrCode = '';
  };
}
