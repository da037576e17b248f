import { runInAction } from 'mobx';

import { AuthStatus, authEvent } from '@/core/api/authStatus';
import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { PersistedRecord } from '@/core/persistence';
import { secureStorage } from '@/platform/secureStorage';
import { storage } from '@/platform/storage';

import { fieldsOf, observeFields } from '../observeFields';
import { reportRefusal } from '../refusal';
import { CallBacks } from './CallBacks';
import { filterValidContacts, fixMobilePhone, formulateName } from './contacts';
import type { SignInAnswer } from './member';
import { MemberServices } from './MemberServices';
import { Referrals } from './Referrals';
import { ShopAccount } from './ShopAccount';
import { ShopAddresses } from './ShopAddresses';

/** The signed-in member: session, record, and what the club does for them. */
export class MemberStore extends MemberServices {
  private readonly addresses = new ShopAddresses(this);
  private readonly shop = new ShopAccount(this);
  private readonly referrals = new Referrals();
  private readonly callBacks = new CallBacks();

  constructor() {
    super();
    observeFields(this);
    forgetAtSignOut(this.addresses, ['member']);
    forgetAtSignOut(this.shop, ['member']);
    forgetAtSignOut(this.referrals);
    forgetAtSignOut(this.callBacks);
  }

  /** Lets go of everything that was the member's: in memory at once, then on the phone. */
  endSession = async (): Promise<void> => {
    const { localLanguage, signOuts } = this;
    runInAction(() =>
      Object.assign(this, fieldsOf(new MemberServices()), {
        user: undefined,
        localLanguage,
        signOuts: signOuts + 1,
      }),
    );
    await this.setAccessToken(undefined, false);
    await Promise.all([
      secureStorage.removeItem('accessToken'),
      secureStorage.removeItem('refreshToken'),
      // The next member's account hasn't been told of the app's version.
      storage.multiRemove(['membership_id', 'memberShipID', 'user', 'kenyaUser', 'APP_VERSION']),
    ]);
  };

  /** Signs in with whatever the request itself carries. */
  login = async (): Promise<void> => {
    try {
      const { accessToken, refresh } = await Connections.tavrosaAxios.httpGet<{
        accessToken?: string;
        refresh?: string;
      }>(Endpoints.login);
      await this.setAccessToken(accessToken);
      this.setRefreshToken(refresh);
      authEvent.emit(AuthStatus.AUTHORIZED);
      this.isLoggedIn = true;
    } catch (failure) {
      this.isLoggedIn = false;
      reportRefusal(failure);
    }
  };

  initTokens = async ({ accessToken }: SignInAnswer): Promise<void> => {
    if (!accessToken) return;
    this.isLoggedIn = true;
    this.getCurrentUser().catch(() => {});
  };

  get userAddresses() {
    return this.addresses.userAddresses;
  }
  get userAddressesLoading() {
    return this.addresses.userAddressesLoading;
  }
  get currentSelectedAddress() {
    return this.addresses.currentSelectedAddress;
  }
  getUserAddresses = this.addresses.getUserAddresses;
  addUserAddresses = this.addresses.addUserAddresses;
  updateUserAddresses = this.addresses.updateUserAddresses;
  deleteUserAddresses = this.addresses.deleteUserAddresses;
  currentUserAddressesSelected = this.addresses.currentUserAddressesSelected;

  get visitorUser() {
    return this.shop.visitorUser;
  }
  getVisitorToken = this.shop.getVisitorToken;
  resendVisitorOTP = this.shop.resendVisitorOTP;
  RegisterStoreVisitor = this.shop.RegisterStoreVisitor;
  loginVisitor = this.shop.loginVisitor;
  getCurrentShopUser = this.shop.getCurrentShopUser;
  updateUserStore = this.shop.updateUserStore;

  get referralLoading() {
    return this.referrals.referralLoading;
  }
  referFriends = this.referrals.referFriends;
  filterValidContacts = filterValidContacts;
  formulateName = formulateName;
  fixMobilePhone = fixMobilePhone;

  get isLoadingCustomerServiceRequest() {
    return this.callBacks.isLoadingCustomerServiceRequest;
  }
  sendCustomerServiceRequest = this.callBacks.sendCustomerServiceRequest;
}

export const memberStore = new MemberStore();
export const memberRecord = new PersistedRecord('memberStore', memberStore, ['user']);
