import type { Club } from '../../club';
import { bearer, say, signedInMember, type AreaRoutes } from '../../http';
import type { Person } from '../../people';
import { alreadyPaid, startedCart, sumOf } from '../payments/erp';
import { paymentPage } from '../payments/pages';

const SEPARATION = 12;
const FEE = 2500;
const ADULT = 18;

/** Whose separation has been paid, by membership id. */
export const createPaidSeparations = () => new Set<string>();

/** Adults can pay in the app; what becomes of children is settled at the membership office. */
const feeOf = ({ birthDate }: Person): number =>
  new Date().getFullYear() - new Date(birthDate).getFullYear() >= ADULT ? FEE : 0;

const isPaid = (club: Club, fileNumber: string) => club.part(createPaidSeparations).has(fileNumber);

/** Family members who leave a membership for one of their own. */
export const separation: AreaRoutes = ({ tv }, club) => {
  tv.get('/AccessControl/Members/GetToBeSeperatedMembers', (request, response) => {
    const person = signedInMember(club(), request);
    const data = club()
      .family(person)
      .filter(({ relation }) => relation !== 'main')
      .map(member => ({
        fileNumber: member.membershipId,
        personNameEnglish: `${member.firstName} ${member.lastName}`,
        personNameArabic: `${member.firstNameAr} ${member.lastNameAr}`,
        dateofBirth: `${member.birthDate}T00:00:00`,
        separationFee: feeOf(member),
      }));
    response.json({ data });
  });

  // The history of payments has the same path; it is asked with the app's own login.
  tv.get('/Payment/GetMemberPayments', (request, response, next) => {
    const isHistory = !club().ownerOf('access', bearer(request));
    if (isHistory || Number(request.query.transactionSystem) !== SEPARATION) {
      next();
      return;
    }
    const fileNumber = String(request.query.fileNumber);
    signedInMember(club(), request);
    response.json(isPaid(club(), fileNumber) ? [{ fileNumber, amount: FEE }] : []);
  });

  tv.post('/Payment/checkout', (request, response) => {
    const person = signedInMember(club(), request);
    const cart = startedCart(club(), request.query.transactionRequesId);
    const members = cart?.lines.map(({ fileNumber }) => String(fileNumber)) ?? [];
    if (cart?.owner !== person.membershipId || members.some(member => isPaid(club(), member))) {
      throw alreadyPaid(request);
    }
    const link = paymentPage(request, club(), {
      amount: sumOf(cart),
      title: say(request, 'Separation of family members', 'فصل أفراد العائلة'),
      owner: person,
      method: Number(request.query.method),
      system: 'Separation',
      isDue: () => !members.some(member => isPaid(club(), member)),
      onPaid: () => members.forEach(member => club().part(createPaidSeparations).add(member)),
    });
    response.json({ transaction: { link } });
  });
};
