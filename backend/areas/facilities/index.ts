import { branches } from '../../branches';
import { Refusal, say, signedInMember, type AreaRoutes } from '../../http';
import { COUNTRIES } from '../account/profile';

export const facilities: AreaRoutes = ({ main }, club) => {
  main.get('/branches', (request, response) => {
    const { availableCountries } = request.query;
    const data = branches
      .filter(({ country }) => !availableCountries || country === availableCountries)
      .map(({ country, branchId, tvkBranchId, title, titleAr }) => ({
        branchId,
        tvkBranchId,
        title: say(request, title, titleAr),
        availableCountries: [COUNTRIES[country]],
      }));
    response.json({ data });
  });

  // Where the member collects the membership card.
  main.get('/users/:membershipId/cards', (request, response) => {
    const { userId, membershipId, country, favoriteBranchId } = signedInMember(club(), request);
    // The app asks by either.
    if (![membershipId, String(userId)].includes(request.params.membershipId)) {
      throw new Refusal(403, {
        code: 403,
        message: say(request, 'This is not your membership.', 'هذه ليست عضويتك.'),
      });
    }
    const branch =
      branches.find(({ branchId }) => branchId === favoriteBranchId) ??
      branches.find(place => place.country === country);
    response.json({ data: { branch: branch && say(request, branch.title, branch.titleAr) } });
  });
};
