import { isRTL } from '@/platform/direction';

import { segment, value } from '@/core/api/endpoints/encode';
import type { Id } from '@/core/ids';

const LANGUAGE_NAME = isRTL ? 'Arabic' : 'English';

/** Branches, facilities and restaurants. */
export const facilitiesEndpoints = {
  getBranches: '/branches',
  getAllBranchesRates: '/branches/occupancy-rates',
  getBranch: (branchId: Id) => `/branches/${segment(branchId)}`,
  getBranchGates: (branchId: Id) => `/branches/${segment(branchId)}/gates`,
  getAcademiesByBranchId: (branchId: Id) => `/branches/${segment(branchId)}/academies`,
  getFacilitiesByBranchId: (branchId: Id) => `/branches/${segment(branchId)}/facilities`,
  getFacilityById: (facilityId: Id) => `/facilities/${segment(facilityId)}`,
  getFacilitiesGroup: (groupId: Id) => `/facilities/group/${segment(groupId)}`,
  getFacilityForm: (facilityId: Id) => `/facilities/${segment(facilityId)}/questions-form`,
  getUserFormResponse: (questionsFormId: Id) =>
    `/facilities/questions-forms/${segment(questionsFormId)}/responses`,
  submitFacilityRating: (questionsFormId: Id) =>
    `/facilities/questions-forms/${segment(questionsFormId)}/responses`,
  submitFacilityForm: (formId: Id) => `/facilities/forms/${segment(formId)}/response`,
  getRestaurants: '/restaurants',
  getRestaurantsByBranchId: (branchId: Id) => `/branches/${segment(branchId)}/restaurants`,
  getRestaurant: (restaurantId: Id) => `/restaurants/${segment(restaurantId)}`,
  getRestaurantCategories: (restaurantId: Id) => `/restaurants/${segment(restaurantId)}/categories`,
  getMealById: (mealId: Id) => `/restaurants/categories/meals/${segment(mealId)}`,
  wifiPackages: '/wifi-packages',
  announcements: '/articles',
  getBranchName: (membershipId: Id) => `/users/${segment(membershipId)}/cards`,
  getCardBranchByMembershipId: (membershipId: Id) =>
    `/AccessControl/Persons/GetBranchForReceiveCards?filenumber=${value(membershipId)}&Language=${LANGUAGE_NAME}`,
};
