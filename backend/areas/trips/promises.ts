import type { Promises } from '../../http';

const NAMED = 'nameEnglish nameArabic';

/** What the lists say of a trip. */
const TRIP = `tripId tripTitleEnglish tripTitleArabic departureDate returnDate tripType tripTypeId ${NAMED}
  tripPhoto? orderNumber tripPhoto1 totalRate?`;

/** What its own page says besides. */
const WHOLE_TRIP = `${TRIP} tripDescriptionEnglish? tripDescriptionArabic? tripDetail? inlineDetail
  price? amount feature ageBracket travelerType
  rates? programRate? teamRate? priceRate? comment?`;

const CAPACITY = 'tripCapacity capacity consumption';

const RATE = 'rateId totalRate# programRate# teamRate# priceRate# comment? isPublished?';

export const tripsPromises: Promises = {
  apic: {
    'GET /Travel/api/Trips/LoadTravelSettings':
      'memberTravellerTypeId#? mainAdultID#? otherAdultID#? featureTypeRoomId#?',
    'GET /Travel/api/Trips/GetALlActiveTrip': TRIP,
    'GET /Travel/api/Trips/GetAllPreviousTrips': TRIP,
    'GET /Travel/api/Trips/GetTripAvailableRoom/:id': `featureId ${NAMED} ${CAPACITY}`,
    'GET /Travel/api/Trips/:id': WHOLE_TRIP,
    // The places go back as they came.
    'POST /Travel/api/Trips/GetRoomTraveller': '*',
    'GET /Travel/api/Reserve/GetClubBranch': `clubBranchId ${NAMED}`,
    'GET /Travel/api/Reserve/GetSourceList': 'sourceId',
    'GET /Travel/api/Reserve/GetTransactionType': '*',
    'GET /Travel/api/Reserve/GetTravellerType': 'travelerTypeId',
    'GET /Travel/api/Reserve/GetAgeBracket/:id': `ageBracketId ${NAMED} toAge`,
    'GET /Travel/api/Reserve/GetGroupedPriceList/:id': `featureTypeId featureTypeName perTraveller
      features featureId ${NAMED} isOptional maxSelectCount ${CAPACITY}
      price priceId ageBracketId travelerTypeId amount`,
    'GET /Travel/api/Reserve/IsMemberValid': `isValid messageArabic? member personNameEnglish
      personNameArabic`,
    'GET /Travel/api/Reserve/GetMemeberReseavation/:fileNumber': `reservationId reservationStatusId
      paidAmount trip ${WHOLE_TRIP} reservationDetail traveler fileNumber visitorName price.feature`,
    'POST /Travel/api/Reserve/StartReservation': 'reservationId',
    'POST /Travel/api/Reserve/CancelReservation': '',
    'GET /Travel/api/Payment/GetAllowedPaymentMethods': '*',
    'POST /Travel/api/Payment/checkout': 'returnUrl',
    'GET /Travel/api/Rate/GetMembersRate': RATE,
    'POST /Travel/api/Rate/AddRate': '',
    'POST /Travel/api/Rate/UpdateRate': '',
  },
};
