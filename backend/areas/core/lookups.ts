import { branches, cardBranchOf } from '../../branches';
import { requireServiceToken, signedInMember, type AreaRoutes } from '../../http';

/** Small lookups that the club's other services offer to several areas of the app. */
export const lookups: AreaRoutes = ({ apic, tv, mdb }, club) => {
  apic.get('/AccessControl/Persons/GetBranchForReceiveCards', (request, response) => {
    const branch = cardBranchOf(signedInMember(club(), request));
    response.json({
      message:
        request.query.Language === 'Arabic'
          ? `يمكنك استلام بطاقتك من ${branch?.titleAr}.`
          : `You can collect your card at ${branch?.title}.`,
    });
  });

  tv.get('/AccessControl/Lookups/GetBranchesByBranchType', (request, response) => {
    const { country } = signedInMember(club(), request);
    const isArabic = request.query.language === 'arabic';
    const data = branches
      .filter(branch => branch.country === country)
      .map(({ branchId, title, titleAr }) => ({
        id: branchId,
        value: isArabic ? titleAr : title,
      }));
    response.json({ code: 200, data, message: '', reason: '' });
  });

  mdb.get('/Members/GetMembershipMembers', (request, response) => {
    requireServiceToken(club(), request);
    const person = club().person(String(request.query.membershipNumber));
    const data = person
      ? club()
          .family(person)
          .map(({ membershipId, isSuspended }) => {
            const [membershipNumber, sequenceNumber] = membershipId.split('_');
            return { membershipNumber, sequenceNumber, personStatusId: isSuspended ? 102 : 101 };
          })
      : [];
    response.json({ data });
  });
};
