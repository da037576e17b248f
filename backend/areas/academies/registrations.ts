import type { Club } from '../../club';
import { pictureAddress, requireServiceToken, textIn, type AreaRoutes } from '../../http';
import { cancel, reservationOf, statusOf } from '../academyReservation/reservations';
import { isEvaluated } from '../academyReservation/skills';
import { sportOf } from './catalogue';
import { playersOf } from './players';

/** Somebody's place in an academy, for which a group can be booked. */
export interface Registration {
  registrationId: number;
  memberId: number;
  academyId: number;
  branchId: number;
  levelId: number;
  /** Why no group can be booked yet, as the app's reason codes say it. */
  obstacle?: 'REGISTRATION_NOT_APPROVED' | 'REGISTRATION_REJECTED' | 'NO_EVALUATION_TEST';
}

type Row = [
  memberId: number,
  academyId: number,
  branchId: number,
  levelId: number,
  obstacle?: Registration['obstacle'],
];

const ROWS: Row[] = [
  [70_501, 3, 1, 2],
  [70_501, 2, 1, 1, 'NO_EVALUATION_TEST'],
  [70_501, 6, 2, 1, 'REGISTRATION_NOT_APPROVED'],
  [70_501, 8, 1, 1, 'REGISTRATION_REJECTED'],
  [70_502, 2, 2, 1],
  [70_503, 1, 1, 1],
  [70_503, 5, 1, 2],
  [70_503, 2, 2, 1],
  [70_504, 4, 2, 1],
  [70_504, 6, 2, 1],
  [70_504, 9, 1, 1],
  [70_507, 3, 1, 3],
  [70_510, 3, 5, 2],
];

const createRegistrations = (): Registration[] =>
  ROWS.map(([memberId, academyId, branchId, levelId, obstacle], index) => ({
    registrationId: 8001 + index,
    memberId,
    academyId,
    branchId,
    levelId,
    obstacle,
  }));

/** Who trains where. */
export const registrationsOf = (club: Club): Registration[] => club.part(createRegistrations);

/** Enters a player, unless the academy has them already. */
export function register(club: Club, place: Omit<Registration, 'registrationId'>): void {
  const known = registrationsOf(club);
  const isSame = ({ memberId, academyId }: Registration) =>
    memberId === place.memberId && academyId === place.academyId;
  if (!known.some(isSame)) known.push({ ...place, registrationId: 8001 + known.length });
}

/** The older sports registration server, which the app asks with its own login. */
export const registrations: AreaRoutes = ({ tv }, club) => {
  tv.get('/SRS/Members/GetMembershipMembers', (request, response) => {
    requireServiceToken(club(), request);
    const { fileNumber, langCode } = request.query;
    response.json(
      playersOf(club(), String(fileNumber)).map(({ memberId, name }) => ({
        memberId,
        name: textIn(langCode)(...name),
      })),
    );
  });

  tv.get('/SRS/Registration/MemberRegistrations', (request, response) => {
    requireServiceToken(club(), request);
    const data = registrationsOf(club())
      .filter(({ memberId }) => memberId === Number(request.query.playerId))
      .map(({ memberId, academyId, registrationId }) => {
        const reservation = reservationOf(club(), memberId, academyId);
        return {
          registrationId,
          memberId,
          academyId,
          academyImage: pictureAddress(request, sportOf(academyId)?.picture ?? ''),
          reservationStatusKey: statusOf(reservation),
          reservationId: reservation?.reservationId ?? null,
          allowZentaroForMember: !!reservation && isEvaluated(academyId),
        };
      });
    response.json({ data });
  });

  tv.get('/SRS/Reservation/CancelReservation', (request, response) => {
    requireServiceToken(club(), request);
    const { canceledBy, reservationId } = request.query;
    // This server explains a refusal in an answer that looks like a success, and doesn't hear the language.
    const isDone = cancel(club(), Number(canceledBy), Number(reservationId));
    response.json(
      isDone
        ? { Code: 200, message: '' }
        : {
            code: 400,
            message: 'This booking can no longer be cancelled. لم يعد من الممكن إلغاء هذا الحجز.',
          },
    );
  });
};
