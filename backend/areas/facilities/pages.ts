import type { Request } from 'express';

import { branches, type Branch } from '../../branches';
import type { Club } from '../../club';
import { pictureAddress, Refusal, say, signedInMember, type AreaRoutes } from '../../http';
import { COUNTRIES } from '../account/profile';
import { categories, facilityKinds, places, WEEK } from './places';

/** The branches that the person who asks can visit; Mauritius doesn't say where it asks from. */
export function reachedBy(club: Club, request: Request): Branch[] {
  const { availableCountries } = request.query;
  const member = request.headers.authorization ? signedInMember(club, request) : undefined;
  const country = availableCountries ?? member?.country;
  return branches.filter(branch => !country || branch.country === country);
}

export function branchOf(request: Request): Branch {
  const branch = branches.find(({ branchId }) => String(branchId) === request.params.branchId);
  if (branch) return branch;
  const message = say(request, 'There is no such branch.', 'لا يوجد فرع بهذا الرقم.');
  throw new Refusal(404, { code: 404, reason: 'NOT_FOUND', message });
}

const cardOf = (request: Request, { title, titleAr, ...branch }: Branch) => ({
  ...branch,
  title: say(request, title, titleAr),
  backgroundImageURL: pictureAddress(request, places[branch.branchId].picture),
  availableCountries: [COUNTRIES[branch.country]],
});

/** "22:30" as the club's editors type it: with "PM", or in Arabic with "م". */
function written(request: Request, time: string): string {
  const [hour, minutes] = time.split(':');
  const mark = Number(hour) < 12 ? say(request, 'AM', 'ص') : say(request, 'PM', 'م');
  return `${String(Number(hour) % 12 || 12).padStart(2, '0')}:${minutes} ${mark}`;
}

/** A facility as the app shows and rates it. */
export function facilitiesOf(request: Request, { branchId, title, titleAr }: Branch) {
  return facilityKinds.flatMap(({ name, area, picture, categoryId, branchIds }, index) =>
    branchIds.includes(branchId)
      ? {
          facilityId: branchId * 100 + index + 1,
          name: say(request, ...name),
          imageUrl: pictureAddress(request, picture),
          facilityCategory: {
            facilityCategoryId: categoryId,
            title: say(request, ...categories[categoryId]),
          },
          facilityArea: { title: say(request, ...area) },
          branch: { title: say(request, title, titleAr) },
        }
      : [],
  );
}

const createRates = () =>
  new Map(Object.entries(places).map(([id, { occupancyRate }]) => [Number(id), occupancyRate]));

/** The branches: where they are, when they open and how full they are. */
export const pages: AreaRoutes = ({ main, content }, club) => {
  main.get('/branches', (request, response) => {
    const { availableCountries } = request.query;
    const data = branches
      .filter(({ country }) => !availableCountries || country === availableCountries)
      .map(branch => cardOf(request, branch));
    response.json({ data });
  });

  main.get('/branches/occupancy-rates', (request, response) => {
    const rates = club().part(createRates);
    const data = reachedBy(club(), request).map(({ branchId, tvkBranchId, title, titleAr }) => ({
      branchId,
      tvkBranchId,
      title: say(request, title, titleAr),
      occupancyRate: rates.get(branchId) ?? null,
      occupancyRateLastUpdated: new Date().toISOString(),
      closed: false,
    }));
    response.json({ data });
  });

  main.get('/branches/:branchId', (request, response) => {
    const branch = branchOf(request);
    const { gallery } = places[branch.branchId];
    response.json({
      data: {
        ...cardOf(request, branch),
        branchGallery: gallery.map(row => row.map(name => pictureAddress(request, name))),
        masterPlanImageURL: pictureAddress(request, 'master-plan'),
      },
    });
  });

  main.get('/branches/:branchId/gates', (request, response) => {
    const data = places[branchOf(request).branchId].gates.map(({ name, hours }) => ({
      title: say(request, ...name),
      gateOpenTimeIntervals: hours.flatMap(([from, to, opens, closes]) =>
        WEEK.slice(from, to + 1).map(day => ({
          day,
          startTime: written(request, opens),
          endTime: written(request, closes),
        })),
      ),
    }));
    response.json({ data });
  });

  main.get('/branches/:branchId/facilities', (request, response) => {
    response.json({ data: facilitiesOf(request, branchOf(request)) });
  });

  // Stands in for the maps of the outside service, whatever place is asked for.
  content.get('/maps/api/staticmap', (_request, response) => {
    response.redirect('/content/media/map.webp');
  });
};
