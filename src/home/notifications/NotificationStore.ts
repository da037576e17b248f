import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import type { Body } from '@/core/api/ExtendedAxios';
import { Countries } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { listOf } from '@/core/keptAnswers';
import { PaginatedEntity } from '@/core/PaginatedEntity';
import { PersistedRecord } from '@/core/persistence';
import { clubsCapacity } from '@/core/services';
import { Settings } from '@/core/settings';
import { settingsStore } from '@/core/settingsStore';
import { uiStore } from '@/core/uiStore';
import { push } from '@/platform/push';
import { storage } from '@/platform/storage';

import { creationTime, isSeen, type NotificationPayload } from './payload';

export const PAGE_SIZE = 20;
/** Where earlier versions of the app kept a guest's list. */
const OLD_KEY = 'notifications';
/** Marks a phone that the push service still sends the messages to a member who has signed out. */
export const KNOWN_PHONE = 'isPhoneKnown';
const COUNTRY_TOPICS = ['EG', 'KE', 'MU', 'kenya'];

const { tavrosaAxios } = Connections;

/**
 * The notifications of whoever uses the app. The server knows what a member has seen; for everybody
 * else the phone keeps a copy of the first page with the seen marks, and counts by itself.
 */
class NotificationStore {
  notifications = new PaginatedEntity<NotificationPayload>({
    fetchData: (size, page) => this.getNotifications(size, page),
    initialPageSize: PAGE_SIZE,
    pageSize: PAGE_SIZE,
    keyOf: ({ notificationId }) => notificationId,
  });
  /** The member's first two unseen notifications. */
  featuredNotifications: NotificationPayload[] = [];
  /** Whether this run of the app listens to the push service. */
  notificationSetup = false;
  anonymousUserNotificationsList: NotificationPayload[] | undefined = undefined;
  /** A guest's older notifications don't count as unseen any more. */
  anonymuousNotificationsCounterResetTime: string | null = null;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** What the bells and the app's icon show. */
  get unseenCount(): number | undefined {
    return memberStore.isLoggedIn
      ? memberStore.unseenNotificationCount
      : (uiStore.notificationCount ?? 0);
  }

  async getNotifications(pageSize: number, pageNumber: number): Promise<NotificationPayload[]> {
    const isGuest = !memberStore.isLoggedIn;
    const params = {
      pageNumber,
      pageSize,
      // Null keeps the client from adding its own.
      availableCountries: await storage.getItem(Settings.ASYNC_STORAGE_KEYS.country),
      ...(isGuest && { audience: 'nonmembers', startDate: firstOpening() }),
    };
    const isMember = !isGuest && memberStore.user;
    const path = isMember ? Endpoints.getUserNotifications : Endpoints.getNotifications;
    const answer = tavrosaAxios.httpGet<Body<NotificationPayload[]>>(path, { params });
    const page = listOf((await (isGuest ? answer : memberStore.whileSignedIn(answer))).data);
    if (isGuest && pageNumber === 1) {
      this.setAnonymousNotifications(this.withSeenMarks(page));
      this.countAnonymousNotifications();
    }
    return page;
  }

  async getFeaturedNotifications(): Promise<NotificationPayload[] | undefined> {
    if (!memberStore.isLoggedIn) return undefined;
    const { data } = await memberStore.whileSignedIn(
      tavrosaAxios.httpGet<Body<NotificationPayload[]>>(Endpoints.getUserNotifications, {
        params: { pageNumber: 1, pageSize: 2, seen: false },
      }),
    );
    this.featuredNotifications = data;
    return data;
  }

  async markNotificationsAsSeen(notificationId: number | string | undefined): Promise<unknown> {
    const id = parseInt(String(notificationId), 10);
    if (Number.isNaN(id)) return undefined;
    const { data } = await memberStore.whileSignedIn(
      tavrosaAxios.httpPost<Body<unknown>>(Endpoints.postNotificationStatus(id), {}),
    );
    markSeen(this.notifications.data, id);
    // The record brings the new count.
    void memberStore.getCurrentUser().catch(() => undefined);
    await this.getFeaturedNotifications();
    return data;
  }

  async updateNotificationCounterResetTime(): Promise<void> {
    await tavrosaAxios
      .httpPut(Endpoints.updateNotificationCounterResetTime, {})
      .catch(() => undefined);
  }

  setNotificationSetup(isSetUp: boolean): void {
    this.notificationSetup = isSetUp;
  }

  setAnonymousNotifications(list: NotificationPayload[]): void {
    this.anonymousUserNotificationsList = list;
  }

  resetAnonymuousNotificationsCounterResetTime(): void {
    this.anonymuousNotificationsCounterResetTime = new Date().toISOString();
    this.countAnonymousNotifications();
  }

  async markNotificationAsSeenInAsyncStorage(id: number | string | undefined): Promise<void> {
    if (id === undefined) return;
    if (!markSeen(this.anonymousUserNotificationsList, id)) {
      // A message that has just come isn't in the copy yet.
      await this.getNotificationsFromAsyncStorage();
      markSeen(this.anonymousUserNotificationsList, id);
    }
    this.countAnonymousNotifications();
  }

