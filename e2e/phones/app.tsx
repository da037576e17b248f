import { cleanup, fireEvent, render, screen } from '@testing-library/react-native/pure';
import type { ComponentType } from 'react';
import { AppRegistry, DeviceEventEmitter, Platform } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { storage } from '@/platform/storage';
import type { Backend } from '~backend/server';

/** What `setup.js` hands over. */
interface Phone {
  backend: Backend;
  /** The phone's key store. */
  secrets: Map<string, string>;
  /** What the app has told the phone or asked of it, where a test looks at it. */
  told: string[];
  /** Whether the person lets no app use the camera. Android asks a second time. */
  refusesCamera: boolean;
  /** Android hands one text message over to the app each time that it was asked to. */
  awaitsMessage: boolean;
}

export interface Start {
  /** Who is signed in; nobody when absent. */
  member?: string;
  country?: 'EG' | 'KE' | 'MU';
  /** The club answers with no more than it must. */
  barely?: boolean;
}

export type Element = NonNullable<(typeof screen)['root']>;

export const { phone } = globalThis as unknown as { phone: Phone };

/** What a run without the outside services' keys says by itself, and what only developers are told. */
const EXPECTED =
  /runs without attribution|not configured to support act|Non-serializable values|inside reanimated inline style/;

/** For tests that press and read English words, which an Arabic phone doesn't show. */
export const testInEnglish = process.env.PHONE_LANG === 'ar' ? test.skip : test;

const complaints = new Set<string>();

const asText = (part: unknown): string =>
  part instanceof Error ? (part.stack ?? part.message) : String(part);

for (const kind of ['error', 'warn'] as const) {
  jest.spyOn(console, kind).mockImplementation((...parts: unknown[]) => {
    const [format, ...values] = parts;
    const line = asText(format).replace(/%[sdo]/g, () => asText(values.shift()));
    complaints.add([line, ...values.map(asText)].join(' ').slice(0, 1000));
  });
}

jest.spyOn(console, 'debug').mockImplementation(() => {});

/** What the console complained about since the last look. Unhandled errors fail a test by themselves. */
export function takeComplaints(): string[] {
  const taken = [...complaints].filter(line => !EXPECTED.test(line));
  complaints.clear();
  return taken;
}

let Root: ComponentType;

/** Starts the app from its entry file, as a phone does, and waits for its first screen. */
export async function startApp({ member, country = 'EG', barely = false }: Start = {}) {
  phone.backend.club.answersBarely = barely;
  const person = member ? phone.backend.club.person(member) : undefined;
  if (member && !person) throw new Error(`Nobody is ${member}`);
  for (const [key, token] of Object.entries(person ? phone.backend.club.signIn(person) : {})) {
    phone.secrets.set(key, token);
  }
  await storage.multiSet([
    ['languageCode', process.env.PHONE_LANG!],
    ['country', country],
    ['UI', JSON.stringify({ isFirstTime: false })],
  ]);
  jest.spyOn(AppRegistry, 'registerComponent').mockImplementation((name, provide) => {
    Root = provide();
    return name;
  });
  await import('@/app/index');
  await draw();
  await until('first screen', () => !['splash', undefined].includes(navigationStore.rootRoute));
  await calm();
}

/** Draws the app; once more after it has fallen over. */
export async function draw(): Promise<void> {
  await render(<Root />);
  // From here on the app updates itself whenever it likes, as on a phone.
  (globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = false;
}

afterAll(async () => {
  await calm();
  await cleanup();
  await phone.backend.close();
});

export const pause = (time: number) => new Promise(resolve => setTimeout(resolve, time));

/** All texts within; those of screens that lie below others too. */
export const textsIn = (element: Element): string[] =>
  element.children.flatMap(child => (typeof child === 'string' ? [child] : textsIn(child)));

/** What the phone calls an element of its own; nothing for the components that draw them. */
export const kindOf = ({ type }: Element): string | undefined =>
  typeof type === 'string' ? type : undefined;

/** The phone's own elements within. */
export function elementsIn(element: Element, found: Element[] = []): Element[] {
  for (const child of element.children) {
    if (typeof child === 'string') continue;
    if (kindOf(child)) found.push(child);
    elementsIn(child, found);
  }
  return found;
}

/** All that is drawn; nothing after the app has fallen over. */
export const drawnRoot = (): Element | undefined =>
  screen.toJSON() ? (screen.root ?? undefined) : undefined;

const drawnTexts = (): string[] => {
  const root = drawnRoot();
  return root ? textsIn(root) : [];
};

/** How often to look for something, with 20 ms between: the clock alone would run out on a busy machine. */
const LOOKS = 1000;

/** Waits until something is so, and tells what is drawn when it never comes. */
export async function until(what: string, isSo: () => unknown): Promise<void> {
  for (let look = 0; !isSo(); look += 1) {
    if (look === LOOKS) {
      throw new Error(`No ${what}: ${drawnTexts().slice(-25).join(' | ')}`);
    }
    await pause(20);
  }
}

/** Waits until the app has had its answers and drawn them, however busy the machine. */
export async function calm(): Promise<void> {
  let before = '';
  for (let still = 0; still < 3;) {
    await pause(20);
    const drawn = drawnTexts().join();
    const isAsking = phone.backend.desk.requests.some(({ status }) => status === undefined);
    still = isAsking || drawn !== before ? 0 : still + 1;
    before = drawn;
  }
}

/** Screens lie over each other, so the last one that fits is the one in front. */
async function find(what: string | RegExp, query: () => Element[]): Promise<Element> {
  let found: Element | undefined;
  await until(String(what), () => (found = query().at(-1)));
  return found!;
}

export const see = (text: string | RegExp) => find(text, () => screen.queryAllByText(text));

export async function press(name: string | RegExp): Promise<void> {
  // What still loads may take the button away again.
  await calm();
  await fireEvent.press(await find(name, () => screen.queryAllByRole('button', { name })));
}

export const type = async (label: string | RegExp, text: string) =>
  fireEvent.changeText(await find(label, () => screen.queryAllByLabelText(label)), text);

/** Presses Android's back key, or swipes from an iPhone's edge, which may leave the screen by itself. */
export async function goBack(): Promise<void> {
  await calm();
  if (Platform.OS === 'android') {
    DeviceEventEmitter.emit('hardwareBackPress');
    return;
  }
  const shown = navigationStore.navigator?.getRootState()?.routes.at(-1)?.key;
  const top = elementsIn(screen.root!).find(({ props }) => props.screenId === shown)!;
  const event = top.props.preventNativeDismiss ? 'nativeDismissCancelled' : 'dismissed';
  if (top.props.gestureEnabled !== false) {
    await fireEvent(top, event, { nativeEvent: { dismissCount: 1 } });
  }
}

/** Presses the button on the page of the payment provider, and tells the app where it leads. */
export async function payOnPage(): Promise<void> {
  const page = await find('payment page', () =>
    elementsIn(screen.root!).filter(element => kindOf(element) === 'RNCWebView'),
  );
  const form = await fetch(page.props.source.uri);
  const result = await fetch(form.url, {
    method: 'POST',
    headers: { 'content-type': 'application/x-www-form-urlencoded' },
    body: 'choice=paid',
  });
  await fireEvent(page, 'loadingStart', { nativeEvent: { url: result.url } });
}
