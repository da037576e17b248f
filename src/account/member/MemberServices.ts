import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { NotificationBannerTypes, notificationBannerStore } from '@/core/banner';
import { config } from '@/core/config';
import { LoadingState } from '@/core/enums';
import { orUnanswered, showFailure, Unanswered } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { beginCall, flagged, load, quietly, settle } from '@/core/operation';
import { SessionEnded } from '@/core/session';
import { translate } from '@/core/texts';

import { orAccepted, reportRefusal, type CheckedAnswer } from '../refusal';
import { sendCode } from '../sendCode';
import type { FamilyMember, SignInAnswer } from './member';
import type { MemberSession } from './MemberSession';

const { tavrosaAxios } = Connections;

/** What the main API does for a signed-in member beyond the session itself. */
export class MemberServices {
  familyMembers: FamilyMember[] = [];
  familyMembersState = LoadingState.IDLE;
  isLoadingVerifyPhoneNumber = false;
  isLoadingUpdatePhoneNumber = false;
  emailVerificationBtnDisplay = true;
  sendingVerificationEmail = false;
  brelioAppSignature: string | undefined = undefined;
  kenyaUserData: SignInAnswer | undefined = undefined;
  shouldRenew = false;

  constructor(readonly member: MemberSession) {
    makeAutoObservable(this, { member: false });
    forgetAtSignOut(this, ['member']);
  }

  getMemberFamily = (): Promise<void> =>
    load(
      this,
      'familyMembersState',
      () => tavrosaAxios.httpGet<Body<FamilyMember[]>>(Endpoints.getMyFamily),
      ({ data }) => (this.familyMembers = data),
      quietly,
    );

  /** Sends a code to the new number. Without an answer the refusal has been shown. */
  verifyPhoneNumber = (request: { newPhoneNumber: string }): Promise<CheckedAnswer | undefined> =>
    flagged(this, 'isLoadingVerifyPhoneNumber', () =>
      sendCode<CheckedAnswer>(Endpoints.verifyPhoneNumber, request).then(orAccepted),
    ).catch(reportRefusal);

  updatePhoneNumber = (request: {
    newPhoneNumber: string;
    code: number;
  }): Promise<CheckedAnswer | undefined> =>
    flagged(this, 'isLoadingUpdatePhoneNumber', () =>
      settle(
        ['updatePhoneNumber', request.newPhoneNumber],
        () => tavrosaAxios.httpPut<CheckedAnswer>(Endpoints.updatePhoneNumber, request, ONCE),
        () => this.member.recordShows({ phoneNumber: request.newPhoneNumber }),
        // A wrong code must not pass because the number is on file already.
        this.member.shows({ phoneNumber: request.newPhoneNumber }),
      ).then(orAccepted),
    ).catch(reportRefusal);

  /** Has the activation message sent to the address on file. */
  verifyEmail = (): Promise<unknown> =>
    flagged(this, 'sendingVerificationEmail', async () => {
      try {
        const request = tavrosaAxios.httpGet<unknown>(Endpoints.verifyEmail, ONCE);
        const answer = await this.member.whileSignedIn(orUnanswered(request, 'CODE_MAY_COME'));
        this.emailVerificationBtnDisplay = false;
        notificationBannerStore.push({
          type: NotificationBannerTypes.SUCCESS,
          title: translate('SUCCESS'),
          text: translate('VERIFICATION_EMAIL_SUCCESS_MESSAGE'),
        });
        return answer;
      } catch (failure) {
        this.emailVerificationBtnDisplay = true;
        if (failure instanceof Unanswered || failure instanceof SessionEnded) showFailure(failure);
        else {
          notificationBannerStore.push({
            type: NotificationBannerTypes.ERROR,
            title: translate('RENEWAL_SEND_VERIFICATION_FAILED_TITLE'),
            text: translate('VERIFICATION_EMAIL_FAILED_MESSAGE'),
          });
        }
        throw failure;
      }
    });

  getBrelioAppSignatureMember = (deviceId: string): Promise<unknown> =>
    this.loadBrelioSignature(Endpoints.getBrelioSignitureMember, deviceId);

  getBrelioAppSignatureGuest = (deviceId: string): Promise<unknown> =>
    this.loadBrelioSignature(Endpoints.getBrelioSignitureGuest, deviceId);

  clearBrelioAppSignature = (): void => {
    // Nor is one that is still on its way for the next visit.
    beginCall(this, 'brelioAppSignature');
    this.brelioAppSignature = undefined;
  };

  /** The address of the identity form; there is always one to open. */
  getKYCApplicationURL = async (): Promise<string> => {
    if (!this.member.isLoggedIn) return config.TAVROSA_KYC_URL;
    try {
      const { data } = await tavrosaAxios.httpGet<Body<{ url?: string }>>(
        Endpoints.getUserKYCApplicationRequest,
      );
      return data.url || config.TAVROSA_KYC_URL;
    } catch {
      console.warn('The identity form has no address of its own');
      return config.TAVROSA_KYC_URL;
    }
  };

  setKenyaUserData = async (data: SignInAnswer | undefined): Promise<void> => {
    this.kenyaUserData = data;
  };

  shouldRenewMembership = (flag: boolean): void => {
    this.shouldRenew = flag;
  };

  private async loadBrelioSignature(path: string, deviceId: string): Promise<unknown> {
    const isWanted = beginCall(this, 'brelioAppSignature');
    const answer = await this.member.whileSignedIn(
      tavrosaAxios.httpGet<Body<{ brelioSignature: string }>>(path, {
        params: { device_uuid: deviceId },
      }),
    );
    if (isWanted()) this.brelioAppSignature = answer.data.brelioSignature;
    return answer;
  }
}
