import type { Club } from '../../club';
import { pictureAddress, Refusal, say, signedInMember, type AreaRoutes } from '../../http';
import type { Person } from '../../people';
import { sportOf } from './catalogue';

interface Subscription {
  academySubscriptionId: number;
  membershipId: string;
  academyId: number;
}

const createSubscriptions = (): Subscription[] => [
  { academySubscriptionId: 1, membershipId: '1001_3', academyId: 1 },
  { academySubscriptionId: 2, membershipId: '1001_4', academyId: 4 },
  { academySubscriptionId: 3, membershipId: '1001_2', academyId: 1 },
];

const ofFamily = (club: Club, person: Person) => {
  const family = club.family(person);
  return club.part(createSubscriptions).flatMap(subscription => {
    const subscriber = family.find(
      ({ membershipId }) => membershipId === subscription.membershipId,
    );
    return subscriber ? [{ subscription, subscriber }] : [];
  });
};

/** The subscriptions that the main API keeps itself. */
export const subscriptions: AreaRoutes = ({ main }, club) => {
  main.get('/academies/subscriptions', (request, response) => {
    const person = signedInMember(club(), request);
    const data = ofFamily(club(), person).map(({ subscription, subscriber }) => {
      const { academySubscriptionId, academyId } = subscription;
      const sport = sportOf(academyId);
      const [english, arabic] = sport?.name ?? ['', ''];
      return {
        academySubscriptionId,
        familyMemberMembershipId: subscriber.membershipId,
        name: `${subscriber.firstName} ${subscriber.lastName}`,
        nameSecondLanguage: `${subscriber.firstNameAr} ${subscriber.lastNameAr}`,
        image: pictureAddress(request, subscriber.profilePicture) || null,
        academy: {
          academyId,
          title: say(request, english, arabic),
          detailsPageBackgroundImageURL: pictureAddress(request, sport?.picture ?? ''),
        },
        branchId: sport?.branchIds[0] ?? 1,
        levelId: 1,
        ageBracketId: 1,
      };
    });
    response.json({ data });
  });

  main.post('/academies/subscriptions', (request, response) => {
    const { membershipId } = signedInMember(club(), request);
    const wanted = club().person(String(request.body.familyMemberMembershipId));
    const sport = sportOf(Number(request.query.academyId));
    if (!wanted || !sport || wanted.membershipId.split('_')[0] !== membershipId.split('_')[0]) {
      throw new Refusal(422, { code: 422, message: 'No such place' });
    }
    const kept = club().part(createSubscriptions);
    kept.push({
      academySubscriptionId: Math.max(0, ...kept.map(entry => entry.academySubscriptionId)) + 1,
      membershipId: wanted.membershipId,
      academyId: Number(request.query.academyId),
    });
    response.json({ data: {} });
  });

  main.delete('/academies/subscriptions/:id', (request, response) => {
    const person = signedInMember(club(), request);
    const ended = ofFamily(club(), person).find(
      ({ subscription }) => subscription.academySubscriptionId === Number(request.params.id),
    );
    if (!ended) throw new Refusal(404, { code: 404, message: 'No such subscription' });
    const kept = club().part(createSubscriptions);
    kept.splice(kept.indexOf(ended.subscription), 1);
    response.json({ data: {} });
  });
};
