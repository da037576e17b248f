import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import { ONCE } from '@/core/api/mainClient';
import { showError, showSuccess } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { errorBodyOf, orUnanswered, showPlainFailure, showFailure } from '@/core/failure';
import { navigationStore } from '@/core/navigation';
import { settle, tracked, NOT_YET } from '@/core/operation';
import { translate } from '@/core/texts';
import { secureStorage } from '@/platform/secureStorage';

import { leadEndpoints } from '../endpoints';
import { orLost } from '../sendCode';

const { LeadsAxios } = Connections;
const TOKEN_KEY = 'LEAD_TOKEN';

interface LeadDetails {
  name?: string;
  points?: number;
}

/** A prize of the wheel of fortune. */
interface WheelPrize {
  backgroundColor: string;
  backgroundImageUrl: string;
  isActive: boolean;
  prizeId: number;
  textImage: string;
  type: string;
  value: string | number | null;
  weight: number;
}

const DEFAULT_PRIZE: Readonly<WheelPrize> = {
  backgroundColor: '',
  backgroundImageUrl: '',
  isActive: true,
  // The id of no real prize, so that it matches no slot of a wheel.
  prizeId: -9999999999,
  textImage: '',
  type: 'points',
  value: null,
  weight: 1,
};

interface LeadBody<T> {
  data: T;
}

/** Somebody whom the club knows by phone number but who isn't a member yet. */
class LeadStore {
  getLeadDetailsState = LoadingState.IDLE;
  loginState = LoadingState.IDLE;
  verifyPhoneState = LoadingState.IDLE;
  spinWheelState = LoadingState.IDLE;
  leadDetails: LeadDetails | null = null;
  accessToken = '';
  prize: WheelPrize = { ...DEFAULT_PRIZE };

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Picks up the session of the last run. */
  async restoreToken(): Promise<void> {
    this.accessToken = (await secureStorage.getItem(TOKEN_KEY).catch(() => null)) ?? '';
  }

  /** Has a code sent to the lead's phone. */
  async login(phoneNumber: string, name: string): Promise<void> {
    const isStillHere = navigationStore.rememberPlace();
    await tracked(this, 'loginState', async () => {
      try {
        const request = LeadsAxios.post(leadEndpoints.sendCode, { phoneNumber, name }, ONCE);
        if (await orLost(request)) showSuccess(translate('LOGIN_DONE'));
      } catch (failure) {
        const isUnknown = errorBodyOf(failure)?.reason === 'LEAD_NOT_EXIST';
        if (isUnknown && isStillHere()) navigationStore.openRoute('contactUs');
        // An app without the contact form has to say why the lead gets no further.
        if (navigationStore.currentRoute !== 'contactUs') showFailure(failure, 'LOGIN_ERROR');
        throw failure;
      }
    });
  }

  async verifyPhone(phoneNumber: string, name: string, otp: string): Promise<void> {
    await tracked(this, 'verifyPhoneState', async () => {
      try {
        const { data } = await orUnanswered(
          LeadsAxios.post<LeadBody<{ accessToken?: string }>>(
            leadEndpoints.verifyCode,
            { phoneNumber, otp, name },
            ONCE,
          ),
          'CODE_MAY_BE_USED',
          'ASK_FOR_NEW_CODE',
        );
        if (!data.data.accessToken) throw new Error('The code brought no token');
        this.accessToken = data.data.accessToken;
        await secureStorage
          .setItem(TOKEN_KEY, this.accessToken)
          .catch(() => console.warn('The lead token was not stored'));
        await this.getLeadDetails().catch(failure => {
          // The lead is signed in and the code used up; only a refused token undoes that.
          if (!this.accessToken) throw failure;
        });
        showSuccess(translate('VERIFY_PHONE_DONE'));
      } catch (failure) {
        showFailure(failure, 'VERIFY_PHONE_ERROR');
        throw failure;
      }
    });
  }

  async getLeadDetails(): Promise<void> {
    await tracked(this, 'getLeadDetailsState', async () => {
      const { accessToken } = this;
      const { data } = await LeadsAxios.get<LeadBody<LeadDetails | undefined>>(leadEndpoints.me);
      // An answer for a lead who has signed out since.
      if (accessToken !== this.accessToken) return;
      this.leadDetails = data.data ?? null;
      if (data.data?.points) this.prize.value = String(data.data.points);
    });
  }

  async getPrize(): Promise<WheelPrize> {
    if (!this.prize.value) await this.getLeadDetails().catch(() => {});
    return this.prize;
  }

  async spinTheWheel(eventId: number | string): Promise<void> {
    try {
      await tracked(this, 'spinWheelState', async () => {
        this.prize = await settle(
          ['spinTheWheel', eventId],
          async () => {
            const { data } = await LeadsAxios.get<LeadBody<WheelPrize>>(
              leadEndpoints.spin(eventId),
              ONCE,
            );
            if (!data.data?.prizeId) throw new Error('Nothing was drawn');
            return data.data;
          },
          // Whoever has had a turn has points.
          async () => {
            await this.getLeadDetails();
            return !!this.leadDetails?.points && { ...this.prize };
          },
          this.leadDetails && !this.prize.value ? NOT_YET : undefined,
        );
        // The prize is drawn: details that can't be loaded come with the next load.
        await this.getLeadDetails().catch(() => {});
      });
    } catch (failure) {
      // Whose session has ended reads that, and not to come back later.
      if (this.accessToken) showPlainFailure(failure, 'SPIN_WHEEL_ERROR');
    }
  }

  async getWheelPrizes(eventId: number | string): Promise<WheelPrize[]> {
    const { data } = await LeadsAxios.get<LeadBody<WheelPrize[]>>(leadEndpoints.prizes(eventId));
    return data.data;
  }

  async getWheelEvent(eventId: number | string): Promise<string> {
    const { data } = await LeadsAxios.get<LeadBody<{ type: string }>>(leadEndpoints.wheel(eventId));
    return data.data.type;
  }

  /** Ends the lead's session. */
  async handleUnauthorized(navigate = true): Promise<void> {
    this.leadDetails = null;
    this.accessToken = '';
    this.prize = { ...DEFAULT_PRIZE };
    secureStorage.removeItem(TOKEN_KEY).catch(() => console.warn('The lead token was not removed'));
    if (!navigate || navigationStore.isBlocked) return;
    navigationStore.openRoute('welcomeScreen');
    showError(translate('TOKEN_SESSION_EXPIRED'));
  }
}

export const leadStore = new LeadStore();
