import type { AreaRoutes } from '../http';
import { page } from '../page';

/** The app's page in a store, where an outdated version sends the member. */
export const navigation: AreaRoutes = ({ pages }) => {
  pages.get('/store', (_request, response) => {
    response.send(
      page(
        'Tavrosa',
        '<p>On a phone this is the app’s page in the store, with the new version.</p>',
      ),
    );
  });
};
