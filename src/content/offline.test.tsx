import { act, configure, screen, waitFor } from '@testing-library/react';

import { account } from '@/account';
import { navigationStore } from '@/core/navigation';
import { branchStore } from '@/facilities/branches/BranchStore';
import { ui } from '@/ui';
import { testBackend } from '~backend/testing';
import { banners, open, startArea } from '~backend/testing/screens';

import { content } from '.';

const backend = testBackend();
// Each screen's code loads when it is first opened.
configure({ asyncUtilTimeout: 15_000 });
jest.setTimeout(60_000);
account.start?.();

function setOnline(isOnline: boolean): void {
  jest.spyOn(globalThis.navigator, 'onLine', 'get').mockReturnValue(isOnline);
  if (isOnline) backend().desk.clear();
  else backend().desk.faults.push({ path: '/', disconnect: true });
  act(() => void globalThis.dispatchEvent(new Event(isOnline ? 'online' : 'offline')));
}

const NO_INTERNET = 'NO_CONNECTION_PLACEHOLDER_TITLE';

test.each<[route: string, held: () => Promise<unknown>]>([
  ['newsList', () => screen.findByText('Our swimmers bring home eleven medals')],
  [
    'gallery',
    async () => {
      await screen.findAllByRole('button', { name: /^Picture/ });
      // The filter's choices.
      await waitFor(() => expect(branchStore.allBranchesList).not.toEqual([]));
    },
  ],
])('without internet %s shows what it holds, and the rest once it is back', async (route, held) => {
  await startArea({ routes: { ...ui.routes, ...content.routes } });
  setOnline(false);
  open(route);
  await screen.findByText(NO_INTERNET);
  expect(banners()).toEqual([]);
  setOnline(true);
  await held();
  act(() => navigationStore.back());

  setOnline(false);
  open(route);
  await held();
  expect(screen.queryByText(NO_INTERNET)).toBeNull();
  expect(banners()).toEqual([]);
});
