import type { Promises } from '../../http';

const CHOICE = 'id name';

const ACADEMY = `academyId# tvkAcademyId? title description? academyGallery?
  detailsPageBackgroundImageURL? previewCardImageURL? branches? branchId latitude? longitude?
  categories? articleCategoryId`;

const LEVELS = '/branches/:branchId/sports/:sportId/levels';
const SCHEDULE =
  '/branches/:branchId/sports/:academyId/levels/:levelId/ageRanges/:ageBracketId/schedule';
const TYPES = '/sportReservation/branches/:branchId/sport-groups/:sportGroupId/academy-types';

export const academiesPromises: Promises = {
  main: {
    'GET /academies/:id': ACADEMY,
    'GET /tvkAcademies/:id': ACADEMY,
    'GET /tvkAcademies/:id/branches': ACADEMY,
    'GET /branches/:branchId/academies': ACADEMY,
    'GET /branches/:branchId/sports': `tvkSports ${CHOICE}`,
    [`GET ${LEVELS}`]: CHOICE,
    [`GET ${LEVELS}/:levelId/ageRanges`]: CHOICE,
    [`GET ${SCHEDULE}`]: `trainingsSchedule group groupClass days day times coachName? time
      supervisor? name? phoneNumber?`,
    'GET /academies/subscriptions': `academySubscriptionId familyMemberMembershipId name
      nameSecondLanguage? image? academy academyId title?
      detailsPageBackgroundImageURL? branchId levelId
      ageBracketId`,
    'POST /academies/subscriptions': '',
    'DELETE /academies/subscriptions/:id': '',
    'GET /users/me/sportsMembers/:membershipId':
      'membershipId nameAr? nameEn? imageURL? memberUserId#',
    'POST /users/me/sportsMembers': '',
    'GET /sportReservation/members': 'name?',
    'GET /sportReservation/members/:membershipId/validate': 'data? name?',
    'POST /sportReservation/members/:membershipId/verify': 'code token',
    'POST /sportReservation/members': '',
    'GET /sportReservation/branches': CHOICE,
    'GET /sportReservation/branches/:branchId/sport-groups': CHOICE,
    [`GET ${TYPES}`]: 'academyId name registered registeredBranch?',
    'GET /sportReservation/relationships': CHOICE,
    'POST /sportReservation/members/:memberId/sports/validation':
      'isValid reason message? email phoneNumber',
    'POST /sportReservation/members/:memberId/sports': '',
    'GET /sportReservation/members/:memberId/academies': 'academyId name',
  },
  tv: {
    'GET /SRS/MasterData/GetAcademyList': `academyId sportGroupId name description? ageFrom?
      imageFile? listOfBranches? id`,
    'GET /SRS/Members/GetMembershipMembers': 'memberId name',
    'GET /SRS/Registration/MemberRegistrations': `academyId academyImage? reservationStatusKey
      reservationId allowZentaroForMember`,
    'GET /SRS/Reservation/CancelReservation': 'code Code',
  },
};
