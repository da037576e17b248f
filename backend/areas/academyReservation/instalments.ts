import type { Request } from 'express';

import type { Club } from '../../club';
import { requireServiceToken, say, signedInMember, speaks, type AreaRoutes } from '../../http';
import type { Person } from '../../people';
import { academyOf } from '../academies/catalogue';
import { playersOf } from '../academies/players';
import { paymentPage } from '../payments/pages';
import { noSuch, ownPlayer } from './registered';
import { remainingOf, reservations, totalsOf } from './reservations';

/** The payment page's id of this way to pay. */
const FAWRY = 2;

/** An instalment that somebody of the person's family owes, with the way to settle it. */
export function instalmentBill(request: Request, club: Club, person: Person, wanted: unknown) {
  const players = playersOf(club, person.membershipId);
  for (const { memberId, academyId, instalments } of reservations(club)) {
    const instalment = instalments.find(({ instalmentId }) => instalmentId === Number(wanted));
    if (!instalment || !players.some(player => player.memberId === memberId)) continue;
    const name = academyOf(academyId)?.name ?? ['', ''];
    return {
      amount: remainingOf(instalment),
      title: speaks(person)(...name),
      isDue: () => remainingOf(instalment) > 0,
      settle: () => void (instalment.paidAmount = instalment.amount),
    };
  }
  throw noSuch(request);
}

/** What a reservation costs, what is paid of it, and the start of a payment. */
export const instalments: AreaRoutes = ({ main, tv }, club) => {
  main.get('/sportReservation/members/:memberId/reservations/:id', (request, response) => {
    const player = ownPlayer(club(), request, request.params.memberId);
    const reservation = reservations(club()).find(
      ({ memberId, reservationId }) =>
        memberId === player?.memberId && reservationId === Number(request.params.id),
    );
    if (!reservation) throw noSuch(request);
    const { reservationId, academyId, price } = reservation;
    const { phoneNumber } = signedInMember(club(), request);
    response.json({
      data: {
        reservation: {
          reservationId,
          SKUID: `ACADEMY-${academyId}`,
          RedemptionMSISDN: phoneNumber,
          paymentDetails: {
            ...totalsOf(reservation),
            discountTypeName: price.discount
              ? say(request, 'Longer booking', 'حجز لمدة أطول')
              : say(request, 'None', 'لا يوجد'),
          },
        },
        installments: reservation.instalments.map(instalment => ({
          instalmentId: instalment.instalmentId,
          reservationId,
          dueDate: instalment.dueDate,
          amount: instalment.amount,
          paidAmount: instalment.paidAmount,
          remainingAmount: remainingOf(instalment),
        })),
        academy: {
          academyId,
          name: say(request, ...(academyOf(academyId)?.name ?? ['', ''])),
          enableFawryPayments: true,
          enableVelkoraPoints: true,
          enablePayMobPayments: true,
        },
      },
    });
  });

  // The older server starts the card payments of instalments.
  tv.get('/SRS/Payment/StartV2', (request, response) => {
    requireServiceToken(club(), request);
    const { fileNumber, installmentId } = request.query;
    const owner = club().person(String(fileNumber));
    if (!owner) throw noSuch(request);
    const { settle, ...bill } = instalmentBill(request, club(), owner, installmentId);
    const PaymentLink = paymentPage(request, club(), {
      ...bill,
      owner,
      method: FAWRY,
      system: 'SRS',
      onPaid: settle,
    });
    response.json({ Data: { PaymentLink }, Message: '' });
  });
};
