import { memberStore } from './member/MemberStore';

/** The signed-in member's record in the form that the native online ordering takes. */
export function getUserData() {
  const { user, orderingToken } = memberStore;
  if (!user?.firstName) throw new Error('Online ordering needs a member with a name');
  const [firstName, ...others] = user.firstName.split(' ');
  const branch = user.favoriteBranch;
  return {
    createdAt: user.createdAt || null,
    userId: user.userId || null,
    email: user.email || null,
    hasSentJoinRequest: user.hasSentJoinRequest || false,
    refreshToken: orderingToken || null,
    related_shop_customer_id: user.related_shop_customer_id || null,
    membershipId: user.membershipId || null,
    isSuspended: user.isSuspended || false,
    isEmailVerified: user.isEmailVerified || false,
    isMainMember: user.isMainMember || false,
    accessLevel: user.accessLevel || null,
    countries: (user.countries ?? []).map(({ countryId, name, isoCode }) => ({
      countryId: countryId || null,
      name: name || '',
      isoCode: isoCode || '',
    })),
    appLanguage: user.appLanguage || '',
    firstName,
    firstNameAr: user.firstNameAr || '',
    freshchatRestoreId: user.freshchatRestoreId || null,
    lastName: others.join(' ') || firstName,
    profilePicture: user.profilePicture || '',
    phoneNumber: user.phoneNumber || '',
    notificationsCounterResetTime: user.notificationsCounterResetTime || null,
    hasSeenTooltip: user.hasSeenTooltip || false,
    favoriteBranchNotificationsEnabled: user.favoriteBranchNotificationsEnabled || false,
    favoriteBranch: {
      branchId: branch?.branchId || null,
      tvkBranchId: branch?.tvkBranchId || null,
      occupancyRate: branch?.occupancyRate || null,
      occupancyRateLastUpdated: branch?.occupancyRateLastUpdated || null,
      title: branch?.title || '',
    },
    role: { title: user.role?.title || '' },
    unseenNotificationsCount: user.unseenNotificationsCount || 0,
    rawPhoneNumber: user.rawPhoneNumber || '',
    countryCode: user.countryCode || '',
    membershipNumber: user.membershipNumber || '',
  };
}
