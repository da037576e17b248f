import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { showError } from '@/core/banner';
import { AccessLevel, Languages, LoadingState } from '@/core/enums';
import { answerOf, showFailure } from '@/core/failure';
import { isSameId } from '@/core/ids';
import { beginCall, flagged, NOT_YET, quietly, settle, tracked } from '@/core/operation';
import { inTime } from '@/core/patience';
import { SessionEnded } from '@/core/session';
import { translate } from '@/core/texts';
import { uiStore } from '@/core/uiStore';
import { compressImage } from '@/platform/pictures';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';

import { orAccepted, reportRefusal, type CheckedAnswer } from '../refusal';
import type { MemberPicture, MemberProfile, SignInAnswer } from './member';

const { tavrosaAxios } = Connections;

/** The member's tokens and record. */
export class MemberSession {
  user: MemberProfile | undefined = {};
  membership_id = '';
  accessToken: string | undefined = undefined;
  refreshToken: string | undefined = undefined;
  isLoggedIn = false;
  isLoadingUserData = false;
  newIsLoadingDate = LoadingState.IDLE;
  unseenNotificationCount: number | undefined = undefined;
  /** The app's language; the server writes to the member in it. */
  localLanguage: string | undefined = undefined;
  isLoadingUpdateUserData = false;
  isLoadingUploadImageUser = LoadingState.IDLE;
  /** What online ordering wants of the record; kept out of `user`, which is stored and reported. */
  orderingToken: string | undefined = undefined;

  /** Rises at every sign-out, so that late answers to the last member's requests can be told. */
  signOuts = 0;
  private reportedLanguage: string | undefined = undefined;
  /** How often the record was asked for, and up to which time the answers are older than what is held. */
  private questions = 0;
  private outdated = 0;

  getAccessToken = (): string | undefined => this.accessToken;
  getRefreshToken = (): string | undefined => this.refreshToken;

  setAccessToken = async (token: string | undefined, persist = true): Promise<void> => {
    this.accessToken = token;
    if (!persist) return;
    await secureStorage
      .setItem('accessToken', token ?? '')
      .catch(() => console.warn('The access token was not stored'));
  };

  setRefreshToken = (token: string | undefined, persist = true): void => {
    this.refreshToken = token;
    if (persist) {
      secureStorage
        .setItem('refreshToken', token ?? '')
        .catch(() => console.warn('The refresh token was not stored'));
    }
  };

  /**
   * The answer or the refusal, unless the member has signed out since it was asked for: it would land
   * in the next member's session.
   */
  whileSignedIn = async <T>(answer: Promise<T>): Promise<T> => {
    const { signOuts } = this;
    await Promise.allSettled([answer]);
    if (signOuts !== this.signOuts) throw new SessionEnded();
    return answer;
  };

  /** Takes over what a sign-in or registration gave, and loads the member's record. */
  setTokens = async ({ accessToken, refreshToken }: SignInAnswer): Promise<void> => {
    if (!accessToken || !refreshToken) return;
    this.reportedLanguage = undefined;
    // Both at once: while the key store writes, the refusal of an old refresh token would end the new session.
    this.setRefreshToken(refreshToken);
    await this.setAccessToken(accessToken);
    await this.getCurrentUser();
  };

  /** Picks up the session of the last run. */
  restoreTokens = async (): Promise<void> => {
    const [accessToken, refreshToken] = await storedTokens();
    await this.setAccessToken(accessToken ?? '', false);
    this.setRefreshToken(refreshToken ?? '', false);
    if (accessToken) this.membership_id ||= this.user?.membershipId ?? '';
  };

  /** Another tab of the browser may have renewed them for the same member. */
  takeStoredTokens = async (): Promise<void> => {
    const { refreshToken: held } = this;
    const membershipId = await storage.getItem('membership_id').catch(() => null);
    const [accessToken, refreshToken] = await storedTokens();
    if (!isSameId(membershipId, this.membership_id) || held !== this.refreshToken) return;
    if (!accessToken || !refreshToken) return;
    await this.setAccessToken(accessToken, false);
    this.setRefreshToken(refreshToken, false);
  };

