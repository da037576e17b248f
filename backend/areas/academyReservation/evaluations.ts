import { Refusal, say, type AreaRoutes } from '../../http';
import { ownPlayer } from './registered';
import { evaluate, isEvaluated, PERIODS } from './skills';

const LATEST = PERIODS.length - 1;

const createSeen = () => new Set<string>();

/** How players do in the academies that evaluate them. */
export const evaluations: AreaRoutes = ({ apic }, club) => {
  apic.get('/Zentaro/api/Evaluation/GetLatestEvaluation', (request, response) => {
    const player = ownPlayer(club(), request, request.query.memberId);
    const academyId = Number(request.query.academyId);
    if (!player || !isEvaluated(academyId)) {
      response.json({ data: null });
      return;
    }
    const { evaluationId } = request.query;
    const period = evaluationId === undefined ? LATEST : Number(evaluationId) - academyId * 10;
    if (!PERIODS[period]) throw new Refusal(404, { code: 404, message: 'No such evaluation' });
    if (period === LATEST) club().part(createSeen).add(`${player.memberId} ${academyId}`);
    const name = say(request, ...player.name);
    response.json({ data: { member: { name }, ...evaluate(player.memberId, academyId, period) } });
  });

  apic.get('/Zentaro/api/Evaluation/IsLastEvaluationViewed', (request, response) => {
    const player = ownPlayer(club(), request, request.query.memberId);
    const academyId = Number(request.query.academyId);
    const isSeen = club().part(createSeen).has(`${player?.memberId} ${academyId}`);
    response.json({ data: isSeen || !isEvaluated(academyId) });
  });
};
