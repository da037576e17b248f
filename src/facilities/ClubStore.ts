import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { showError } from '@/core/banner';
import { load } from '@/core/operation';
import { translate } from '@/core/texts';

import { facilitiesEndpoints } from './endpoints';

/** What the club announces, as its server sends it. */
class ClubStore {
  announcements: Record<string, unknown>[] = [];
  isLoading = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getAnnouncements(): Promise<void> {
    return load(
      this,
      'isLoading',
      () =>
        Connections.tavrosaAxios.httpGet<Body<Record<string, unknown>[]>>(
          facilitiesEndpoints.announcements,
          { params: { status: 'published', type: 'announcement' } },
        ),
      ({ data }) => (this.announcements = data),
      () => showError(translate('GET_ADS_ERROR')),
    );
  }
}

export const clubStore = new ClubStore();
