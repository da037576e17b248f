import { AuthStatus, authEvent } from '@/core/api/authStatus';
import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import type { Body } from '@/core/api/ExtendedAxios';
import { showError, showSuccess } from '@/core/banner';
import { config } from '@/core/config';
import { LoadingState } from '@/core/enums';
import { flagged } from '@/core/operation';
import { translate } from '@/core/texts';

import type { KeptShopAddress, ShopAddress, SignInAnswer } from '../member';
import { MemberServices } from './MemberServices';
import { reportRefusal } from './refusal';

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

const addressToSend = (address: ShopAddress) => ({
  home: address.addressCategoryId,
  name: address.addressDetails,
  shipping_id: address.governorateId,
  landmark: address.landmark,
  zone: address.zone,
  mobile_number: address.mobileNumber,
  lat: address.lat || null,
  long: address.long || null,
});

/** The member's delivery addresses, and the accounts of the fan shop. */
export class ShopServices extends MemberServices {
  userAddresses: KeptShopAddress[] = [];
  userAddressesLoading = false;
  currentSelectedAddress: ShopAddress | KeptShopAddress | undefined = undefined;
  visitorUser: VisitorUser | undefined = undefined;

  getUserAddresses = (): Promise<void> =>
    flagged(this, 'userAddressesLoading', async () => {
      const { data } = await this.whileSignedIn(
        tavrosaAxios.httpGet<Body<KeptShopAddress[]>>(
          Endpoints.userShopAddresses(this.user?.userId ?? ''),
        ),
      );
      this.userAddresses = data;
    });

  addUserAddresses = async (address: ShopAddress): Promise<void> => {
    await tavrosaAxios.httpPost(Endpoints.shopAddresses, addressToSend(address));
  };

  updateUserAddresses = async (address: ShopAddress): Promise<void> => {
    await this.whileSignedIn(
      tavrosaAxios.httpPut(Endpoints.updateUserShopAddress(address.memberAddressId ?? ''), {
        ...addressToSend(address),
        main: address.main,
      }),
    );
    this.currentSelectedAddress = address;
  };

  deleteUserAddresses = (addressId: number): Promise<void> =>
    flagged(this, 'userAddressesLoading', async () => {
      await tavrosaAxios.httpGet(Endpoints.deleteShopAddresses(addressId));
      this.currentSelectedAddress = undefined;
      await this.getUserAddresses();
    });

  currentUserAddressesSelected = async (address: ShopAddress | KeptShopAddress): Promise<void> => {
    this.currentSelectedAddress = address;
  };

  getVisitorToken = ({ fullName, password, ...visitor }: VisitorForm): Promise<void> =>
    flagged(this, 'isLoadingUserData', async () => {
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
        this.newIsLoadingDate = LoadingState.ERROR;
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
    flagged(this, 'isLoadingUserData', async () => {
      try {
        const { data } = await tavrosaAxios.httpPost<Body<SignInAnswer>>(
          Endpoints.registerVisitor,
          { ...this.visitorUser, enteredCode },
        );
        return await this.signVisitorIn(data);
      } catch (failure) {
        this.newIsLoadingDate = LoadingState.ERROR;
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
      this.isLoggedIn = false;
      return reportRefusal(failure);
    }
  };

  /** Links the member to a customer of the fan shop, where that hasn't been done. */
  getCurrentShopUser = async (): Promise<void> => {
    if (!this.user || this.user.related_shop_customer_id || config.ENV_TYPE === 'Production')
      return;
    showSuccess('Store connecting...');
    try {
      await this.updateUserStore();
      await this.getCurrentUser();
    } catch {
      console.warn('The fan shop was not linked');
    }
  };

  updateUserStore = async (): Promise<void> => {
    const { userId, firstName, lastName } = this.user ?? {};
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
    await this.setAccessToken(accessToken);
    this.setRefreshToken(refreshToken);
    await this.getCurrentUser();
    this.isLoggedIn = true;
    return true;
  }
}
