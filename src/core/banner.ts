import { makeAutoObservable } from 'mobx';

export enum NotificationBannerTypes {
  ERROR,
  SUCCESS,
  INFO,
}

export const TYPES_TO_TITLE: Record<NotificationBannerTypes, string> = {
  [NotificationBannerTypes.ERROR]: 'ERROR',
  [NotificationBannerTypes.SUCCESS]: 'SUCCESS',
  [NotificationBannerTypes.INFO]: 'INFO',
};

export interface BannerEntry {
  type: NotificationBannerTypes;
  text: string;
  title?: string;
}

/** The queue of messages that the banner above all screens shows, one after another. */
export class NotificationBannerStore {
  notificationBannerQueue: BannerEntry[] = [];

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get currentBanner(): BannerEntry | undefined {
    return this.notificationBannerQueue[0];
  }

  push(entry: Partial<BannerEntry> & Pick<BannerEntry, 'type'>): void {
    if (!entry.text) return;
    const { type, text, title } = entry;
    this.notificationBannerQueue = [
      ...this.notificationBannerQueue,
      { type, text, title: title || TYPES_TO_TITLE[type] },
    ];
  }

  shift(): void {
    this.notificationBannerQueue = this.notificationBannerQueue.slice(1);
  }
}

export const notificationBannerStore = new NotificationBannerStore();

export const showError = (text: string | undefined): void =>
  notificationBannerStore.push({ type: NotificationBannerTypes.ERROR, text });

export const showSuccess = (text: string | undefined): void =>
  notificationBannerStore.push({ type: NotificationBannerTypes.SUCCESS, text });

export const showInfo = (text: string | undefined): void =>
  notificationBannerStore.push({ type: NotificationBannerTypes.INFO, text });
