import type { Request } from 'express';

import type { Club } from '../../club';
import { say, signedInMember, type AreaRoutes, type Text } from '../../http';
import type { Person } from '../../people';
import { paymentPage } from '../payments/pages';
import {
  bookingsOf,
  isTraining,
  originOf,
  Payment,
  type Instalment,
  type Reservation,
} from './bookings';
import { named, nameOf } from './details';
import { familyOf, refuse } from './requests';

/** The way to pay that is no money. */
const POINTS = 4;

interface Entry {
  reservation: Reservation;
  instalment: Instalment;
}

const billsOf = (club: Club, family: Person[]): Entry[] =>
  bookingsOf(club).reservations.flatMap(reservation =>
    family.includes(originOf(club, reservation).person) && !reservation.isCanceled
      ? reservation.instalments.map(instalment => ({ reservation, instalment }))
      : [],
  );

const cartOf = (club: Club, family: Person[]): Entry[] =>
  billsOf(club, family).filter(({ instalment }) => instalment.isInCart);

/** Children train for less. */
function discountOf(club: Club, { reservation, instalment }: Entry) {
  const { offer, person } = originOf(club, reservation);
  if (!isTraining(offer) || person.relation !== 'child') return undefined;
  const discountAmount = Math.round(instalment.amount / 10);
  return {
    amount: instalment.amount,
    discountAmount,
    finalAmount: instalment.amount - discountAmount,
  };
}

const priceOf = (club: Club, entry: Entry) =>
  discountOf(club, entry)?.finalAmount ?? entry.instalment.amount;

function titleOf({ reservation: { title, instalments }, instalment: { number } }: Entry): Text {
  if (instalments.length === 1) return title;
  return [
    `${title[0]} (${number} of ${instalments.length})`,
    `${title[1]} (${number} من ${instalments.length})`,
  ];
}

function writeEntry(request: Request, club: Club, entry: Entry) {
  const discount = discountOf(club, entry);
  const { offer, person } = originOf(club, entry.reservation);
  const [description, descriptionArabic] = titleOf(entry);
  return {
    cartItem: {
      cartId: `cart-${entry.instalment.id}`,
      systemItemId: entry.instalment.id,
      description,
      descriptionArabic,
      amount: entry.instalment.amount,
      allowPayLater: isTraining(offer),
    },
    itemDiscount: discount && {
      ...discount,
      discountTypeName: say(request, 'Family', 'خصم عائلي'),
    },
    player: named(nameOf(person)),
  };
}

/** What waits to be paid. Who isn't signed in has nothing in it. */
export const cart: AreaRoutes = ({ srs, tv }, club) => {
  const wanted = (request: Request, id: unknown, family: Person[]): Entry => {
    const entry = billsOf(club(), family).find(({ instalment }) => instalment.id === id);
    if (entry?.instalment.status === Payment.SUBMITTED) return entry;
    throw refuse(request, 404, [
      'There is nothing to pay here any more.',
      'لم يعد هناك ما يُدفع هنا.',
    ]);
  };
  const ownFamily = (request: Request) => familyOf(club(), request, request.query.fileNumber);

  srs.get('/Cart/GetCart', (request, response) => {
    const family = request.query.fileNumber ? ownFamily(request) : [];
    response.json(cartOf(club(), family).map(entry => writeEntry(request, club(), entry)));
  });
  srs.get('/Cart/GetCartItemCount', (request, response) => {
    const family = request.query.fileNumber ? ownFamily(request) : [];
    response.json(cartOf(club(), family).length);
  });

  srs.post('/Cart/AddItemToCart', (request, response) => {
    const family = club().family(signedInMember(club(), request));
    wanted(request, request.query.systemItemId, family).instalment.isInCart = true;
    response.json(true);
  });
  srs.post('/Cart/RemoveItem', (request, response) => {
    const entry = wanted(request, request.query.systemItemId, ownFamily(request));
    entry.instalment.isInCart = false;
    // Nobody holds a court or a locker without paying for it.
    if (!isTraining(originOf(club(), entry.reservation).offer)) entry.reservation.isCanceled = true;
    response.json(true);
  });
  srs.post('/Cart/PostponeReservation', (request, response) => {
    const family = club().family(signedInMember(club(), request));
    wanted(request, request.query.systemItemId, family).instalment.isInCart = false;
    response.json(true);
  });

  /** The page of the payment provider for these entries; none is paid twice. */
  const billFor = (request: Request, entries: Entry[], method: number) => ({
    amount: entries.reduce((sum, entry) => sum + priceOf(club(), entry), 0),
    title: say(request, 'Sports', 'الرياضة'),
    owner: signedInMember(club(), request),
    method,
    system: 'SRS' as const,
    isDue: () => entries.every(({ instalment }) => instalment.status === Payment.SUBMITTED),
    onPaid() {
      for (const { instalment } of entries) {
        Object.assign(instalment, { status: Payment.PAID, isInCart: false });
      }
    },
    onUnpaid(outcome: 'pending' | 'failed') {
      if (outcome === 'failed') return;
      for (const { instalment } of entries) {
        Object.assign(instalment, { isOnItsWay: true, isInCart: false });
      }
    },
  });

  srs.post('/Payment/checkout', (request, response) => {
    const entries = cartOf(club(), club().family(signedInMember(club(), request)));
    if (entries.length === 0) {
      throw refuse(request, 409, ['Your cart is empty.', 'سلتك فارغة.']);
    }
    const bill = billFor(request, entries, request.body.payMethod);
    response.json({ returnUrl: paymentPage(request, club(), bill) });
  });
  srs.post('/Payment/checkoutPoints', (request, response) => {
    const family = club().family(signedInMember(club(), request));
    const entry = wanted(request, request.body.installementId, family);
    // Discounts are for money.
    const bill = { ...billFor(request, [entry], POINTS), amount: entry.instalment.amount };
    response.json({ returnUrl: paymentPage(request, club(), bill) });
  });

  // Asked by anybody, since it tells nothing but yes or no.
  tv.get('/Payment/Cart/IsItemPaid/:id/3', (request, response) => {
    const instalment = bookingsOf(club())
      .reservations.flatMap(({ instalments }) => instalments)
      .find(({ id }) => id === request.params.id);
    response.json(instalment?.status === Payment.PAID || !!instalment?.isOnItsWay);
  });
};
