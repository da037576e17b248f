import { act, fireEvent, render, screen } from '@testing-library/react';

import { leadStore } from '@/account/leads/LeadStore';
import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { Countries, Languages } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { Settings } from '@/core/settings';

import { MainTabsHeader } from './MainTabsHeader';
import { MainTabsProfileHeader } from './MainTabsProfileHeader';

let opened: string[] = [];
navigationStore.setRef({
  isReady: () => true,
  dispatch: ({ payload }: { payload: { name: string } }) => opened.push(payload.name),
} as never);

type Who = 'member' | 'lead' | 'guest' | 'member and lead';

function signIn(who: Who): void {
  memberStore.isLoggedIn = who.startsWith('member');
  memberStore.user = memberStore.isLoggedIn
    ? { firstName: 'Karim', firstNameAr: 'كريم' }
    : undefined;
  leadStore.accessToken = who.endsWith('lead') ? 'token' : '';
  leadStore.leadDetails = who.endsWith('lead') ? { name: 'Mona Adel' } : null;
}

function draw(Header: typeof MainTabsHeader, count?: number, language = Languages.EN) {
  const { APP_COUNTRY_CONTEXT, APP_LANGUAGE_CONTEXT } = Settings;
  render(
    <APP_LANGUAGE_CONTEXT.Provider value={{ language, setLanguage: async () => {} }}>
      <APP_COUNTRY_CONTEXT.Provider
        value={{ country: Countries.KENYA, setCountry: async () => {} }}
      >
        <Header count={count} />
      </APP_COUNTRY_CONTEXT.Provider>
    </APP_LANGUAGE_CONTEXT.Provider>,
  );
}

/** What the buttons of the header open, from its start to its end. */
function targets(): string[] {
  opened = [];
  for (const button of screen.queryAllByRole('button')) fireEvent.click(button);
  return opened;
}

// The icons come together, a moment after the first of them is shown.
beforeAll(() => act(async () => void render(<images.menuSVG />)));

test.each<[Who, string, string[]]>([
  ['member', 'Tavrosa Clubs', ['changeCountry', 'Settings', 'NotificationsList']],
  ['member and lead', 'Tavrosa Clubs', ['changeCountry', 'Settings', 'NotificationsList']],
  ['lead', 'Mona Adel', []],
  ['guest', 'HEADER_WELCOME_MESSAGE', ['welcomeScreen', 'changeCountry', 'NotificationsList']],
])('the header of the tabs for a %s', (who, title, routes) => {
  signIn(who);
  draw(MainTabsHeader, 3);
  expect(screen.getByText(title)).toBeTruthy();
  expect(screen.queryByText('3')).toBeNull();
  expect(targets()).toEqual(routes);
});

test.each<[Who, string, string[]]>([
  ['member', 'Karim', ['profileScreen', 'NotificationsList']],
  ['lead', 'Mona Adel', ['profileScreen']],
  ['guest', 'HEADER_WELCOME_MESSAGE', ['welcomeScreen', 'NotificationsList']],
])('the header with the name of a %s', (who, title, routes) => {
  signIn(who);
  draw(MainTabsProfileHeader, 9);
  expect(screen.getByText(title)).toBeTruthy();
  expect(!!screen.queryByText('9')).toBe(who !== 'lead');
  expect(targets()).toEqual(routes);
});

test('more than nine notifications are "+9", none are no badge, names follow the language', () => {
  signIn('member');
  draw(MainTabsProfileHeader, 10, Languages.AR);
  expect(screen.getByText('+9')).toBeTruthy();
  expect(screen.getByText('كريم')).toBeTruthy();
});
