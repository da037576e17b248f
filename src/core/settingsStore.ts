import { makeAutoObservable } from 'mobx';

import { Connections } from './api/connections';
import { Endpoints } from './api/endpoints';
import type { Body } from './api/ExtendedAxios';
import { LoadingState } from './enums';
import { tracked } from './operation';
import { PersistedRecord } from './persistence';

/** What the server allows a feature; more members may come with it. */
export interface FeatureSettings {
  showInMenu?: boolean;
  /** Ids of payment methods, separated by commas. */
  allowedPaymentMethodIds?: string;
}

export interface ReleaseNotes {
  releaseNotesId: number;
  title: string;
  /** Rich text. */
  body: string;
  userHasSeen: boolean;
}

type NotesAnswer = Body<{ releasesNotes?: ReleaseNotes[] } | undefined>;

const { tavrosaAxios, AccessControlAxios } = Connections;

/**
 * What the servers tell the app to be at run time. A failed request keeps what is known and says
 * nothing; those that screens wait for show it in their loading state.
 */
export class SettingsStore {
  /** Versions below it have to be updated. */
  minimumVersion: { minimumVersion?: string } | undefined = undefined;
  appKeys: Record<string, unknown> = {};
  /** When the app first started on this phone. */
  fisrtOPenAppDate: string | undefined = undefined;
  renewalScreenName = 'renewalScreen';
  activeReleaseNotes: ReleaseNotes | null | undefined = undefined;
  loadingState = LoadingState.IDLE;
  tavrosaSettings: Record<string, FeatureSettings | undefined> | undefined = undefined;
  tavrosaSettingsloadingState = LoadingState.IDLE;
  /** The app was opened by an attribution link, whose screen stays. */
  fromDeepLink: boolean | undefined = undefined;
  activeWheelEventID: number | undefined = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setFisrtOPenAppDate(time: string): void {
    this.fisrtOPenAppDate = time;
  }

  setDeepLink(fromDeepLink: boolean): void {
    this.fromDeepLink = fromDeepLink;
  }

  async getCurrentRenewalScreen(): Promise<void> {
    const answer = await tavrosaAxios
      .httpGet<Body<{ value?: string } | undefined>>(Endpoints.getRenwalScreenConfigName)
      .catch(() => undefined);
    this.renewalScreenName = answer?.data?.value || this.renewalScreenName;
  }

  async getAppMinimumVersion(): Promise<void> {
    const answer = await tavrosaAxios
      .httpGet<Body<{ minimumVersion: string }>>(Endpoints.getAppMinimumRequiredVersion)
      .catch(() => undefined);
    if (answer) this.minimumVersion = answer.data;
  }

  async getReleaseNoteByAppVersion(version: string): Promise<void> {
    await tracked(this, 'loadingState', async () => {
      this.keepNotes(await tavrosaAxios.httpGet(Endpoints.releaseNotes(version)));
    }).catch(() => {});
  }

  async setReleaseNotesAsSeen(releaseNotesId: number): Promise<void> {
    const answer = await tavrosaAxios
      .httpPost<NotesAnswer>(Endpoints.seenReleaseNotes(releaseNotesId), {})
      .catch(() => undefined);
    if (answer) this.keepNotes(answer);
  }

  async getAppKeys(): Promise<void> {
    await tavrosaAxios
      .httpGet<Body<{ appConfigKey: string; value: unknown }[]>>(Endpoints.getAppKeys)
      .then(({ data }) => this.restructureKeys(data))
      .catch(() => {});
  }

  restructureKeys(keys: { appConfigKey: string; value: unknown }[]): void {
    const given = keys.map(({ appConfigKey, value }) => [appConfigKey, value]);
    this.appKeys = { ...this.appKeys, ...Object.fromEntries(given) };
  }

  async getTavrosaSettings(): Promise<void> {
    await tracked(this, 'tavrosaSettingsloadingState', async () => {
      const { data } = await AccessControlAxios.get<{ name: string; settings: FeatureSettings }[]>(
        Endpoints.getTavrosaSettings(),
      );
      this.tavrosaSettings = Object.fromEntries(data.map(({ name, settings }) => [name, settings]));
    }).catch(() => {});
  }

  /** The id of the wheel of fortune that can be turned now. */
  async getLastEventID(): Promise<Body<{ eventId?: number } | undefined> | undefined> {
    const answer = await tavrosaAxios
      .httpGet<Body<{ eventId?: number } | undefined>>(Endpoints.getLastActiveEventID)
      .catch(() => undefined);
    if (answer) this.activeWheelEventID = answer.data?.eventId;
    return answer;
  }

  private keepNotes({ data }: NotesAnswer): void {
    this.activeReleaseNotes = data?.releasesNotes?.[0] ?? null;
  }
}

export const settingsStore = new SettingsStore();
export const settingsRecord = new PersistedRecord('settings', settingsStore, [
  'minimumVersion',
  'appKeys',
  'fisrtOPenAppDate',
]);
