import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/stores/MemberStore';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { showSuccess } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { errorBodyOf } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { navigationStore } from '@/core/navigation';
import { SessionEnded } from '@/core/session';
import { translate } from '@/core/texts';

import { academiesEndpoints } from '../endpoints';

const { tavrosaAxios } = Connections;

/** Whose membership the new player belongs to. */
export enum PlayerKind {
  SameMembership,
  OtherMembership,
}

interface FoundPerson {
  name?: string;
}

interface CodeAnswer extends Body<{ token: string }> {
  code?: number | string;
}

type ErrorField = 'errorMessage' | 'otpErrorMessage';

const NOBODY: FoundPerson = { name: '' };

const RESEND_PAUSE = 60;

/** How the server is asked to send its code; it chooses the phone itself. */
const VERIFICATION = { verificationMethod: 'first' };

/**
 * Adds players to the member's sports account: those of the own membership at once, those of another
 * with a code that its people read out.
 */
export class AddPlayerStore {
  choice = PlayerKind.SameMembership;
  memberIsLoading = LoadingState.IDLE;
  userExist: FoundPerson = NOBODY;
  /** What went wrong, as the form shows it. */
  errorMessage = '';
  /** The same for the code's screen. */
  otpErrorMessage = '';
  /** Seconds until another code may be asked for. */
  otpTimer: number | undefined = undefined;
  counting = false;
  private timer: ReturnType<typeof setInterval> | undefined = undefined;

  constructor() {
    makeAutoObservable<this, 'timer'>(this, { timer: false }, { autoBind: true });
  }

  get isLoading(): boolean {
    return this.memberIsLoading === LoadingState.LOADING;
  }

  updateChoice(choice: PlayerKind): void {
    this.choice = choice;
  }

  updateError(message: string): void {
    this.errorMessage = message;
  }

  cleanError(): void {
    this.errorMessage = '';
    this.userExist = NOBODY;
  }

  updateResendTimer(seconds: number, isCounting: boolean): void {
    this.otpTimer = seconds;
    this.counting = isCounting;
  }

  /** Counts down to the next code that may be asked for, wherever the member goes meanwhile. */
  startResendTimer(): void {
    let left = RESEND_PAUSE;
    const timer = setInterval(() => {
      // Not when a newer count has begun, or the member has signed out.
      const isWanted = this.timer === timer;
      left -= 1;
      if (!isWanted || left === 0) clearInterval(timer);
      if (isWanted) this.updateResendTimer(left, left > 0);
    }, 1000);
    this.timer = timer;
  }

  getMemeber(membershipId: string): Promise<void> {
    this.errorMessage = '';
    return this.run(['errorMessage'], async () => {
      const { data } = await memberStore.whileSignedIn(
        tavrosaAxios.httpGet<Body<FoundPerson>>(academiesEndpoints.getMember(membershipId)),
      );
      this.userExist = data;
      if (Object.keys(data).length === 0) {
        this.errorMessage = translate('No member for this number');
      }
    });
  }

  /** Adds the player, or asks for the code that it takes; `route` is what opens after that. */
  validateMember(membershipId: string, route: string): Promise<void> {
    const isInFront = navigationStore.rememberPlace();
    this.errorMessage = '';
    return this.run(['errorMessage'], async () => {
      const { data } = await memberStore.whileSignedIn(
        tavrosaAxios.httpGet<Body<FoundPerson>>(academiesEndpoints.validateMember(membershipId)),
      );
      this.userExist = data;
      if (!isInFront()) return;
      await (this.choice === PlayerKind.SameMembership
        ? this.sendMember(membershipId, route)
        : this.requestCode(membershipId, route));
    });
  }

  verifyMember(membershipId: string, route: string): Promise<void> {
    return this.run(['errorMessage'], () => this.requestCode(membershipId, route));
  }

  resendOTP(membershipId: string, route: string): Promise<void> {
    return this.run(['otpErrorMessage'], () => this.requestCode(membershipId, route));
  }

  addMember(
    membershipId: string,
    route: string,
    validToken?: string,
    verificationCode?: string,
  ): Promise<void> {
    this.errorMessage = '';
    return this.run(verificationCode ? ['errorMessage', 'otpErrorMessage'] : ['errorMessage'], () =>
      this.sendMember(membershipId, route, validToken, verificationCode),
    );
  }

  private async requestCode(membershipId: string, route: string): Promise<void> {
    const isInFront = navigationStore.rememberPlace();
    this.otpErrorMessage = '';
    const answer = await memberStore.whileSignedIn(
      tavrosaAxios.httpPost<CodeAnswer>(
        academiesEndpoints.verifyMember(membershipId),
        VERIFICATION,
      ),
    );
    // This server explains a refusal in an answer that looks like a success.
    if (Number(answer.code) !== 200) throw { response: { data: answer } };
    if (!isInFront()) return;
    const { token } = answer.data;
    navigationStore.openRoute(route, { fileNumber: membershipId, route, token });
  }

  private async sendMember(
    membershipId: string,
    route: string,
    validToken?: string,
    verificationCode?: string,
  ): Promise<void> {
    const isInFront = navigationStore.rememberPlace();
    this.otpErrorMessage = '';
    await memberStore.whileSignedIn(
      tavrosaAxios.httpPost(
        academiesEndpoints.addMember(membershipId),
        {
          ...VERIFICATION,
          ...(validToken && { validToken }),
          ...(verificationCode && { verificationCode }),
        },
        ONCE,
      ),
    );
    if (!isInFront()) {
      showSuccess(translate('SRS_ADD_PLAYER_SUCCESS_TITLE'));
      return;
    }
    // The way back from the result leads past a code that has been used.
    const open = verificationCode ? navigationStore.replaceRoute : navigationStore.openRoute;
    open(route, { responseType: 'ADD_PLAYER_SUCCESS' });
  }

  private async run(errorFields: ErrorField[], work: () => Promise<void>): Promise<void> {
    this.memberIsLoading = LoadingState.LOADING;
    try {
      await work();
      this.memberIsLoading = LoadingState.SUCCESS;
    } catch (failure) {
      if (failure instanceof SessionEnded) return;
      this.memberIsLoading = LoadingState.ERROR;
      const message = errorBodyOf(failure)?.message || translate('ERROR');
      for (const field of errorFields) this[field] = message;
    }
  }
}

export const addPlayerStore = new AddPlayerStore();
forgetAtSignOut(addPlayerStore);
