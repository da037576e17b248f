import type { Request } from 'express';

import { say, signedInMember, type AreaRoutes } from '../../http';
import { sportOf } from '../academies/catalogue';
import { findPlayer, playersOf } from '../academies/players';
import { noSuch } from './registered';
import { reservations } from './reservations';
import { evaluate, isEvaluated, PERIODS, YEAR } from './skills';

/** The relatives whom each member follows, by membership id. */
const createLinks = () => new Map<string, number[]>();

/** The main API's own way to the skills of the family: sport, year, quarter, report. */
export const skillsProduct: AreaRoutes = ({ main }, club) => {
  /** Members are named by their membership id, relatives by that of the sports server. */
  const memberOf = (request: Request) => {
    const { membershipId } = signedInMember(club(), request);
    const { member } = request.params;
    const found = playersOf(club(), membershipId).find(
      player => player.membershipId === member || player.memberId === Number(member),
    );
    if (!found) throw noSuch(request);
    return found;
  };

  main.get('/zentaro/members/:member', (request, response) => {
    const { memberId, membershipId, name } = memberOf(request);
    const linked = club().part(createLinks).get(membershipId) ?? [];
    response.json({
      data: {
        memberId,
        name: say(request, ...name),
        relatives: linked.map(id => ({
          memberId: id,
          name: say(request, ...(findPlayer(club(), id)?.name ?? ['', ''])),
        })),
      },
    });
  });

  main.post('/zentaro/members/:member/relatives', (request, response) => {
    const { membershipId } = memberOf(request);
    const relative = Number(request.body.relativeId);
    const family = playersOf(club(), membershipId);
    if (!family.some(({ memberId }) => memberId === relative)) throw noSuch(request);
    const links = club().part(createLinks);
    links.set(membershipId, [...new Set([...(links.get(membershipId) ?? []), relative])]);
    response.json({ data: {} });
  });

  const sportsOf = (request: Request, { memberId }: { memberId: number }) =>
    reservations(club())
      .filter(place => place.memberId === memberId && isEvaluated(place.academyId))
      .map(({ academyId }) => ({
        sportId: academyId,
        name: say(request, ...(sportOf(academyId)?.name ?? ['', ''])),
      }));

  main.get('/zentaro/members/:member/sports', (request, response) => {
    response.json({ data: sportsOf(request, memberOf(request)) });
  });

  const sport = '/zentaro/members/:member/sports/:sport';
  main.get(`${sport}/years`, (request, response) => {
    memberOf(request);
    response.json({ data: [{ year: YEAR }] });
  });

  main.get(`${sport}/years/:year/quarters`, (request, response) => {
    memberOf(request);
    response.json({
      data: PERIODS.map((name, quarter) => ({ quarter, name: say(request, ...name) })),
    });
  });

  const report = (request: Request, academy: unknown, period: number) => {
    const { memberId } = memberOf(request);
    const academyId = Number(academy);
    if (!isEvaluated(academyId) || !PERIODS[period]) throw noSuch(request);
    return evaluate(memberId, academyId, period);
  };

  main.get(`${sport}/years/:year/quarters/:quarter/report`, (request, response) => {
    const { sport: academyId, quarter } = request.params;
    response.json({ data: report(request, academyId, Number(quarter)) });
  });

  main.get('/zentaro/members/:member/academies/:academyId/evaluation', (request, response) => {
    response.json({ data: report(request, request.params.academyId, PERIODS.length - 1) });
  });
};
