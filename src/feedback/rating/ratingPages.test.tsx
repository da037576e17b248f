import { act, configure, fireEvent, screen, waitFor } from '@testing-library/react';

import { account } from '@/account';
import { navigationStore } from '@/core/navigation';
import { ui } from '@/ui';
import { testBackend } from '~backend/testing';
import { banners, history, inFront, open, signIn, startArea } from '~backend/testing/screens';

import { feedback } from '..';

const backend = testBackend();
// Each screen's code loads when it is first opened.
configure({ asyncUtilTimeout: 15_000 });
jest.setTimeout(60_000);
account.start?.();

const sent = () =>
  backend().desk.requests.flatMap(({ method, path }) =>
    path.endsWith('/responses') ? [`${method} ${path.split('/').at(-2)}`] : [],
  );

beforeEach(async () => {
  await signIn(backend());
  await startArea({ routes: { ...ui.routes, ...feedback.routes } });
});

async function rate(face: string): Promise<void> {
  fireEvent.click(await screen.findByRole('radio', { name: face }));
  fireEvent.click(screen.getByRole('button', { name: 'RATE_FACILITY' }));
}

test('a facility whose code is scanned meanwhile gets nothing of the rating on its way', async () => {
  const POST = { path: '/facilities/questions-forms', method: 'POST' };
  backend().desk.faults.push({ ...POST, delay: 500, times: 1 }, { ...POST, delay: 1000, times: 1 });
  open('redirectScannedQRScreen', { id: 102 });
  await rate('GOOD');
  open('redirectScannedQRScreen', { id: 101 });
  await waitFor(() => expect(screen.queryByRole('radio', { checked: true })).toBeNull());
  await rate('VERY_GOOD');
  await waitFor(() => expect(inFront()[0]).toBe('successedScreen'));
  expect(banners()).toEqual(['SUCCESSED_SCREEN_DESCRIPTION']);
  expect(sent()).toContain('POST 101');
  expect(sent().filter(request => request.endsWith('102'))).toEqual(['GET 102', 'POST 102']);
});

test('a form that another code has covered is still there after it', async () => {
  open('PreviouslyRatedFacility', { id: '102' });
  fireEvent.click(await screen.findByRole('radio', { name: 'BAD' }));
  open('redirectScannedQRScreen', { id: 999 });
  await waitFor(() => expect(inFront()[0]).toBe('ratingFacility'));
  expect(screen.getByRole('radio', { checked: true }).getAttribute('aria-label')).toBe('BAD');
});

test('a link to an earlier rating opens the form where there is none, also one seen before', async () => {
  for (const id of ['102', 102]) {
    open('PreviouslyRatedFacility', { id });
    await screen.findByRole('radio', { name: 'GOOD' });
    expect(history()).toEqual(['main', 'ratingFacility']);
    act(() => navigationStore.back());
  }
});

test('an earlier rating leads to its own form, past one that another facility’s has left open', async () => {
  open('redirectScannedQRScreen', { id: 101 });
  await rate('GOOD');
  await waitFor(() => expect(inFront()[0]).toBe('successedScreen'));
  act(() => navigationStore.resetHistory([{ routeName: 'main' }], 0));
  open('PreviouslyRatedFacility', { id: '102' });
  fireEvent.click(await screen.findByRole('radio', { name: 'BAD' }));
  open('redirectScannedQRScreen', { id: 101 });
  fireEvent.click(await screen.findByRole('button', { name: 'UPDATE_RATE_FACILITY_SUBMIT_BTN' }));
  const [own] = await screen.findAllByRole('radio', { checked: true });
  expect(own.getAttribute('aria-label')).toBe('GOOD');
});