  getCurrentUser = async (): Promise<void> => {
    try {
      await this.loadRecord();
    } catch (failure) {
      // Mostly nobody has asked for it, and the record of the last load stays.
      if (!answerOf(failure)) throw failure;
      reportRefusal(failure);
    }
  };

  getCurrentUserFromStorage = async (): Promise<void> => {
    const [user, membershipId] = await this.whileSignedIn(
      Promise.all([storage.getItem('user'), storage.getItem('membership_id')]),
    );
    this.user = user ? (JSON.parse(user) as MemberProfile) : undefined;
    this.membership_id = membershipId ?? '';
  };

  resetCurrentUser = (): void => {
    this.user = undefined;
  };

  /** Sends the changed fields of the record, with a new picture if there is one. */
  updateCurrentUser = async (
    fields: Partial<MemberProfile>,
    picture?: MemberPicture,
    tell: (failure: unknown) => void = showFailure,
  ): Promise<CheckedAnswer | undefined> => {
    if (!this.accessToken) return undefined;
    try {
      return await flagged(this, 'isLoadingUpdateUserData', async () => {
        const changes = { ...fields };
        if (picture?.imageData.fileType) {
          const address = await this.whileSignedIn(this.upload(picture));
          if (!address) {
            showError(translate('ERROR'));
            throw new Error('The picture was not kept');
          }
          changes.profilePicture = address;
        }
        const answer = await this.whileSignedIn(
          settle(
            ['updateCurrentUser', changes],
            () => tavrosaAxios.httpPut<CheckedAnswer>(Endpoints.getMe, changes, ONCE),
            () => this.recordShows(changes),
            NOT_YET,
          ),
        );
        this.keepChanges(changes);
        await this.loadRecord().catch(() => {});
        return orAccepted(answer);
      });
    } catch (failure) {
      tell(failure);
      throw failure;
    }
  };

  /** What the server has taken over holds from now on, whatever comes of the new record. */
  keepChanges = (changes: Partial<MemberProfile>): void => {
    this.outdated = this.questions;
    const { email = this.user?.email } = changes;
    const isEmailVerified = this.user?.isEmailVerified && email === this.user.email;
    this.user = { ...this.user, isEmailVerified, ...changes };
    storage.setItem('user', JSON.stringify(this.user)).catch(warnUnstored);
  };

  /** The address under which the picture can be loaded; the record stays as it is. */
  uploadUserProfileImage = async (picture?: MemberPicture): Promise<string | undefined> => {
    if (!this.accessToken || !picture?.imageData.fileType) return undefined;
    try {
      return await tracked(this, 'isLoadingUploadImageUser', () => this.upload(picture));
    } catch (failure) {
      showFailure(failure);
      throw failure;
    }
  };

  /** Never rejects: says whether the server has taken the version. */
  patchAppVersion = (appVersion: string): Promise<boolean> =>
    tavrosaAxios.httpPatch(Endpoints.getMe, { appVersion }).then(
      () => true,
      () => false,
    );

  getCurrentUserName = (language: string): string => {
    const { firstName, firstNameAr } = this.user ?? {};
    return (language === Languages.AR && firstNameAr) || firstName || translate('ANONYMOUS');
  };

  /** Whether the record on the phone holds the changes; nothing while there is none. */
  shows = (changes: Partial<MemberProfile>): CheckedAnswer | false | undefined =>
    this.user && holds(this.user, changes) && {};

  /** Asks the server whether the record holds the changes by now, though their answer was lost. */
  async recordShows(changes: Partial<MemberProfile>): Promise<CheckedAnswer | false> {
    const { data } = await tavrosaAxios.httpGet<Body<MemberProfile>>(Endpoints.getMe);
    return holds(data, changes) && {};
  }

