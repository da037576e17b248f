import { signedInMember, type AreaRoutes } from '../../http';
import { refuse } from './refuse';
import { PAID, reservationsOf, type Rate } from './reservations';

const starsIn = (body: Partial<Rate>) => {
  const { totalRate = 0, programRate = 0, teamRate = 0, priceRate = 0, comment = '' } = body;
  return { totalRate, programRate, teamRate, priceRate, comment };
};

/** What members think of the trips that they have paid for. */
export const rating: AreaRoutes = ({ apic }, club) => {
  apic.get('/Travel/api/Rate/GetMembersRate', (request, response) => {
    const mine = reservationsOf(club(), signedInMember(club(), request));
    const rated = mine.find(
      ({ trip, rate }) => rate && trip.tripId === Number(request.query.tripId),
    );
    response.json(rated?.rate ?? null);
  });

  apic.post('/Travel/api/Rate/AddRate', (request, response) => {
    const { tripId, ...given } = request.body;
    const paid = reservationsOf(club(), signedInMember(club(), request)).find(
      ({ trip, reservationStatusId }) =>
        trip.tripId === Number(tripId) && reservationStatusId === PAID,
    );
    if (!paid) throw refuse('You haven’t been on this trip.', 'لم تشارك في هذه الرحلة.');
    if (paid.rate) throw refuse('You have rated this trip already.', 'سبق أن قيّمت هذه الرحلة.');
    paid.rate = { rateId: paid.reservationId, isPublished: false, ...starsIn(given) };
    response.json({});
  });

  apic.post('/Travel/api/Rate/UpdateRate', (request, response) => {
    const mine = reservationsOf(club(), signedInMember(club(), request));
    const rate = mine.find(each => each.rate?.rateId === Number(request.body.rateId))?.rate;
    if (!rate) throw refuse('There is no such rating.', 'لا يوجد تقييم بهذا الرقم.', 404);
    if (rate.isPublished) throw refuse('This rating is published.', 'تم نشر هذا التقييم بالفعل.');
    Object.assign(rate, starsIn(request.body));
    response.json({});
  });
};
