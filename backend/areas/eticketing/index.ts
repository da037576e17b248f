import type { Request } from 'express';

import { pictureAddress, Refusal, signedInMember, speaks, type AreaRoutes } from '../../http';
import { paymentPage } from '../payments/pages';
import { qrCodePng } from '../payments/qrCode';
import { priceRules } from './prices';
import {
  awaitPayment,
  cancel,
  changeVisitors,
  create,
  isDue,
  isPaid,
  markPaid,
  ownerOf,
  payable,
  payWithUnits,
  refuse,
  requestOf,
  requestsOf,
  showRequest,
  showTicket,
  ticketOf,
  unsettled,
} from './requests';
import { addUnits, balanceDetails, bundleName, bundles, dayFromNow, totalBalance } from './units';

const UNITS = 0;
/** The one provider that names what was paid when it leads back. */
const FAWRY = 2;

const done = (data: unknown) => ({ code: 200, data, message: '', reason: null });

/** How the provider's last address tells the outcome. */
const resultOf =
  (method: number, reference: string) =>
  (refusal?: string): Record<string, string> => {
    if (method !== FAWRY) {
      return { id: reference, success: String(!refusal), 'data.message': refusal ?? '' };
    }
    return refusal
      ? { statusCode: '9929', statusDescription: refusal }
      : { statusCode: '200', orderStatus: 'PAID', merchantRefNumber: reference };
  };

