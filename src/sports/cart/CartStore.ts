import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import { showSuccess } from '@/core/banner';
import { config } from '@/core/config';
import { LoadingState } from '@/core/enums';
import { isRefusal } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { isSameId, type Id } from '@/core/ids';
import { listOf } from '@/core/keptAnswers';
import { addUp } from '@/core/money';
import { settle, NOT_YET } from '@/core/operation';
import { translate } from '@/core/texts';

import { ask, membershipNumber, newSrsAxios } from '../ask';
import { counterStore } from '../CounterStore';
import { sportsEndpoints } from '../endpoints';
import { playersStore } from '../players/PlayersStore';
import type { SrsCartEntry, SrsCartItem } from '../records';
import { tellFailure } from '../tell';
import { CancelType } from '../vocabulary';

/** What an entry costs in the end; a discount may leave nothing to pay. */
export function finalAmountOf({ cartItem, itemDiscount }: SrsCartEntry): number {
  const { discountAmount = 0, finalAmount } = itemDiscount ?? {};
  const isFree = finalAmount === 0 && discountAmount > 0;
  return isFree ? 0 : finalAmount || cartItem.amount || 0;
}

/** What the member has booked and not paid yet. The cart itself lies on the server. */
class CartStore {
  cartItems: SrsCartEntry[] = [];
  cartItemsState = LoadingState.IDLE;
  addToCartSate = LoadingState.IDLE;
  cancelReservationState = LoadingState.IDLE;
  checkoutState = LoadingState.IDLE;
  /** Where the newest checkout is paid. */
  returnUrl: string | undefined = undefined;

  constructor() {
    makeAutoObservable(this);
  }

  get totalFinalAmount(): number {
    return addUp(this.cartItems.map(finalAmountOf));
  }

  /** What is in it, at which prices; the same as long as nobody has changed it. */
  get contents(): string {
    const lines = this.cartItems.map(entry => {
      const { systemItemId, amount } = entry.cartItem;
      return [systemItemId, amount, finalAmountOf(entry)].join(' ');
    });
    return lines.join();
  }

  getCartItems = () =>
    ask(
      this,
      'cartItemsState',
      {
        operation: 'getCartItems',
        request: askCart,
        then: counterStore.getCartCounter,
      },
      entries => (this.cartItems = entries),
    );

  /** Puts an instalment into the cart. */
  addToCart = (params: { systemItemId: Id }) =>
    ask(
      this,
      'addToCartSate',
      {
        operation: 'addToCart',
        params,
        request: () =>
          settle(
            ['addToCart', params.systemItemId],
            () => newSrsAxios.post(sportsEndpoints.addToCart, {}, { params }),
            async () => (await isInCart(params.systemItemId)) && DONE,
            NOT_YET,
          ),
        then: refresh,
        tell: tellFailure,
      },
      () => {
        playersStore.markInstalment(params.systemItemId);
        showSuccess(translate('NEW_SRS_ADD_CART_SUCCESS'));
      },
    );

  cancelReservation = (item: SrsCartItem, type: CancelType) => {
    const { systemItemId } = item;
    const [path, params] =
      type === CancelType.DELETE
        ? [sportsEndpoints.removeFromCart, { fileNumber: membershipNumber(), systemItemId }]
        : [sportsEndpoints.postpone, { systemItemId }];
    return ask(
      this,
      'cancelReservationState',
      {
        operation: 'cancelReservation',
        params: { item, type },
        request: () =>
          settle(
            ['cancelReservation', systemItemId],
            () => newSrsAxios.post(path, {}, { params }),
            // What has left the cart may have been paid on another phone.
            async () =>
              !(await isInCart(systemItemId)) && !(await isItemPaid(systemItemId)) && DONE,
            NOT_YET,
          ),
        then: refresh,
        tell: this.tellFailure,
      },
      () => {
        playersStore.forgetStanding();
        showSuccess(translate('NEW_SRS_RESERVATION_UPDATED'));
      },
    );
  };

  /** Asks for a page on which the whole cart is paid. */
  checkout = (payMethod: number) => {
    const checkoutRequest = { fileNumber: memberStore.membership_id, payMethod };
    return this.start('checkout', sportsEndpoints.checkout, checkoutRequest, { checkoutRequest });
  };

  /** The same for one entry and the member's points. */
  checkoutPoints = (installementId: Id) => {
    const checkoutPointsRequest = { fileNumber: memberStore.membership_id, installementId };
    return this.start('checkoutPoints', sportsEndpoints.checkoutPoints, checkoutPointsRequest, {
      checkoutPointsRequest,
    });
  };

  private start(operation: string, path: string, body: object, params: object): Promise<boolean> {
    return ask(
      this,
      'checkoutState',
      {
        operation,
        params,
        request: () => newSrsAxios.post<{ returnUrl?: string }>(path, body),
        tell: this.tellFailure,
      },
      ({ returnUrl }) => (this.returnUrl = returnUrl),
    );
  }

  /** What is refused may have been paid or removed on another phone of the family. */
  private tellFailure = (failure: unknown) => {
    tellFailure(failure);
    if (isRefusal(failure)) void this.getCartItems();
  };
}

const askCart = () =>
  newSrsAxios.get<SrsCartEntry[]>(sportsEndpoints.getCart, {
    params: { fileNumber: membershipNumber() },
  });

/** Nothing of these answers is read. */
const DONE = { data: undefined };

async function isInCart(systemItemId: Id): Promise<boolean> {
  const { data: entries } = await askCart();
  return listOf(entries).some(({ cartItem }) => isSameId(cartItem.systemItemId, systemItemId));
}

/** Whether a payment is known; no body at all is a no. */
export const isItemPaid = (systemItemId: Id): Promise<boolean> =>
  Connections.genericAxios
    .httpGet<unknown>(config.TV_SERVER_URL + sportsEndpoints.isItemPaid(systemItemId))
    .then(answer => String(answer) === 'true');

function refresh(): void {
  void counterStore.getCartCounter();
  playersStore.refreshSportsStates();
}

export const cartStore = new CartStore();
forgetAtSignOut(cartStore);
