import { Refusal, type AreaRoutes } from '../../http';

/** What the app's configuration signs in to the services with. */
const NAME = 'app';
const PASSWORD = 'local';

function check(name: unknown, password: unknown): void {
  if (name === NAME && password === PASSWORD) return;
  throw new Refusal(401, { code: 401, message: 'Unknown login' });
}

/** Each service wants the same credentials under names of its own. */
export const serviceLogins: AreaRoutes = ({ tv, shipping, mdb }, club) => {
  tv.post('/SRS/Login', (request, response) => {
    check(request.body.username, request.body.password);
    response.json({ access_token: club().issueToken('service', 'srs'), token_type: 'bearer' });
  });
  tv.post('/AccessControl/Login', (request, response) => {
    check(request.body.EmailOrSAPNumber, request.body.Password);
    response.json({ token: club().issueToken('service', 'accessControl') });
  });
  shipping.post('/api/Shipping/Authenticate', (request, response) => {
    check(request.body.username, request.body.password);
    response.json({ token: club().issueToken('service', 'shipping') });
  });
  mdb.post('/Login', (request, response) => {
    check(request.body.EmailOrSAPNumber, request.body.password);
    response.json({ token: club().issueToken('service', 'memberDatabase') });
  });
};
