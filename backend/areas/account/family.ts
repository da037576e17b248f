import { Refusal, signedInMember, type AreaRoutes } from '../../http';

/** The club's ERP, in which the head of a family keeps the family's mobile numbers. */
export const family: AreaRoutes = ({ erp }, club) => {
  erp.get('/C4CIntegration/GetMembershipMembers', (request, response) => {
    const person = signedInMember(club(), request);
    if (!person.membershipId.startsWith(`${request.query.membershipNumber}_`)) throw notYours();
    const results = club()
      .family(person)
      .map(member => {
        const [membershipIdKut, sequence] = member.membershipId.split('_');
        return {
          businessPartnerFormattedName: `${member.firstNameAr} ${member.lastNameAr}`,
          businessPartnerFormattedNameEn: `${member.firstName} ${member.lastName}`,
          mMobile1Kut: member.phoneNumber.replace(/^\+2(?=0)/, ''),
          membershipIdKut,
          sequence: Number(sequence),
          objectId: `00163E${member.userId}`,
          uuid: `member-${member.userId}`,
        };
      });
    response.json({ statusCode: 200, data: { d: { results } } });
  });

  erp.patch('/C4CIntegration/UpdateMember', (request, response) => {
    const person = signedInMember(club(), request);
    const member = club()
      .family(person)
      .find(({ userId }) => request.query.objectID === `00163E${userId}`);
    if (!person.isMainMember || !member || member.registered) throw notYours();
    member.phoneNumber = `+2${request.body.mMobile1Kut}`;
    response.json({ statusCode: 200, data: { d: { results: [] } } });
  });
};

const notYours = () => new Refusal(403, { code: 403, message: 'Not a member of your family' });
