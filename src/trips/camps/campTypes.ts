import type { Id } from '@/core/ids';
import type { Amount } from '@/core/money';

import type { Named, ReservationStatus } from '../types';

export interface Camp {
  campId: number;
  campTitleEnglish?: string;
  campTitleArabic?: string;
  campTypeId?: number;
  campType?: Named & { emergencyContactRequired?: boolean };
  coverImage?: string;
  campPhoto?: { campPhotoLink: string }[];
  /** Times, whose first ten characters are the day. */
  departureDate?: string;
  returnDate?: string;
  price?: { amount: Amount; feature?: Named; ageBracket?: Named; camperType?: Named }[];
  /** HTML. */
  campDescriptionEnglish?: string;
  campDescriptionArabic?: string;
  /** Of camps that are over. */
  totalRate?: number;
}

export interface CampReservation {
  reservationId?: number;
  reservationStatusId?: ReservationStatus;
  paidAmount?: Amount;
  camp?: Camp;
}

interface CamperDetails {
  gradeName?: string;
  teamName?: string;
  medicalNotes?: string;
}

export interface BookedCamper extends CamperDetails {
  /** Members have one. */
  fileNumber?: string | null;
  visitorName?: string | null;
  visitorNameAr?: string | null;
}

/** One camper's booked feature. */
export interface CampReservationLine {
  amount?: Amount;
  camper?: BookedCamper;
  price?: { feature?: Named };
}

export interface CampReservationDetails extends CampReservation {
  /** A PNG picture in Base64. */
  attendanceQrCode?: string;
  reservationDetail?: CampReservationLine[];
  /** What is newer than in the lines. */
  camperGridDetailsDto?: (CamperDetails & { fileNumber: string })[];
}

export interface CampAgeBracket extends Named {
  ageBracketId: number;
}

/** A school grade, or a medical issue. */
export interface CampChoice extends Named {
  id: number;
}

export interface CampFeature {
  featureId: number;
  featureTypeId: number;
  priceId: number;
  featureName: string;
  featureNameArabic?: string;
  amount: Amount;
  isOptional?: boolean;
  /** The service spells it so; none are left at 0. */
  avaliableCapacity: number;
}

export interface CampPriceGroup {
  featureTypeName: string;
  featureTypeArabic?: string;
  /** How many features of the group a camper may take. */
  maxSelectCount?: number;
  features: CampFeature[];
}

export interface CampTeam {
  teamId: number;
  teamName: string;
  teamsAgeBracketId: number;
  capacity: number;
  consumed: number;
  teamMembers?: { nameEn: string; nameAr: string; fileNumber: string }[];
  /** Whose teams were asked for. */
  memberNameEn?: string;
  memberNameAr?: string;
}

export interface CamperModel {
  ageBracketId: number;
  title: string;
  camperTypeId?: number;
  medicalIssueId: number;
  gradeId: number;
  teamsAgeBracketId: number | string | null;
  amount: number | string;
  medicalNotes: string;
  camperFileNumber: string | null;
  camperNameAr: string;
  camperNameEn: string;
  camperMobileNumber: string;
  camperSelectedPrices: { id: number; name: string; amount: Amount }[];
  sequence: number | string;
}

export interface CampReservationRequest {
  mainFileNumber: string;
  campId: Id;
  creationSourceId?: number;
  email: string | null;
  phoneNumber: string | null;
  camperListModel: CamperModel[];
}

export interface CampReservationAnswer {
  reservationId?: number;
  returnMessageEn?: string;
  returnMessageAr?: string;
}
