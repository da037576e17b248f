import http from 'node:http';

import { act, render, waitFor } from '@testing-library/react';
import { Text } from 'react-native';

import { account } from '@/account';
import { authStore } from '@/account/signIn/AuthStore';
import { EVERYWHERE } from '@/core/area';
import { Countries } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { MainAppNavigator } from '@/navigation/navigators/MainAppNavigator';
import { addScreens } from '@/navigation/routeTable';
import { payments } from '@/payments';
import { paymentStore } from '@/payments/NewPaymentStore';
import { openPaymentPage } from '@/payments/pay';
import { alert } from '@/platform/alert';
import type { WebPageProps } from '@/platform/WebPage';
import { selectPaymentMethod } from '@/renewal/current/payRenewal';
import { ui } from '@/ui';
import { createPayments } from '~backend/areas/payments/history';
import { paidRenewal } from '~backend/areas/payments/renewals';
import { PASSWORD } from '~backend/people';
import { testBackend } from '~backend/testing';

/** The provider's page that the app shows; the test is the web view around it. */
let shown: WebPageProps | undefined;
jest.mock('@/platform/WebPage', () => ({
  WebPage: (props: WebPageProps) => {
    shown = props;
    return null;
  },
}));
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

const backend = testBackend();
account.start?.();
addScreens(ui);
addScreens(payments);
const Screen = () => <Text>screen</Text>;
addScreens({
  routes: Object.fromEntries(
    ['splash', 'main', 'renewalScreen'].map(name => [
      name,
      { screen: Screen, countries: EVERYWHERE },
    ]),
  ),
});

const MEMBER = '1004_1';
const ROADS = 200;
const SECONDS = 1000;

/** The same roads at every run; a road that fails is found again by its number. */
function createDice(seed: number) {
  let state = seed * 2_654_435_761;
  const roll = () => {
    state = (state * 1_664_525 + 1_013_904_223) % 2 ** 32;
    return state / 2 ** 32;
  };
  return {
    isLucky: (chance: number) => roll() < chance,
    pick: <T,>(from: readonly T[]): T => from[Math.floor(roll() * from.length)],
  };
}

/** Sends a form of the page, and tells where it leads; nothing when no answer comes. */
function send(address: string, choice: string): Promise<string | undefined> {
  return new Promise(resolve => {
    const headers = { 'content-type': 'application/x-www-form-urlencoded' };
    const request = http.request(address, { method: 'POST', headers }, answer => {
      answer.resume();
      const { location } = answer.headers;
      resolve(location && new URL(location, address).href);
    });
    request.on('error', () => resolve(undefined));
    if (choice === 'silent' || choice === 'lost') setTimeout(() => request.destroy(), 15);
    request.end(`choice=${choice}`);
  });
}

const METHODS = [2, 3, 9];
const CHOICES = ['paid', 'refused', 'cancelled', 'outlet', 'silent', 'lost'] as const;
const STEPS = ['/RenewalAmount', '/GetPaidTransactions', '/StartMultiPayment', '/Payment/Pay'];
const FAULTS = [{ status: 500 }, { disconnect: true }, { answerLost: true }];

const payingMember = () => backend().club.person(MEMBER)!;
const bills = () =>
  backend()
    .club.part(createPayments)
    .filter(({ owner }) => owner === MEMBER);

