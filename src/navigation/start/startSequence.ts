import { leadStore } from '@/account/leads/LeadStore';
import { memberStore } from '@/account/member/MemberStore';
import {
  Analytics,
  IsMemberUserProperty,
  ScreenNames,
  ScreenViewedEvent,
  UserPropertyValues,
} from '@/core/analytics';
import { config } from '@/core/config';
import { Countries, FeatureAvailablity } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { inTime } from '@/core/patience';
import { supportChat } from '@/core/services';
import { settingsStore } from '@/core/settingsStore';
import { TABS } from '@/core/tabs';
import { FirebaseCrashlytics } from '@/core/telemetry';
import { uiStore } from '@/core/uiStore';
import { widgetsOf } from '@/home/customScreens/customScreen';
import { customScreens } from '@/home/customScreens/CustomScreensStore';
import { appEvents } from '@/platform/appEvents';
import { appVersion } from '@/platform/device';
import { fetchInternetReachable } from '@/platform/network';
import { storage } from '@/platform/storage';

import { isOlderVersion } from './versions';

const { crashLog, recordError } = FirebaseCrashlytics;

/** How long the start waits for one answer where the phone holds a home from the last run, card and all. */
const PATIENCE_AT_HOME = 3000;

let preparation: Promise<void> | undefined;

/** Begins to ask the server, while the app still draws the splash. */
export function prepareStart(country: Countries): void {
  preparation = prepare(country);
}

/** Opens what the person should see first. */
export async function startSequence(country: Countries | undefined): Promise<void> {
  crashLog('splash will mount.');
  try {
    await (preparation ?? prepare(country));
    preparation = undefined;
    await routeBasedOnCurrentInstalledVersion(country);
  } catch (error) {
    recordError(error);
    navigationStore.resetTo('main');
  }
  void supportChat.current?.login();
}

/** Restores who the person is, and loads what they will see first. */
async function prepare(country: Countries | undefined): Promise<void> {
  const settingsKnown = loadSettings();
  // A phone that doesn't hand the tokens out starts signed out.
  await Promise.all([
    memberStore.restoreTokens().catch(recordError),
    leadStore.restoreToken().catch(recordError),
  ]);
  if (memberStore.accessToken) await handleLoggedInUser(country);
  else handleNotLoggedInUser();
  await settingsKnown;
}

/** What the server tells the app to be; without an answer, that of the last run holds. */
async function loadSettings(): Promise<void> {
  await Promise.all([
    attempt(settingsStore.getCurrentRenewalScreen()),
    attempt(settingsStore.getAppMinimumVersion()),
    attempt(settingsStore.getTavrosaSettings()),
  ]);
}

/** A server that fails or never answers doesn't hold the start. */
async function attempt(call: Promise<unknown>): Promise<void> {
  const { homeMembersScreen, homeNonMembersScreen, leadsScreen } = customScreens;
  const homes = [homeMembersScreen, homeNonMembersScreen, leadsScreen];
  const isHomeHeld = homes.some(home => widgetsOf(home).length > 0);
  await inTime(call, isHomeHeld ? PATIENCE_AT_HOME : undefined).catch(() => {});
}

async function handleLoggedInUser(country: Countries | undefined): Promise<void> {
  crashLog('splash - handle logged user');
  try {
    void updateUserAppVersion();
    memberStore.isLoggedIn = true;
    if (await fetchInternetReachable()) {
      await Promise.all([
        attempt(memberStore.getCurrentUser()),
        attempt(customScreens.getHomeMembersScreen(country)),
      ]);
      // The server may have ended the session.
      if (!memberStore.isLoggedIn) return;
      // Kept for a later day, so nobody waits for it.
      void customScreens.getOfflineMembersScreen();
    }
    if (await storage.getItem('isSuspended')) return;
    const { membershipId, membershipNumber } = memberStore.user ?? {};
    if (membershipId) appEvents.setUserId(`${membershipId}_${membershipNumber}`);
    Analytics.setIsMemberUserProperty(new IsMemberUserProperty(UserPropertyValues.TRUE));
  } catch (error) {
    crashLog(`splash - handle logged user error :${error instanceof Error ? error.message : ''}`);
    recordError(error);
  }
}

async function updateUserAppVersion(): Promise<void> {
  if ((await storage.getItem('APP_VERSION')) === appVersion) return;
  if (await memberStore.patchAppVersion(appVersion)) {
    await storage.setItem('APP_VERSION', appVersion);
  }
}

function handleNotLoggedInUser(): void {
  crashLog('splash - handle not logged user');
  // A phone that was set up from a backup has the record of a member, but not the tokens.
  memberStore.resetCurrentUser();
  void supportChat.current?.logout();
  appEvents.setUserId(undefined);
  Analytics.setIsMemberUserProperty(new IsMemberUserProperty(UserPropertyValues.FALSE));
  void keepOfflineHome();
}

/** Without internet there is nowhere to get it from. */
async function keepOfflineHome(): Promise<void> {
  if (await fetchInternetReachable()) await customScreens.getOfflineNonMembersScreen();
}

/** Screens that the server may have forced upon the member meanwhile. */
const FORCED = ['suspendedUser', 'updatePhoneNumberScreen'];

async function routeBasedOnCurrentInstalledVersion(country: Countries | undefined): Promise<void> {
  const minimum = settingsStore.minimumVersion?.minimumVersion;
  if (config.ENV_TYPE !== 'staging' && isOlderVersion(appVersion, minimum)) {
    navigationStore.resetTo('forceUpdateScreen');
    await storage.removeItem('APP_VERSION').catch(() => {});
    return;
  }
  const isSuspended = !!(await storage.getItem('isSuspended'));
  const isKenyaUser = (await storage.getItem('kenyaUser')) === 'true';
  if (FORCED.includes(navigationStore.rootRoute ?? '')) return;

  const { isLoggedIn, user } = memberStore;
  if (isLoggedIn && isSuspended) {
    navigationStore.resetTo('suspendedUser');
    return;
  }
  const mustChangePassword = isLoggedIn && isKenyaUser;
  if (isLoggedIn && user && country === Countries.EGYPT && !mustChangePassword) {
    Analytics.LogEventScreenViewed(
      new ScreenViewedEvent(ScreenNames.CLUBS_CAPACITY_SETTINGS, { source: ScreenNames.SPLASH }),
    );
    crashLog('splash - reset to club capacity settings screen');
    navigationStore.resetTo('main');
    return;
  }

  // A member who was a lead before stays one as far as the leads service knows.
  if (!isLoggedIn && leadStore.accessToken) {
    await attempt(leadStore.getLeadDetails());
    // A refused token has signed the lead out.
    if (leadStore.accessToken) navigationStore.resetTo('main');
    else navigationStore.resetTo('welcomeScreen');
    return;
  }

  if (!uiStore.isFirstTime || config.ON_BOARDING_SCREEN !== FeatureAvailablity.ENABLED) {
    crashLog('splash - route to home');
    if (mustChangePassword) navigationStore.resetToTab(TABS.kenyaPointsMain);
    else navigationStore.resetTo('main');
    return;
  }

  uiStore.setIsFirstTime(false);
  crashLog('splash - route to onBoarding screen');
  if (!mustChangePassword) navigationStore.resetTo('onBoardingScreen');
  else if ((await storage.getItem('changePassword')) !== 'true') {
    navigationStore.resetTo('changePassword');
  } else navigationStore.resetToTab(TABS.kenyaPointsMain);
}
