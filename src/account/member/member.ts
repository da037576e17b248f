import type { AccessLevel, TvkKycStatus } from '@/core/enums';

/** The signed-in member as the club's main API describes them. */
export interface MemberProfile {
  userId?: number | string;
  /** Country prefix and membership number, an underscore, the sequence within the membership. */
  membershipId?: string;
  /** What stands before the underscore; the app adds it. */
  membershipNumber?: string;
  firstName?: string;
  lastName?: string;
  firstNameAr?: string;
  email?: string;
  isEmailVerified?: boolean;
  phoneNumber?: string;
  profilePicture?: string;
  appLanguage?: string;
  unseenNotificationsCount?: number;
  accessLevel?: AccessLevel | `${AccessLevel}`;
  remainingDays?: number;
  kycFilled?: boolean;
  kycStatus?: TvkKycStatus | `${TvkKycStatus}`;
  isMainMember?: boolean;
  favoriteBranch?: FavoriteBranch;
  favoriteBranchNotificationsEnabled?: boolean;
  freshchatRestoreId?: string;
  related_shop_customer_id?: number | string;

  // Only the native online ordering reads these.
  createdAt?: string;
  hasSentJoinRequest?: boolean;
  refreshToken?: string;
  isSuspended?: boolean;
  countries?: { countryId?: number; name?: string; isoCode?: string }[];
  notificationsCounterResetTime?: string;
  hasSeenTooltip?: boolean;
  role?: { title?: string };
  rawPhoneNumber?: string;
  countryCode?: string;
}

interface FavoriteBranch {
  branchId?: number;
  /** The branch's id in the club's own systems. */
  tvkBranchId?: number;
  title?: string;
  occupancyRate?: number;
  occupancyRateLastUpdated?: string;
}

/** A picture that the member has picked; its file is always compressed anew. */
export interface MemberPicture {
  uri: string;
  imageData: { fileType: string; fileBase64: string };
}

/** The answer to a sign-in or a registration. */
export interface SignInAnswer {
  accessToken?: string;
  refreshToken?: string;
  country?: string;
  /** Kenya: a new password is due before the app can be used. */
  forceUpdatePassword?: boolean;
}

export interface FamilyMember {
  membershipId: string;
  userInfo?: { profilePicture?: string };
}

/** A delivery address as its form holds it. */
export interface ShopAddress {
  memberAddressId?: number;
  addressCategoryId?: number;
  addressDetails?: string;
  governorateId?: number;
  landmark?: string;
  zone?: string;
  mobileNumber?: string;
  lat?: number;
  long?: number;
  main?: boolean;
}

/** A delivery address as the server keeps it. */
export interface KeptShopAddress {
  memberAddressId: number;
  governorateId?: number;
  [field: string]: unknown;
}
