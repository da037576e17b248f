import { act, waitFor } from '@testing-library/react';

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

beforeEach(() => startArea(payments, ['successedScreen']));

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
