import { config, configurationFaults } from './config';

test('a build is checked for addresses that lead nowhere', () => {
  expect(configurationFaults()).toEqual([]);
  expect(configurationFaults({ ...config, SERVER_URL: 'club.example/api', TV_URL: '' })).toEqual([
    'EXPO_PUBLIC_SERVER_URL is not a web address: "club.example/api"',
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
