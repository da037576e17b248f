import { act, screen, waitFor } from '@testing-library/react';

import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { navigationStore } from '@/core/navigation';
import { academyNews } from '@/core/services';
import { testBackend } from '~backend/testing';
import { banners, history, inFront, open, signIn, startArea } from '~backend/testing/screens';

import { academies } from '..';
import { academyStore, type AcademySubscription } from '../AcademyStore';
import { academyScheduleStore } from './AcademyScheduleStore';

const backend = testBackend();
account.start?.();

const choose = (academyId: number, isSubscribedTo = false) => {
  academyStore.setCurrentAcademy({ academyId, isSubscribedTo });
  open('academyDetails', { openSchedule: false });
};
const title = (name: string) => screen.findByRole('heading', { name });

beforeEach(() => startArea(academies, ['AcademyReservationScreen']));

test('each page shows its own academy, whatever opened above it', async () => {
  choose(1);
  await title('Football');
  await act(academyStore.getAcademies);
  const selectedAcademy = academyStore.academies.find(({ name }) => name === 'Tennis');
  open('academyDetailsNew', { selectedAcademy });
  await title('Tennis');
  await waitFor(() => expect(academyStore.selectedAcademy?.title).toBe('Tennis'));
  act(() => navigationStore.back());
  await title('Football');

  // A notification about another academy comes back to the same page.
  choose(4);
  await title('Gymnastics');
  expect(history()).toEqual(['main', 'academyDetails']);
});

test('a page whose academy can’t load closes, but no other does', async () => {
  backend().desk.faults.push({ path: '/academies/', status: 404, body: { message: 'Closed' } });
  choose(1);
  await waitFor(() => expect(inFront()[0]).toBe('main'));
  expect(banners()).toEqual(['Closed']);

  backend().desk.faults = [{ path: '/academies/', status: 404, delay: 200, times: 1 }];
  choose(1);
  await waitFor(() => expect(academyStore.isLoadingAcademyDetails).toBe(true));
  open('AcademyReservationScreen');
  await waitFor(() => expect(academyStore.isLoadingAcademyDetails).toBe(false));
  expect(history()).toEqual(['main', 'academyDetails', 'AcademyReservationScreen']);
  expect(banners()).toEqual([]);
});

test('the news are those of the academy in front, if it has any', async () => {
  const getArticlesByCategoryIds = jest.fn(async () => {});
  academyNews.fill({
    academyArticles: [],
    isGetArticlesByCategoryIdsLoading: false,
    getArticlesByCategoryIds,
  });
  choose(1);
  await title('Football');
  backend().desk.faults.push({ path: '/tvkAcademies/', status: 404 });
  open('academyDetailsNew', { selectedAcademy: { sportGroupId: 103, name: 'Tennis' } });
  await waitFor(() => expect(history()).toEqual(['main', 'academyDetails']));
  const ofFootball = ['news', [1]];
  await waitFor(() =>
    expect(getArticlesByCategoryIds.mock.calls).toEqual([ofFootball, ofFootball]),
  );

  const data = { academyId: 4, title: 'Chess', categories: [] };
  backend().desk.faults.push({ path: '/academies/4', status: 200, body: { data } });
  choose(4);
  await title('Chess');
  await waitFor(() => expect(screen.getByRole('tab', { name: 'NEWS' })).toBeTruthy());
  expect(getArticlesByCategoryIds).toHaveBeenCalledTimes(2);
});

test('without a chosen academy the list opens', async () => {
  academyStore.selectedAcademyId = undefined;
  open('academyDetails');
  await waitFor(() => expect(history()).toEqual(['main', 'academies']));
});

test('a subscribed group’s schedule comes with the page, and turns month by month', async () => {
  jest.useFakeTimers({ now: new Date(2027, 0, 15), doNotFake: ['setTimeout', 'setImmediate'] });
  await signIn(backend());
  const group = { branchId: '1', levelId: 2, ageBracketId: 3 };
  academyStore.selectedSubscribedAcademy = group as AcademySubscription;
  choose(3, true);
  await waitFor(() => expect(academyScheduleStore.trainingsSched).toHaveLength(2));
  const asked = () => {
    const { path, query } = backend()
      .desk.requests.filter(({ path }) => path.endsWith('/schedule'))
      .at(-1)!;
    return [path.replace(/.*(?=\/branches)/, ''), query.month, query.year];
  };
  const path = '/branches/1/sports/3/levels/2/ageRanges/3/schedule';
  expect(asked()).toEqual([path, '0', '2027']);
  await act(() => academyScheduleStore.turnMonth(-1));
  expect(asked()).toEqual([path, '11', '2026']);

  backend().desk.faults.push({ path: '/schedule', status: 500, body: { message: 'Later' } });
  await act(() => academyScheduleStore.turnMonth(1));
  expect(academyScheduleStore.shownMonth).toEqual(new Date(2026, 11));
  expect(banners()).toEqual(['Later']);
  await act(authStore.logout);
  expect(academyScheduleStore.trainingsSched).toEqual([]);
  jest.useRealTimers();
});
