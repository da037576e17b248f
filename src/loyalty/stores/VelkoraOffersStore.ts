import { makeAutoObservable } from 'mobx';

import { Analytics, OfferRedeemedEvent } from '@/core/analytics';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { LoadingState } from '@/core/enums';
import { errorBodyOf, showFailure } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { isSameId } from '@/core/ids';
import { dropAnswers, load } from '@/core/operation';

import { loyaltyEndpoints } from '../endpoints';
import { OfferTypes, type VelkoraOffer } from '../velkoraTypes';

const { tavrosaAxios } = Connections;

/** What partners offer the signed-in member. */
export class VelkoraOffersStore {
  velkoraUserUsedOffers: VelkoraOffer[] = [];
  newIsLoadingUsedOffers = LoadingState.IDLE;
  velkoraUserUnusedOffers: VelkoraOffer[] = [];
  newIsLoadingUnusedOffers = LoadingState.IDLE;
  /** The offer that is open, or was open last. */
  selectedVelkoraUserOffer: VelkoraOffer | undefined = undefined;
  isLoadingSelectedOffer = false;
  isSubscribing = false;
  /** Why the offer got no code, in the server's words. */
  refusal: string | undefined = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getVelkoraUserUsedOffers(): Promise<void> {
    return load(
      this,
      'newIsLoadingUsedOffers',
      () =>
        tavrosaAxios.httpGet<Body<VelkoraOffer[]>>(
          loyaltyEndpoints.getVelkoraUserUsedOffersRequest,
          { params: { status: 'used' } },
        ),
      ({ data }) => (this.velkoraUserUsedOffers = data),
    );
  }

  getVelkoraUserUnusedOffers(type = OfferTypes.ALL): Promise<void> {
    return load(
      this,
      'newIsLoadingUnusedOffers',
      () =>
        tavrosaAxios.httpGet<Body<VelkoraOffer[]>>(
          loyaltyEndpoints.getVelkoraUserUnusedOffersRequest,
          { params: { status: 'unused', type } },
        ),
      ({ data }) => (this.velkoraUserUnusedOffers = data),
    );
  }

  getVelkoraUserOfferById(id: number, type?: string): Promise<void> {
    return load(
      this,
      'isLoadingSelectedOffer',
      () =>
        tavrosaAxios.httpGet<Body<VelkoraOffer>>(
          loyaltyEndpoints.getVelkoraUserOfferByIdRequest(id),
          { params: { type } },
        ),
      ({ data }) => (this.selectedVelkoraUserOffer = data),
    );
  }

  /** Gives the open offer its code. */
  subscribeToVelkoraOffer(offerId: number): Promise<void> {
    // What is still on its way doesn't know of the code yet.
    dropAnswers(this, 'isLoadingSelectedOffer');
    this.refusal = undefined;
    return load(
      this,
      'isSubscribing',
      () =>
        tavrosaAxios.httpPost<Body<{ code?: string }>>(
          loyaltyEndpoints.subscribeToVelkoraOfferRequest(offerId),
          undefined,
          ONCE,
        ),
      ({ data }) => {
        const offer = this.selectedVelkoraUserOffer;
        if (!offer || !isSameId(offer.offerId, offerId)) return;
        // Whoever only looks at the code again redeems nothing.
        if (data.code && !offer.code) logRedeemed(offer);
        offer.code = data.code;
      },
      failure => {
        this.refusal = errorBodyOf(failure)?.message;
        showFailure(failure);
      },
    );
  }
}

function logRedeemed({ offerId, title, partner }: VelkoraOffer): void {
  Analytics.logOfferRedeemedEvent(
    new OfferRedeemedEvent({
      offer_id: String(offerId),
      offer_title: title,
      ...(partner && {
        partner_id: String(partner.velkoraPartnerId),
        partner_title: partner.name,
      }),
    }),
  );
}

export const velkoraOffersStore = new VelkoraOffersStore();
forgetAtSignOut(velkoraOffersStore);
