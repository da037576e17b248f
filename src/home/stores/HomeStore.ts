import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { config } from '@/core/config';
import { LoadingState } from '@/core/enums';
import { showFailure } from '@/core/failure';
import { PersistedRecord } from '@/core/persistence';
import type { StaticText } from '@/core/texts';

const TEXTS_TIMEOUT = 100_000;

/** The server's texts, from which the translation table is built. */
export class HomeStore {
  StaticText: StaticText[] | undefined = undefined;
  /** Whether the translation table of the current language is installed. */
  languageState = LoadingState.IDLE;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  async getLanguage(): Promise<StaticText[]> {
    try {
      const { data } = await Connections.tavrosaAxios.httpGet<Body<StaticText[]>>(
        `${config.STATIC_TEXT_SERVER_URL}/api/v1/staticText`,
        { timeout: TEXTS_TIMEOUT },
      );
      if (!Array.isArray(data)) throw new Error('The texts are no list');
      this.StaticText = data;
      return data;
    } catch (failure) {
      showFailure(failure);
      throw failure;
    }
  }

  /** Lets go of the texts before the language changes, so that the next start asks for new ones. */
  resetStaticText(): Promise<void> {
    return homeRecord.clearStoreObservable('StaticText', []);
  }
}

export const homeStore = new HomeStore();
export const homeRecord = new PersistedRecord('home', homeStore, ['StaticText']);
