import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import type { Body } from '@/core/api/ExtendedAxios';
import { flagged } from '@/core/operation';

import type { KeptShopAddress, ShopAddress } from '../member';
import type { MemberSession } from './MemberSession';

const { tavrosaAxios } = Connections;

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

/** Where the member has things delivered. */
export class ShopAddresses {
  userAddresses: KeptShopAddress[] = [];
  userAddressesLoading = false;
  currentSelectedAddress: ShopAddress | KeptShopAddress | undefined = undefined;

  constructor(readonly member: MemberSession) {
    makeAutoObservable(this, { member: false });
  }

  getUserAddresses = (): Promise<void> =>
    flagged(this, 'userAddressesLoading', async () => {
      const { data } = await this.member.whileSignedIn(
        tavrosaAxios.httpGet<Body<KeptShopAddress[]>>(
          Endpoints.userShopAddresses(this.member.user?.userId ?? ''),
        ),
      );
      this.userAddresses = data;
    });

  addUserAddresses = async (address: ShopAddress): Promise<void> => {
    await tavrosaAxios.httpPost(Endpoints.shopAddresses, addressToSend(address));
  };

  updateUserAddresses = async (address: ShopAddress): Promise<void> => {
    await this.member.whileSignedIn(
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
}
