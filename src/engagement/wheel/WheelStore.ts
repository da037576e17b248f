import { makeAutoObservable } from 'mobx';

import { leadStore } from '@/account/leads/LeadStore';
import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { errorBodyOf, isRefusedFor, showFailure } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { isSameId, type Id } from '@/core/ids';
import { listOf } from '@/core/keptAnswers';
import { beginCall, NOT_YET, settle } from '@/core/operation';
import { loyalty } from '@/core/services';

import { engagementEndpoints } from '../endpoints';
import { WOFReasons, type WheelPrize } from './WheelOfFortuneTypes';

const { tavrosaAxios } = Connections;

const REASONS: (string | null)[] = Object.values(WOFReasons);

/** Whether the screen itself says why nobody can play. */
export const isExplained = (reason: string | null): boolean => REASONS.includes(reason);

/**
 * The wheel of fortune for members and leads. What loads an event rejects with the failure, since only the
 * screen sees whether anything else explains it; what the player presses tells its failure itself.
 */
export class WheelStore {
  prizes: WheelPrize[] = [];
  /** What the player holds, or has just won. */
  userPrize: WheelPrize | undefined = undefined;
  userCanSpin = false;
  isLoadingUserCanSpin = false;
  isLoadingRenewalState = false;
  isLoadingWifiRedeem = false;
  hasRedeemedWifiPackage = false;
  eventId: Id | undefined = undefined;
  errorReason: string | null = null;
  eventType: string | undefined = undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setEventId(id: Id | undefined): void {
    if (!isSameId(id, this.eventId)) this.hasRedeemedWifiPackage = false;
    this.eventId = id;
  }

  /** Who plays; a guest doesn't. */
  get player(): 'member' | 'lead' | undefined {
    if (memberStore.accessToken) return 'member';
    return leadStore.accessToken ? 'lead' : undefined;
  }

  async getUserWinningPrize(eventId: Id): Promise<void> {
    const isCurrent = this.begin('prize', eventId);
    this.errorReason = null;
    this.isLoadingRenewalState = true;
    this.isLoadingUserCanSpin = true;
    try {
      const prize = await this.prizeOf(eventId);
      if (!isCurrent()) return;
      this.userPrize = prize;
      this.userCanSpin = this.player === 'lead' ? !leadStore.leadDetails?.points : !prize?.prizeId;
    } catch (failure) {
      if (isCurrent()) this.isLoadingRenewalState = false;
      throw failure;
    } finally {
      if (isCurrent()) this.isLoadingUserCanSpin = false;
    }
  }

  async getEventPrizes(eventId: Id): Promise<void> {
    const isCurrent = this.begin('prizes', eventId);
    const prizes =
      this.player === 'lead'
        ? await leadStore.getWheelPrizes(eventId)
        : (
            await tavrosaAxios.httpGet<Body<WheelPrize[]>>(
              engagementEndpoints.getEventPrizes(eventId),
            )
          ).data;
    if (isCurrent()) this.prizes = listOf(prizes);
  }

  async getEvent(eventId: Id): Promise<void> {
    const isCurrent = this.begin('event', eventId);
    this.errorReason = null;
    this.isLoadingRenewalState = true;
    try {
      const type =
        this.player === 'lead'
          ? await leadStore.getWheelEvent(eventId)
          : (
              await tavrosaAxios.httpGet<Body<{ type: string }>>(
                engagementEndpoints.getEvent(eventId),
              )
            ).data.type;
      if (!isCurrent()) return;
      this.eventType = type;
      // The server names a package that still waits in place of the event.
      this.hasRedeemedWifiPackage = !this.userCanSpin;
    } catch (failure) {
      if (isCurrent()) this.errorReason = errorBodyOf(failure)?.reason ?? null;
      throw failure;
    } finally {
      if (isCurrent()) this.isLoadingRenewalState = false;
    }
  }

  /** Draws the prize; the wheel only turns to it. */
  async setWinner(eventId: Id): Promise<void> {
    const isCurrent = this.begin('spin', eventId);
    if (this.player === 'lead') {
      const before = leadStore.prize;
      await leadStore.spinTheWheel(eventId);
      if (leadStore.prize === before) throw new Error('Nothing was drawn');
      if (isCurrent()) this.userPrize = leadStore.prize;
      return;
    }
    try {
      const prize = await settle(
        ['setWinner', eventId],
        async () => {
          const { data } = await tavrosaAxios.httpPost<Body<WheelPrize | undefined>>(
            engagementEndpoints.setWinner(eventId),
            {},
            ONCE,
          );
          if (!data?.prizeId) throw new Error('Nothing was drawn');
          return data;
        },
        async () => {
          const won = await this.prizeOf(eventId);
          return won?.prizeId ? won : undefined;
        },
        this.userPrize?.prizeId ? undefined : NOT_YET,
      );
      // The home lies beneath and shows the points of before.
      void loyalty.current?.refreshVelkoraUserData();
      if (isCurrent()) this.userPrize = prize;
    } catch (failure) {
      if (isCurrent()) showFailure(failure);
      throw failure;
    }
  }

  async redeemWifi(eventId: Id, phoneNumber: string | undefined): Promise<void> {
    const isCurrent = this.begin('wifi', eventId);
    this.isLoadingWifiRedeem = true;
    try {
      await settle(
        ['redeemWifi', eventId, phoneNumber],
        () =>
          tavrosaAxios.httpPost<unknown>(
            engagementEndpoints.redeemWifiPackage(eventId),
            { phoneNumber },
            ONCE,
          ),
        async () =>
          !(await isRefusedFor(
            WOFReasons.NOT_REDEEM_WIFI_PRIZE,
            tavrosaAxios.httpGet(engagementEndpoints.getEvent(eventId)),
          )),
        NOT_YET,
      );
      if (isCurrent()) this.hasRedeemedWifiPackage = true;
    } catch (failure) {
      if (isCurrent()) showFailure(failure);
      throw failure;
    } finally {
      if (isCurrent()) this.isLoadingWifiRedeem = false;
    }
  }

  private async prizeOf(eventId: Id): Promise<WheelPrize | undefined> {
    if (this.player === 'lead') {
      const prize = await leadStore.getPrize();
      // Without them nobody knows whether the lead has had a turn.
      if (!leadStore.leadDetails) throw new Error('The lead’s details are missing');
      return prize;
    }
    const { data } = await tavrosaAxios.httpGet<Body<WheelPrize | undefined>>(
      engagementEndpoints.getUserWinningPrize(memberStore.user?.userId ?? '', eventId),
    );
    return data;
  }

  /** Whether the answer is still wanted, and belongs to the event in front. */
  private begin(operation: string, eventId: Id): () => boolean {
    this.setEventId(eventId);
    const isWanted = beginCall(this, operation);
    return () => isWanted() && isSameId(eventId, this.eventId);
  }
}

export const wheelStore = new WheelStore();
forgetAtSignOut(wheelStore);
