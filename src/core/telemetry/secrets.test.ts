import { getDeviceData } from '@/platform/device';
import { recordedCalls } from '@/platform/twin';
import { testBackend } from '~backend/testing';
import { TestSession } from '~backend/testing/session';

import { Connections } from '../api/connections';
import { Endpoints } from '../api/endpoints';
import { config } from '../config';
import { memberSession } from '../session';
import { ApplicationInsight, FirebaseCrashlytics, trackException } from '.';

const backend = testBackend();
const session = new TestSession();
const told = () => recordedCalls('telemetry').map(({ args }) => args[0]);

test('no log, crash line or report holds a token, a password or an Authorization header', async () => {
  const lines = (['log', 'info', 'warn', 'error', 'debug'] as const).map(level =>
    jest.spyOn(console, level).mockImplementation(() => {}),
  );
  session.signIn(backend());
  // A record as earlier versions of the app stored it.
  Object.assign(memberSession.current?.user ?? {}, { refreshToken: session.refreshToken });
  const password = 'the-password-of-the-service';
  config.TAVROSA_ACCESS_CONTROL_PASSWORD = password;

  const { tavrosaAxios, ...others } = Connections;
  const body = { password, refreshToken: session.refreshToken };
  const requests = [
    tavrosaAxios.httpPost(Endpoints.login, body),
    ...Object.values(others).map(client =>
      'instance' in client
        ? client.httpPost(`${backend().url}/main/api/v1/nowhere`, body)
        : client.post('/nowhere', body),
    ),
  ];
  await Promise.allSettled(requests);
  backend().club.expireTokens('access');
  backend().club.expireTokens('refresh');
  await Promise.allSettled([others.tavrosaAPIC.get('/nowhere'), tavrosaAxios.httpGet('/users/me')]);

  const sent = JSON.stringify([recordedCalls(), lines.map(({ mock }) => mock.calls)]);
  expect(sent).toContain('failed end point :/auth/login');
  for (const name of ['ETICKETING_AXIOS', 'SRS_AXIOS', 'MDB_AXIOS']) expect(sent).toContain(name);
  expect(sent).toContain('Request failed with status code 404');
  for (const secret of [...backend().club.tokens.keys(), password, 'Bearer', 'Authorization']) {
    expect(sent).not.toContain(secret);
  }
});

test('a report says what failed, where, when and on which phone', () => {
  const error = new TypeError('Nothing there');
  trackException('exceptionhandler', { error });
  expect(told().at(-1)).toEqual({
    exception: { error: expect.objectContaining({ name: 'TypeError', message: error.message }) },
    properties: {
      function: 'exceptionhandler',
      time: expect.stringMatching(/^\d{4}-\d\d-\d\dT[\d:]{8}\.\d{3}Z$/),
      device: getDeviceData(),
    },
  });
});

test('an error that holds a circle is reported too', () => {
  const error = Object.assign(new Error('Round'), { request: {} });
  error.request = { error, EmailOrSAPNumber: 'club' };
  trackException('somebody', { error });
  expect(told().at(-1)).toMatchObject({ exception: { error: { message: 'Round' } } });
  expect(JSON.stringify(told().at(-1))).not.toContain('club');
});

test('a report that fails changes nothing for its sender', () => {
  const sending = jest
    .spyOn(ApplicationInsight.getInstance(), 'trackException')
    .mockImplementation(() => {
      throw new Error('Out of order');
    });
  const circle: Record<string, unknown> = {};
  circle.circle = circle;
  expect(() => trackException('somebody', circle)).not.toThrow();
  expect(() => trackException('somebody', {})).not.toThrow();
  sending.mockRestore();
});

test('an error that is no error is recorded by what the server said', () => {
  FirebaseCrashlytics.recordError({ status: 500, data: { message: 'Closed today' } });
  expect(recordedCalls('crashReports').at(-1)?.args[0]).toMatchObject({ message: 'Closed today' });
});
