import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { LoadingState } from '@/core/enums';
import { isSameId, type Id } from '@/core/ids';
import { dropAnswers, flagged, load, NOT_YET } from '@/core/operation';

import { eticketingEndpoints } from '../endpoints';
import { askWhole, DONE, send, settleTickets, tellFailure, tellRefusal } from '../service';
import type { ETicketingEnvelope, Ticket, VisitorContact } from '../types';
import { areFor, areNamed, askTickets } from './requests';

type Done = (answer: ETicketingEnvelope<unknown>) => unknown;

/** The tickets of the request that is on screen, and the code of one of them. */
export class OpenedRequest {
  reservationDetails: Ticket[] = [];
  private requestId: Id = '';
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
    // The tickets of another request mustn't stay when these fail to load.
    if (!isSameId(requestId, this.requestId)) this.reservationDetails = [];
    this.requestId = requestId;
    await load(
      this,
      'detailsState',
      () => askTickets(requestId),
      tickets => {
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
      const { requestId } = this;
      const isAssigned = async () => {
        const ticket = (await askTickets(requestId)).find(each =>
          isSameId(each.ticketId, ticketId),
        );
        return !!ticket && areNamed([ticket], [visitor]) && DONE;
      };
      await done(
        await settleTickets(
          ['assignVisitor', ticketId, visitor],
          () => send(eticketingEndpoints.assignVisitor(), body),
          isAssigned,
          NOT_YET,
        ),
      );
    }).catch(tellFailure);

  assignVisitors = (requestId: Id, visitors: VisitorContact[], done: Done): Promise<void> =>
    flagged(this, 'isLoadingAssignVisitors', async () => {
      const userFileNumber = memberStore.membership_id;
      const body = { requestId, visitors, userFileNumber };
      await done(
        await settleTickets(
          ['assignVisitors', requestId, visitors],
          () => send(eticketingEndpoints.assignVisitors(), body),
          async () => (await areFor(requestId, visitors)) && DONE,
        ),
      );
    }).catch(tellFailure);

  /** `done` hears whether there is a code, unless the ticket was closed before. */
  getTicketQR = (ticketId: Id, done: (hasCode: boolean) => void): Promise<void> =>
    load(
      this,
      'qrCodeState',
      () => askWhole<{ qrImage?: string }>(eticketingEndpoints.getTicketQR(ticketId)),
      (answer = {}) => {
        this.ticketQrCode = answer.data?.qrImage ?? '';
        if (!this.ticketQrCode) tellRefusal(answer);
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
