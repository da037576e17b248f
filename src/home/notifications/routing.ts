import { memberStore } from '@/account/member/MemberStore';
import { ScreenNames } from '@/core/analytics';
import { showError } from '@/core/banner';
import { Languages } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { academies, routeTable } from '@/core/services';
import { settingsStore } from '@/core/settingsStore';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';

import { runNativeAction } from '../widgets/nativeActions';
import { notificationStore } from './NotificationStore';
import { isSeen, type NotificationPayload } from './payload';

type Id = NotificationPayload['entityId'];

enum Readers {
  ALL,
  MEMBERS,
  GUESTS,
}

const open = (route: string, params?: Record<string, unknown>) => () =>
  routeTable.current?.openFromOutside(route, params);
const openWithId = (route: string) => (id: Id) =>
  routeTable.current?.openFromOutside(route, { id });

async function openAcademy(academyId: Id): Promise<void> {
  try {
    await academies.current?.setCurrentAcademy({ academyId, isSubscribedTo: false });
  } catch {
    showError(translate('SCREEN_NOT_LOADED'));
    return;
  }
  navigationStore.openRoute('academyDetails', {
    openSchedule: false,
    source: ScreenNames.Home_Screen,
  });
}

/** What an internal notification opens, by the kind of thing that it is about. */
const destinations: Record<string, [readers: Readers, go: (id: Id) => unknown]> = {
  offer: [Readers.MEMBERS, openWithId('velkoraOfferDetailsScreen')],
  partner: [Readers.MEMBERS, openWithId('velkoraPartnerBranchesScreen')],
  academy: [Readers.ALL, openAcademy],
  branch: [Readers.ALL, openWithId('branchDetails')],
  trophy: [Readers.MEMBERS, open('velkoraTrophiesDetails')],
  referral: [Readers.MEMBERS, open('referalIntro')],
  requestCall: [Readers.GUESTS, open('contactUs')],
  offersPage: [Readers.MEMBERS, open('velkoraOffersScreen')],
  PartnersPage: [Readers.MEMBERS, open('velkoraPartnersScreen', { initialTab: 1 })],
  home: [Readers.ALL, () => navigationStore.resetTo('main')],
  article: [Readers.ALL, openWithId('articleDetails')],
  renewal: [Readers.MEMBERS, () => navigationStore.openRoute(settingsStore.renewalScreenName)],
  WHEEL_OF_FORTUNE: [Readers.MEMBERS, openWithId('wheelOfFortuneScreen')],
  Travel: [Readers.MEMBERS, open('travelMain')],
  SRS: [Readers.MEMBERS, open('SrsNewHomeScreen')],
  Loyalty_Program: [Readers.MEMBERS, () => navigationStore.resetToTab(TABS.OFFERS)],
  E_Ticketing: [
    Readers.MEMBERS,
    () => navigationStore.resetHistory([{ routeName: 'ETicketingHomeScreen' }], 0),
  ],
  News: [Readers.MEMBERS, open('newsList')],
};

const DESTINATIONS = new Map(Object.entries(destinations));

/** Marks a notification as seen and opens what it is about. */
export function notifactionNavigation(
  notification: NotificationPayload,
  language = Languages.EN,
): void {
  const { type, entityType = '', entityId } = notification;
  const isMember = memberStore.isLoggedIn;
  markAsSeen(notification).catch(() => undefined);

  if (isMember && type === 'native') {
    const { nativeModuleName, nativeModuleMethodName } = notification;
    if (!runNativeAction(nativeModuleName, nativeModuleMethodName, language)) return;
  }
  if (isMember && entityType === 'clubsOccupancy') {
    navigationStore.openRoute('clubCapacityScreen');
  } else if (type === 'internal') {
    const [readers, go] = DESTINATIONS.get(entityType) ?? [];
    const own = isMember ? Readers.MEMBERS : Readers.GUESTS;
    if (readers === own || readers === Readers.ALL) go?.(entityId);
  } else {
    openAdvertisement(notification);
  }
}

async function markAsSeen(notification: NotificationPayload): Promise<unknown> {
  const { notificationId } = notification;
  if (!memberStore.isLoggedIn) {
    return notificationStore.markNotificationAsSeenInAsyncStorage(notificationId);
  }
  return isSeen(notification)
    ? undefined
    : notificationStore.markNotificationsAsSeen(notificationId);
}

function openAdvertisement(notification: NotificationPayload): void {
  const { title, body, imageURL: image, link, showTitle } = notification;
  if (!title || !body) return;
  navigationStore.navigateTo('adNotificationScreen', {
    title,
    subTitle: body,
    image,
    link,
    showTitle: showTitle === true || showTitle === 'true',
  });
}
