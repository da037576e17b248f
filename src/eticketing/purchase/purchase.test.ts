import { navigationStore } from '@/core/navigation';

import { eTicketingStore } from '../ETicketingStore';
import type { TicketPrice, TicketRequest } from '../types';
import { DailyPurchase, Step } from './DailyPurchase';
import { mapPrices, priceOf } from './prices';

const { catalogue } = eTicketingStore;

const rule = (ticketPriceId: number, given: Partial<TicketPrice>): TicketPrice => ({
  ticketPriceId,
  unitsNumber: 2,
  ticketPrice: 150,
  ...given,
});
const weekly = (id: number, weekDayId: string) => rule(id, { isSpecialEvent: false, weekDayId });
const special = (id: number, spcialEventDate: string) =>
  rule(id, { isSpecialEvent: true, spcialEventDate });

const RULES = [
  weekly(1, '(1,7)'),
  weekly(2, '(3, 4)'),
  weekly(3, '(2)'),
  weekly(4, '(2)'),
  special(5, '2027-01-05T00:00:00'),
  special(6, '2027-01-12'),
  special(7, '2027-01-12'),
  rule(8, { weekDayId: '(5)' }),
];

test.each([
  ['a Sunday of the weekend rule', 3, 1],
  ['a Monday with two rules', 4, 4],
  ['a special Tuesday', 5, 5],
  ['a special Tuesday with two rules', 12, 7],
  ['another Tuesday', 19, 2],
  ['a day after a blank', 6, undefined],
  ['a rule that is neither', 7, undefined],
])('%s has its price', (_day, date, id) => {
  const price = priceOf(new Date(2027, 0, date, 23, 30), mapPrices(RULES));
  expect(price?.ticketPriceId).toBe(id);
});

describe('the purchase', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2027, 0, 2, 23, 50) }));
  afterEach(() => {
    jest.useRealTimers();
    catalogue.calendarDetails = undefined;
  });

  test('prices a day that was chosen before the prices came', () => {
    const purchase = new DailyPurchase({});
    purchase.chooseDay(new Date(2027, 0, 5));
    expect(purchase.dayPrice).toBeUndefined();
    catalogue.calendarDetails = RULES;
    expect(purchase.dayPrice?.ticketPriceId).toBe(5);
  });

  test('takes money for today only', () => {
    const purchase = new DailyPurchase({});
    purchase.choosePaymentMethod(3);
    purchase.chooseBranch(1);
    purchase.chooseDay(new Date(2027, 0, 3));
    expect(purchase).toMatchObject({ isOnline: false, clubBranchId: undefined });
  });

  test.each([
    ['units', { unitsNumber: undefined }, { totalUnits: undefined, totalPrice: 300 }, false],
    ['money', { ticketPrice: undefined }, { totalUnits: 4, totalPrice: undefined }, true],
  ])('sells nothing for %s without a price', (_what, missing, totals, isSoldTomorrow) => {
    catalogue.calendarDetails = [
      rule(1, { isSpecialEvent: false, weekDayId: '(7,1)', ...missing }),
    ];
    const purchase = new DailyPurchase({});
    purchase.updateCounter('plus');
    expect(purchase).toMatchObject(totals);
    expect(purchase.isOnSale()).toBe(true);
    purchase.chooseDay(new Date(2027, 0, 3));
    expect(purchase.isOnSale()).toBe(isSoldTomorrow);
  });

  test('never sells the day before', () => {
    const purchase = new DailyPurchase({});
    purchase.goTo(Step.SUMMARY);
    jest.setSystemTime(new Date(2027, 0, 3, 0, 5));
    purchase.goTo(Step.SUMMARY);
    expect(purchase.currentPosition).toBe(Step.DAY);
    expect(purchase.selectedStartDate.getDate()).toBe(3);
  });

  test('pays for no day that is over, however the service writes it', () => {
    const dispatch = jest.fn();
    navigationStore.setRef({ isReady: () => true, dispatch } as never);
    const request = { id: 1, ticketPrice: '1,200.00', numberOfTickets: 2 } as TicketRequest;
    const payFor = (ticketDate: string) => {
      const purchase = new DailyPurchase({ partialReservation: { ...request, ticketDate } });
      purchase.goTo(Step.SUMMARY);
      return purchase;
    };
    expect(payFor('1/2/2027 12:00:00 AM')).toMatchObject({ currentPosition: Step.SUMMARY });
    expect(payFor('1/2/2027 12:00:00 AM').totalPrice).toBe(2400);
    expect(dispatch).not.toHaveBeenCalled();
    payFor('1/1/2027 12:00:00 AM');
    const routes = [{ name: 'ETicketingReservationsScreen', params: undefined }];
    expect(dispatch.mock.lastCall?.[0].payload).toMatchObject({ routes });
  });

  test('of a request without tickets changes nobody, and pays it', () => {
    const itemData = { id: 1, ticketDate: '2027-01-05', numberOfTickets: 2 } as TicketRequest;
    const purchase = new DailyPurchase({ fromEdit: true, itemData });
    expect(purchase).toMatchObject({ currentPosition: Step.METHOD, partialReservation: itemData });
  });
});
