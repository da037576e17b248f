import { act, fireEvent, render, screen } from '@testing-library/react';

import { images } from '@/assets/images';
import { notificationBannerStore, showError } from '@/core/banner';
import { Languages, LoadingState } from '@/core/enums';
import { recordedCalls } from '@/platform/twin';

import CodeConfirmationField from './fields/CodeConfirmationField';
import CustomPickerComponent from './fields/CustomPickerComponent';
import { TextField } from './fields/TextField';
import { useBackButton, useInterval } from './hooks';
import { WithLoadingState } from './pages/WithLoadingState';
import { Modal } from './sheets/Modal';
import TouchableOpacityExtended, { EventTypes } from './TouchableOpacityExtended';

// The icons come together, a moment after the first of them is shown.
beforeAll(() => act(async () => void render(<images.menuSVG />)));

test('each failure of an operation shows one banner until it is tried again, after the reason', () => {
  const { LOADING, ERROR } = LoadingState;
  const told = () => notificationBannerStore.notificationBannerQueue.map(({ text }) => text);
  const { rerender } = render(<WithLoadingState loadingState={ERROR} />);
  const change = (loadingState: LoadingState) =>
    rerender(<WithLoadingState loadingState={loadingState} showChildrenOnError />);
  change(ERROR);
  expect(told()).toEqual(['ERROR']);
  change(LOADING);
  expect(told()).toEqual([]);
  showError('The court is taken');
  change(ERROR);
  expect(told()).toEqual(['The court is taken', 'ERROR']);
});

const params = { source: 'test' };

test.each([
  ['home_viewed', { analyticsEventType: EventTypes.ScreenView, screenEventTitle: 'home' }],
  ['login_submitted', { analyticsEventType: EventTypes.FormSubmit, formEventTitle: 'login' }],
  [
    'chat_initiated',
    { analyticsEventType: EventTypes.ProcessInitiation, ProcessEventTitle: 'chat' },
  ],
  ['ad_clicked', { analyticsEventType: EventTypes.CardClicked, cardEventTitle: 'ad' }],
  ['club_requested', { analyticsEventType: EventTypes.request, requestEventTitle: 'club' }],
  ['velkora_offer_redeemed', { analyticsEventType: EventTypes.offerRedeemed }],
  ['velkora_family_request_answered', { analyticsEventType: EventTypes.familyAnswered }],
  [undefined, { analyticsEventType: EventTypes.ScreenView, screenEventTitle: '' }],
  [undefined, {}],
])('a press logs %s, even when it fails', (event, analytics) => {
  jest.spyOn(console, 'debug').mockImplementation();
  const press = jest.fn(() => {
    throw new Error('broken');
  });
  const before = recordedCalls('analytics').length;
  render(<TouchableOpacityExtended {...analytics} analyticsEventParams={params} onPress={press} />);
  fireEvent.click(screen.getByRole('button'));
  expect(press).toHaveBeenCalledTimes(1);
  const [logged] = recordedCalls('analytics').slice(before);
  expect(logged?.args).toEqual(event && [event, params]);
});

test('a language and a modal are logged without the parameters', () => {
  const before = recordedCalls('analytics').length;
  render(
    <>
      <TouchableOpacityExtended
        analyticsEventType={EventTypes.LanguageChanged}
        languageEventValue={Languages.AR}
        analyticsEventParams={params}
      />
      <TouchableOpacityExtended
        analyticsEventType={EventTypes.modalOpened}
        modalEventTitle="event"
        analyticsEventParams={params}
      />
    </>,
  );
  screen.getAllByRole('button').forEach(button => fireEvent.click(button));
  expect(
    recordedCalls('analytics')
      .slice(before)
      .map(({ args }) => args),
  ).toEqual([
    ['change_language', { language: 'ar' }],
    ['event_opened', undefined],
  ]);
});

describe('the inline picker', () => {
  const data = ['Nasr City', 'Heliopolis'].map((label, value) => ({ label, value }));

  test('reports the default and the first item when it is first shown', () => {
    const choose = jest.fn();
    render(
      <CustomPickerComponent
        data={data}
        defaultValue={1}
        selectFirstValue
        onValueChange={choose}
      />,
    );
    expect(choose.mock.calls).toEqual([[1], [0]]);
    expect(screen.getByText('Nasr City')).toBeTruthy();
  });

  test('selects nothing when there is nothing to select', () => {
    const choose = jest.fn();
    render(<CustomPickerComponent title="Branch" selectFirstValue onValueChange={choose} />);
    render(
      <CustomPickerComponent
        data={[]}
        placeholder="None"
        selectFirstValue
        onValueChange={choose}
      />,
    );
    expect(choose).not.toHaveBeenCalled();
    expect(screen.getByText('None')).toBeTruthy();
  });

  test('forgets the choice when it is reset, without a report', () => {
    const choose = jest.fn();
    const picker = { title: 'Branch', data, defaultValue: 1, onValueChange: choose };
    const { rerender } = render(<CustomPickerComponent {...picker} />);
    rerender(<CustomPickerComponent {...picker} resetValue />);
    expect(screen.getAllByText('Branch')).toHaveLength(2);
    expect(choose).toHaveBeenCalledTimes(1);
  });
});

