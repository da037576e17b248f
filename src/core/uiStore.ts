import { makeAutoObservable } from 'mobx';

import { PersistedRecord } from './persistence';
import { MODES } from './theme';

/** Interface state that belongs to no single feature. */
class UIStore {
  hasSeenKenyaTutorial = false;
  isFirstTime = true;
  hasSeenRenewalTutorial = false;
  isBottomSheetVisible = false;
  dynamicLinkFirstTime = true;
  /** The server refuses a limited member whose access has ended. */
  limitedUserEndAccess = false;
  isClubsOcupancyTooltipVisible = false;
  /** The push message whose tap last started the app. */
  initialNotification: string | undefined = undefined;
  /** A guest's unseen notifications. */
  notificationCount: number | undefined = undefined;
  hasOpenedVelkoraTab = false;
  mode = MODES.DEFAULT;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setTutorialSeenProperty(value: boolean): void {
    this.hasSeenKenyaTutorial = value;
  }

  setIsFirstTime(value: boolean): void {
    this.isFirstTime = value;
  }

  setHasSeenRenewalTutorial(value: boolean): void {
    this.hasSeenRenewalTutorial = value;
  }

  setIsVisible(value: boolean): void {
    this.isBottomSheetVisible = value;
  }

  setDynamicLinkFirstTime(value: boolean): void {
    this.dynamicLinkFirstTime = value;
  }

  setLimitedUserEndAccessProperty(value: boolean): void {
    this.limitedUserEndAccess = value;
  }

  setIsClubsOcupancyTooltipVisible(value: boolean): void {
    this.isClubsOcupancyTooltipVisible = value;
  }

  setNotificationSeen(value: string): void {
    this.initialNotification = value;
  }

  setNotificationCount(value: number): void {
    this.notificationCount = value;
  }

  setVelkoraTabSeenProperty(value: boolean): void {
    this.hasOpenedVelkoraTab = value;
  }

  setMode(value: MODES): void {
    this.mode = value;
  }
}

export const uiStore = new UIStore();
export const uiRecord = new PersistedRecord('UI', uiStore, [
  'hasSeenKenyaTutorial',
  'isFirstTime',
  'hasSeenRenewalTutorial',
  'isClubsOcupancyTooltipVisible',
  'initialNotification',
  'notificationCount',
  'hasOpenedVelkoraTab',
  'mode',
]);
