import { pictureAddress, Refusal, say, signedInMember, type AreaRoutes } from '../../http';
import { writerFor } from '../home/writer';
import { family } from './family';
import { kenya } from './kenya';
import { offers, write } from './offers';
import { programme } from './programme';
import { createCodes, familyWallet, RATE, walletOf } from './wallets';

/** The loyalty programme: wallets, and what points are good for. */
export const loyalty: AreaRoutes = (services, club) => {
  const { main } = services;
  family(services, club);
  programme(services, club);
  kenya(services, club);

  main.get('/velkora/users/me', (request, response) => {
    const person = signedInMember(club(), request);
    const wallet = walletOf(club(), person);
    const { points = 0, spentPoints = 0 } = wallet ?? {};
    response.json({
      data: {
        velkoraUserId: person.userId,
        name: `${person.firstName} ${person.lastName}`,
        phoneNumber: person.phoneNumber,
        profilePicture: pictureAddress(request, person.profilePicture),
        pointsBalance: points,
        cashBalance: points / RATE,
        pointsConversionRate: RATE,
        transactions: (wallet?.collected.length ?? 0) + (wallet?.exchanged.length ?? 0),
        spentPoints,
        spentCash: spentPoints / RATE,
        isMainMember: person.isMainMember,
        hasWallet: wallet !== undefined,
        hasSentRequest: !!familyWallet(club(), person)?.requests.includes(person.membershipId),
        isEgyptianPhoneNumber: person.phoneNumber.startsWith('+20'),
      },
    });
  });

  main.get('/velkora/users/offers', (request, response) => {
    const person = signedInMember(club(), request);
    const used = walletOf(club(), person)?.usedOffers ?? [];
    const { status, type = 'ALL' } = request.query;
    const codes = club().part(createCodes);
    const rows = offers
      .filter(({ id, countries, ends }) =>
        status === 'used'
          ? used.includes(id)
          : countries.includes(person.country) && ends > 0 && !used.includes(id),
      )
      .map(offer =>
        write(writerFor(request), offer, codes.get(`${person.membershipId} ${offer.id}`)),
      );
    response.json({ data: rows.filter(offer => type === 'ALL' || offer.type === type) });
  });

  main.get('/velkora/users/offers/:id', (request, response) => {
    const person = signedInMember(club(), request);
    const offer = offers.find(({ id }) => String(id) === request.params.id);
    if (!offer) throw noSuchOffer(request);
    const code = club().part(createCodes).get(`${person.membershipId} ${offer.id}`);
    response.json({ data: write(writerFor(request), offer, code) });
  });

  main.post('/velkora/users/offers/:id/subscribe', (request, response) => {
    const person = signedInMember(club(), request);
    const offer = offers.find(({ id }) => String(id) === request.params.id);
    if (!offer) throw noSuchOffer(request);
    const codes = club().part(createCodes);
    const key = `${person.membershipId} ${offer.id}`;
    if (offer.ends < 0 && !codes.has(key)) {
      throw new Refusal(422, {
        code: 'OFFER_ENDED',
        message: say(request, 'This offer has ended.', 'انتهى هذا العرض.'),
      });
    }
    if (offer.code && !codes.has(key)) codes.set(key, `${offer.code}-${4100 + person.userId}`);
    response.json({ data: { code: codes.get(key) } });
  });
};

const noSuchOffer = (request: Parameters<typeof say>[0]) =>
  new Refusal(404, {
    code: 'NOT_FOUND',
    message: say(request, 'This offer is no longer there.', 'لم يعد هذا العرض متاحًا.'),
  });
