import { makeAutoObservable } from 'mobx';

import { Analytics, OfferRedeemedEvent } from '@/core/analytics';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { LoadingState } from '@/core/enums';
import { failureText, isRefusal, showFailure } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { isSameId, type Id } from '@/core/ids';
import { recordOf } from '@/core/keptAnswers';
import { dropAnswers, load, settle, NOT_YET } from '@/core/operation';

import { loyaltyEndpoints } from '../endpoints';
import { emptyVelkoraOffer, OfferTypes, type VelkoraOffer } from '../velkoraTypes';

const { tavrosaAxios } = Connections;

const askForOffer = (id: Id, type?: string) =>
  tavrosaAxios.httpGet<Body<VelkoraOffer>>(loyaltyEndpoints.getVelkoraUserOfferByIdRequest(id), {
    params: { type },
  });

/** What partners offer the signed-in member. */
class VelkoraOffersStore {
  velkoraUserUsedOffers: VelkoraOffer[] = [];
  newIsLoadingUsedOffers = LoadingState.IDLE;
  velkoraUserUnusedOffers: VelkoraOffer[] = [];
  newIsLoadingUnusedOffers = LoadingState.IDLE;
  /** The offer that is open, or was open last. */
  selectedVelkoraUserOffer: VelkoraOffer = { ...emptyVelkoraOffer };
  isLoadingSelectedOffer = false;
  isSubscribing = false;
  /** Why the club gives no code; the phone may hold one all the same. */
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
      () => askForOffer(id, type),
      ({ data }) => {
        const held = this.selectedVelkoraUserOffer;
        const offer = recordOf(data);
        // The club may leave out the code that it has given.
        const isHeld = offer.status === SUBSCRIBED && isSameId(offer.offerId, held.offerId);
        this.selectedVelkoraUserOffer = isHeld ? { code: held.code, ...offer } : offer;
      },
    );
  }

  /** The lists begin anew, as if they had never loaded. */
  resetOffer(): void {
    this.newIsLoadingUsedOffers = LoadingState.IDLE;
    this.newIsLoadingUnusedOffers = LoadingState.IDLE;
  }

  /** Gives the open offer its code. */
  subscribeToVelkoraOffer(offerId: number): Promise<void> {
    // What is still on its way doesn't know of the code yet.
    dropAnswers(this, 'isLoadingSelectedOffer');
    this.refusal = undefined;
    const shown = this.selectedVelkoraUserOffer;
    const hasCode = isSameId(shown.offerId, offerId) && !!shown.code;
    return load(
      this,
      'isSubscribing',
      () =>
        settle(
          ['subscribeToVelkoraOffer', offerId],
          () =>
            tavrosaAxios.httpPost<Body<{ code?: string }>>(
              loyaltyEndpoints.subscribeToVelkoraOfferRequest(offerId),
              undefined,
              ONCE,
            ),
          async () => {
            const offer = await askForOffer(offerId);
            return !!offer.data.code && offer;
          },
          hasCode ? { data: shown } : NOT_YET,
        ),
      answer => {
        const offer = this.selectedVelkoraUserOffer;
        if (!isSameId(offer.offerId, offerId)) return;
        const code = answer?.data?.code;
        // Whoever only looks at the code again redeems nothing.
        if (code && !offer.code && offer.status !== SUBSCRIBED) logRedeemed(offer);
        offer.code = code;
      },
      failure => {
        // The code shows all the same, as at a counter without internet.
        if (hasCode && !isRefusal(failure)) return;
        this.refusal = failureText(failure);
        showFailure(failure);
      },
    );
  }
}

const SUBSCRIBED = 'subscribed';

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
