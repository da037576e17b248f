import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import { Endpoints } from '@/core/api/endpoints';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { isSameId } from '@/core/ids';
import { listOf } from '@/core/keptAnswers';
import { flagged, settle, NOT_YET } from '@/core/operation';

import type { KeptShopAddress, ShopAddress } from './member';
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
    forgetAtSignOut(this, ['member']);
  }

  getUserAddresses = (): Promise<void> =>
    flagged(this, 'userAddressesLoading', async () => {
      this.userAddresses = await this.member.whileSignedIn(this.ask());
    });

  addUserAddresses = async (address: ShopAddress): Promise<void> => {
    const send = () => tavrosaAxios.httpPost(Endpoints.shopAddresses, addressToSend(address), ONCE);
    await settle(['addUserAddresses', address], send);
  };

  updateUserAddresses = async (address: ShopAddress): Promise<void> => {
    const path = Endpoints.updateUserShopAddress(address.memberAddressId ?? '');
    const fields = { ...addressToSend(address), main: address.main };
    await settle(['updateUserAddresses', address], () => tavrosaAxios.httpPut(path, fields, ONCE));
    this.currentSelectedAddress = address;
  };

  deleteUserAddresses = (addressId: number): Promise<void> =>
    flagged(this, 'userAddressesLoading', async () => {
      await settle(
        ['deleteUserAddresses', addressId],
        () => tavrosaAxios.httpGet(Endpoints.deleteShopAddresses(addressId), ONCE),
        async () =>
          (await this.ask()).every(({ memberAddressId }) => !isSameId(memberAddressId, addressId)),
        NOT_YET,
      );
      this.currentSelectedAddress = undefined;
      await this.getUserAddresses();
    });

  currentUserAddressesSelected = async (address: ShopAddress | KeptShopAddress): Promise<void> => {
    this.currentSelectedAddress = address;
  };

  private async ask(): Promise<KeptShopAddress[]> {
    const path = Endpoints.userShopAddresses(this.member.user?.userId ?? '');
    const answer = await tavrosaAxios.httpGet<Body<KeptShopAddress[] | undefined>>(path);
    return listOf(answer.data);
  }
}
