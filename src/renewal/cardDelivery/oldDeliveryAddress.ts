/** Where the main API has a card delivered to; the renewal's previous road fills it. */
export interface OldDeliveryAddress {
  id: number;
  addressCategoryLabel: string;
  addressDetails: string;
  zone: string;
  landmark: string;
  mobileNumber: string;
  /** 1 for a home, 2 for an office. */
  addressCategoryId: number | undefined;
  governorateId: number | undefined;
  createdAt: string | undefined;
  customerNumber: string | undefined;
  memberAddressId: number | undefined;
  lat: number | undefined;
  long: number | undefined;
  weekday: string | undefined;
  time: string | undefined;
  main: boolean;
}

export const addressInitialValues: OldDeliveryAddress = {
  id: 0,
  addressCategoryLabel: '',
  addressDetails: '',
  zone: '',
  landmark: '',
  mobileNumber: '',
  addressCategoryId: undefined,
  governorateId: undefined,
  createdAt: undefined,
  customerNumber: undefined,
  memberAddressId: undefined,
  lat: undefined,
  long: undefined,
  weekday: undefined,
  time: undefined,
  main: true,
};