test('an interval calls the newest callback in an unbroken rhythm', () => {
  jest.useFakeTimers();
  const calls: string[] = [];
  const Ticking = ({ name, delay }: { name: string; delay: number | null }) => {
    useInterval(() => calls.push(name), delay);
    return null;
  };
  const { rerender } = render(<Ticking name="a" delay={1000} />);
  act(() => jest.advanceTimersByTime(1500));
  rerender(<Ticking name="b" delay={1000} />);
  act(() => jest.advanceTimersByTime(500));
  expect(calls).toEqual(['a', 'b']);
  rerender(<Ticking name="b" delay={null} />);
  act(() => jest.advanceTimersByTime(5000));
  expect(calls).toHaveLength(2);
  jest.useRealTimers();
});

test('the back key goes to the newest handler that wants it', () => {
  const calls: string[] = [];
  const Screen = ({ name, takes }: { name: string; takes: boolean }) => {
    useBackButton(() => {
      calls.push(name);
      return takes;
    });
    return null;
  };
  render(<Screen name="below" takes />);
  const { unmount } = render(<Screen name="above" takes={false} />);
  fireEvent.keyDown(globalThis.document.body, { key: 'Escape' });
  unmount();
  fireEvent.keyDown(globalThis.document.body, { key: 'Escape' });
  expect(calls).toEqual(['above', 'below', 'below']);
});

test('an open window keeps the back key from the page beneath, even from one that is drawn anew', () => {
  const calls: string[] = [];
  const press = () => {
    fireEvent.keyDown(globalThis.document.body, { key: 'Escape' });
    fireEvent.keyUp(globalThis.document.body, { key: 'Escape' });
  };
  const Page = ({ isOpen }: { isOpen: boolean }) => {
    useBackButton(() => {
      calls.push('page');
      return true;
    });
    return <Modal visible={isOpen} onRequestClose={() => calls.push('window')} />;
  };
  const { rerender } = render(<Page isOpen={false} />);
  rerender(<Page isOpen />);
  rerender(<Page isOpen />);
  press();
  rerender(<Page isOpen={false} />);
  press();
  expect(calls).toEqual(['window', 'page']);
});

test.each([
  ['phone', '\u202a٠١٠٠ 123\u202c', '0100123'],
  ['email', 'mona١٢@club.example \u200f', 'mona12@club.example'],
  ['text', 'ش\u200cب ١', 'ش\u200cب ١'],
] as const)('a pasted %s keeps only what belongs there', (kind, pasted, kept) => {
  const change = jest.fn();
  render(<TextField label="Field" kind={kind} value="" onChangeText={change} />);
  fireEvent.change(screen.getByLabelText('Field'), { target: { value: pasted } });
  expect(change).toHaveBeenCalledWith(kept);
});

test('the boxes of a code hold one digit each, typed over or pasted in part', () => {
  render(<CodeConfirmationField verificationHandler={jest.fn()} resendHandler={jest.fn()} />);
  const boxes = screen.getAllByPlaceholderText<HTMLInputElement>('-');
  const code = () => boxes.map(({ value }) => value || '-').join('');
  const type = (text: string) => fireEvent.change(boxes[0], { target: { value: text } });
  type('1');
  type('12');
  expect(code()).toBe('2-----');
  type('345');
  expect(code()).toBe('345---');
  // As it is copied from an Arabic message.
  type('\u2066٦٥٤٣٢١\u2069');
  expect(code()).toBe('654321');
});

type Sms = { deliver(text: string): void };

test('whoever comes back from reading the message may ask for another code at once', () => {
  jest.useFakeTimers();
  const verify = jest.fn();
  const { deliver } = (globalThis as unknown as { tavrosa: { sms: Sms } }).tavrosa.sms;
  render(<CodeConfirmationField verificationHandler={verify} resendHandler={jest.fn()} />);
  act(() => deliver('Your code is 123456'));
  const resend = screen.getByRole('button', { name: /Resend|RESEND/ });
  act(() => jest.advanceTimersByTime(59_000));
  expect(resend.textContent).toMatch('00:00');
  expect(resend.getAttribute('aria-disabled')).toBe('true');
  fireEvent.click(resend);
  act(() => jest.advanceTimersByTime(1000));
  expect(resend.getAttribute('aria-disabled')).not.toBe('true');

  fireEvent.click(resend);
  expect(resend.textContent).toMatch('00:59');
  act(() => deliver('Your code is 654321'));
  expect(verify.mock.calls).toEqual([['123456'], ['654321']]);
  // A locked phone stops the timers, not the clock.
  jest.setSystemTime(Date.now() + 300_000);
  act(() => jest.advanceTimersByTime(1000));
  expect(resend.getAttribute('aria-disabled')).not.toBe('true');
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
