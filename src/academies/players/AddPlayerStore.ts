import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { LoadingState } from '@/core/enums';
import { failureText, saysDone } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { navigationStore } from '@/core/navigation';
import { beginCall, dropAnswers, NOT_YET, settle } from '@/core/operation';
import { translate } from '@/core/texts';
import { countIntervals } from '@/platform/countdown';

import { academiesEndpoints } from '../endpoints';
import { tellWhoLeft } from '../tellWhoLeft';

const { tavrosaAxios } = Connections;

/** Whose membership the new player belongs to. */
export enum PlayerKind {
  SameMembership,
  OtherMembership,
}

interface FoundPerson {
  name?: string;
}

type FoundAnswer = Body<FoundPerson | undefined>;

interface CodeAnswer extends Body<{ token: string }> {
  code?: number | string;
}

type ErrorField = 'errorMessage' | 'otpErrorMessage';

const NOBODY: FoundPerson = { name: '' };

const RESEND_PAUSE = 60;

/** How the server is asked to send its code; it chooses the phone itself. */
const VERIFICATION = { verificationMethod: 'first' };

const askWhetherValid = (membershipId: string) =>
  tavrosaAxios.httpGet<FoundAnswer>(academiesEndpoints.validateMember(membershipId));

/** The club refuses whoever is in the account already. */
async function isAdded(membershipId: string): Promise<boolean> {
  try {
    await askWhetherValid(membershipId);
    return false;
  } catch (failure) {
    if (saysDone(failure)) return true;
    throw failure;
  }
}

/**
 * Adds players to the member's sports account: those of the own membership at once, those of another
 * with a code that its people read out.
 */
class AddPlayerStore {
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
  private stopTimer: (() => void) | undefined = undefined;

  constructor() {
    makeAutoObservable<this, 'stopTimer'>(this, { stopTimer: false }, { autoBind: true });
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

  /** For a form that begins anew: nothing of what ran before is wanted any more. */
  cleanError(): void {
    dropAnswers(this, 'memberIsLoading');
    this.errorMessage = '';
    this.userExist = NOBODY;
  }

  updateResendTimer(seconds: number, isCounting: boolean): void {
    this.otpTimer = seconds;
    this.counting = isCounting;
  }

  /** Counts down to the next code that may be asked for, wherever the member goes meanwhile. */
  startResendTimer(): void {
    const stop = countIntervals(RESEND_PAUSE, 1000, passed => {
      // A newer count has begun, or the member has signed out.
      if (this.stopTimer !== stop) stop();
      else this.updateResendTimer(RESEND_PAUSE - passed, passed < RESEND_PAUSE);
    });
    this.stopTimer = stop;
  }

  getMemeber(membershipId: string): Promise<void> {
    this.errorMessage = '';
    return this.run(['errorMessage'], async isWanted => {
      const { data } = await memberStore.whileSignedIn(
        tavrosaAxios.httpGet<FoundAnswer>(academiesEndpoints.getMember(membershipId)),
      );
      if (!isWanted()) return;
      this.userExist = data ?? NOBODY;
      if (Object.keys(data ?? {}).length === 0) {
        this.errorMessage = translate('NO_MEMBER_FOR_NUMBER');
      }
    });
  }

  /** Adds the player, or asks for the code that it takes; `route` is what opens after that. */
  validateMember(membershipId: string, route: string): Promise<void> {
    this.errorMessage = '';
    return this.run(['errorMessage'], async isWanted => {
      const { data } = await memberStore.whileSignedIn(askWhetherValid(membershipId));
      if (!isWanted()) return;
      // Somebody can be added whose name the club doesn't tell.
      this.userExist = data ?? NOBODY;
      await (this.choice === PlayerKind.SameMembership
        ? this.sendMember(isWanted, membershipId, route)
        : this.requestCode(isWanted, membershipId, route));
    });
  }

  verifyMember(membershipId: string, route: string): Promise<void> {
    return this.run(['errorMessage'], isWanted => this.requestCode(isWanted, membershipId, route));
  }

  resendOTP(membershipId: string, route: string): Promise<void> {
    return this.run(['otpErrorMessage'], isWanted =>
      this.requestCode(isWanted, membershipId, route),
    );
  }

  addMember(
    membershipId: string,
    route: string,
    validToken?: string,
    verificationCode?: string,
  ): Promise<void> {
    this.errorMessage = '';
    return this.run(
      verificationCode ? ['errorMessage', 'otpErrorMessage'] : ['errorMessage'],
      isWanted => this.sendMember(isWanted, membershipId, route, validToken, verificationCode),
    );
  }

  private async requestCode(
    isWanted: () => boolean,
    membershipId: string,
    route: string,
  ): Promise<void> {
    this.otpErrorMessage = '';
    const answer = await memberStore.whileSignedIn(
      tavrosaAxios.httpPost<CodeAnswer>(
        academiesEndpoints.verifyMember(membershipId),
        VERIFICATION,
      ),
    );
    // This server explains a refusal in an answer that looks like a success.
    if (Number(answer.code) !== 200) throw { response: { data: answer } };
    if (!isWanted()) return;
    const { token } = answer.data;
    navigationStore.openRoute(route, { fileNumber: membershipId, route, token });
  }

  private async sendMember(
    isWanted: () => boolean,
    membershipId: string,
    route: string,
    validToken?: string,
    verificationCode?: string,
  ): Promise<void> {
    this.otpErrorMessage = '';
    await tellWhoLeft(
      isWanted,
      settle(
        ['addMember', membershipId],
        () =>
          tavrosaAxios.httpPost<unknown>(
            academiesEndpoints.addMember(membershipId),
            {
              ...VERIFICATION,
              ...(validToken && { validToken }),
              ...(verificationCode && { verificationCode }),
            },
            ONCE,
          ),
        () => isAdded(membershipId),
        NOT_YET,
      ),
      translate('SRS_ADD_PLAYER_SUCCESS_TITLE'),
    );
    if (!isWanted()) return;
    // The way back from the result leads past a code that has been used.
    const open = verificationCode ? navigationStore.replaceRoute : navigationStore.openRoute;
    open(route, { responseType: 'ADD_PLAYER_SUCCESS' });
  }

  /** `work` asks whether the member still waits for it before it shows or begins anything. */
  private async run(
    errorFields: ErrorField[],
    work: (isWanted: () => boolean) => Promise<void>,
  ): Promise<void> {
    const isNewest = beginCall(this, 'memberIsLoading');
    const isInFront = navigationStore.rememberPlace();
    this.memberIsLoading = LoadingState.LOADING;
    try {
      await work(() => isNewest() && isInFront());
      if (isNewest()) this.memberIsLoading = LoadingState.SUCCESS;
    } catch (failure) {
      if (!isNewest()) return;
      this.memberIsLoading = LoadingState.ERROR;
      const message = failureText(failure);
      for (const field of errorFields) this[field] = message;
    }
  }
}

export const addPlayerStore = new AddPlayerStore();
forgetAtSignOut(addPlayerStore);
