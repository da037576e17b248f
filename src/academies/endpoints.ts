import { isRTL } from '@/platform/direction';

import { segment, value } from '@/core/api/endpoints/encode';
import type { Id } from '@/core/ids';

const LANG_CODE = isRTL ? 'ar' : 'en';

/** Academies, their players and reservations, skills reports. */
export const academiesEndpoints = {
  // Academies.
  getAcademy: (academyId: Id, dataSource: Id) =>
    `/academies/${segment(academyId)}?dataSource=${value(dataSource)}`,
  getAcademyByGroupId: (groupId: Id) => `/tvkAcademies/${segment(groupId)}`,
  getAcademyBranches: (academyId: Id) => `/tvkAcademies/${segment(academyId)}/branches`,
  getSportsByBranchId: (branchId: Id) => `branches/${segment(branchId)}/sports`,
  getBranches: '/branches',
  getAcademiesByBranchId: (branchId: Id) => `/branches/${segment(branchId)}/academies`,
  sports: (branchId: Id) => `/branches/${segment(branchId)}/sports`,
  levels: (branchId: Id, sportId: Id) =>
    `/branches/${segment(branchId)}/sports/${segment(sportId)}/levels`,
  ages: (branchId: Id, sportId: Id, levelId: Id) =>
    `/branches/${segment(branchId)}/sports/${segment(sportId)}/levels/${segment(levelId)}/ageRanges`,
  getAcademyTrainingsSchedule: (branchId: Id, sportId: Id, levelId: Id, ageRangeId: Id) =>
    `branches/${segment(branchId)}/sports/${segment(sportId)}/levels/${segment(levelId)}/ageRanges/${segment(ageRangeId)}/schedule`,
  getAcademiesSubscription: '/academies/subscriptions',
  subscribeAcademy: '/academies/subscriptions',
  deleteSubScription: (subscriptionId: Id) => `/academies/subscriptions/${segment(subscriptionId)}`,
  getSportsFamilyMembers: '/users/me/sportsMembers',
  verifySportsFamilyMember: (membershipId: Id) =>
    `/users/me/sportsMembers/${segment(membershipId)}`,
  addSportFamilyMember: '/users/me/sportsMembers',

  // Players, sports registration, academy reservation.
  verifyMember: (membershipId: Id) => `/sportReservation/members/${segment(membershipId)}/verify`,
  validateMember: (membershipId: Id) =>
    `/sportReservation/members/${segment(membershipId)}/validate`,
  getMember: (membershipId: Id) => `/sportReservation/members?membershipId=${value(membershipId)}`,
  addMember: (membershipId: Id) => `/sportReservation/members?membershipId=${value(membershipId)}`,
  getSRSbranches: () => 'sportReservation/branches',
  getSRSbranchesSports: (branchId: Id) =>
    `sportReservation/branches/${segment(branchId)}/sport-groups`,
  getRelationships: () => 'sportReservation/relationships',
  getFormAcadmies: (branchId: Id, sportGroupId: Id, memberId?: Id) =>
    `sportReservation/branches/${segment(branchId)}/sport-groups/${segment(sportGroupId)}/academy-types?${memberId ? `memberId=${value(memberId)}` : ''}`,
  validateSportsRegistration: (membershipId: Id) =>
    `sportReservation/members/${segment(membershipId)}/sports/validation`,
  submitSportsRegistration: (memberId: Id) =>
    `sportReservation/members/${segment(memberId)}/sports`,
  getSRSsportsFamilyMembers: (membershipId: Id) =>
    `sportReservation/members/${segment(membershipId)}/academies`,
  getAcademyReservation: (memberId: Id, academyId: Id) =>
    `sportReservation/members/${segment(memberId)}/academies/${segment(academyId)}`,
  getStartDates: (academyId: Id, fromDate: Id) =>
    `/sportReservation/academies/${segment(academyId)}/start-dates?fromDate=${value(fromDate)}`,
  getPaymentOptions: (academyId: Id, currentLevel: Id, branchId: Id) =>
    `/sportReservation/academies/${segment(academyId)}/payment-options?currentLevel=${value(currentLevel)}&branchId=${value(branchId)}`,
  getReservationPeriods: (
    academyId: Id,
    fromDate: Id,
    currentLevel: Id,
    priceOption: Id,
    branchId: Id,
  ) =>
    `/sportReservation/academies/${segment(academyId)}/reservation-periods?currentLevel=${value(currentLevel)}&fromDate=${value(fromDate)}&priceOption=${value(priceOption)}&branchId=${value(branchId)}`,
  getAvailableGroups: (memberId: Id, academyId: Id, startDate: Id, priceOptionId: Id) =>
    `/sportReservation/members/${segment(memberId)}/academies/${segment(academyId)}/groups?startDate=${value(startDate)}&priceOptionId=${value(priceOptionId)}`,
  addToWaitingList: (memberId: Id, academyId: Id, groupId: Id) =>
    `/sportReservation/members/${segment(memberId)}/academies/${segment(academyId)}/groups/${segment(groupId)}/waiting-list`,
  confirmGroup: (academyId: Id, memberId: Id, groupId: Id) =>
    `/sportReservation/members/${segment(memberId)}/academies/${segment(academyId)}/groups/${segment(groupId)}/confirm`,
  getAcademyDetails: (academyId: Id, memberId: Id, groupId: Id) =>
    `/sportReservation/members/${segment(memberId)}/academies/${segment(academyId)}/groups/${segment(groupId)}`,
  reservationDetailsWithInstallments: (memberId: Id, reservationId: Id) =>
    `/sportReservation/members/${segment(memberId)}/reservations/${segment(reservationId)}/`,
  getBranchNameForCard: (userId: Id) => `/users/${segment(userId)}/cards`,
  getSportReservationDetailsWithInstallments: (memberId: Id, reservationId: Id) =>
    `sportReservation/members/${segment(memberId)}/reservations/${segment(reservationId)}/`,

  // The sports server.
  getAcademies: `SRS/MasterData/GetAcademyList?langCode=${LANG_CODE}`,
  getSRSmembersSameMembership: (membershipId: Id) =>
    `SRS/Members/GetMembershipMembers?fileNumber=${value(membershipId)}&langCode=${LANG_CODE}`,
  getSRSmemberAcadmies: (playerId: Id) =>
    `/SRS/Registration/MemberRegistrations?langCode=${LANG_CODE}&loginMemberId=${value(playerId)}&playerId=${value(playerId)}`,
  cancelSportReservation: () => '/SRS/Reservation/CancelReservation',

  // Skills reports.
  zentaro: (membershipId: Id) => `/zentaro/members/${segment(membershipId)}`,
  zentaroRelative: (membershipId: Id) => `/zentaro/members/${segment(membershipId)}/relatives`,
  zentaroSports: (membershipId: Id) => `/zentaro/members/${segment(membershipId)}/sports`,
  years: (membershipId: Id, sport: Id) =>
    `/zentaro/members/${segment(membershipId)}/sports/${segment(sport)}/years`,
  quarters: (membershipId: Id, sport: Id, year: Id) =>
    `/zentaro/members/${segment(membershipId)}/sports/${segment(sport)}/years/${segment(year)}/quarters`,
  viewReport: (membershipId: Id, sport: Id, year: Id, quarter: Id) =>
    `/zentaro/members/${segment(membershipId)}/sports/${segment(sport)}/years/${segment(year)}/quarters/${segment(quarter)}/report`,
  getEvaluation: (memberId: Id, academyId: Id) =>
    `/zentaro/members/${segment(memberId)}/academies/${segment(academyId)}/evaluation`,
  zentaroRelativeById: (membershipId: Id) => `/zentaro/members/${segment(membershipId)}`,
  zentaroGetEvaluations: (memberId: Id, academyId: Id) =>
    `/Zentaro/api/Evaluation/GetLatestEvaluation?memberId=${value(memberId)}&academyId=${value(academyId)}&source=1`,
  zentaroGetEvaluationsById: (memberId: Id, academyId: Id, evaluationId: Id) =>
    `/Zentaro/api/Evaluation/GetLatestEvaluation?memberId=${value(memberId)}&academyId=${value(academyId)}&evaluationId=${value(evaluationId)}&source=1`,
  isLastEvaluationViewed: (memberId: Id, academyId: Id) =>
    `/Zentaro/api/Evaluation/IsLastEvaluationViewed?memberId=${value(memberId)}&academyId=${value(academyId)}`,
};
