import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { LoadingState } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';

import { ask, newSrsAxios } from './ask';
import { sportsEndpoints } from './endpoints';

/** How many things wait in the member's cart. Nearly everything that the store does may change it. */
class CounterStore {
  cartCounter = 0;
  countingState = LoadingState.IDLE;

  constructor() {
    makeAutoObservable(this);
  }

  getCartCounter = () =>
    ask(
      this,
      'countingState',
      {
        operation: 'getCartCounter',
        request: () =>
          newSrsAxios.get<number | undefined>(
            sportsEndpoints.getCartCount(memberStore.membership_id),
          ),
      },
      (count = 0) => (this.cartCounter = count),
    );
}

export const counterStore = new CounterStore();
forgetAtSignOut(counterStore);
