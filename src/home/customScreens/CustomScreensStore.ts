import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { Countries } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { recordOf } from '@/core/keptAnswers';
import { PersistedRecord } from '@/core/persistence';

import { customScreenEndpoints } from '../endpoints';
import { CustomScreenNames, mapCustomScreensByCountry, type CustomScreen } from './customScreen';

/** The state of the last request; its numbers aren't those of `LoadingState`. */
export enum Status {
  IDLE,
  LOADING,
  ERROR,
  SUCCESS,
}

type Screen = CustomScreen | null;

/** The records that the phone keeps, so that a screen can be drawn before the server has answered. */
const KEPT = [
  'offlineMembersScreen',
  'offlineNonMembersScreen',
  'homeMembersScreen',
  'homeNonMembersScreen',
  'velkoraNoPointsScreen',
  'velkoraWithPointsScreen',
  'controlAccountMainMemberScreen',
  'controlAccountNonMainMemberScreen',
  'kenyaHomeMemberScreen',
  'kenyaHomeNonMemberScreen',
  'leadsScreen',
  'fanShopPolicyScreen',
  'fanShopTermsAndConditionsScreen',
] as const;

type KeptField = (typeof KEPT)[number];
type ScreenField = 'customScreen' | KeptField;

/** Without a connection an old page is better than none. */
const isForOffline = (field: KeptField): boolean => field.startsWith('offline');

/** Up to which question each screen is answered: of two answers on their way the older may come last. */
const answered: Partial<Record<ScreenField, number>> = {};
let questions = 0;

/** The screens that the server lays out, one record each. */
class CustomScreens implements Record<ScreenField, Screen> {
  customScreen: Screen = null;
  requestStatus = Status.IDLE;
  /** Those of another country or language; each comes back only if the new one can't be had. */
  formerScreens: Partial<Record<ScreenField, Screen>> = {};
  offlineMembersScreen: Screen = {};
  offlineNonMembersScreen: Screen = {};
  homeMembersScreen: Screen = {};
  homeNonMembersScreen: Screen = {};
  velkoraNoPointsScreen: Screen = {};
  velkoraWithPointsScreen: Screen = {};
  controlAccountMainMemberScreen: Screen = {};
  controlAccountNonMainMemberScreen: Screen = {};
  kenyaHomeMemberScreen: Screen = {};
  kenyaHomeNonMemberScreen: Screen = {};
  leadsScreen: Screen = {};
  fanShopPolicyScreen: Screen = {};
  fanShopTermsAndConditionsScreen: Screen = {};

  constructor() {
    // Records are replaced whole, so nothing needs to watch inside them.
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
  }

  getCustomScreen(name: string): Promise<boolean> {
    return this.fetch('customScreen', name);
  }

  getHomeMembersScreen(country: Countries | undefined): Promise<boolean> {
    return this.fetch('homeMembersScreen', country && mapCustomScreensByCountry[country]?.members);
  }

  /** Leads have one screen, whatever their country. */
  getHomeLeadsScreen(): Promise<boolean> {
    return this.fetch('leadsScreen', mapCustomScreensByCountry[Countries.EGYPT].leads);
  }

  getHomeNonMembersScreen(country: Countries | undefined): Promise<boolean> {
    return this.fetch(
      'homeNonMembersScreen',
      country && mapCustomScreensByCountry[country]?.nonMember,
    );
  }

  getVelkoraNoPointsScreen(): Promise<boolean> {
    return this.fetch('velkoraNoPointsScreen', CustomScreenNames.VELKORA_NO_POINTS_SCREEN);
  }

  getVelkoraWithPointsScreen(): Promise<boolean> {
    return this.fetch('velkoraWithPointsScreen', CustomScreenNames.VELKORA_WITH_POINTS_SCREEN);
  }

  getOfflineMembersScreen(): Promise<boolean> {
    return this.fetch('offlineMembersScreen', CustomScreenNames.OFFLINE_MEMBERS_SCREEN);
  }

  getOfflineNonMembersScreen(): Promise<boolean> {
    return this.fetch('offlineNonMembersScreen', CustomScreenNames.OFFLINE_NON_MEMBERS_SCREEN);
  }

  getControlAccountMainMembersScreen(): Promise<boolean> {
    return this.fetch(
      'controlAccountMainMemberScreen',
      CustomScreenNames.CONTROL_ACCOUNT_MAIN_MEMBERS_SCREEN,
    );
  }

  getControlAccountNonMainMembersScreen(): Promise<boolean> {
    return this.fetch(
      'controlAccountNonMainMemberScreen',
      CustomScreenNames.CONTROL_ACCOUNT_NON_MAIN_MEMBERS_SCREEN,
    );
  }

  getFanShopPlicyPrivacyScreen(): Promise<boolean> {
    return this.fetch('fanShopPolicyScreen', CustomScreenNames.FANSHOP_RETURN_POLICY);
  }

  getFanShopTermsAndConditionsScreen(): Promise<boolean> {
    return this.fetch(
      'fanShopTermsAndConditionsScreen',
      CustomScreenNames.FANSHOP_TERMS_CONDITIONS,
    );
  }

  /** Never rejects: after a failure the record stays what it was. Tells whether the screen has come. */
  private async fetch(field: ScreenField, name: string | undefined): Promise<boolean> {
    if (!name) {
      this.requestStatus = Status.ERROR;
      return false;
    }
    const question = ++questions;
    let hasCome = true;
    this.requestStatus = Status.LOADING;
    try {
      const answer = await memberStore.whileSignedIn(
        Connections.tavrosaAxios.httpGet<Partial<Body<CustomScreen>>>(
          customScreenEndpoints.getCustomScreen(name),
        ),
      );
      const { data } = recordOf(answer);
      const screen = data ? recordOf(data) : null;
      if (question > (answered[field] ?? 0)) {
        answered[field] = question;
        this[field] = screen;
      }
      this.requestStatus = Status.SUCCESS;
    } catch {
      hasCome = false;
      this[field] = this.formerScreens[field] ?? this[field];
      this.requestStatus = Status.ERROR;
    }
    const { [field]: _replaced, ...others } = this.formerScreens;
    this.formerScreens = others;
    return hasCome;
  }

  /** Puts the screens of the last country or language aside, and returns them. */
  putAside(): Partial<Record<ScreenField, Screen>> {
    const former = { ...this.formerScreens };
    for (const field of KEPT.filter(each => !isForOffline(each))) {
      if (Object.keys(this[field] ?? {}).length > 0) former[field] = this[field];
      this[field] = {};
    }
    return former;
  }
}

export const customScreens = new CustomScreens();
// The server writes the members' home for one of them.
forgetAtSignOut(
  customScreens,
  KEPT.filter(field => field !== 'homeMembersScreen'),
);

/** How the registry of stores holds the screens. */
class CustomScreensStore {
  readonly Stores = { customScreens };
}

export const customScreensStore = new CustomScreensStore();
export const customScreensRecord = new PersistedRecord('customScreenStore', customScreens, [
  ...KEPT,
  'formerScreens',
]);

/** Before the app restarts in another country or language. */
export const outdateScreens = (): Promise<void> =>
  customScreensRecord.clearStoreObservable('formerScreens', customScreens.putAside());
