import { createHash } from 'node:crypto';

import type { Request } from 'express';

import type { Club } from '../../club';
import { Refusal, say, signedInMember, type AreaRoutes } from '../../http';
import type { Person } from '../../people';
import { checkCode, sendCode, spendCode } from '../../sms';
import { instalmentBill } from '../academyReservation/instalments';
import { payWithPoints } from '../loyalty/wallets';
import { alreadyPaid, wholeAmount } from './erp';
import { book, type SystemCode } from './history';
import { paymentPage, type PageRequest } from './pages';
import {
  isRenewalDue,
  latestStatus,
  noteAttempt,
  payRenewal,
  renewalLines,
  renewalTotal,
} from './renewals';

/** Something that a member owes the club. */
interface OpenBill {
  amount: number;
  title: string;
  isDue(): boolean;
  settle(): void;
}

interface Order {
  id: number;
  owner: Person;
  system: SystemCode;
  bill: OpenBill;
}

export interface Transaction {
  id: number;
  order: Order;
  amount: number;
}

const createOrders = () => new Map<number, Order>();
const createTransactions = () => new Map<number, Transaction>();

export const transactionOf = (club: Club, id: unknown): Transaction | undefined =>
  club.part(createTransactions).get(Number(id));

/** With which the club vouches for a charge towards the card provider. */
export const signatureOf = ({ id, amount }: Transaction): string =>
  createHash('sha256')
    .update(`${id} ${amount.toFixed(2)}`)
    .digest('hex');

/** What a payment page needs to know of a transaction. */
export const billFor = (club: Club, { amount, order }: Transaction): PageRequest => {
  const { owner, system, bill } = order;
  const { title, isDue, settle } = bill;
  return {
    amount,
    title,
    owner,
    system,
    isDue,
    onPaid: settle,
    onUnpaid: outcome => system === 'Renewal' && noteAttempt(club, owner, outcome),
  };
};

const CODE_FOR = ({ membershipId }: Person) => `points payment of ${membershipId}`;
const CASH_ON_DELIVERY = 7;
const POINTS = 4;
const MPESA = 8;

const notFound = (request: Request) =>
  new Refusal(404, {
    code: 'NOT_FOUND',
    message: say(request, 'We could not find this order.', 'تعذر العثور على هذا الطلب.'),
  });

function billOf(request: Request, club: Club, owner: Person): Pick<Order, 'system' | 'bill'> {
  const { orderType, sportsRervation } = request.body;
  if (orderType === 'SPORTS_RESERVATION') {
    const bill = instalmentBill(request, club, owner, sportsRervation?.instalmentId);
    return { system: 'SRS', bill };
  }
  if (orderType !== 'renewal') throw notFound(request);
  return {
    system: 'Renewal',
    bill: {
      amount: renewalTotal(club, owner, request),
      title: say(request, 'Membership renewal', 'تجديد العضوية'),
      isDue: () => isRenewalDue(club, owner),
      settle: () => payRenewal(club, owner),
    },
  };
}

/** The orders of the main API, and each way to pay them. */
export const orders: AreaRoutes = ({ main }, club) => {
  /** The member's own transaction, as long as there is something to pay. */
  const openTransaction = (request: Request, id: unknown): Transaction => {
    const { membershipId } = signedInMember(club(), request);
    const transaction = transactionOf(club(), id);
    if (transaction?.order.owner.membershipId !== membershipId) throw notFound(request);
    if (!transaction.order.bill.isDue()) throw alreadyPaid(request);
    return transaction;
  };

  const take = ({ amount, order }: Transaction, method: number) => {
    const { owner, system, bill } = order;
    book(club(), owner, { amount, method, system, description: bill.title });
    bill.settle();
  };

  main.post('/orders', (request, response) => {
    const owner = signedInMember(club(), request);
    const order = { ...billOf(request, club(), owner), owner };
    if (!order.bill.isDue()) throw alreadyPaid(request);
    const known = club().part(createOrders);
    const id = 3001 + known.size;
    known.set(id, { id, ...order });
    response.json({ data: id });
  });

  main.post('/transactions', (request, response) => {
    const { membershipId } = signedInMember(club(), request);
    const order = club().part(createOrders).get(Number(request.body.orderId));
    if (order?.owner.membershipId !== membershipId) throw notFound(request);
    const amount = wholeAmount(request, request.body.amount, order.bill.amount);
    const known = club().part(createTransactions);
    const id = 7001 + known.size;
    known.set(id, { id, order, amount });
    response.json({ data: id });
  });

  main.post('/transactions/points-transactions/payment-codes', (request, response) => {
    const person = signedInMember(club(), request);
    sendCode(club(), person.phoneNumber, CODE_FOR(person));
    response.json({ data: {} });
  });

  main.post('/transactions/points-transactions', (request, response) => {
    const person = signedInMember(club(), request);
    const { code, transactionId } = request.body;
    const transaction = openTransaction(request, transactionId);
    checkCode(club(), request, { purpose: CODE_FOR(person), code });
    payWithPoints(request, club(), person, transaction.amount);
    spendCode(club(), CODE_FOR(person));
    take(transaction, POINTS);
    response.json({ data: { transactionId } });
  });

  main.post('/transactions/paymobTransaction', (request, response) => {
    const owner = signedInMember(club(), request);
    if (!isRenewalDue(club(), owner)) throw alreadyPaid(request);
    const iframeURL = paymentPage(request, club(), {
      amount: wholeAmount(request, request.body.amount, renewalTotal(club(), owner, request)),
      title: say(request, 'Membership renewal', 'تجديد العضوية'),
      owner,
      system: 'Renewal',
      isDue: () => isRenewalDue(club(), owner),
      onPaid: () => payRenewal(club(), owner),
    });
    response.json({ data: { iframeURL } });
  });

  main.post('/transactions/:id/fawry-transaction', (request, response) => {
    const signature = signatureOf(openTransaction(request, request.params.id));
    response.json({ data: { signature } });
  });

  main.post('/transactions/:id/cash-on-delivery', (request, response) => {
    take(openTransaction(request, request.params.id), CASH_ON_DELIVERY);
    response.json({ data: {} });
  });

  main.post('/paymob/iframe', (request, response) => {
    const transaction = openTransaction(request, request.body.transactionId);
    response.json({ data: paymentPage(request, club(), billFor(club(), transaction)) });
  });

  // The member confirms on the phone, which here happens at once.
  main.post('/m-pesa/pay', (request, response) => {
    take(openTransaction(request, request.body.transactionId), MPESA);
    response.json({ data: {} });
  });

  main.get('/users/me/membershipRenewal', (request, response) => {
    const person = signedInMember(club(), request);
    const records = renewalLines(club(), person, request).map(line => ({
      renewalDocumentCode: line.documentCode,
      renewalCategoryCode: line.subCategoryCode,
      renewalCategoryName: 'Membership',
      renewalAmount: line.amount.toFixed(2),
      renewalTitle: line.title,
      renewalDocumentDueDate: line.dueDate,
      renewalCompCode: '11',
    }));
    response.json({
      data: {
        renewals: {
          records,
          members: club()
            .family(person)
            .map(({ relation }) => ({ memberType: relation })),
          totalAmount: renewalTotal(club(), person, request),
        },
        latestTransactionStatus: latestStatus(club(), person),
      },
    });
  });
};