/** One member's way through the app, by chance; returns what went on, for a road that fails. */
async function travel(seed: number): Promise<string[]> {
  const { isLucky, pick } = createDice(seed);
  const log: string[] = [];
  const go = async (step: string, move: () => unknown) => {
    log.push(step);
    await act(async () => void (await move()));
  };

  const steps = {
    async main() {
      await go('open the renewal', () => navigationStore.openRoute('renewalScreen'));
    },
    async renewalScreen() {
      if (isLucky(0.2)) {
        const fault = { path: pick(STEPS), times: 1, ...pick(FAULTS) };
        log.push(JSON.stringify(fault));
        backend().desk.faults.push(fault);
      }
      const method = pick(METHODS);
      shown = undefined;
      const isPressedTwice = isLucky(0.3);
      await go(`pay by ${method}${isPressedTwice ? ', pressed twice' : ''}`, async () => {
        // The bill may be an old one, from before the last payment.
        if (!paymentStore.bill.totalAmount || isLucky(0.5)) {
          await paymentStore.getMemberRenewal().catch(() => {});
        }
        const press = () => selectPaymentMethod(method, Countries.EGYPT).catch(() => {});
        await Promise.all(isPressedTwice ? [press(), press()] : [press()]);
      });
    },
    async paymentServiceIframeERP() {
      await waitFor(() => expect(shown).toBeDefined());
      const page = shown!;
      if (isLucky(0.25)) {
        await go('go back', () => navigationStore.back());
        const [, , buttons = []] = jest.mocked(alert).mock.lastCall!;
        const answer = pick(buttons);
        await go(`say ${answer.text}`, () => answer.onPress?.());
        return;
      }
      const choice = pick(CHOICES);
      const end = await send(page.address, choice);
      // The outlet's page has a link that leads on.
      const addresses = [page.address, end, end, isLucky(0.5) ? page.address : end];
      await go(`choose ${choice}`, () => {
        for (const address of addresses) if (address) page.onNavigate?.(address);
      });
      const route = navigationStore.currentRoute;
      if (choice === 'refused' || choice === 'cancelled') {
        expect(route).toBe(bills().length ? 'successedScreen' : 'failureScreen');
      }
    },
    async successedScreen() {
      expect(bills()).toHaveLength(1);
      await go('go back', () => navigationStore.back());
      expect(navigationStore.currentRoute).toBe('main');
    },
    async failureScreen() {
      if (isLucky(0.5)) await go('go back', () => navigationStore.back());
      else await go('go home', () => navigationStore.resetTo('main'));
    },
  };

  for (let count = 0; count < 8; count += 1) {
    await steps[navigationStore.currentRoute as keyof typeof steps]();
  }
  return log;
}

test('a payment that begins above the page of another one has its own page', async () => {
  render(<MainAppNavigator />);
  await authStore.login({ membershipId: MEMBER, password: PASSWORD });
  await act(async () => navigationStore.resetTo('main'));
  for (const address of ['https://pay.example/renewal', 'https://pay.example/trip']) {
    await act(async () => void openPaymentPage(address));
    await waitFor(() => expect(shown?.address).toBe(address));
    // A message opens the road to the next one.
    await act(async () => navigationStore.openRoute('renewalScreen'));
  }
});

test(
  `on ${ROADS} random roads no bill is paid twice, and none without being shown so`,
  async () => {
    // Lost connections are a part of it.
    jest.spyOn(console, 'error').mockImplementation();
    render(<MainAppNavigator />);
    const outcomes = new Map<string, number>();
    for (let seed = 1; seed <= ROADS; seed += 1) {
      backend().reset();
      await authStore.login({ membershipId: MEMBER, password: PASSWORD });
      await act(async () => navigationStore.resetTo('main'));
      const road = await travel(seed).catch(failure => {
        throw new Error(`Road ${seed}: ${failure.message}`);
      });
      const paid = bills().length;
      const isPaid = !!paidRenewal(backend().club, payingMember());
      expect({ seed, road, paid, isPaid }).toEqual({ seed, road, paid: isPaid ? 1 : 0, isPaid });
      const outcome = isPaid ? 'paid' : 'unpaid';
      outcomes.set(outcome, (outcomes.get(outcome) ?? 0) + 1);
      await act(async () => authStore.logout());
    }
    // The roads are worth nothing unless they lead to both ends.
    expect(outcomes.get('paid')).toBeGreaterThan(ROADS / 10);
    expect(outcomes.get('unpaid')).toBeGreaterThan(ROADS / 10);
  },
  600 * SECONDS,
);
