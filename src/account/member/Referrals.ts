import { makeAutoObservable } from 'mobx';

import { FormName, OperationResponses } from '@/core/analytics';
import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import { ONCE } from '@/core/api/mainClient';
import { showSuccess } from '@/core/banner';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { navigationStore } from '@/core/navigation';
import { flagged, settle } from '@/core/operation';
import { translate } from '@/core/texts';
import type { PhoneContact } from '@/platform/contacts';

import { logForm, statusOf } from '../events';
import { reportRefusal } from '../refusal';
import { filterValidContacts, fixMobilePhone, formulateName } from './contacts';

/** The friends whom the member recommends the club to. */
export class Referrals {
  referralLoading = false;

  constructor() {
    makeAutoObservable(this);
    forgetAtSignOut(this);
  }

  referFriends = (contacts: PhoneContact[]): Promise<void> =>
    flagged(this, 'referralLoading', async () => {
      const isStillHere = navigationStore.rememberPlace();
      const referralContacts = contacts.filter(filterValidContacts).map(contact => ({
        name: formulateName(contact),
        phoneNumber: fixMobilePhone(contact.phoneNumbers[0].number),
      }));
      // With others among them, "has been referred already" may be true of some only.
      const friends = referralContacts.map(({ phoneNumber }) => phoneNumber).join();
      try {
        await settle(['referFriends', friends], () =>
          Connections.tavrosaAxios.httpPost(Endpoints.sendReferrals, { referralContacts }, ONCE),
        );
        logForm(FormName.REFERRAL, {
          number_of_referred: String(contacts.length),
          response: OperationResponses.SUCCESS,
        });
        if (isStillHere()) navigationStore.openRoute('referralGift');
        else showSuccess(translate('GIFT_DESC'));
      } catch (failure) {
        logForm(FormName.REFERRAL, {
          response: OperationResponses.FAILURE,
          error_code: statusOf(failure),
        });
        reportRefusal(failure);
      }
    });
}
