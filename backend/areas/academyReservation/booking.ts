import { randomUUID } from 'node:crypto';

import { parseISO } from 'date-fns/parseISO';
import type { Request } from 'express';

import type { Club } from '../../club';
import { Refusal, say, signedInMember, type AreaRoutes } from '../../http';
import type { Player } from '../academies/players';
import { asValue, startsAfter, writeDay, writeMonth, writeTime, writeWeekDay } from './dates';
import { groupsOf, takes, type Group } from './groups';
import { priceOptions, pricesOf, type Price } from './prices';
import { giveSports } from '../sports/academyPlaces';
import { noSuch, registered } from './registered';
import { dueDate, isFull, reservationOf, reserve } from './reservations';

const refuse = (request: Request, reason: string, english: string, arabic: string) =>
  new Refusal(422, { code: 422, reason, message: say(request, english, arabic) });

const groupFull = (request: Request) =>
  refuse(
    request,
    'FULL_GROUP',
    'The last place in this group has just been taken.',
    'تم حجز آخر مكان في هذه المجموعة للتو.',
  );

const isDay = (value: unknown): boolean => /^\d{4}-\d\d-\d\d$/.test(String(value));

function groupIn(club: Club, request: Request, player: Player): Group {
  const groups = groupsOf(club, Number(request.params.academyId));
  const group = groups.find(
    each => each.groupId === Number(request.params.groupId) && takes(each, player),
  );
  if (!group) throw noSuch(request);
  return group;
}

const weekly = ({ trainings }: Group) => trainings.length;

/** The groups for a choice, as the player sees them. */
function groupsFor(club: Club, request: Request, player: Player, trainings: number) {
  const [day, time] = [writeWeekDay(request), writeTime(request)];
  return groupsOf(club, Number(request.params.academyId))
    .filter(group => weekly(group) === trainings && takes(group, player))
    .map(group => ({
      groupId: group.groupId,
      gender: say(request, ...group.players.name),
      isFull: isFull(club, group),
      isMemberInWaitingList: group.waiting.includes(player.memberId),
      trainingDays: group.trainings.map(({ weekDay, from, to, court, coach }) => ({
        dayName: day(weekDay),
        fromHour: time(from),
        toHour: time(to),
        courtName: say(request, ...court),
        coachName: say(request, ...coach),
      })),
    }));
}

interface Terms {
  memberId: number;
  groupId: number;
  price: Price;
  startDate: Date;
}

/** The terms that were confirmed, by the id with which the app sends them back. */
const createTerms = () => new Map<string, Terms>();

/** From the choice of a group to its reservation. */
export const booking: AreaRoutes = ({ main }, club) => {
  const ofAcademy = '/sportReservation/academies/:academyId';
  const ofPlayer = '/sportReservation/members/:memberId/academies/:academyId';

  main.get(`${ofAcademy}/start-dates`, (request, response) => {
    signedInMember(club(), request);
    const from = parseISO(String(request.query.fromDate));
    if (Number.isNaN(from.getTime())) throw noSuch(request);
    const name = writeMonth(request);
    response.json({
      data: startsAfter(from).map(date => ({ name: name(date), value: asValue(date) })),
    });
  });

  main.get(`${ofAcademy}/payment-options`, (request, response) => {
    signedInMember(club(), request);
    response.json({
      data: priceOptions.map(({ name, value }) => ({ name: say(request, ...name), value })),
    });
  });

  main.get(`${ofAcademy}/reservation-periods`, (request, response) => {
    signedInMember(club(), request);
    const prices = pricesOf(Number(request.params.academyId));
    response.json({
      data: prices
        .filter(({ option }) => option === Number(request.query.priceOption))
        .map(({ name, priceId }) => ({ name: say(request, ...name), value: priceId })),
    });
  });

  main.get(`${ofPlayer}/groups`, (request, response) => {
    const { player } = registered(club(), request);
    const option = priceOptions.find(({ value }) => value === Number(request.query.priceOptionId));
    if (!option || !isDay(request.query.startDate)) throw noSuch(request);
    response.json({ data: groupsFor(club(), request, player, option.trainings) });
  });

  main.post(`${ofPlayer}/groups/:groupId/confirm`, (request, response) => {
    const { player, academy, level } = registered(club(), request);
    const { memberId } = player;
    const group = groupIn(club(), request, player);
    const { groupId } = group;
    const { priceId, startMonth } = request.body;
    const price = pricesOf(academy.academyId).find(each => each.priceId === Number(priceId));
    if (!price || !isDay(startMonth)) throw noSuch(request);
    if (isFull(club(), group)) throw groupFull(request);
    const startDate = parseISO(startMonth);
    const ConfirmationId = randomUUID();
    club().part(createTerms).set(ConfirmationId, { memberId, groupId, price, startDate });
    const day = writeDay(request);
    response.json({
      data: {
        ConfirmationId,
        AcademyName: say(request, ...academy.name),
        AcademyLevelName: say(request, ...level.name),
        ReservationPeriod: price.months,
        StartDate: day(startDate),
        Amount: price.amount - price.discount,
        SecondReminderDateStr: day(dueDate()),
      },
    });
  });

  main.post(`${ofPlayer}/groups/:groupId`, (request, response) => {
    const { player, academy, branch } = registered(club(), request);
    const { memberId } = player;
    const { academyId } = academy;
    const group = groupIn(club(), request, player);
    const terms = club().part(createTerms).get(request.body.ConfirmationId);
    if (!terms || terms.memberId !== memberId || terms.groupId !== group.groupId)
      throw noSuch(request);
    if (reservationOf(club(), memberId, academyId)) {
      throw refuse(
        request,
        'ALREADY_RESERVED',
        'This player already has a place in this academy.',
        'هذا اللاعب لديه مكان بالفعل في هذه الأكاديمية.',
      );
    }
    if (isFull(club(), group)) throw groupFull(request);
    const place = reserve(club(), { ...terms, academyId });
    giveSports(club(), place, branch.branchId);
    response.json({ data: { reservationId: place.reservationId } });
  });

  main.post(`${ofPlayer}/groups/:groupId/waiting-list`, (request, response) => {
    const { player } = registered(club(), request);
    const group = groupIn(club(), request, player);
    if (!group.waiting.includes(player.memberId)) group.waiting.push(player.memberId);
    response.json({ data: groupsFor(club(), request, player, weekly(group)) });
  });
};
