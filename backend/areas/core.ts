import type { AreaRoutes } from '../http';
import { textsIn } from '../texts';

/** Texts, settings and versions: what the app asks for before anybody has signed in. */
export const core: AreaRoutes = ({ main }) => {
  main.get('/staticText', (request, response) => {
    response.json({ data: textsIn(request.headers['accept-language'] === 'ar' ? 'ar' : 'en') });
  });
};
