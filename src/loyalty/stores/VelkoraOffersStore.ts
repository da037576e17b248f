import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import { loyaltyEndpoints } from '../endpoints';
import type { Body } from '@/core/api/ExtendedAxios';
import { LoadingState } from '@/core/enums';
import { showFailure } from '@/core/failure';
import { flagged, tracked } from '@/core/operation';
import { signedOut } from '@/core/session';

import {
  emptyVelkoraOffer,
  emptyVelkoraPartner,
  OfferTypes,
  type VelkoraOffer,
} from '../velkoraTypes';
import { dataOf } from './dataOf';

const { tavrosaAxios } = Connections;

/** What partners offer the signed-in member. */
export class VelkoraOffersStore {
  velkoraUserUsedOffers: VelkoraOffer[] = [];
  newIsLoadingUsedOffers = LoadingState.IDLE;
  velkoraUserUnusedOffers: VelkoraOffer[] = [];
  newIsLoadingUnusedOffers = LoadingState.IDLE;
  /** The offer that is open. */
  selectedVelkoraUserOffer: VelkoraOffer = { ...emptyVelkoraOffer };
  isLoadingSelectedOffer = false;
  isSubscribing = false;

  private wantedOffer = emptyVelkoraOffer.offerId;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getVelkoraUserUsedOffers(): Promise<void> {
    return tracked(this, 'newIsLoadingUsedOffers', async () => {
      this.velkoraUserUsedOffers = await dataOf(
        tavrosaAxios.httpGet<Body<VelkoraOffer[]>>(
          loyaltyEndpoints.getVelkoraUserUsedOffersRequest,
          { params: { status: 'used' } },
        ),
      );
    }).catch(showFailure);
  }

  getVelkoraUserUnusedOffers(type = OfferTypes.ALL): Promise<void> {
    return tracked(this, 'newIsLoadingUnusedOffers', async () => {
      this.velkoraUserUnusedOffers = await dataOf(
        tavrosaAxios.httpGet<Body<VelkoraOffer[]>>(
          loyaltyEndpoints.getVelkoraUserUnusedOffersRequest,
          { params: { status: 'unused', type } },
        ),
      );
    }).catch(showFailure);
  }

  /** Has both lists loaded anew before they are shown again. */
  resetOffer(): void {
    this.newIsLoadingUsedOffers = LoadingState.IDLE;
    this.newIsLoadingUnusedOffers = LoadingState.IDLE;
  }

  async getVelkoraUserOfferById(id: number, type?: string): Promise<void> {
    // Another one may be opened before this one is there.
    const isWanted = () => id === this.wantedOffer;
    this.wantedOffer = id;
    this.isLoadingSelectedOffer = true;
    try {
      const offer = await dataOf(
        tavrosaAxios.httpGet<Body<VelkoraOffer>>(
          loyaltyEndpoints.getVelkoraUserOfferByIdRequest(id),
          { params: { type } },
        ),
      );
      if (!isWanted()) return;
      this.selectedVelkoraUserOffer = {
        ...offer,
        partner: offer.partner ?? emptyVelkoraPartner,
        steps: offer.steps ?? '',
      };
    } catch (failure) {
      showFailure(failure);
    } finally {
      if (isWanted()) this.isLoadingSelectedOffer = false;
    }
  }

  /** Gives the open offer its code. */
  subscribeToVelkoraOffer(offerId: number): Promise<void> {
    return flagged(this, 'isSubscribing', async () => {
      const { code } = await dataOf(
        tavrosaAxios.httpPost<Body<{ code?: string }>>(
          loyaltyEndpoints.subscribeToVelkoraOfferRequest(offerId),
        ),
      );
      if (this.selectedVelkoraUserOffer.offerId === offerId) {
        this.selectedVelkoraUserOffer.code = code;
      }
    }).catch(showFailure);
  }

  reset(): void {
    this.velkoraUserUsedOffers = [];
    this.velkoraUserUnusedOffers = [];
    this.selectedVelkoraUserOffer = { ...emptyVelkoraOffer };
    this.isLoadingSelectedOffer = false;
    this.isSubscribing = false;
  }
}

export const velkoraOffersStore = new VelkoraOffersStore();
signedOut.listen(velkoraOffersStore.reset);
