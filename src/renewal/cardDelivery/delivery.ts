import type { MemberProfile } from '@/account/member/member';
import { translate } from '@/core/texts';
import { isRTL } from '@/platform/direction';
import type { PickerOption } from '@/ui/fields/CustomPickerComponent';

/** Where the delivery of the membership card stands. */
export enum DeliveryStatus {
  DELIVERED = 'delivered',
  PENDING = 'pending',
  notRequested = 'notRequested',
  BranchPickup = 'BranchPickup',
}

/** What the status screen finds out by itself. */
export enum ExtendedCardsDeliveryStatus {
  NO_ADDRESS = 'noAddress',
  NO_RENEWAL = 'noRenewal',
}

export interface CardsDeliveryStatus {
  status: `${DeliveryStatus}` | `${ExtendedCardsDeliveryStatus}`;
}

/** Where the courier takes the card; city and zone are codes of the shipping service. */
export interface DeliveryAddress {
  city: string;
  zone: string;
  street: string;
  buildingNo: string;
  apartmentNo: string;
  floorNo: string;
}

export const addressInitialValues: DeliveryAddress = {
  city: '',
  zone: '',
  street: '',
  buildingNo: '',
  apartmentNo: '0',
  floorNo: '0',
};

export const AddressFormKeys = {
  city: 'city',
  zone: 'zone',
  street: 'street',
  apartment: 'apartmentNo',
  floor: 'floorNo',
  building: 'buildingNo',
} as const satisfies Record<string, keyof DeliveryAddress>;

export const isComplete = (address: Partial<DeliveryAddress>): address is DeliveryAddress =>
  Object.values(AddressFormKeys).every(key => !!address[key]);

/** One address for each membership that uses the phone. */
export const ADDRESS_LOCAL_STORAGE = (membershipId: string): string =>
  `USER_ADDRESS_${membershipId}`;

enum AddressCategory {
  HOME = 'ADDRESS_HOME',
  OFFICE = 'ADDRESS_OFFICE',
}

/** The kinds of address, by the numbers under which the main API keeps them. */
export const getPlacePickerItems = (): PickerOption<number>[] => [
  { label: translate(AddressCategory.HOME), value: 1 },
  { label: translate(AddressCategory.OFFICE), value: 2 },
];

const WEEKDAYS = [
  'SATURDAY',
  'SUNDAY',
  'MONDAY',
  'TUESDAY',
  'WEDNESDAY',
  'THURSDAY',
  'FRIDAY',
] as const;

export const getWeekdaysPickerItems = (): PickerOption<(typeof WEEKDAYS)[number]>[] =>
  WEEKDAYS.map(value => ({ label: translate(value), value }));

/** A city or a zone to choose from. */
export interface Place {
  id: string;
  name: string;
}

interface PlaceDto {
  code: string;
  arName: string;
  enName: string;
}

export interface CityDto extends PlaceDto {
  zones: PlaceDto[];
}

const toPlace = ({ code, arName, enName }: PlaceDto): Place => ({
  id: code,
  name: isRTL ? arName : enName,
});

export const ShippingAddressDtoToVoew = (
  cities: CityDto[] = [],
): { addresses: Place[]; zones: Record<string, Place[]> } => ({
  addresses: cities.map(toPlace),
  zones: Object.fromEntries(cities.map(({ code, zones }) => [code, zones.map(toPlace)])),
});

const DAYS_TO_PICKUP = 3;

function pickupDate(): string {
  const date = new Date();
  date.setDate(date.getDate() + DAYS_TO_PICKUP);
  return date.toISOString();
}

interface Shipment {
  /** The request number of the renewal's cart. */
  transactionRequestId: string;
  member: MemberProfile;
  address: DeliveryAddress;
}

/** The courier's order for one card; the service insists on the fields that mean nothing here. */
export function toSendShippingObject({ transactionRequestId, member, address }: Shipment) {
  const date = pickupDate();
  return [
    {
      Package_Serial: transactionRequestId,
      Description: `Cards delivery package for membership ${member.membershipId}`,
      Total_Weight: 1,
      Service_Type: 'DTD',
      Service: 'ND',
      Service_Category: 'DELIVERY',
      Payment_Type: 'PP',
      COD_Value: '0',
      Special_Notes: '',
      Customer_Name: member.firstName,
      Customer_Email: member.email,
      CustomerAddressZipCode: '0',
      Customer_ReferenceNumber: member.membershipId,
      Mobile_No: member.phoneNumber,
      Building_No: address.buildingNo,
      Street: address.street,
      Floor_No: address.floorNo,
      Apartment_No: address.apartmentNo,
      City: address.city,
      District: address.city,
      Country: 'EG',
      Neighborhood: address.zone,
      WarehouseName: address.zone,
      Address_Category: 'H',
      Reference: '',
      Reference2: '',
      CustVal: '',
      Currency: 'EGP',
      GeoLocation: '',
      Pieces: [
        {
          pieceNo: 1,
          Weight: 'string',
          ItemCategory: 'string',
          SpecialNotes: 'string',
          Dimensions: 'string',
          PieceReferenceNumber: 'string',
        },
      ],
      PickupDueDate: date,
      ServiceDate: date,
      ValueOfGoods: 0,
      AllowToOpenPackage: true,
    },
  ];
}
