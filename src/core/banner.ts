import { makeAutoObservable } from 'mobx';

export enum NotificationBannerTypes {
  ERROR,
  SUCCESS,
  INFO,
}

const TYPES_TO_TITLE: Record<NotificationBannerTypes, string> = {
  [NotificationBannerTypes.ERROR]: 'ERROR',
  [NotificationBannerTypes.SUCCESS]: 'SUCCESS',
  [NotificationBannerTypes.INFO]: 'INFO',
};

export interface BannerEntry {
  type: NotificationBannerTypes;
  text: string;
  title?: string;
  /** When it came, in milliseconds since 1970. */
  pushedAt?: number;
  /** When it came to the front. */
  shownAt?: number;
}

/** Messages that come within it, in milliseconds, tell of the same thing, in their order. */
const MOMENT = 1000;

/** How long the message in front still tells whatever happens, in milliseconds; then it begins to leave. */
const LEGIBLE = 3000;

const isRead = ({ shownAt = Infinity }: BannerEntry) => Date.now() - shownAt >= LEGIBLE;

const isError = ({ type }: BannerEntry) => type === NotificationBannerTypes.ERROR;

/**
 * The queue of messages that the banner above all screens shows, one after another. An error doesn't wait
 * for good news or for one that has been read, and what a later message has overtaken isn't shown any longer.
 */
class NotificationBannerStore {
  notificationBannerQueue: BannerEntry[] = [];

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get currentBanner(): BannerEntry | undefined {
    return this.notificationBannerQueue[0];
  }

  /** Whether the text is there to be read by somebody whom it concerns only now. */
  tells(text: string): boolean {
    return this.notificationBannerQueue.some(entry => entry.text === text && !isRead(entry));
  }

  push(entry: Partial<BannerEntry> & Pick<BannerEntry, 'type'>): void {
    if (!entry.text) return;
    const { type, text, title } = entry;
    const pushedAt = Date.now();
    const added = { type, text, title: title || TYPES_TO_TITLE[type], pushedAt };
    const isOld = (other: BannerEntry) => pushedAt - (other.pushedAt ?? 0) > MOMENT;
    const queue = this.notificationBannerQueue;
    if (isError(added)) {
      const givesWay = (other: BannerEntry) => (isError(other) ? isRead(other) : isOld(other));
      const waiting = queue.slice(1).filter(givesWay);
      this.show([...queue.filter(each => !givesWay(each)), added, ...waiting]);
    } else if (type === NotificationBannerTypes.SUCCESS) {
      const valid = queue.filter(other => !isError(other) || !isOld(other));
      this.show([...valid, added]);
    } else {
      this.show([...queue, added]);
    }
  }

  /** What failed before has worked in the end; `text` is what was told of it, without which all errors go. */
  dropErrors(text?: string): void {
    const isOver = (each: BannerEntry) =>
      isError(each) && (text === undefined || each.text === text);
    this.show(this.notificationBannerQueue.filter(each => !isOver(each)));
  }

  shift(): void {
    this.show(this.notificationBannerQueue.slice(1));
  }

  private show(queue: BannerEntry[]): void {
    if (queue[0]) queue[0].shownAt ??= Date.now();
    this.notificationBannerQueue = queue;
  }
}

export const notificationBannerStore = new NotificationBannerStore();

export const showError = (text: string | undefined): void =>
  notificationBannerStore.push({ type: NotificationBannerTypes.ERROR, text });

export const showSuccess = (text: string | undefined): void =>
  notificationBannerStore.push({ type: NotificationBannerTypes.SUCCESS, text });

export const showInfo = (text: string | undefined): void =>
  notificationBannerStore.push({ type: NotificationBannerTypes.INFO, text });
