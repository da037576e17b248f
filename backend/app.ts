import fs from 'node:fs';
import http from 'node:http';
import net from 'node:net';
import path from 'node:path';
import { constants } from 'node:zlib';

import compression from 'compression';
import express from 'express';

const DIST = path.join(__dirname, '..', 'dist');

type AppSource = (server: express.Express, listener: http.Server) => void;

/** Works a little longer than usual, for people on a slow line. */
export const compress = compression({
  brotli: { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } },
});

/** The built app, or what the bundler at `BUNDLER_URL` makes of the sources while developing. */
export function appSource(): AppSource {
  const bundler = process.env.BUNDLER_URL;
  return bundler ? passOn(new URL(bundler)) : server => serveBuild(server);
}

export function serveBuild(server: express.Express, build = DIST): void {
  const folder = (name: string, options: { maxAge: string; immutable?: boolean }) =>
    server.use(`/${name}`, express.static(path.join(build, name), options));
  server.use(compress);
  // File names of scripts and assets change with their content.
  folder('_expo', { immutable: true, maxAge: '1y' });
  folder('assets', { maxAge: '1y' });
  // The membership code's pages have to serve without a connection too.
  folder('qr.bundle', { maxAge: '1d' });
  server.use(express.static(build));
  server.get('/{*path}', (request, response) => {
    if (path.extname(request.path)) response.sendStatus(404);
    else response.type('html').send(fs.readFileSync(path.join(build, 'index.html')));
  });
}

/** Everything but the club's services comes from the bundler, its socket for fast refresh included. */
function passOn({ hostname, port: bundlerPort }: URL): AppSource {
  return (server, listener) => {
    server.use((request, response) => {
      const passed = http.request(
        {
          hostname,
          port: bundlerPort,
          path: request.originalUrl,
          method: request.method,
          headers: request.headers,
        },
        answer => {
          response.writeHead(answer.statusCode ?? 502, answer.headers);
          answer.pipe(response);
        },
      );
      passed.on('error', () => response.status(502).send('The bundler does not answer yet.'));
      request.pipe(passed);
    });
    listener.on('upgrade', (request, socket, head) => {
      const passed = net.connect(Number(bundlerPort), hostname, () => {
        const headers = Object.entries(request.headers).map(([name, value]) => `${name}: ${value}`);
        passed.write(`GET ${request.url} HTTP/1.1\r\n${headers.join('\r\n')}\r\n\r\n`);
        passed.write(head);
        socket.pipe(passed).pipe(socket);
      });
      passed.on('error', () => socket.destroy());
      socket.on('error', () => passed.destroy());
    });
  };
}