  /** Half the app waits for it, so it gives up on a silent line; a late record is kept all the same. */
  private async loadRecord(): Promise<void> {
    if (!this.accessToken) return;
    const isNewest = beginCall(this, 'loadRecord');
    this.isLoadingUserData = true;
    this.newIsLoadingDate = LoadingState.LOADING;
    try {
      await inTime(this.askRecord());
      if (isNewest()) this.newIsLoadingDate = LoadingState.SUCCESS;
    } catch (failure) {
      if (!isNewest()) return;
      this.newIsLoadingDate = LoadingState.ERROR;
      throw failure;
    } finally {
      if (isNewest()) this.isLoadingUserData = false;
    }
  }

  private async askRecord(): Promise<void> {
    const { signOuts } = this;
    const question = ++this.questions;
    const wasShutOut = uiStore.limitedUserEndAccess;
    const { data } = await tavrosaAxios.httpGet<Body<MemberProfile>>(Endpoints.getMe);
    // Many places ask for it: a record that was read before a change must not come back after it.
    if (signOuts !== this.signOuts || question <= this.outdated) return;
    if (!data.membershipId) throw new Error('The record is nobody’s');
    this.outdated = question;
    const hasAccess = data.accessLevel !== AccessLevel.LIMITED || Number(data.remainingDays) > 0;
    // What was asked before the club refused the member says nothing of that.
    if (wasShutOut && hasAccess) uiStore.setLimitedUserEndAccessProperty(false);
    await this.keepRecord(data, data.membershipId);
  }

  private async keepRecord(
    { refreshToken, ...record }: MemberProfile,
    membershipId: string,
  ): Promise<void> {
    this.syncLanguage(record.appLanguage);
    this.user = {
      ...record,
      membershipNumber: membershipId.slice(0, Math.max(0, membershipId.indexOf('_'))),
    };
    this.orderingToken = refreshToken;
    this.unseenNotificationCount = record.unseenNotificationsCount;
    this.membership_id = membershipId;
    this.isLoggedIn = true;
    storage.removeItem('isSuspended').catch(() => {});
    await storage
      .multiSet([
        ['user', JSON.stringify(this.user)],
        ['membership_id', membershipId],
      ])
      .catch(warnUnstored);
  }

  /** Tells the server the app's language, once for each: it may well keep another. */
  private syncLanguage(onServer: string | undefined): void {
    const language = this.localLanguage;
    if (!language || language === onServer || language === this.reportedLanguage) return;
    this.reportedLanguage = language;
    this.updateCurrentUser({ appLanguage: language }, undefined, quietly).catch(() => {
      this.reportedLanguage = undefined;
    });
  }

  private async upload({ uri }: MemberPicture): Promise<string> {
    const fileBase64 = await compressImage(uri).catch(failure => {
      showError(translate('ERROR'));
      throw failure;
    });
    const { data } = await tavrosaAxios.httpPost<Body<{ downloadURL?: string } | undefined>>(
      Endpoints.uploadImage,
      { fileType: 'image/jpeg', fileBase64 },
    );
    return data?.downloadURL ?? '';
  }
}

const storedTokens = () =>
  Promise.all([secureStorage.getItem('accessToken'), secureStorage.getItem('refreshToken')]).catch(
    () => [],
  );

const warnUnstored = () => console.warn('The member record was not stored');

/** However the server writes an address, or spaces a phone number. */
function plain(value: unknown): string {
  const text = String(value ?? '')
    .trim()
    .toLowerCase();
  return /^[\d\s+-]+$/.test(text) ? text.replace(/\D/g, '') : text;
}

/** Whether a record holds by now what was sent. */
function holds(kept: unknown, sent: unknown): boolean {
  if (typeof sent !== 'object' || sent === null) return plain(kept) === plain(sent);
  const record = (kept ?? {}) as Record<string, unknown>;
  return Object.entries(sent).every(([field, value]) => holds(record[field], value));
}
