import { act, render, screen } from '@testing-library/react';

import { recordedCalls } from '@/platform/twin';

import { requestNotificationPermission } from './notificationPermission';
import { TavrosaLinearLoader } from './TavrosaLinearLoader';
import { isOlderVersion } from './versions';

test.each([
  ['2.9.0', '3.0.0', true],
  ['3.0.0', '3.0.0', false],
  ['2.10.0', '2.9.9', false],
  ['3.0', '3.0.0', false],
  ['3.0', '3.0.1', true],
  ['3.0.0', 'soon', false],
  ['3.0.0', undefined, false],
])('version %s is too old for a minimum of %s: %s', (version, minimum, isOlder) => {
  expect(isOlderVersion(version, minimum)).toBe(isOlder);
});

test('each slogan stays four seconds and never follows itself', () => {
  jest.useFakeTimers();
  render(<TavrosaLinearLoader updating={false} />);
  expect(screen.queryByText('Updating...')).toBeNull();
  let shown = document.body.textContent;
  expect(shown).toContain('Discover what is new');
  for (let change = 0; change < 30; change++) {
    act(() => jest.advanceTimersByTime(3999));
    expect(document.body.textContent).toBe(shown);
    act(() => jest.advanceTimersByTime(1));
    expect(document.body.textContent).not.toBe(shown);
    shown = document.body.textContent;
  }
  jest.useRealTimers();
});

type Twin = { notificationPermission: { set(held: string, answered: string): void } };

test.each([
  ['granted', 'granted', ''],
  ['denied', 'granted', ''],
  ['denied', 'denied', 'Permission Denied'],
  ['blocked', 'denied', 'Permission Blocked'],
])(
  'a permission that is %s and then %s shows "%s", and that once',
  async (held, answered, title) => {
    localStorage.clear();
    HTMLDialogElement.prototype.showModal = () => {};
    (globalThis as unknown as { tavrosa: Twin }).tavrosa.notificationPermission.set(held, answered);
    await requestNotificationPermission();
    const dialog = document.querySelector('dialog');
    expect(dialog?.textContent ?? '').toContain(title);
    expect(!!dialog).toBe(!!title);
    [...(dialog?.querySelectorAll('button') ?? [])].at(-1)?.click();
    expect(recordedCalls('settings')).toHaveLength(held === 'blocked' ? 1 : 0);
    await requestNotificationPermission();
    expect(document.querySelector('dialog')).toBeNull();
  },
);
