import { makeAutoObservable } from 'mobx';

import { FormName, OperationResponses } from '@/core/analytics';
import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import { ONCE } from '@/core/api/mainClient';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { flagged, settle } from '@/core/operation';

import { logForm, statusOf } from '../events';

interface CallBackForm {
  name: string;
  tvkBranchId: number | undefined;
  phoneNumber: string;
}

/** Calls that customer service is asked for. */
export class CallBacks {
  isLoadingCustomerServiceRequest = false;

  constructor() {
    makeAutoObservable(this);
    forgetAtSignOut(this);
  }

  /** Asks customer service to call back; the form itself reports how it went. */
  sendCustomerServiceRequest = (form: CallBackForm): Promise<void> =>
    flagged(this, 'isLoadingCustomerServiceRequest', async () => {
      try {
        await settle(['sendCustomerServiceRequest', form], () =>
          Connections.tavrosaAxios.httpPost(Endpoints.requestCustomerServiceCall, form, ONCE),
        );
        logForm(FormName.CONTACT_US_FORM, { result: OperationResponses.SUCCESS });
      } catch (failure) {
        logForm(FormName.CONTACT_US_FORM, {
          result: OperationResponses.FAILURE,
          failure_code: statusOf(failure),
        });
        throw failure;
      }
    });
}
