import { test as base, type Page } from '@playwright/test';

import { appSource } from '../backend/app';
import { startBackend, type Backend } from '../backend/server';

export interface Start {
  country?: 'EG' | 'KE' | 'MU' | null;
  language?: 'en' | 'ar';
  theme?: 'dark' | 'light';
  /** The membership id of a member who has signed in before. */
  member?: string;
  /** The phone number of a lead who has signed in before. */
  lead?: string;
  /** What else lies in the phone's storage. */
  stored?: Record<string, string>;
  /** Leaves the phone as if the app had never been opened on it. */
  fresh?: boolean;
}

/** Drives the app in the browser as a person with a phone would. */
export class AppDriver {
  constructor(
    readonly page: Page,
    readonly backend: Backend,
  ) {}

  /** Opens the app on a phone that remembers what the options say. */
  async start(options: Start = {}): Promise<void> {
    const { country = 'EG', language = 'en', theme = 'dark', member, fresh = false } = options;
    const stored: Record<string, string> = fresh
      ? {}
      : {
          languageCode: language,
          UI: JSON.stringify({ isFirstTime: false, mode: theme === 'light' ? 1 : 0 }),
        };
    if (!fresh && country) stored.country = country;
    const person = member ? this.backend.club.person(member) : undefined;
    if (person) Object.assign(stored, this.backend.club.signIn(person));
    if (options.lead) stored.LEAD_TOKEN = this.backend.club.issueToken('lead', options.lead);
    Object.assign(stored, options.stored);

    // A page of the same origin on which the app does not run.
    await this.page.goto(`${this.backend.url}/control/requests`);
    await this.page.evaluate(entries => {
      localStorage.clear();
      for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
    }, stored);
    await this.page.goto(this.backend.url);
  }

  /** The name of the screen in front; nothing while the page loads. */
  route(): Promise<string | undefined> {
    return this.page
      .evaluate(() => (globalThis as unknown as Partial<Tavrosa>).tavrosa?.navigation?.currentRoute)
      .catch(() => undefined);
  }

  /** Opens a screen by its route name, once the app has found its first screen. */
  async open(route: string, params?: Record<string, unknown>): Promise<void> {
    await this.started();
    await this.page.evaluate(
      ([name, given]) =>
        (globalThis as unknown as Tavrosa).tavrosa.navigation.openRoute(name, given),
      [route, params] as const,
    );
  }

  /** The same as a link or a message does it, which may lead elsewhere or nowhere. */
  async follow(route: string, params?: Record<string, unknown>): Promise<void> {
    await this.started();
    await this.page.evaluate(
      ([name, given]) => (globalThis as unknown as Tavrosa).tavrosa.follow(name, given),
      [route, params] as const,
    );
  }

  /** The club does what it is asked there, and its answers are lost: browsers ask again by themselves. */
  loseAnswers(path: string, method?: string): void {
    this.backend.desk.faults.push({ path, method, answerLost: true, times: 9 });
  }

  /** Back to the home, with nothing below it. */
  async leaveAll(): Promise<void> {
    await this.page.evaluate(() =>
      (globalThis as unknown as Tavrosa).tavrosa.navigation.resetTo('main'),
    );
  }

  /** As after another app, or a while in the pocket. */
  async returnToFront(): Promise<void> {
    await this.page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  }

  private async started(): Promise<void> {
    await this.page.waitForFunction(() => {
      const { navigation } = (globalThis as unknown as Tavrosa).tavrosa ?? {};
      // "main" alone means that its tabs are still loading.
      return navigation?.isReady && !['splash', 'main'].includes(navigation.currentRoute ?? '');
    });
  }
}

interface Tavrosa {
  tavrosa: {
    follow(name: string, params?: Record<string, unknown>): void;
    navigation: {
      isReady: boolean;
      currentRoute?: string;
      openRoute(name: string, params?: Record<string, unknown>): void;
      resetTo(name: string): void;
    };
  };
}

export const test = base.extend<{ app: AppDriver }, { backend: Backend }>({
  backend: [
    // eslint-disable-next-line no-empty-pattern
    async ({}, provide) => {
      const backend = await startBackend({ app: appSource() });
      await provide(backend);
      await backend.close();
    },
    { scope: 'worker' },
  ],
  app: async ({ page, backend }, provide) => {
    backend.reset();
    // The notes of a new version would open above the home, where nearly every test begins.
    backend.desk.faults.push({ path: '/app/release-notes', status: 503 });
    await provide(new AppDriver(page, backend));
  },
});

/** Tests the same once more at a club that answers with no more than it has promised. */
export function testBarelyToo(
  title: string,
  body: (given: { app: AppDriver; page: Page }) => Promise<void>,
): void {
  test(title, body);
  test(`${title}, though the club answers barely`, async ({ app, page }) => {
    app.backend.club.answersBarely = true;
    await body({ app, page });
  });
}

export { expect } from '@playwright/test';
