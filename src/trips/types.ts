import type { Id } from '@/core/ids';
import type { Amount } from '@/core/money';

/** A thing of the travel service's lists, named in both languages. */
export interface Named {
  nameEnglish?: string;
  nameArabic?: string;
}

export interface TravelSettings {
  memberTravellerTypeId?: Id;
  mainAdultID?: Id;
  otherAdultID?: Id;
  featureTypeRoomId?: Id;
}

/** A member's opinion of a trip: stars from 0 to 5, and some words. */
export interface TripRate {
  rateId?: Id;
  totalRate?: number | null;
  programRate?: number | null;
  teamRate?: number | null;
  priceRate?: number | null;
  comment?: string;
  /** A published one can't be changed any more. */
  isPublished?: boolean;
}

export interface TripPrice {
  amount: Amount;
  feature?: Named;
  ageBracket?: Named;
  travelerType?: Named;
}

export interface Trip {
  tripId: Id;
  tripTitleEnglish?: string;
  tripTitleArabic?: string;
  /** HTML. */
  tripDescriptionEnglish?: string;
  tripDescriptionArabic?: string;
  /** Times, whose first ten characters are the day. */
  departureDate?: string;
  returnDate?: string;
  tripType?: Named & { tripTypeId: Id };
  /** The one numbered 1 is the cover. */
  tripPhoto?: { orderNumber: Id; tripPhoto1: string }[];
  /** The programme, a line each. */
  tripDetail?: { inlineDetail: string }[];
  price?: TripPrice[];
  /** What others said about it. */
  rates?: TripRate[];
  /** Of trips that are over. */
  totalRate?: number;
}

/** What one traveller has booked: a member is known by file number, a visitor by name. */
export interface ReservationLine {
  amount?: Amount;
  traveler?: { fileNumber?: string | null; visitorName?: string | null };
  price?: { feature?: Named };
}

export enum ReservationStatus {
  UNPAID = 1,
  PAID = 3,
}

export interface Reservation {
  reservationId?: Id;
  reservationStatusId?: ReservationStatus;
  tripId?: Id;
  paidAmount?: Amount;
  trip?: Trip;
  reservationDetail?: ReservationLine[];
  departureDate?: string;
  returnDate?: string;
  tripDetail?: Trip['tripDetail'];
}

/** A trip as it comes by its id; one that the member has booked may bring the reservation along. */
export type LoadedTrip = Trip & Partial<Omit<Reservation, 'tripId'>>;

export interface Branch extends Named {
  clubBranchId: Id;
}

export interface AgeBracket extends Named {
  ageBracketId: Id;
  /** 99 for adults. */
  toAge?: Amount;
}

/** How many of a feature there are and how many are taken; only the first entry counts. */
export type Capacity = { capacity: Amount; consumption: Amount }[];

export interface FeaturePrice {
  priceId?: Id;
  ageBracketId: Id;
  travelerTypeId: Id;
  amount?: Amount;
  isOptional?: boolean;
}

export interface Feature extends Named {
  featureId: Id;
  featureTypeId: Id;
  isOptional?: boolean;
  /** How many features of its type a traveller may take. */
  maxSelectCount?: Amount;
  tripCapacity?: Capacity;
  price?: FeaturePrice[];
}

export interface FeatureGroup {
  featureTypeId: Id;
  featureTypeName: string;
  /** Otherwise one choice holds for everybody of the trip, or of the room. */
  perTraveller: boolean;
  features?: Feature[];
}

export interface AvailableRoom extends Named {
  featureId: Id;
  tripCapacity?: Capacity;
}

/** A place in a room, as the service lays it out. All of it goes back with the reservation. */
export interface RoomPlace {
  featureName: string;
  featureNameArabic?: string;
  featureId: Id;
  tripId: Id;
  ageBracketId: Id;
  ageBracketName: string;
  ageBracketNameArabic?: string;
  required?: boolean;
}

export interface RoomLayout {
  title: string;
  titleArabic?: string;
  maxTravellerCount: Amount;
  travellers: RoomPlace[];
}

/** Whether somebody may travel on a trip. */
export interface MemberCheck {
  isValid: boolean;
  message?: string;
  messageArabic?: string;
  member?: { personNameEnglish?: string; personNameArabic?: string };
}
