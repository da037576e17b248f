import { Connections } from '@/core/api/connections';
import { resending } from '@/core/api/mainClient';
import { config } from '@/core/config';

import { startBackend, type Backend } from '../server';

/**
 * Starts the club's services for a test file and turns the app's clients to them:
 *
 *     const backend = testBackend();
 *     test('…', async () => { backend().desk.faults.push({ path: '/users/me', status: 500 }); … });
 *
 * The club starts afresh before each test.
 */
export function testBackend(): () => Backend {
  let backend: Backend;
  beforeAll(async () => {
    backend = await startBackend();
    turnClientsTo(backend.url);
    resending.pause = 10;
  });
  beforeEach(() => backend.reset());
  afterAll(() => backend.close());
  return () => backend;
}

const BUILT_FOR = new URL(config.SERVER_URL).origin;

function turnClientsTo(url: string): void {
  const settings = config as Record<string, string>;
  for (const key of Object.keys(settings)) settings[key] = settings[key].replace(BUILT_FOR, url);
  for (const client of Object.values(Connections)) {
    const { defaults } = 'instance' in client ? client.instance : client;
    defaults.baseURL = defaults.baseURL?.replace(/^https?:\/\/[^/]+/, url);
  }
}
