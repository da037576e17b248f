import type { AreaRoutes } from '../../http';
import { textsIn } from '../../texts';
import { lookups } from './lookups';
import { serviceLogins } from './serviceLogins';
import { settings } from './settings';

/** Texts, settings and service logins: what the app asks for before anybody has signed in. */
export const core: AreaRoutes = (services, club) => {
  services.main.get('/staticText', (request, response) => {
    response.json({ data: textsIn(request.headers['accept-language'] === 'ar' ? 'ar' : 'en') });
  });
  for (const routes of [serviceLogins, settings, lookups]) routes(services, club);
};
