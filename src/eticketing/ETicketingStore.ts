import { forgetAtSignOut } from '@/core/forgetAtSignOut';

import { Catalogue } from './Catalogue';
import { Checkout } from './purchase/Checkout';
import { OpenedRequest } from './requests/OpenedRequest';
import { TicketRequests } from './requests/TicketRequests';
import { Wallet } from './units/Wallet';

/** All that the screens about visitors' tickets share, by subject. */
class ETicketingStore {
  readonly catalogue = new Catalogue();
  readonly wallet = new Wallet();
  readonly requests = new TicketRequests();
  readonly opened = new OpenedRequest();
  readonly checkout = new Checkout(this.requests, this.catalogue);

  constructor() {
    forgetAtSignOut(this.catalogue);
    forgetAtSignOut(this.wallet);
    forgetAtSignOut(this.requests);
    forgetAtSignOut(this.opened);
    forgetAtSignOut(this.checkout, ['requests', 'catalogue']);
  }
}

export const eTicketingStore = new ETicketingStore();
