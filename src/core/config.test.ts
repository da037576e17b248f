import { config, configurationFaults } from './config';

test('a build is checked for addresses that lead nowhere', () => {
  expect(configurationFaults()).toEqual([]);
  const settings = { ...config, SERVER_URL: '', APIC_SERVER_URL: 'club.example/api', TV_URL: '' };
  expect(configurationFaults(settings)).toEqual([
    'EXPO_PUBLIC_SERVER_URL is not a web address: ""',
    'EXPO_PUBLIC_APIC_SERVER_URL is not a web address: "club.example/api"',
  ]);
});

test('members’ phones can’t reach the computer that built the app', () => {
  const remote = Object.fromEntries(
    Object.entries(config).map(([key, value]) => [
      key,
      value.replace(/^http:\/\/localhost/, 'https://club.example'),
    ]),
  ) as typeof config;
  const settings = { ...remote, ENV_TYPE: 'production' };
  expect(configurationFaults(settings)).toEqual([]);
  expect(
    configurationFaults({ ...settings, APIC_SERVER_URL: 'http://localhost:8080/apic' }),
  ).toEqual([expect.stringContaining('EXPO_PUBLIC_APIC_SERVER_URL is missing')]);
});

test('of a club’s own server only those features are on that it switches on', () => {
  const { env } = process;
  process.env = {
    ...env,
    EXPO_PUBLIC_SERVER_URL: 'https://club.example',
    EXPO_PUBLIC_SRS_FEATURE: 'enabled',
  };
  jest.isolateModules(() => {
    const { config: ofClub } = require('./config') as typeof import('./config');
    expect(ofClub).toMatchObject({ SRS_FEATURE: 'enabled', STORE_FEATURE: 'disabled' });
  });
  process.env = env;
  expect(config.STORE_FEATURE).toBe('enabled');
});