/** Tickets for visitors. */
export const eticketing: AreaRoutes = ({ tv }, club) => {
  const member = (request: Request) => signedInMember(club(), request);
  /** The membership that the path names, which has to be the member's own. */
  const owner = (request: Request): string => {
    const asked = request.params.fileNumber ?? request.query.membershipNumber;
    const own = ownerOf(member(request));
    if (asked !== own) throw new Refusal(403, { code: 403, message: 'Another membership' });
    return own;
  };

  tv.get('/eticketing/ticket/price', (_request, response) => {
    response.json(done(priceRules()));
  });

  tv.get('/eticketing/bundle/all', (request, response) => {
    const offered = bundles.map(({ bundleId, units, price, picture }) => {
      const [bundleNameEnglish, bundleNameArabic] = bundleName(units);
      const imageLink = pictureAddress(request, picture);
      return { bundleId, bundlePrice: price, bundleNameEnglish, bundleNameArabic, imageLink };
    });
    response.json(done(offered));
  });
  tv.get('/eticketing/bundle/:fileNumber/balance/total', (request, response) => {
    response.json(done(totalBalance(club(), owner(request))));
  });
  tv.get('/eticketing/bundle/:fileNumber/balance/details', (request, response) => {
    response.json(done(balanceDetails(club(), owner(request))));
  });

  tv.post('/eticketing/Bundle/CheckoutBundle', (request, response) => {
    const person = member(request);
    const { paymentMethod } = request.body;
    const bundle = bundles.find(({ bundleId }) => bundleId === Number(request.body.bundleId));
    if (!bundle) throw refuse(person, 'This bundle is sold out.', 'لم تعد هذه الباقة متاحة.');
    const { units, price: amount } = bundle;
    const page = paymentPage(request, club(), {
      amount,
      title: speaks(person)(...bundleName(units)),
      owner: person,
      method: paymentMethod,
      system: 'ETicketing',
      resultQuery: resultOf(paymentMethod, `ETicketing_Bundle_${bundle.bundleId}`),
      onPaid: () => addUnits(club(), ownerOf(person), units),
    });
    response.json(done(page));
  });

  tv.get('/eticketing/Ticket/:fileNumber/requests/:type', (request, response) => {
    owner(request);
    response.json(done(requestsOf(club(), member(request)).map(showRequest)));
  });
  tv.get('/eticketing/Ticket/GetUnUsedTickets', (request, response) => {
    owner(request);
    const requests = requestsOf(club(), member(request)).filter(
      each => isPaid(each) && each.ticketDate >= dayFromNow(0),
    );
    const count = requests.flatMap(({ tickets }) => tickets).length;
    response.json(done({ requests: requests.map(showRequest), count }));
  });
  tv.get('/eticketing/Ticket/request/:id/Tickets', (request, response) => {
    const found = requestOf(club(), member(request), request.params.id);
    response.json(done(found.tickets.map(ticket => showTicket(found, ticket))));
  });

  tv.post('/eticketing/Ticket/CreateReservation', (request, response) => {
    const person = member(request);
    const { id: ticketRequestId } = create(club(), person, request.body);
    const message = speaks(person)('Your request has been created.', 'تم إنشاء طلبك.');
    response.json(done({ ticketRequestId, created: true, message }));
  });

  tv.post('/eticketing/Ticket/CheckoutTicket', (request, response) => {
    const person = member(request);
    const { ticketRequestId, paymentMethod } = request.body;
    const found = payable(club(), person, ticketRequestId);
    if (paymentMethod === UNITS) {
      payWithUnits(club(), person, found);
      response.json(done('PAID'));
      return;
    }
    const say = speaks(person);
    if (!found.ticketDate.startsWith(dayFromNow(0).slice(0, 10))) {
      throw refuse(
        person,
        'Only tickets for today are paid online.',
        'الدفع الإلكتروني متاح لتذاكر اليوم فقط.',
      );
    }
    const { length } = found.tickets;
    const page = paymentPage(request, club(), {
      amount: found.price * length,
      title: say(`Day tickets: ${length}`, `تذاكر يومية: ${length}`),
      owner: person,
      method: paymentMethod,
      system: 'ETicketing',
      resultQuery: resultOf(paymentMethod, `ETicketing_Ticket_${found.id}`),
      isDue: () => isDue(found),
      onPaid: () => markPaid(found),
      onUnpaid: outcome => outcome === 'pending' && awaitPayment(found),
    });
    response.json(done(page));
  });

  tv.post('/eticketing/Ticket/EditReservation', (request, response) => {
    const person = member(request);
    const { ticketRequestId, visitors } = request.body;
    changeVisitors(person, unsettled(club(), person, ticketRequestId), visitors);
    const message = speaks(person)('Your request is changed.', 'تم تعديل طلبك.');
    response.json(done({ message }));
  });
  tv.post('/eticketing/Ticket/CancelReservation', (request, response) => {
    cancel(unsettled(club(), member(request), request.query.TicketRequestId));
    response.json(done(true));
  });

  tv.post('/eticketing/Ticket/AssignVisitor', (request, response) => {
    const { ticketId, visitor } = request.body;
    const { ticket } = ticketOf(club(), member(request), ticketId);
    if (ticket.visitor) throw new Refusal(200, { code: 409, reason: 'ET_TICKET_IS_ASSIGNED' });
    ticket.visitor = visitor;
    response.json(done(true));
  });
  tv.post('/eticketing/Ticket/request/AssignVisitors', (request, response) => {
    const { requestId, visitors } = request.body;
    const { tickets } = requestOf(club(), member(request), requestId);
    if (visitors.length !== tickets.length) {
      throw new Refusal(200, { code: 422, reason: 'ET_ADD_ENGOUGH_VISITOR' });
    }
    tickets.forEach((ticket, index) => {
      ticket.visitor = visitors[index];
    });
    response.json(done(true));
  });

  tv.get('/eticketing/Ticket/:id/qr', (request, response) => {
    const person = member(request);
    const { request: found, ticket } = ticketOf(club(), person, request.params.id);
    if (!isPaid(found)) {
      throw refuse(person, 'Only paid tickets have a code.', 'الرمز متاح للتذاكر المدفوعة فقط.');
    }
    const qrImage = qrCodePng(`TAVROSA-TICKET-${ticket.ticketId}`).toString('base64');
    response.json(done({ qrImage }));
  });
};
