import { cardBranchOf } from '../../branches';
import { Refusal, say, signedInMember, type AreaRoutes } from '../../http';
import { pages } from './pages';
import { ratings } from './ratings';
import { restaurants } from './restaurants';
import { wifi } from './wifi';

export const facilities: AreaRoutes = (services, club) => {
  for (const routes of [pages, ratings, restaurants, wifi]) routes(services, club);

  // Where the member collects the membership card.
  services.main.get('/users/:membershipId/cards', (request, response) => {
    const person = signedInMember(club(), request);
    // The app asks by either.
    if (![person.membershipId, String(person.userId)].includes(request.params.membershipId)) {
      throw new Refusal(403, {
        code: 403,
        message: say(request, 'This is not your membership.', 'هذه ليست عضويتك.'),
      });
    }
    const branch = cardBranchOf(person);
    response.json({ data: { branch: branch && say(request, branch.title, branch.titleAr) } });
  });
};
