import { makeAutoObservable, observableRef } from 'mobx';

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
  /** When it came to the front, in milliseconds since 1970. */
  shownAt?: number;
  /** What it tells of, once for each who has told it: the failure, and the press that led to it. */
  tells?: object[][];
}

/** How long the message in front still tells whatever happens, in milliseconds; then it begins to leave. */
const LEGIBLE = 3000;

const isRead = ({ shownAt = Infinity }: BannerEntry) => Date.now() - shownAt >= LEGIBLE;

const isError = ({ type }: BannerEntry) => type === NotificationBannerTypes.ERROR;

/**
 * The queue of messages that the banner above all screens shows, one after another. An error comes to the
 * front at once, and what it takes the place of follows unless it has been read.
 */
class NotificationBannerStore {
  notificationBannerQueue: BannerEntry[] = [];
  /** The presses whose work goes on, the newest last. */
  private presses: object[] = [];
  /** What has come since the last pause: it keeps its order. */
  private together: BannerEntry[] = [];
  /** The failure of which `tellOf` is telling. */
  private subject: unknown = undefined;

  constructor() {
    // Each entry stays the one that the banner has begun to show.
    makeAutoObservable<this, 'presses' | 'together' | 'subject'>(
      this,
      { notificationBannerQueue: observableRef, presses: false, together: false, subject: false },
      { autoBind: true },
    );
  }

  get currentBanner(): BannerEntry | undefined {
    return this.notificationBannerQueue[0];
  }

  /** `failure` is what an error tells of; a general one follows the errors that say more. */
  push(
    { type, text, title }: Partial<BannerEntry> & Pick<BannerEntry, 'type'>,
    failure: unknown = this.subject,
    isGeneral = false,
  ): void {
    if (!text) return;
    const about = [failure, this.presses.at(-1)].filter(each => each instanceof Object);
    const added = { type, text, title: title || TYPES_TO_TITLE[type], tells: [about] };
    const queue = this.notificationBannerQueue;
    const goesFirst = (other: BannerEntry) =>
      this.together.includes(other) || (isGeneral && isError(other) && !isRead(other));
    const place = isError(added) ? queue.findIndex(other => !goesFirst(other)) : queue.length;
    if (place < 0 || place === queue.length) this.show([...queue, added]);
    else {
      const displaced = queue.slice(place).filter(other => !isRead(other));
      this.show([...queue.slice(0, place), added, ...displaced]);
    }

    if (!this.together.length) void Promise.resolve().then(() => (this.together = []));
    this.together.push(added);
  }

  /** Whatever the work says, it says of the failure. */
  tellOf(failure: unknown, work: () => void): void {
    this.subject = failure;
    try {
      work();
    } finally {
      this.subject = undefined;
    }
  }

  /** Tells of a failure, unless the same can be read already by somebody whom it concerns only now. */
  tellOnce(text: string, failure: unknown): void {
    const told = this.notificationBannerQueue.find(entry => entry.text === text && !isRead(entry));
    if (!told) this.push({ type: NotificationBannerTypes.ERROR, text }, failure);
    else if (failure instanceof Object) told.tells?.push([failure]);
  }

  /** What was told of it is no longer true. */
  takeBack(failureOrPress: unknown): void {
    this.show(
      this.notificationBannerQueue.filter(entry => {
        const before = entry.tells ?? [];
        entry.tells = before.filter(about => !about.includes(failureOrPress as object));
        return entry.tells.length > 0 || before.length === 0;
      }),
    );
  }

  /**
   * Does the work that a press of the button starts. Whatever is told meanwhile is told by the press, and
   * goes when the button is pressed again.
   */
  press<R>(button: object, work: () => R): R {
    this.takeBack(button);
    this.presses.push(button);
    const end = () => {
      this.presses = this.presses.filter(other => other !== button);
    };
    try {
      const outcome = work();
      if (outcome instanceof Promise) outcome.then(end, end);
      else end();
      return outcome;
    } catch (error) {
      end();
      throw error;
    }
  }

  /** What failed before has worked in the end. */
  dropErrors(): void {
    this.show(this.notificationBannerQueue.filter(each => !isError(each)));
  }

  /** What was announced has come. */
  dropNews(): void {
    this.show(this.notificationBannerQueue.filter(isError));
  }

  shift(): void {
    this.show(this.notificationBannerQueue.slice(1));
  }

  private show(queue: BannerEntry[]): void {
    queue.forEach((entry, index) => {
      entry.shownAt = index === 0 ? (entry.shownAt ?? Date.now()) : undefined;
    });
    this.notificationBannerQueue = queue;
  }
}

export const notificationBannerStore = new NotificationBannerStore();

export const showError = (text: string | undefined, failure?: unknown): void =>
  notificationBannerStore.push({ type: NotificationBannerTypes.ERROR, text }, failure);

export const showSuccess = (text: string | undefined): void =>
  notificationBannerStore.push({ type: NotificationBannerTypes.SUCCESS, text });

export const showInfo = (text: string | undefined): void =>
  notificationBannerStore.push({ type: NotificationBannerTypes.INFO, text });
