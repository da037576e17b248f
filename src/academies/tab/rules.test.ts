import type { AcademySubscription } from '../AcademyStore';
import { mapAcademySubscriptions } from './academyGroups';
import { canCancel, isCancelled, nextAction } from './reservationActions';

test.each([
  ['RESERVATION_SUBMITTED', 'SPORT_RESERVATION_PAY_NOW', 'SRSPaymentScreen', true],
  ['RESERVATION_PARTIALLY_PAID', 'SPORT_RESERVATION_PAY_NOW', 'SRSPaymentScreen', true],
  ['RESERVATION_FEES_PAID', 'SPORT_RESERVATION_SCHEDULE_NOW', 'AcademyReservationScreen', false],
  ['RESERVATION_CANCELED', 'SPORT_RESERVATION_BOOK_NOW', 'AcademyReservationScreen', false],
  [undefined, 'SPORT_RESERVATION_BOOK_NOW', 'AcademyReservationScreen', false],
])('after %s comes %s', (reservationStatusKey, label, route, isOpen) => {
  const registration = { academyId: 1, reservationStatusKey };
  expect(nextAction(registration)).toEqual({ label, route });
  expect(canCancel(registration)).toBe(isOpen);
});

test.each([
  [{ Code: 200 }, true],
  [{ code: '200' }, true],
  [{ code: 400, message: 'Too late' }, false],
  [{}, false],
])('the answer %j to a cancellation', (answer, isDone) => {
  expect(isCancelled(answer)).toBe(isDone);
});

test('subscriptions stand together by academy, whichever way its id is written', () => {
  const record = (academySubscriptionId: number, academyId: number | string) =>
    ({ academySubscriptionId, academy: { academyId } }) as AcademySubscription;
  const groups = mapAcademySubscriptions([record(1, 12), record(2, 7), record(3, '12')]);
  const ids = groups.map(({ subscriptions }) => subscriptions.map(entry => entry.subscriptionId));
  expect(ids).toEqual([[1, 3], [2]]);
});
