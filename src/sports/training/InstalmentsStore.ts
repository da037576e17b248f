import { makeAutoObservable } from 'mobx';

import { showError } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { isSameId, type Id } from '@/core/ids';
import { dropAnswers, load, quietly, refresh } from '@/core/operation';
import { translate } from '@/core/texts';

import { logExceptions } from '../ask';
import { cartStore, isItemPaid } from '../cart/CartStore';
import { playersStore } from '../players/PlayersStore';
import type { SrsInstalment } from '../records';
import { ReservationStatusValue } from '../vocabulary';

interface RemainingInstalment extends SrsInstalment {
  isPaid: boolean;
  /** The club has answered whether it is. */
  isChecked: boolean;
}

/** What is still to pay for the reservation that is shown. */
class InstalmentsStore {
  /**
   * Whether a payment of the instalment is on its way, by its id: undefined where the question failed,
   * and missing for those not asked about.
   */
  paid: Record<Id, boolean | undefined> = {};
  isPaidInsallmentState = LoadingState.IDLE;

  constructor() {
    makeAutoObservable(this);
  }

  private get openInstalments(): SrsInstalment[] {
    const { reservationInstalments = [] } = playersStore.platyerDetails?.reservationInfo ?? {};
    return reservationInstalments.filter(
      ({ isExistsInCart, status }) =>
        !isExistsInCart && isSameId(status.id, ReservationStatusValue.Submitted),
    );
  }

  get remainingInstalments(): RemainingInstalment[] {
    return this.openInstalments
      .filter(({ reservationInstalmentId: id }) => id in this.paid)
      .map(instalment => {
        const isPaid = this.paid[instalment.reservationInstalmentId];
        // Better nobody pays for now than somebody twice.
        return { ...instalment, isPaid: isPaid ?? true, isChecked: isPaid !== undefined };
      })
      .sort((one, other) => one.instalmentNo - other.instalmentNo);
  }

  /** Asks which of the open instalments have been paid without the club knowing yet. */
  checkInstalments = (): Promise<void> => this.check(load);
  /** The same quietly. A check that is on its way may not know of all that are open by now. */
  refreshInstalments = (): Promise<void> =>
    this.check(this.isPaidInsallmentState === LoadingState.SUCCESS ? refresh : load);

  /** What was paid or put into the cart meanwhile mustn't be offered to whoever opens the summary again. */
  forget = (): void => {
    dropAnswers(this, 'isPaidInsallmentState');
    this.paid = {};
  };

  private check = (loading: typeof load): Promise<void> =>
    loading(
      this,
      'isPaidInsallmentState',
      () =>
        Promise.all(
          this.openInstalments.map(async ({ reservationInstalmentId: id }) => {
            const isPaid = await this.isPaidInsallment(id).catch(() => undefined);
            return [id, isPaid] as const;
          }),
        ),
      answers => (this.paid = Object.fromEntries(answers)),
      quietly,
    );

  isPaidInsallment = (instalmentId: Id): Promise<boolean> =>
    logExceptions('isPaidInsallment', { instalmentId }, () => isItemPaid(instalmentId));

  /** Puts an instalment into the cart; the second one waits for the first. */
  installmentPressed = async ({
    instalmentNo,
    reservationInstalmentId: systemItemId,
  }: SrsInstalment): Promise<void> => {
    if (cartStore.addToCartSate === LoadingState.LOADING) return;
    const isFirstOpen = this.remainingInstalments.some(each => each.instalmentNo === 1);
    if (instalmentNo === 2 && isFirstOpen) showError(translate('NEW_SRS_ADD_INSTALLMENT_ERROR'));
    // What can't be added may have been paid on another phone.
    else if (!(await cartStore.addToCart({ systemItemId }))) await this.checkInstalments();
  };
}

export const instalmentsStore = new InstalmentsStore();
forgetAtSignOut(instalmentsStore);
