import { makeAutoObservable } from 'mobx';

import { AuthStatus, authEvent } from '@/core/api/authStatus';
import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import type { Body } from '@/core/api/ExtendedAxios';
import { showError, showSuccess } from '@/core/banner';
import { config } from '@/core/config';
import { LoadingState } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { flagged } from '@/core/operation';
import { translate } from '@/core/texts';

import { reportRefusal } from '../refusal';
import type { SignInAnswer } from './member';
import type { MemberSession } from './MemberSession';

const { tavrosaAxios } = Connections;

interface VisitorForm {
  country: string;
  mobileNumber: string;
  email: string;
  membershipId: string;
  sequenceNumber: string;
  fullName: string;
  password: string;
}

/** A visitor who is just registering. */
type VisitorUser = Omit<VisitorForm, 'country'> & { token: string };

/** The fan shop's customer: a visitor who signs in there, or the member. */
export class ShopAccount {
  visitorUser: VisitorUser | undefined = undefined;

  constructor(readonly member: MemberSession) {
    makeAutoObservable(this, { member: false });
    forgetAtSignOut(this, ['member']);
  }

  getVisitorToken = ({ fullName, password, ...visitor }: VisitorForm): Promise<void> =>
    flagged(this.member, 'isLoadingUserData', async () => {
      try {
        const { data } = await tavrosaAxios.httpPost<
          Body<Pick<VisitorUser, 'token' | 'membershipId' | 'sequenceNumber' | 'mobileNumber'>>
        >(Endpoints.preregistration, visitor);
        this.visitorUser = {
          token: data.token,
          membershipId: data.membershipId,
          sequenceNumber: String(data.sequenceNumber),
          mobileNumber: data.mobileNumber,
          fullName,
          password,
          email: visitor.email,
        };
      } catch (failure) {
        this.member.newIsLoadingDate = LoadingState.ERROR;
        throw failure;
      }
    });

  resendVisitorOTP = async (): Promise<void> => {
    const visitor = this.visitorUser;
    if (!visitor?.membershipId || !visitor.mobileNumber) {
      this.visitorUser = undefined;
      showError(translate('RESEND_OTP_ERROR'));
      return;
    }
    const { data } = await tavrosaAxios.httpPut<Body<{ token: string }>>(
      Endpoints.resendPreregistrationOTP,
      { mobileNumber: visitor.mobileNumber },
    );
    this.visitorUser = { ...visitor, token: data.token };
  };

  RegisterStoreVisitor = (enteredCode: string): Promise<true | undefined> =>
    flagged(this.member, 'isLoadingUserData', async () => {
      try {
        const { data } = await tavrosaAxios.httpPost<Body<SignInAnswer>>(
          Endpoints.registerVisitor,
          { ...this.visitorUser, enteredCode },
        );
        return await this.signVisitorIn(data);
      } catch (failure) {
        this.member.newIsLoadingDate = LoadingState.ERROR;
        return reportRefusal(failure);
      }
    });

  loginVisitor = async (mobileNumber: string, password: string): Promise<true | undefined> => {
    try {
      const { data } = await tavrosaAxios.httpPost<Body<SignInAnswer>>(Endpoints.loginVisitor, {
        mobileNumber,
        password,
      });
      return await this.signVisitorIn(data);
    } catch (failure) {
      this.member.isLoggedIn = false;
      return reportRefusal(failure);
    }
  };

  /** Links the member to a customer of the fan shop, where that hasn't been done. */
  getCurrentShopUser = async (): Promise<void> => {
    const { user } = this.member;
    if (!user || user.related_shop_customer_id || config.ENV_TYPE === 'Production') return;
    showSuccess(translate('SHOP_CONNECTING'));
    try {
      await this.updateUserStore();
      await this.member.getCurrentUser();
    } catch {
      console.warn('The fan shop was not linked');
    }
  };

  updateUserStore = async (): Promise<void> => {
    const { userId, firstName, lastName } = this.member.user ?? {};
    await tavrosaAxios
      .httpPut('/shop/updateUserStore', {
        relatedUser: userId,
        first_name: firstName,
        last_name: lastName,
      })
      .catch(() => {});
  };

  private async signVisitorIn({ accessToken, refreshToken }: SignInAnswer): Promise<true> {
    authEvent.emit(AuthStatus.AUTHORIZED);
    await this.member.setAccessToken(accessToken);
    this.member.setRefreshToken(refreshToken);
    await this.member.getCurrentUser();
    this.member.isLoggedIn = true;
    return true;
  }
}
