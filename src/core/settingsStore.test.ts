import { testBackend } from '~backend/testing';

import { LoadingState } from './enums';
import { SettingsStore } from './settingsStore';

const backend = testBackend();
let store: SettingsStore;

beforeEach(() => {
  store = new SettingsStore();
});

const loadAll = async () => {
  await store.getCurrentRenewalScreen();
  await store.getAppMinimumVersion();
  await store.getAppKeys();
  await store.getReleaseNoteByAppVersion('1.0.0');
  await store.getTavrosaSettings();
  await store.getLastEventID();
};

test('a server that fails leaves what is known, and nobody has to catch it', async () => {
  await loadAll();
  const known = JSON.parse(JSON.stringify(store)) as object;
  expect(known).toMatchObject({
    minimumVersion: { minimumVersion: '1.0.0' },
    appKeys: { RENEWAL_SCREEN_NAME: 'renewalScreen' },
    activeReleaseNotes: { releaseNotesId: 1 },
    tavrosaSettings: { Travel: { showInMenu: true } },
    activeWheelEventID: 1,
    loadingState: LoadingState.SUCCESS,
    tavrosaSettingsloadingState: LoadingState.SUCCESS,
  });

  backend().desk.faults.push({ status: 500 });
  await loadAll();
  expect(JSON.parse(JSON.stringify(store))).toEqual({
    ...known,
    loadingState: LoadingState.ERROR,
    tavrosaSettingsloadingState: LoadingState.ERROR,
  });
});

test.each([{}, { data: {} }, { data: { value: '' } }])(
  'the renewal screen keeps its name when the server answers %j',
  async body => {
    backend().desk.faults.push({ status: 200, body });
    await loadAll();
    expect(store.renewalScreenName).toBe('renewalScreen');
  },
);

test('a version without notes has none, and a later setting of a feature wins', async () => {
  await store.getReleaseNoteByAppVersion('9.9.9');
  expect(store.activeReleaseNotes).toBeNull();

  const body = [false, true].map(showInMenu => ({ name: 'Travel', settings: { showInMenu } }));
  backend().desk.faults.push({ path: '/SystemSettings', status: 200, body });
  await store.getTavrosaSettings();
  expect(store.tavrosaSettings).toEqual({ Travel: { showInMenu: true } });
});
