import type { Request } from 'express';

import { branches } from '../../branches';
import {
  pictureAddress,
  Refusal,
  say,
  signedInMember,
  textIn,
  type AreaRoutes,
  type Text,
} from '../../http';
import { ageBrackets, branchesOf, levels, sportOf, sports, type Sport } from './catalogue';
import { trainingsIn } from './trainings';

const inWords = (request: Request, entries: { id: number; name: Text }[]) =>
  entries.map(({ id, name }) => ({ id, name: say(request, ...name) }));

const placesOf = (request: Request, sport: Sport) =>
  branchesOf(sport).map(({ branchId, title, titleAr, latitude, longitude }) => ({
    branchId,
    title: say(request, title, titleAr),
    latitude,
    longitude,
  }));

const cardOf = (request: Request, sport: Sport) => ({
  academyId: sport.academies[0].academyId,
  tvkAcademyId: sport.sportGroupId,
  title: say(request, ...sport.name),
  previewCardImageURL: pictureAddress(request, sport.picture),
});

function pageOf(request: Request, sport: Sport | undefined) {
  if (!sport) {
    const message = say(request, 'This academy has closed.', 'هذه الأكاديمية لم تعد متاحة.');
    throw new Refusal(404, { code: 404, reason: 'NOT_FOUND', message });
  }
  return {
    ...cardOf(request, sport),
    description: say(request, ...sport.description),
    detailsPageBackgroundImageURL: pictureAddress(request, sport.picture),
    academyGallery: sport.gallery.map(row => row.map(name => pictureAddress(request, name))),
    branches: placesOf(request, sport),
    categories: [{ articleCategoryId: sport.articleCategoryId }],
  };
}

const bySportGroup = (id: unknown) =>
  sports.find(({ sportGroupId }) => sportGroupId === Number(id));

/** In Kenya players are registered at the club, so the courses there are none of the app's. */
const NAIROBI = { branchId: 4, sportGroupIds: [101, 102, 103] };

const inBranch = (branchId: unknown) =>
  sports.filter(({ branchIds, sportGroupId }) =>
    Number(branchId) === NAIROBI.branchId
      ? NAIROBI.sportGroupIds.includes(sportGroupId)
      : branchIds.includes(Number(branchId)),
  );

/** The academies as everybody may read about them, and when their classes train. */
export const pages: AreaRoutes = ({ main, tv }, club) => {
  tv.get('/SRS/MasterData/GetAcademyList', (request, response) => {
    const word = textIn(request.query.langCode);
    const data = sports.flatMap(sport =>
      sport.academies.map(({ academyId, name, ages }, index) => ({
        academyId,
        sportGroupId: sport.sportGroupId,
        // The first one is for everybody.
        name: word(...(index ? name : sport.name)),
        description: word(...sport.description),
        ageFrom: ages[0],
        imageFile: pictureAddress(request, sport.picture),
        listOfBranches: branchesOf(sport).map(({ branchId, title, titleAr }) => ({
          id: branchId,
          name: word(title, titleAr),
        })),
      })),
    );
    response.json({ data });
  });

  main.get('/academies/:id', (request, response, next) => {
    const { id } = request.params;
    if (id === 'subscriptions') return next();
    const isSportGroup = request.query.dataSource === 'tvk';
    const sport = isSportGroup ? bySportGroup(id) : sportOf(Number(id));
    response.json({ data: pageOf(request, sport) });
  });

  main.get('/tvkAcademies/:id', (request, response) => {
    response.json({ data: pageOf(request, bySportGroup(request.params.id)) });
  });

  main.get('/tvkAcademies/:id/branches', (request, response) => {
    response.json({ data: pageOf(request, bySportGroup(request.params.id)).branches });
  });

  main.get('/branches/:branchId/academies', (request, response) => {
    const data = inBranch(request.params.branchId).map(sport => cardOf(request, sport));
    response.json({ data });
  });

  main.get('/branches/:branchId/sports', (request, response) => {
    const taught = inBranch(request.params.branchId);
    const tvkSports = taught.map(({ sportGroupId: id, name }) => ({ id, name }));
    response.json({ data: [], tvkSports: inWords(request, tvkSports) });
  });

  main.get('/branches/:branchId/sports/:sportId/levels', (request, response) => {
    response.json({ data: inWords(request, levels) });
  });

  main.get('/branches/:branchId/sports/:sportId/levels/:levelId/ageRanges', (request, response) => {
    response.json({ data: inWords(request, ageBrackets) });
  });

  main.get(
    '/branches/:branchId/sports/:academyId/levels/:levelId/ageRanges/:ageBracketId/schedule',
    (request, response) => {
      signedInMember(club(), request);
      const { branchId, academyId } = request.params;
      const { month, year } = request.query;
      const branch = branches.find(place => place.branchId === Number(branchId));
      const sport = sportOf(Number(academyId));
      if (!branch || !sport?.branchIds.includes(branch.branchId)) {
        const message = say(request, 'There are no such classes.', 'لا توجد مجموعات كهذه.');
        throw new Refusal(404, { code: 404, reason: 'NOT_FOUND', message });
      }
      response.json({
        data: { trainingsSchedule: trainingsIn(request, Number(year), Number(month)) },
      });
    },
  );
};
