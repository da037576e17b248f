import { pictureAddress, requireServiceToken, type AreaRoutes } from '../../http';

interface Registration {
  memberId: number;
  academyId: number;
  /** The name of a picture in `media`. */
  picture: string;
  reservationStatusKey: string;
  reservationId: number | null;
  allowZentaroForMember: boolean;
}

const OPEN = ['RESERVATION_SUBMITTED', 'RESERVATION_PARTIALLY_PAID'];

/** A player's id on the sports registration server. */
const playerId = (userId: number) => 70_000 + userId;

/** Who trains where; a registration without a reservation waits for a group to be booked. */
const createRegistrations = (): Registration[] =>
  (
    [
      [501, 3, 'tennis', 'RESERVATION_FEES_PAID', 9001, false],
      [502, 2, 'swimming', 'RESERVATION_SUBMITTED', 9002, false],
      [503, 1, 'kids-football', 'RESERVATION_SUBMITTED', 9003, false],
      [503, 5, 'martial-arts', 'RESERVATION_PARTIALLY_PAID', 9004, true],
      [503, 2, 'kids-swimming', '', null, false],
      [504, 4, 'gymnastics', 'RESERVATION_FEES_PAID', 9005, true],
      [504, 6, 'horse-riding', '', null, false],
      [507, 3, 'tennis', 'RESERVATION_PARTIALLY_PAID', 9006, true],
    ] as const
  ).map(([userId, academyId, picture, reservationStatusKey, reservationId, evaluated]) => ({
    memberId: playerId(userId),
    academyId,
    picture,
    reservationStatusKey,
    reservationId,
    allowZentaroForMember: evaluated,
  }));

/** The older sports registration server, which the app asks with its own login. */
export const registrations: AreaRoutes = ({ tv }, club) => {
  tv.get('/SRS/Members/GetMembershipMembers', (request, response) => {
    requireServiceToken(club(), request);
    const { fileNumber, langCode } = request.query;
    const person = club().person(String(fileNumber));
    const family = person ? club().family(person) : [];
    response.json(
      family.map(({ userId, firstName, lastName, firstNameAr, lastNameAr }) => ({
        memberId: playerId(userId),
        name: langCode === 'ar' ? `${firstNameAr} ${lastNameAr}` : `${firstName} ${lastName}`,
      })),
    );
  });

  tv.get('/SRS/Registration/MemberRegistrations', (request, response) => {
    requireServiceToken(club(), request);
    const data = club()
      .part(createRegistrations)
      .filter(({ memberId }) => memberId === Number(request.query.playerId))
      .map(({ picture, ...registration }) => ({
        ...registration,
        academyImage: pictureAddress(request, picture),
      }));
    response.json({ data });
  });

  tv.get('/SRS/Reservation/CancelReservation', (request, response) => {
    requireServiceToken(club(), request);
    const { canceledBy, reservationId } = request.query;
    const registration = club()
      .part(createRegistrations)
      .find(
        kept =>
          kept.reservationId === Number(reservationId) && kept.memberId === Number(canceledBy),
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
