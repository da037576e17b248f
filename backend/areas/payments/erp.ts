import type { Request } from 'express';

import type { Club } from '../../club';
import { Refusal, say, signedInMember, type AreaRoutes } from '../../http';
import { paymentPage } from './pages';
import { isRenewalDue, paidTransactions, payRenewal, renewalLines, renewalTotal } from './renewals';

const RENEWAL = 7;

/** Several things that are paid at once. */
export interface Cart {
  owner: string;
  system: number;
  method: number;
  lines: { amount: number | string; description: string; fileNumber?: string }[];
}

/** The started carts by their request numbers, none of which is given out twice. */
const createCarts = () => ({ latest: 52_000, started: new Map<string, Cart>() });

export const startedCart = (club: Club, requestNumber: unknown): Cart | undefined =>
  club.part(createCarts).started.get(String(requestNumber));

export const sumOf = ({ lines }: Cart): number =>
  lines.reduce((cents, { amount }) => cents + Math.round(Number(amount) * 100), 0) / 100;

export const alreadyPaid = (request: Request) =>
  new Refusal(409, {
    code: 'ALREADY_PAID',
    message: say(request, 'This bill is already paid.', 'تم سداد هذه الفاتورة من قبل.'),
  });

/** What the app wants to have paid; more than what is due where a card is delivered. */
export function wholeAmount(request: Request, asked: unknown, due: number): number {
  const amount = Number(asked);
  if (amount >= due) return amount;
  throw new Refusal(422, {
    code: 'WRONG_AMOUNT',
    message: say(request, 'The amount has changed.', 'تغيّر المبلغ المطلوب.'),
  });
}

/** The ERP's payments of several lines at once, as the app reaches them through the gateway. */
export const erpPayments: AreaRoutes = ({ apic }, club) => {
  apic.get('/ERPApis/RenewalAmount/:membership', (request, response) => {
    const person = signedInMember(club(), request);
    const results = renewalLines(club(), person, request).map(line => ({
      documentamount: line.amount.toFixed(2),
      documentdescription: line.title,
      documentcode: line.documentCode,
      documentsubcategorycode: line.subCategoryCode,
    }));
    response.json({ d: { results } });
  });

  apic.get('/Payment/Transaction/GetPaidTransactions', (request, response) => {
    signedInMember(club(), request);
    const payer = club().person(String(request.query.memberShipNumber));
    response.json(payer ? paidTransactions(club(), payer) : []);
  });

  apic.get('/Payment/Cart/ClearCart/:member/:system', (request, response) => {
    const { membershipId } = signedInMember(club(), request);
    const { started } = club().part(createCarts);
    for (const [number, { owner, system }] of started) {
      if (owner === membershipId && system === Number(request.params.system))
        started.delete(number);
    }
    response.json({ message: 'Done' });
  });

  apic.post('/Payment/Transaction/StartMultiPayment', (request, response) => {
    const person = signedInMember(club(), request);
    const { transactionSystem: system, paymentMethod: method, cartItems: lines } = request.body;
    const cart: Cart = { owner: person.membershipId, system, method, lines };
    if (system === RENEWAL) {
      if (!isRenewalDue(club(), person)) throw alreadyPaid(request);
      wholeAmount(request, sumOf(cart), renewalTotal(club(), person, request));
    }
    const carts = club().part(createCarts);
    carts.latest += 1;
    const requestNumber = carts.latest;
    carts.started.set(String(requestNumber), cart);
    response.json({ requestNumber, refrenceNumber: `REF-${requestNumber}` });
  });

  apic.post('/Payment/Pay', (request, response) => {
    const person = signedInMember(club(), request);
    const { transaction } = request.body;
    const cart = startedCart(club(), transaction.installmentNo);
    if (cart?.owner !== person.membershipId) {
      throw new Refusal(404, { code: 404, message: 'No such cart' });
    }
    const link = paymentPage(request, club(), {
      amount: sumOf(cart),
      title: say(request, 'Membership renewal', 'تجديد العضوية'),
      owner: person,
      method: cart.method,
      system: 'Renewal',
      isDue: () => isRenewalDue(club(), person),
      onPaid: () => payRenewal(club(), person),
    });
    response.json({ transaction: { ...transaction, link } });
  });
};
