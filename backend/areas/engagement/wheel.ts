import type { Request } from 'express';

import type { Club } from '../../club';
import { Refusal, say, signedInMember, type AreaRoutes } from '../../http';
import type { Person } from '../../people';
import { earnPoints } from '../loyalty/wallets';
import { isRenewalDue } from '../payments/renewals';

interface Prize {
  prizeId: number;
  type: 'points' | 'WIFI_PACKAGE';
  value: string;
}

interface WheelEvent {
  type: 'RENEWAL' | 'WIFI_PACKAGE';
  prizes: Prize[];
}

/** In the order of the wheel's face. */
const prizesOf = (type: Prize['type'], unit = ''): Prize[] =>
  [50, 100, 150, 200, 250, 500].map((value, index) => ({
    prizeId: index + 1,
    type,
    value: `${value}${unit}`,
  }));

const wheels: Record<string, WheelEvent> = {
  1: { type: 'RENEWAL', prizes: prizesOf('points') },
  2: { type: 'WIFI_PACKAGE', prizes: prizesOf('WIFI_PACKAGE', ' GB') },
};

interface Win {
  prize: Prize;
  redeemedFor?: string;
}

/** What members have won, by event and member. */
const createWins = () => new Map<string, Win>();

const winOf = (club: Club, eventId: string, { membershipId }: Person) =>
  club.part(createWins).get(`${eventId} ${membershipId}`);

function refuse(request: Request, reason: string, english: string, arabic: string): never {
  throw new Refusal(403, { code: reason, reason, message: say(request, english, arabic) });
}

/** The event, if the member may take part in it. */
function eventFor(club: Club, request: Request, person: Person): WheelEvent {
  const eventId = String(request.params.eventId);
  const event = wheels[eventId];
  if (!event) {
    throw new Refusal(404, {
      code: 404,
      message: say(request, 'This wheel has stopped for good.', 'انتهت هذه العجلة.'),
    });
  }
  if (!person.isMainMember) {
    refuse(request, 'NOT_ALLOWED', 'Only the main member can play.', 'اللعب للعضو الأساسي فقط.');
  }
  if (isRenewalDue(club, person)) {
    refuse(request, 'HAS_RENEWAL', 'Please renew first.', 'يرجى التجديد أولًا.');
  }
  return event;
}

/** The wheel that turns once for each member who has renewed. */
export const wheel: AreaRoutes = ({ main }, club) => {
  main.get('/wheel/users/:userId/prizes', (request, response) => {
    const person = signedInMember(club(), request);
    response.json({ data: winOf(club(), String(request.query.eventId), person)?.prize ?? null });
  });

  main.get('/wheel/events/:eventId', (request, response) => {
    const person = signedInMember(club(), request);
    const { type } = eventFor(club(), request, person);
    const win = winOf(club(), request.params.eventId, person);
    if (type === 'WIFI_PACKAGE' && win && !win.redeemedFor) {
      refuse(request, 'NOT_REDEEM_WIFI_PRIZE', 'Your package is waiting.', 'باقتك في انتظارك.');
    }
    response.json({ data: { id: Number(request.params.eventId), type } });
  });

  main.get('/wheel/events/:eventId/prizes', (request, response) => {
    signedInMember(club(), request);
    response.json({ data: wheels[request.params.eventId]?.prizes ?? [] });
  });

  main.post('/wheel/events/:eventId/winners', (request, response) => {
    const person = signedInMember(club(), request);
    const { prizes } = eventFor(club(), request, person);
    const { eventId } = request.params;
    if (winOf(club(), eventId, person)) {
      refuse(request, 'ALREADY_PLAYED', 'You have had your turn.', 'لقد لعبت من قبل.');
    }
    const prize = prizes[person.userId % prizes.length];
    club().part(createWins).set(`${eventId} ${person.membershipId}`, { prize });
    if (prize.type === 'points') earnPoints(club(), person, Number(prize.value));
    response.json({ data: prize });
  });

  main.post('/wheel/events/:eventId/wifi-redeem', (request, response) => {
    const person = signedInMember(club(), request);
    const win = winOf(club(), request.params.eventId, person);
    if (!win || win.redeemedFor) {
      refuse(request, 'REDEEMED', 'This package has been used.', 'تم استخدام هذه الباقة.');
    }
    win.redeemedFor = String(request.body.phoneNumber);
    response.json({ data: {} });
  });
};
