import { act, render, screen } from '@testing-library/react';

import {
  notificationBannerStore,
  NotificationBannerTypes,
  showError,
  showSuccess,
} from '../banner';
import { showFailure, Unanswered } from '../failure';
import { NotificationBanner } from './NotificationBanner';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const shown = () => screen.queryByRole('alert')?.textContent;

beforeEach(() => {
  jest.useFakeTimers();
  notificationBannerStore.notificationBannerQueue = [];
  render(<NotificationBanner />);
});
afterEach(() => jest.useRealTimers());

test('messages show one after another, equal ones too, for five seconds each', async () => {
  act(() => {
    showError('No connection');
    showError('No connection');
    showError('');
    notificationBannerStore.push({ type: NotificationBannerTypes.INFO, text: 'News', title: 'Hm' });
  });
  await pass(4900);
  expect(notificationBannerStore.notificationBannerQueue).toHaveLength(3);
  await pass(200);
  expect(notificationBannerStore.notificationBannerQueue).toHaveLength(2);
  expect(shown()).toBe('No connection');
  await pass(5000);
  expect(shown()).toBe('News');
  await pass(5000);
  expect(shown()).toBeUndefined();
});

test('what fails again while its message is leaving is told again', async () => {
  const failure = () => act(() => showFailure(new Unanswered('NO_ANSWER')));
  failure();
  await pass(1000);
  failure();
  expect(notificationBannerStore.notificationBannerQueue).toHaveLength(1);
  await pass(3500);
  failure();
  await pass(4000);
  expect(shown()).toBe('NO_ANSWER');
});

test('a message taken off early leaves the next one its whole time', async () => {
  act(() => {
    showError('First');
    showSuccess('Second');
  });
  await pass(3000);
  act(() => notificationBannerStore.shift());
  expect(shown()).toBe('Second');
  await pass(4900);
  expect(shown()).toBe('Second');
  await pass(200);
  expect(shown()).toBeUndefined();
});

test('an error takes the place of good news, and the next good news that of the error', async () => {
  act(() => {
    showSuccess('Code sent');
    showSuccess('Number saved');
  });
  await pass(2000);
  act(() => showError('Wrong code'));
  expect(shown()).toBe('Wrong code');
  await pass(2000);
  act(() => showSuccess('Paid'));
  expect(shown()).toBe('Number saved');
  await pass(5000);
  expect(shown()).toBe('Paid');
});

test('an error takes the place of one that has been read, and of no other', async () => {
  act(() => showError('No answer'));
  await pass(3500);
  act(() => showError('Wrong code'));
  expect(shown()).toBe('Wrong code');
  await pass(1500);
  act(() => showError('Too many tries'));
  await pass(3400);
  act(() => showError('Locked'));
  expect(shown()).toBe('Too many tries');
  await pass(5000);
  expect(shown()).toBe('Locked');
});

test('what comes at once keeps its order, an error behind good news too', async () => {
  act(() => showSuccess('Reserved'));
  await pass(200);
  act(() => showError('Not paid'));
  expect(shown()).toBe('Reserved');
  await pass(5000);
  expect(shown()).toBe('Not paid');
});

test('a message pushed later does not start the one on show again', async () => {
  act(() => showError('First'));
  await pass(3000);
  act(() => showError('Second'));
  await pass(2100);
  expect(shown()).toBe('Second');
});
