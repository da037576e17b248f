import type { AddressInfo } from 'node:net';
import path from 'node:path';
import http from 'node:http';

import express, { Router, type ErrorRequestHandler } from 'express';

import { compress } from './app';
import { areas } from './areas';
import { answerBarely } from './barely';
import { Club } from './club';
import { FaultDesk, type Fault } from './faults';
import { createServices, Refusal } from './http';

const MEDIA = path.join(__dirname, 'media');

export interface Backend {
  url: string;
  /** What the club remembers; replaced by `reset`. */
  readonly club: Club;
  readonly desk: FaultDesk;
  reset(): void;
  close(): Promise<void>;
}

interface Options {
  /** 0 takes any free port. */
  port?: number;
  /** Serves the browser build, or passes requests on to the bundler while developing. */
  app?: (server: express.Express, listener: http.Server) => void;
}

/** Starts the club's services on one port, each under its own prefix. */
export async function startBackend({ port = 0, app }: Options = {}): Promise<Backend> {
  let club = new Club();
  const currentClub = () => club;
  const desk = new FaultDesk(currentClub);

  const reset = () => {
    club = new Club();
    desk.clear();
  };

  const server = express();
  server.disable('x-powered-by');
  server.use(allowOtherOrigins);
  server.use(compress);

  const services = createServices();
  for (const area of areas) area(services, currentClub);

  const parseBody = [express.json({ limit: '20mb' }), express.urlencoded({ extended: false })];
  server.use('/content/media', express.static(MEDIA, { maxAge: '1h' }));
  for (const [name, router] of Object.entries(services)) {
    server.use(
      name === 'main' ? '/main/api/v1' : `/${name}`,
      parseBody,
      memberLanguage(currentClub),
      desk.handler,
      answerBarely(name, currentClub),
      router,
      notFound,
    );
  }
  server.use('/control', express.json(), controls(desk, currentClub, reset));

  const listener = http.createServer(server);
  app?.(server, listener);
  server.use(sendRefusal);

  await new Promise<void>((resolve, reject) => {
    listener.once('error', reject);
    listener.listen(port, resolve);
  });
  return {
    url: `http://localhost:${(listener.address() as AddressInfo).port}`,
    get club() {
      return club;
    },
    desk,
    reset,
    close: () =>
      new Promise(resolve => {
        listener.close(() => resolve());
        listener.closeAllConnections();
      }),
  };
}

const allowOtherOrigins: express.RequestHandler = (request, response, next) => {
  response.set({
    'Access-Control-Allow-Origin': request.headers.origin ?? '*',
    'Access-Control-Allow-Methods': 'GET, POST, PUT, PATCH, DELETE, HEAD',
    'Access-Control-Allow-Headers':
      request.headers['access-control-request-headers'] ?? 'authorization, content-type',
    'Access-Control-Expose-Headers': '*',
  });
  if (request.method === 'OPTIONS') response.sendStatus(204);
  else next();
};

/** Only the main API is told the language; the other services know the one that the member has set. */
const memberLanguage =
  (club: () => Club): express.RequestHandler =>
  ({ headers }, _response, next) => {
    const [, token = ''] = headers.authorization?.split(' ') ?? [];
    const owner = club().tokens.get(token)?.owner;
    const language = owner && club().person(owner)?.appLanguage;
    if (language && !['ar', 'en'].includes(headers['accept-language'] ?? '')) {
      headers['accept-language'] = language;
    }
    next();
  };

const notFound: express.RequestHandler = ({ method, baseUrl, path: asked }, response) => {
  const message = `No ${method} ${asked}`;
  // The app takes it for any other failure, and so would whoever has just written the route.
  console.error(`${message} in ${baseUrl}: is its area in backend/areas/index.ts?`);
  response.status(404).json({ code: 404, message });
};

const sendRefusal: ErrorRequestHandler = (error, _request, response, _next) => {
  if (error instanceof Refusal) {
    response.status(error.status).json(error.body);
    return;
  }
  console.error(error);
  response.status(500).json({ code: 500, message: 'The backend failed' });
};

/** What tests and developers use to steer the backend while it runs. */
function controls(desk: FaultDesk, club: () => Club, reset: () => void): Router {
  const router = Router();
  router.post('/reset', (_request, response) => {
    reset();
    response.sendStatus(204);
  });
  router.post('/faults', (request, response) => {
    desk.faults.push(request.body as Fault);
    response.sendStatus(204);
  });
  router.delete('/faults', (_request, response) => {
    desk.faults = [];
    response.sendStatus(204);
  });
  router.get('/requests', (request, response) => {
    const { path: part = '' } = request.query;
    response.json(desk.requests.filter(seen => seen.path.includes(String(part))));
  });
  router.post('/barely', (_request, response) => {
    club().answersBarely = true;
    response.sendStatus(204);
  });
  router.post('/sign-in/:membershipId', (request, response) => {
    const person = club().person(request.params.membershipId);
    if (person) response.json(club().signIn(person));
    else response.sendStatus(404);
  });
  router.patch('/people/:membershipId', (request, response) => {
    const person = club().person(request.params.membershipId);
    if (person) Object.assign(person, request.body);
    response.sendStatus(person ? 204 : 404);
  });
  return router;
}
