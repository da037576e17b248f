import { randomUUID } from 'node:crypto';

import type { Request } from 'express';

import type { Club } from '../../club';
import { Refusal, textIn, type AreaRoutes, type Text } from '../../http';
import type { Person } from '../../people';
import { payWithPoints } from '../loyalty/wallets';
import { book, type SystemCode } from './history';
import { checkout, isOpen, notice, outlet, phoneRequest, pointsCheckout } from './pageLayout';

/** The ERP's ids of the ways to pay whose pages differ from a card's. */
const CARD = 3;
const FAWRY = [2, 6];
const POINTS = 4;
const MPESA = 8;
/** How long a member takes to confirm on the phone, in milliseconds. */
const TYPING = 4000;

export interface PageRequest {
  amount: number;
  /** What is paid, in the member's language. */
  title: string;
  owner: Person;
  /** The ERP's id of the way to pay; by card without one. */
  method?: number;
  /** Where the provider leads in the end. */
  returnUrl?: string;
  /** What the result's address says, where an app expects words of its own; `refusal` if it failed. */
  resultQuery?(refusal?: string): Record<string, string>;
  /** What the member's history says that it is for. */
  system?: SystemCode;
  /** Another page may have taken the money meanwhile. */
  isDue?(): boolean;
  /** Runs once, when the bill is paid. */
  onPaid(): void;
  /** Hears of an attempt that brings no money yet, or none at all. */
  onUnpaid?(outcome: 'pending' | 'failed'): void;
}

export interface PaymentPage extends PageRequest {
  id: string;
  language: 'en' | 'ar';
  isPaid: boolean;
  /** The member has chosen to pay there. */
  isForOutlet: boolean;
  /** With which the member pays at an outlet. */
  reference: string;
}

const createPages = () => new Map<string, PaymentPage>();

/** The address of a page of the payment provider on which the bill can be paid. */
export function paymentPage(request: Request, club: Club, bill: PageRequest): string {
  const pages = club.part(createPages);
  const id = randomUUID();
  const language = bill.owner.appLanguage === 'ar' ? 'ar' : 'en';
  const reference = String(734_100_200 + pages.size * 37);
  pages.set(id, { ...bill, id, language, isPaid: false, isForOutlet: false, reference });
  return `${request.protocol}://${request.get('host')}/pages/payment/${id}`;
}

export function pageOf(club: Club, id: string): PaymentPage {
  const page = club.part(createPages).get(id);
  if (!page) throw new Refusal(404, { message: 'No such payment' });
  return page;
}

/** Takes the money, however often the page is sent. */
function take(club: Club, page: PaymentPage): void {
  if (!isOpen(page)) return;
  page.isPaid = true;
  const { owner, amount, title, method = CARD, system = 'Others' } = page;
  book(club, owner, { amount, method, system, description: title });
  page.onPaid();
}

type Reason = 'refused' | 'tooFewPoints' | 'cancelled';

const REASONS: Record<Reason, Text> = {
  refused: ['The bank has refused the card.', 'رفض البنك البطاقة.'],
  tooFewPoints: ['Your wallet does not hold enough points.', 'لا تكفي النقاط في محفظتك.'],
  cancelled: ['You have cancelled the payment.', 'لقد ألغيت عملية الدفع.'],
};

/** Where the provider leads after an attempt; the app reads the outcome from the address. */
function resultAddress(page: PaymentPage, refusal?: Reason): string {
  const message = refusal ? textIn(page.language)(...REASONS[refusal]) : '';
  const base = `/pages/payment/${page.id}`;
  if (page.resultQuery) {
    const query = Object.entries(page.resultQuery(message || undefined));
    return `${base}/result?${query.map(pair => pair.map(encodeURIComponent).join('=')).join('&')}`;
  }
  if (page.method === POINTS) {
    const query = { PointsIframeStatus: refusal ? 'failed' : 'success', message };
    return `${base}/points?${new URLSearchParams(query)}`;
  }
  if (FAWRY.includes(page.method ?? 0)) {
    const outcome: Record<string, string> = refusal
      ? { orderStatus: 'UNPAID', statusCode: '9929', statusDescription: message }
      : { orderStatus: 'PAID', statusCode: '200', paymentMethod: 'PayUsingCC' };
    const query = { type: 'ChargeResponse', merchantRefNumber: page.reference, ...outcome };
    return `${base}/charge?${new URLSearchParams(query)}`;
  }
  const query = { success: String(!refusal), 'data.message': message };
  return `${base}/paymob/pay?${new URLSearchParams(query)}`;
}

/** The same for a member who has taken a number to an outlet. */
function outletResult({ id, reference }: PaymentPage): string {
  const query = {
    type: 'ChargeResponse',
    merchantRefNumber: reference,
    referenceNumber: reference,
    orderStatus: 'NEW',
    statusCode: '200',
    paymentMethod: 'PayAtFawry',
  };
  return `/pages/payment/${id}/charge?${new URLSearchParams(query)}`;
}

/** The pages on which members pay, whoever the provider is. */
export const paymentPages: AreaRoutes = ({ pages: site }, club) => {
  site.get('/payment/:id', (request, response) => {
    const page = pageOf(club(), request.params.id);
    if (!isOpen(page)) response.send(notice(page));
    else if (page.method === MPESA) response.redirect(`/pages/payment/${page.id}/Mpesa`);
    else response.send(page.method === POINTS ? pointsCheckout(page) : checkout(page));
  });

  /** Takes the money or the points; tells what stands against it. */
  const charge = (request: Request, page: PaymentPage): Reason | undefined => {
    if (!isOpen(page)) return undefined;
    try {
      if (page.method === POINTS) payWithPoints(request, club(), page.owner, page.amount);
    } catch {
      return 'tooFewPoints';
    }
    take(club(), page);
    return undefined;
  };

  site.post('/payment/:id', (request, response) => {
    const page = pageOf(club(), request.params.id);
    // A bill that is paid stays so, whatever an old page asks for.
    const choice = isOpen(page) ? String(request.body.choice) : 'paid';
    if (choice === 'silent') return; // The bank never answers.
    page.isForOutlet = choice === 'outlet';
    if (page.isForOutlet) {
      page.onUnpaid?.('pending');
      response.redirect(303, `/pages/payment/${page.id}/outlet`);
      return;
    }
    const refusal = choice === 'refused' || choice === 'cancelled' ? choice : charge(request, page);
    if (refusal) page.onUnpaid?.('failed');
    if (choice !== 'lost') response.redirect(303, resultAddress(page, refusal));
  });

  site.get('/payment/:id/outlet', (request, response) => {
    const page = pageOf(club(), request.params.id);
    response.send(outlet(page, outletResult(page)));
  });

  site.get('/payment/:id/Mpesa', (request, response) => {
    const at = club();
    const page = pageOf(at, request.params.id);
    // Nobody here has the phone on which the PIN would be typed.
    if (isOpen(page)) setTimeout(() => take(at, page), TYPING).unref();
    response.send(isOpen(page) ? phoneRequest(page, TYPING) : notice(page));
  });

  // Where results lead: the app has gone on by the time they show.
  site.get('/payment/:id/*result', (request, response) => {
    const page = pageOf(club(), request.params.id);
    response.send(notice(page));
  });
};
