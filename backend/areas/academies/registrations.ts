import type { Club } from '../../club';
import { pictureAddress, requireServiceToken, type AreaRoutes } from '../../http';
import { sportOf } from './catalogue';
import { playersOf } from './players';

/** Somebody's place in an academy; one without a reservation waits for a group to be booked. */
export interface Registration {
  registrationId: number;
  memberId: number;
  academyId: number;
  branchId: number;
  levelId: number;
  reservationStatusKey: string;
  reservationId: number | null;
  allowZentaroForMember: boolean;
}

const OPEN = ['RESERVATION_SUBMITTED', 'RESERVATION_PARTIALLY_PAID'];

const createRegistrations = (): Registration[] =>
  (
    [
      [70_501, 3, 1, 2, 'RESERVATION_FEES_PAID', 9001, false],
      [70_502, 2, 2, 1, 'RESERVATION_SUBMITTED', 9002, false],
      [70_503, 1, 1, 1, 'RESERVATION_SUBMITTED', 9003, false],
      [70_503, 5, 1, 2, 'RESERVATION_PARTIALLY_PAID', 9004, true],
      [70_503, 2, 2, 1, '', null, false],
      [70_504, 4, 2, 1, 'RESERVATION_FEES_PAID', 9005, true],
      [70_504, 6, 2, 1, '', null, false],
      [70_507, 3, 1, 3, 'RESERVATION_PARTIALLY_PAID', 9006, true],
    ] as const
  ).map(
    ([memberId, academyId, branchId, levelId, status, reservationId, hasEvaluation], index) => ({
      registrationId: 8001 + index,
      memberId,
      academyId,
      branchId,
      levelId,
      reservationStatusKey: status,
      reservationId,
      allowZentaroForMember: hasEvaluation,
    }),
  );

/** Who trains where. */
export const registrationsOf = (club: Club): Registration[] => club.part(createRegistrations);

/** The older sports registration server, which the app asks with its own login. */
export const registrations: AreaRoutes = ({ tv }, club) => {
  tv.get('/SRS/Members/GetMembershipMembers', (request, response) => {
    requireServiceToken(club(), request);
    const { fileNumber, langCode } = request.query;
    response.json(
      playersOf(club(), String(fileNumber)).map(({ memberId, name: [english, arabic] }) => ({
        memberId,
        name: langCode === 'ar' ? arabic : english,
      })),
    );
  });

  tv.get('/SRS/Registration/MemberRegistrations', (request, response) => {
    requireServiceToken(club(), request);
    const data = registrationsOf(club())
      .filter(({ memberId }) => memberId === Number(request.query.playerId))
      .map(registration => ({
        ...registration,
        academyImage: pictureAddress(request, sportOf(registration.academyId)?.picture ?? ''),
      }));
    response.json({ data });
  });

  tv.get('/SRS/Reservation/CancelReservation', (request, response) => {
    requireServiceToken(club(), request);
    const { canceledBy, reservationId } = request.query;
    const registration = registrationsOf(club()).find(
      kept => kept.reservationId === Number(reservationId) && kept.memberId === Number(canceledBy),
    );
    // This server explains a refusal in an answer that looks like a success.
    if (!registration || !OPEN.includes(registration.reservationStatusKey)) {
      response.json({ code: 400, message: 'This reservation can no longer be cancelled.' });
      return;
    }
    Object.assign(registration, { reservationStatusKey: '', reservationId: null });
    response.json({ Code: 200, message: '' });
  });
};
