import { segment } from '@/core/api/endpoints/encode';
import type { Id } from '@/core/ids';

/** Delivery of the membership card, on the main API. */
export const cardsDeliveryEndpoints = {
  getCardsDeliveryStatus: (userId: Id) => `/cards-delivery/users/${segment(userId)}/status`,
  getGovernorates: () => '/governorates',
  cardsDeliveryFees: (id: Id) => `/cards-delivery/addressess/${segment(id)}/cost`,
};

/** The courier; 0 is the only one that the club works with. */
const COURIER = 'shippingMethod=0';

export const shippingEndpoints = {
  cities: `/api/Shipping/CityZoneList?${COURIER}`,
  fees: `/api/Shipping/GetExpectedCharges?${COURIER}&isFixed=true`,
  request: `/api/Shipping/ShippingRequest?${COURIER}`,
};

/** Separation of family members, on the access-control server. */
export const separationEndpoints = {
  members: 'AccessControl/Members/GetToBeSeperatedMembers',
  payments: 'Payment/GetMemberPayments',
  checkout: 'Payment/checkout',
};