  /** Brings a guest's copy of the list up to date. */
  async getNotificationsFromAsyncStorage(): Promise<void> {
    if (memberStore.isLoggedIn) return;
    await this.notifications.refresh().catch(() => console.debug('The notifications did not load'));
  }

  countAnonymousNotifications(): void {
    const since = Date.parse(this.anonymuousNotificationsCounterResetTime ?? '');
    const unseen = this.anonymousUserNotificationsList?.filter(
      entry => !isSeen(entry) && !(creationTime(entry) <= since),
    );
    if (unseen) uiStore.setNotificationCount(unseen.length);
  }

  /** Takes over the list that an earlier version of the app has kept. */
  async adoptOldList(): Promise<void> {
    const stored = await storage.getItem(OLD_KEY);
    if (stored === null) return;
    try {
      const list = JSON.parse(stored) as (NotificationPayload | null)[];
      this.setAnonymousNotifications(listOf(list).filter(entry => entry !== null));
    } finally {
      await storage.removeItem(OLD_KEY);
    }
  }

  /** Tells the server where to push the member's messages. */
  async setToken(deviceId: string): Promise<void> {
    try {
      const fcmToken = await push.getToken();
      if (!memberStore.isLoggedIn) return;
      await tavrosaAxios.httpPut(Endpoints.updateToken, { deviceId, fcmToken });
    } catch {
      console.debug('The push token was not registered');
    }
  }

  /** Rejects without internet; then the next home tries again, before it asks for messages. */
  async forgetPhone(): Promise<void> {
    await storage.setItem(KNOWN_PHONE, '1').catch(() => undefined);
    await push.deleteToken();
    await storage.removeItem(KNOWN_PHONE);
  }

  async hasPermission(): Promise<void> {
    if (!(await push.hasPermission())) this.requestPermission();
  }

  requestPermission(): void {
    push.requestPermission().catch(() => undefined);
  }

  subscribeTopic(topic: string): void {
    push.subscribe(topic).catch(() => undefined);
  }

  unsubscribeTopic(topic: string): void {
    push.unsubscribe(topic).catch(() => undefined);
  }

  memberSubscribe(country: string): void {
    this.changeTopics(['nonmembers'], ['all', 'members', country]);
  }

  nonmemberSubscribe(country: string): void {
    this.changeTopics(['members'], ['all', 'nonmembers', country]);
  }

  kenyaUsersSubscribe(): void {
    this.changeTopics(['egypt', 'members', 'all'], ['nonmembers', 'kenya']);
  }

  /** Joins what the club sends to people like this one in the country, and the news of their branch. */
  subscribeInCountry(country: string): void {
    if (country === Countries.KENYA) this.kenyaUsersSubscribe();
    else if (memberStore.isLoggedIn) this.memberSubscribe(country);
    else this.nonmemberSubscribe(country);
    const { favoriteBranch, favoriteBranchNotificationsEnabled = false } = memberStore.user ?? {};
    if (!favoriteBranch) return;
    void clubsCapacity.current?.subscribeToBranchTopic(
      favoriteBranch.tvkBranchId,
      favoriteBranchNotificationsEnabled,
    );
  }

  /** For somebody who has just signed in. */
  async subscribeMember(): Promise<void> {
    const country = await storage.getItem(Settings.ASYNC_STORAGE_KEYS.country);
    if (country) this.subscribeInCountry(country);
  }

  private changeTopics(left: string[], joined: string[]): void {
    const otherCountries = COUNTRY_TOPICS.filter(topic => !joined.includes(topic));
    for (const topic of [...left, ...otherCountries]) this.unsubscribeTopic(topic);
    for (const topic of joined) this.subscribeTopic(topic);
  }

  /**
   * Read only once the page is there, or a mark set meanwhile would be lost. Nothing but the marks is
   * the phone's: the texts may have changed, with the language for one.
   */
  private withSeenMarks(page: NotificationPayload[]): NotificationPayload[] {
    const known = this.anonymousUserNotificationsList;
    if (!known) return page;
    const seen = new Set(known.filter(isSeen).map(({ notificationId }) => notificationId));
    return page.map(entry => ({ ...entry, seen: seen.has(entry.notificationId) }));
  }
}

/** Guests are told only of what is newer than the app on their phone. */
function firstOpening(): string {
  const time = settingsStore.fisrtOPenAppDate ?? new Date().toISOString();
  settingsStore.setFisrtOPenAppDate(time);
  return time;
}

/** Says whether the list has the notification. Push messages carry the id as text. */
function markSeen(list: NotificationPayload[] | undefined, id: number | string): boolean {
  const marked = list?.filter(({ notificationId }) => String(notificationId) === String(id)) ?? [];
  for (const entry of marked) entry.seen = true;
  return marked.length > 0;
}

export const notificationStore = new NotificationStore();
forgetAtSignOut(notificationStore, [
  'notificationSetup',
  'anonymousUserNotificationsList',
  'anonymuousNotificationsCounterResetTime',
]);
export const notificationRecord = new PersistedRecord('notificationStore', notificationStore, [
  'anonymousUserNotificationsList',
  'anonymuousNotificationsCounterResetTime',
]);
