import { Refusal, requireServiceToken, speaks, type AreaRoutes } from '../../http';
import type { Person } from '../../people';
import { createPayments } from './history';
import { paymentPage } from './pages';

const FEE = 3000;

/** The prime membership that Egyptian members can add to theirs. */
export const prime: AreaRoutes = ({ tv }, club) => {
  /** One price covers the family. */
  const hasPrime = (person: Person) => {
    const family = club()
      .family(person)
      .map(({ membershipId }) => membershipId);
    return club()
      .part(createPayments)
      .some(({ owner, system }) => system === 'PrimeMembership' && family.includes(owner));
  };

  tv.get('/AccessControl/PrimeMember/:member/fees/:isArabic', (request, response) => {
    requireServiceToken(club(), request);
    const person = club().person(request.params.member);
    if (person?.country !== 'EG') {
      response.json({ code: 404, reason: 'PRIME_NOT_OFFERED' });
      return;
    }
    const isArabic = request.params.isArabic === '1';
    const owns = hasPrime(person);
    response.json({
      code: 200,
      reason: owns ? 'PRIME_OWNED' : 'PRIME_OFFERED',
      data: {
        hasPrime: owns,
        paymentId: 40_000 + person.userId,
        totalAmount: FEE,
        personNames: club()
          .family(person)
          .map(({ firstName, firstNameAr }) => (isArabic ? firstNameAr : firstName)),
      },
    });
  });

  tv.post('/AccessControl/PrimeMember/PaymentStart', (request, response) => {
    requireServiceToken(club(), request);
    const person = club().person(String(request.body.fileNumber));
    if (!person) throw new Refusal(404, { code: 404, message: 'No such member' });
    const paymentUrl = paymentPage(request, club(), {
      amount: FEE,
      title: speaks(person)('Prime membership, one year', 'عضوية برايم لمدة عام'),
      owner: person,
      method: request.body.paymentMethod,
      system: 'PrimeMembership',
      isDue: () => !hasPrime(person),
      onPaid: () => {},
    });
    response.json({ code: 200, data: { paymentUrl } });
  });
};
