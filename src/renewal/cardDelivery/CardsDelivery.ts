import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import { LoadingState } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { readAmount, type Amount } from '@/core/money';
import { dropAnswers, load, quietly, tracked } from '@/core/operation';
import { paymentStore } from '@/payments/NewPaymentStore';
import { storage } from '@/platform/storage';

import { shippingEndpoints } from '../endpoints';
import {
  ADDRESS_LOCAL_STORAGE,
  addressInitialValues,
  DeliveryStatus,
  ShippingAddressDtoToVoew,
  toSendShippingObject,
  type CardsDeliveryStatus,
  type CityDto,
  type DeliveryAddress,
  type Place,
} from './delivery';

const { shippingAxiosInstance } = Connections;

/** The answers of the shipping service. */
interface ShippingBody<T> {
  data?: { value?: T };
}

/** The fee is the same for every address, so the service gets nothing of this one. */
const ANY_PACKAGE = {
  codValue: 0,
  warehouseName: 'string',
  customerZoneCode: 'string',
  packageWeight: 0,
  isFulfillment: true,
  packageServiceTypeCode: 'string',
  packageServiceCode: 'string',
  paymentTypeCode: 'string',
  serviceCategoryCode: 'string',
};

const storageKey = () => ADDRESS_LOCAL_STORAGE(memberStore.membership_id);

/** Brings the renewed membership card to the member's door. */
class CardsDelivery {
  cardsDeliveryStatus: CardsDeliveryStatus = { status: DeliveryStatus.notRequested };
  getAddressesState = LoadingState.IDLE;
  shippingFeesState = LoadingState.IDLE;
  cardAddressState = LoadingState.IDLE;
  createCardsDeliveryRequestState = LoadingState.IDLE;
  cardsDeliveryFees: Amount | undefined = undefined;
  /** Only while a screen holds the address form; the phone keeps it for the next time. */
  cardDeliveryAddress: DeliveryAddress | undefined = undefined;
  shippingAddresses: Place[] = [];
  /** By the city's code. */
  shippingZones: Partial<Record<string, Place[]>> = {};

  constructor() {
    makeAutoObservable(this);
  }

  getShipingAddresses = (): Promise<void> =>
    load(
      this,
      'getAddressesState',
      () => shippingAxiosInstance.get<ShippingBody<CityDto[]>>(shippingEndpoints.cities),
      ({ data }) => {
        const { addresses, zones } = ShippingAddressDtoToVoew(data.data?.value);
        this.shippingAddresses = addresses;
        this.shippingZones = zones;
      },
      quietly,
    );

  getCardsDeliveryFees = (): Promise<void> =>
    load(
      this,
      'shippingFeesState',
      () =>
        shippingAxiosInstance.post<ShippingBody<{ shippingFees?: Amount }>>(
          shippingEndpoints.fees,
          ANY_PACKAGE,
        ),
      ({ data }) => {
        const fee = data.data?.value?.shippingFees;
        paymentStore.bill.setFees(readAmount(fee ?? 0));
        this.cardsDeliveryFees = fee;
      },
      quietly,
    );

  getCardAddress = (): Promise<void> =>
    load(
      this,
      'cardAddressState',
      async () => JSON.parse((await storage.getItem(storageKey())) ?? 'null'),
      (address: DeliveryAddress | null) => (this.cardDeliveryAddress = address ?? undefined),
      quietly,
    );

  addCardAddress = (address: DeliveryAddress): Promise<void> => {
    this.cardDeliveryAddress = address;
    return storage.setItem(storageKey(), JSON.stringify(address));
  };

  updateCardDeliveryAddress = (fields: Partial<DeliveryAddress>): void => {
    this.cardDeliveryAddress = { ...addressInitialValues, ...this.cardDeliveryAddress, ...fields };
  };

  removeCardAddress = (): Promise<void> => {
    this.cardDeliveryAddress = undefined;
    return storage.removeItem(storageKey());
  };

  /** No screen needs the address any more; the phone keeps it. */
  letGoOfAddress = (): void => {
    dropAnswers(this, 'cardAddressState');
    this.cardDeliveryAddress = undefined;
  };

  updateCardDeliveryStatus = (status: CardsDeliveryStatus['status']): void => {
    this.cardsDeliveryStatus.status = status;
  };

  /** Orders the courier; the failure goes on to the caller, who must not take any money then. */
  createCardsDeliveryRequest = (transactionRequestId: string): Promise<void> =>
    tracked(this, 'createCardsDeliveryRequestState', async () => {
      const { user: member } = memberStore;
      const address = this.cardDeliveryAddress;
      if (!member || !address) throw new Error('Nowhere to send the card');
      await memberStore.whileSignedIn(
        shippingAxiosInstance.post(
          shippingEndpoints.request,
          toSendShippingObject({ transactionRequestId, member, address }),
        ),
      );
    });
}

export const cardsDelivery = new CardsDelivery();
forgetAtSignOut(cardsDelivery);
