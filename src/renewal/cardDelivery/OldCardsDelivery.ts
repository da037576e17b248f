import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { showError } from '@/core/banner';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import type { Id } from '@/core/ids';
import { readAmount, type Amount } from '@/core/money';
import { load, quietly } from '@/core/operation';
import { inTime } from '@/core/patience';
import { cardDelivery } from '@/core/services';
import { translate } from '@/core/texts';
import { paymentStore } from '@/payments/NewPaymentStore';

import { cardsDeliveryEndpoints } from '../endpoints';
import { DeliveryStatus, type CardsDeliveryStatus } from './delivery';
import { addressInitialValues, type OldDeliveryAddress } from './oldDeliveryAddress';

const { tavrosaAxios } = Connections;

interface Governorate {
  governmentId: number;
  governmentName: string;
}

/** Card delivery as the main API does it: for the previous renewal road and for saved addresses. */
class OldCardsDelivery {
  /** As the main API knows it. */
  cardsDeliveryStatus: CardsDeliveryStatus = { status: DeliveryStatus.notRequested };
  cardsDeliveryStatusLoading = false;
  governorates: Governorate[] = [];
  governoratesLoading = false;
  /** For the address or governorate that was priced last; unknown until there is an answer. */
  cardsDeliveryFees: Amount | undefined = undefined;
  cardsDeliveryFeesLoading = false;
  cardDeliveryAddress: OldDeliveryAddress | undefined = undefined;

  constructor() {
    makeAutoObservable(this);
  }

  getUserCardsDeliveryStatus = (): Promise<void> =>
    load(
      this,
      'cardsDeliveryStatusLoading',
      () =>
        inTime(
          tavrosaAxios.httpGet<Body<CardsDeliveryStatus>>(
            cardsDeliveryEndpoints.getCardsDeliveryStatus(memberStore.user?.userId ?? ''),
          ),
        ),
      ({ data: { status } }) => this.updateCardDeliveryStatus(status),
      quietly,
    );

  updateCardDeliveryStatus = (status: CardsDeliveryStatus['status']): void => {
    this.cardsDeliveryStatus.status = status;
  };

  getGovernorates = (): Promise<void> =>
    load(
      this,
      'governoratesLoading',
      () => tavrosaAxios.httpGet<Body<Governorate[]>>(cardsDeliveryEndpoints.getGovernorates()),
      ({ data }) => (this.governorates = data),
      quietly,
    );

  /** `id`: a saved address or a governorate. Until the answer is there, no fee is known. */
  getCardsDeliveryFees = (id: Id): Promise<void> => {
    this.setFees(undefined);
    return load(
      this,
      'cardsDeliveryFeesLoading',
      () =>
        tavrosaAxios.httpGet<Body<{ cost?: Amount }>>(cardsDeliveryEndpoints.cardsDeliveryFees(id)),
      ({ data }) => this.setFees(data.cost ?? 0),
      () => showError(translate('CALCULATING_CARDS_DELIVERY_FEES_ERROR')),
    );
  };

  /** What the courier takes to the address that was given. Asks again where no answer has come, and may fail. */
  needFee = async (): Promise<number> => {
    const { governorateId } = this.cardDeliveryAddress ?? {};
    if (this.cardsDeliveryFees === undefined && governorateId) {
      await this.getCardsDeliveryFees(governorateId);
    }
    return readAmount(this.cardsDeliveryFees ?? '');
  };

  private setFees = (fee: Amount | undefined): void => {
    paymentStore.bill.setFees(readAmount(fee ?? 0));
    this.cardsDeliveryFees = fee;
  };

  updateCardDeliveryAddress = (fields: Partial<OldDeliveryAddress>): void => {
    this.cardDeliveryAddress = {
      ...(this.cardDeliveryAddress ?? addressInitialValues),
      ...fields,
    };
  };
}

export const oldCardsDelivery = new OldCardsDelivery();
forgetAtSignOut(oldCardsDelivery);
cardDelivery.fill(oldCardsDelivery);
