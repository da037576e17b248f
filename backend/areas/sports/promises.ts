import type { Promises } from '../../http';

const NAMES = 'name nameArabic?';

const HOURS = 'fromHour# fromMinute# toHour# toMinute#';

/** How a player stands, which most requests answer. */
const DETAILS = `playerInfo playerId fileNumber ${NAMES}
  registrationInfo registrationId registrationStatus statusId# branch? branch.id# academyLevel? id
  availableAcademyBranches availableAcademyBranches.id#
  reservationInfo reservationId reservationStatus reservationStatus.id# fromDate toDate amount#
  reservationOptions minSelectionCount#? maxSelectionCount#? reservationOptionDetails
  trainingSessionsCount#?
  availableGroups levelGroupId isWaitingList waitingListIds? days? dayName dayNameArabic? ${HOURS}
  courtName? courtNameArabic? coachName? coachNameArabic?
  availableCourts courtId coaches coachId
  currentGroup reservationInstalments reservationInstalmentId instalmentNo# dueDate isExistsInCart
  status status.id#
  validationErrors?`;

export const sportsPromises: Promises = {
  srs: {
    'GET /Academy': `academyId# sportGroupId sportTypeId# ${NAMES} icon? logo? registeredMembers?
      playerStatus? branches id# cancelReservationInMinutes#? policyFile? isZentaroAllowed?`,
    'GET /Player/GetPlayerId': '',
    'GET /Member/GetMembershipMembers': `playerId fileNumber ${NAMES} playerStatus?`,
    'GET /Player': DETAILS,
    'POST /Registration/Add': DETAILS,
    'POST /Court': `id? ${HOURS} *`,
    'GET /Locker': 'id serialNumber',
    'POST /Coach': `dayId# ${HOURS} *`,
    'POST /Reservation/Add': DETAILS,
    'POST /Reservation/WaitingList': DETAILS,
    'GET /Reservation/Calendar': `date reservations? day ${HOURS} academy? icon? branch? player? ${NAMES}`,
    'GET /Cart/GetCart': `cartItem cartId systemItemId description descriptionArabic? amount#
      allowPayLater? itemDiscount? discountAmount#? discountTypeName? finalAmount#? player? ${NAMES}`,
    'GET /Cart/GetCartItemCount': '',
    'POST /Cart/AddItemToCart': '',
    'POST /Cart/RemoveItem': '',
    'POST /Cart/PostponeReservation': '',
    'POST /Payment/checkout': 'returnUrl',
    'POST /Payment/checkoutPoints': 'returnUrl',
  },
  tv: { 'GET /Payment/Cart/IsItemPaid/:id/3': '' },
};
