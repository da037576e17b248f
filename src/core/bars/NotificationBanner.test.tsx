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
const later = (time: number) => new Promise(resolve => setTimeout(resolve, time));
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

test('an error comes to the front at once, and what had not been read follows', async () => {
  act(() => {
    showSuccess('Code sent');
    showSuccess('Reserved');
  });
  await pass(200);
  act(() => showError('Not paid'));
  expect(shown()).toBe('Not paid');
  await pass(3500);
  act(() => showError('Wrong code'));
  expect(shown()).toBe('Wrong code');
  await pass(5000);
  expect(shown()).toBe('Code sent');
  await pass(5000);
  expect(shown()).toBe('Reserved');
});

test('a press that is made again takes back what the last one said, and nothing else', async () => {
  const button = {};
  const press = (work: () => unknown) =>
    act(() => {
      notificationBannerStore.press(button, work);
    });
  press(() => showError('Choose a branch'));
  act(() => showError('Your card was refused'));
  press(async () => {
    await later(100);
    showError('Sold out');
  });
  expect(shown()).toBe('Your card was refused');
  await pass(100);
  expect(shown()).toBe('Sold out');
  press(() => showSuccess('Booked'));
  expect(shown()).toBe('Your card was refused');
  await pass(5000);
  expect(shown()).toBe('Booked');
});

test('what several have told of stands until the last of them has worked', () => {
  const [one, other] = [new Unanswered('NO_ANSWER'), new Unanswered('NO_ANSWER')];
  act(() => {
    showFailure(one);
    showFailure(other);
    notificationBannerStore.takeBack(one);
  });
  expect(notificationBannerStore.notificationBannerQueue).toHaveLength(1);
  act(() => notificationBannerStore.takeBack(other));
  expect(shown()).toBeUndefined();
});

test('a message pushed later does not start the one on show again', async () => {
  act(() => showError('First'));
  await pass(3000);
  act(() => showError('Second'));
  await pass(2100);
  expect(shown()).toBe('Second');
});
