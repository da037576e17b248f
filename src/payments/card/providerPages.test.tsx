import { act, fireEvent, screen, waitFor } from '@testing-library/react';

import { navigationStore } from '@/core/navigation';
import type { WebPageProps } from '@/platform/WebPage';
import { inFront, open, startArea } from '~backend/testing/screens';

import { payments } from '..';

/** The provider's page that the app shows; the test is the web view around it. */
let mockShown: WebPageProps | undefined;
jest.mock('@/platform/WebPage', () => ({
  WebPage: (props: WebPageProps) => {
    mockShown = props;
    return null;
  },
}));

beforeEach(async () => {
  mockShown = undefined;
  await startArea(payments, ['successedScreen']);
});

type Word = 'onStart' | 'onLoad' | 'onFail';

test.each<[phone: string, fails: Word[]]>([
  ['iPhone', ['onStart', 'onFail', 'onLoad']],
  ['Android phone', ['onStart', 'onLoad', 'onFail', 'onLoad']],
])(
  'a page that loses the line on an %s isn’t loaded once more after it was there',
  async (_phone, fails) => {
    const reload = jest.fn();
    open('PaymobIframeScreen', { paymentURL: 'https://pay.example' });
    await waitFor(() => expect(mockShown).toBeDefined());
    const tell = (events: Word[]) => {
      for (const event of events) act(() => mockShown![event]?.(undefined));
    };
    Object.assign(mockShown!.ref!, { current: { reload } });
    tell(fails);
    fireEvent.click(await screen.findByRole('button', { name: 'Try again' }));
    expect(reload).toHaveBeenCalled();
    tell(['onStart', 'onLoad']);
    expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
    tell(fails);
    expect(await screen.findByText(/Your payment may have gone through/)).toBeTruthy();
    expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
  },
);

test.each([
  ['a number', '&referenceNumber=91', 'successedScreen', 'Your number: 91'],
  ['no number', '', 'main', undefined],
])('whoever pays prime at an outlet with %s', async (_what, number, name, confirmationTitle) => {
  open('FawryPayment', {
    paymentURL: 'https://pay.example',
    navigationHandlerCB: () => navigationStore.back(),
  });
  await waitFor(() => expect(mockShown?.onNavigate).toBeDefined());
  act(() => mockShown!.onNavigate!(`https://pay.example/?paymentMethod=PayAtFawry${number}`));
  await waitFor(() => expect(inFront()[0]).toBe(name));
  if (confirmationTitle) expect(inFront()[1]).toMatchObject({ confirmationTitle });
});
