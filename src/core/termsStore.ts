import { makeAutoObservable } from 'mobx';

import { HttpClient } from './api/http';
import { config } from './config';
import type { ErrorBody } from './failure';
import { translate } from './texts';

/** The terms of a feature, which lie as text files on the content host. */
export class TermsAndConditionsStore {
  isLoadingTermsAndConditions = true;
  termsAndConditionsError: string | undefined = undefined;
  termsAndConditions: string | undefined = undefined;
  /** The file that the other fields are about. */
  path: string | undefined = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Never rejects: the outcome is in the fields, that of the newest call only. */
  async getTermsAndConditions(path: string): Promise<void> {
    this.path = path;
    this.isLoadingTermsAndConditions = true;
    this.termsAndConditions = undefined;
    this.termsAndConditionsError = undefined;
    const answer = await new HttpClient()
      .get<string | ErrorBody>(`${config.TV_URL}/${path}`, {
        validateStatus: () => true,
        asReceived: true,
      })
      .catch(() => undefined);
    if (path !== this.path) return;
    if (answer?.status === 200) this.termsAndConditions = answer.data as string;
    else this.termsAndConditionsError = reasonOf(answer?.data) ?? translate('ERROR');
    this.isLoadingTermsAndConditions = false;
  }
}

const reasonOf = (body: string | ErrorBody | undefined): string | undefined =>
  typeof body === 'object' && body?.reason ? body.reason : undefined;

export const termsAndConditionsStore = new TermsAndConditionsStore();
