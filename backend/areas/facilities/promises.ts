import type { Promises } from '../../http';

const BRANCH = `branchId# title backgroundImageURL? longitude#? latitude#? tvkBranchId
  availableCountries? countryId#`;
const FACILITY = `facilityId name imageUrl? facilityCategory? facilityCategoryId# title branch?
  facilityArea?`;
const RESTAURANT = 'restaurantId title logoURL? restaurantImages? imageURL';
const MEAL = `restaurantCategoryMealId name price? description? mealImages? imageURL
  isTempImagePath?`;

export const facilitiesPromises: Promises = {
  main: {
    'GET /branches': BRANCH,
    'GET /branches/:branchId': `${BRANCH} masterPlanImageURL? branchGallery?`,
    'GET /branches/:branchId/gates': 'title gateOpenTimeIntervals? day startTime? endTime?',
    'GET /branches/:branchId/facilities': FACILITY,
    'GET /branches/:branchId/restaurants': RESTAURANT,
    'GET /branches/occupancy-rates': 'branchId title occupancyRate#? closed? tvkBranchId#',
    'GET /facilities/:facilityId': FACILITY,
    'GET /facilities/group/:groupId': `facilityGroup title imageUrl? facilityArea? facilities
      facilityId name`,
    'GET /facilities/:facilityId/questions-form': `questionsFormId questions questionId type title
      isMandatory? previewType? questionOptions? questionOptionId text`,
    'GET /facilities/questions-forms/:formId/responses': `ratingQuestion? questionId value type
      textQuestion? mcqQuestions isMandatory?`,
    'POST /facilities/questions-forms/:formId/responses': '',
    'GET /restaurants': RESTAURANT,
    'GET /restaurants/:restaurantId': `${RESTAURANT} restaurantGallery? branches?`,
    'GET /restaurants/:restaurantId/categories': `restaurantCategoryId name restaurantCategoryMeals
      ${MEAL}`,
    'GET /restaurants/categories/meals/:mealId': MEAL,
    'GET /users/:membershipId/cards': 'branch?',
    'GET /wifi-packages': 'wifiPackages? wifiPackageOption?',
  },
};
