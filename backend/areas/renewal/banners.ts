import path from 'node:path';

import type { AreaRoutes } from '../../http';

const MEDIA = path.join(__dirname, '../../media');

/** Which of the club's pictures the renewal shows, by country. */
const BANNERS: Partial<Record<string, string[]>> = {
  EG: ['club-cairo', 'padel-night', 'pool-night'],
  KE: ['club-nairobi', 'tennis', 'pool-nairobi'],
  MU: ['club-mauritius', 'lagoon', 'pool-mauritius'],
};

const PRIME: Partial<Record<string, string>> = { prime: 'champions-cup', upgrade: 'member-points' };

/** Pictures that the app knows by fixed addresses of the content server. */
export const banners: AreaRoutes = ({ content }) => {
  content.get('/UploadedImages/Renewals/:country/banner/:number.png', (request, response) => {
    const picture = BANNERS[request.params.country]?.[Number(request.params.number) - 1];
    if (picture) response.sendFile(path.join(MEDIA, `${picture}.webp`));
    else response.sendStatus(404);
  });

  content.get('/UploadedImages/Prime/subscribtion/:name.png', (request, response) => {
    const picture = PRIME[request.params.name];
    if (picture) response.sendFile(path.join(MEDIA, `${picture}.webp`));
    else response.sendStatus(404);
  });
};
