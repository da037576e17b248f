import { leadStore } from '@/account/leads/LeadStore';
import { memberStore } from '@/account/member/MemberStore';
import { Analytics, ScreenNames, ScreenViewedEvent } from '@/core/analytics';
import { Countries, type Languages } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { inTime } from '@/core/patience';
import { cardBranch, clubsCapacity, loyalty, routeTable } from '@/core/services';
import { Settings } from '@/core/settings';
import { settingsStore } from '@/core/settingsStore';
import { TABS } from '@/core/tabs';
import { FirebaseCrashlytics } from '@/core/telemetry';
import { appVersion } from '@/platform/device';
import { keepQrPages } from '@/platform/qrPages';
import { storage } from '@/platform/storage';

import { Audience, currentAudience, fetchOfflineScreen, homeScreenOf } from './audience';
import { WidgetKeys, widgetsOf } from './customScreens/customScreen';
import { KNOWN_PHONE, notificationStore } from './notifications/NotificationStore';
import { notificationSetup, topicSubscriptionSetup } from './notifications/setup';

/** What the app owes whoever opens it, done when the home is first shown. */
export async function startWithHome(
  country: Countries | undefined,
  language: Languages,
): Promise<void> {
  FirebaseCrashlytics.crashLog('home mounted');
  Analytics.LogEventScreenViewed(new ScreenViewedEvent(ScreenNames.Home_Screen));
  // Without an answer the rest is owed all the same.
  await memberStore.getCurrentUser().catch(() => undefined);
  void askForMessages(country, language);
  showReleaseNotes().catch(() => undefined);
  prepareForOffline().catch(() => undefined);
  await notificationStore.notifications.initialLoad();
}

async function askForMessages(country: Countries | undefined, language: Languages): Promise<void> {
  const isPhoneKnown = await storage.getItem(KNOWN_PHONE).catch(() => null);
  if (isPhoneKnown) await inTime(notificationStore.forgetPhone()).catch(() => undefined);
  void notificationSetup();
  if (country) topicSubscriptionSetup(language, country);
}

/** The way to the membership card, at the gate too, where there may be no connection. */
async function prepareForOffline(): Promise<void> {
  const audience = currentAudience();
  if (widgetsOf(homeScreenOf(audience, false)).length === 0) await fetchOfflineScreen(audience);
  if (audience !== Audience.MEMBER) return;
  routeTable.current?.preload?.('qrModalScreen');
  await keepQrPages();
}

/** The menu shows the member's points, and the tab bar who asks to join the wallet. */
export async function loadLoyalty(
  country: Countries | undefined,
  language: Languages,
): Promise<void> {
  if (!memberStore.isLoggedIn || country !== Countries.EGYPT) return;
  await loyalty.current?.getVelkoraUserData();
  if (loyalty.current?.velkoraUserData?.isMainMember) {
    await loyalty.current.getVelkoraFamilyMembersWithRequests(language);
  }
}

/** Whose name the header shows, where the start had no connection to ask. */
export async function loadLead(): Promise<void> {
  if (currentAudience() === Audience.LEAD && !leadStore.leadDetails) {
    await leadStore.getLeadDetails().catch(() => undefined);
  }
}

/** What the home's cards show of the member: points, the branch of the card, how full the club is. */
export async function loadFigures(
  country: Countries | undefined,
  language: Languages,
): Promise<void> {
  if (!memberStore.isLoggedIn) return;
  // It may be one of those inside a slider.
  const showsCardBranch = JSON.stringify(homeScreenOf(Audience.MEMBER, true) ?? {}).includes(
    WidgetKeys.CARD_RECEIVAL_WIDGET,
  );
  await Promise.allSettled([
    memberStore.getCurrentUser(),
    loadLoyalty(country, language),
    clubsCapacity.current?.getAllBranches(),
    showsCardBranch && cardBranch.current?.getBranchName(memberStore.membership_id),
  ]);
}

/**
 * Opens the notes of this version once, if they can be read: members have it marked by the server, guests
 * by the phone. They cover nothing but the home; whoever has gone on sees them at the next start.
 */
async function showReleaseNotes(): Promise<void> {
  await settingsStore.getReleaseNoteByAppVersion(appVersion);
  const { activeReleaseNotes } = settingsStore;
  if (!activeReleaseNotes) return;
  const hasSeen = memberStore.user?.userId
    ? activeReleaseNotes.userHasSeen
    : await storage.getItem(`${Settings.SEEN_RELEASE_NOTES}_${appVersion}`);
  if (hasSeen) return;
  const { htmlOfRichText } = await import('@/ui/richText');
  const isAtHome = navigationStore.currentRoute === TABS.HOME;
  if (isAtHome && htmlOfRichText(activeReleaseNotes.body)) {
    navigationStore.openRoute('releaseNotesScreen');
  }
}
