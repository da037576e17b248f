import type { Promises } from '../../http';

const NAMED = 'nameEnglish nameArabic';

const CHOICE = `id# ${NAMED}`;

/** Any field of a camp may be missing, as long as it can be known and booked. */
const CAMP = `campId# campTitleEnglish campTitleArabic? campType emergencyContactRequired coverImage?
  campPhoto? departureDate? returnDate?`;

const RESERVATION = `reservationId# reservationStatusId# paidAmount#? camp ${CAMP}`;

export const campsPromises: Promises = {
  apic: {
    'GET /Travel/api/Camp/GetALlActiveCamp': CAMP,
    'GET /Travel/api/Camp/GetAllPreviousCamp': CAMP,
    'GET /Travel/api/Camp/:id': `${CAMP} price? campDescriptionEnglish? campDescriptionArabic?`,
    'GET /Travel/api/CampReservation/GetSourceList': 'sourceId#',
    'GET /Travel/api/CampReservation/GetCamperType': 'camperTypeId#',
    'GET /Travel/api/CampReservation/GetGrades': CHOICE,
    'GET /Travel/api/CampReservation/GetMedicalIssue': CHOICE,
    'GET /Travel/api/CampReservation/GetAgeBracket/:id': `ageBracketId# ${NAMED}`,
    'GET /Travel/api/CampReservation/GetPriceList/:id/:bracket': `featureTypeName featureTypeArabic?
      maxSelectCount# features featureId# featureTypeId# priceId# featureName featureNameArabic?
      amount# isOptional avaliableCapacity#`,
    'GET /Travel/api/CampReservation/GetMemberAvailableTeams/:id/:fileNumber': `teamId# teamName
      teamsAgeBracketId# capacity# consumed# teamMembers nameEn nameAr? fileNumber memberNameEn
      memberNameAr`,
    'GET /Travel/api/CampReservation/GetMemeberReservation/:fileNumber': RESERVATION,
    'GET /Travel/api/CampReservation/GetReservationDetails/:id': `reservationStatusId# camp ${CAMP}
      attendanceQrCode reservationDetail amount# camper fileNumber visitorName? visitorNameAr?
      price feature ${NAMED} camperGridDetailsDto gradeName? teamName? medicalNotes`,
    'POST /Travel/api/CampReservation/StartReservation': `reservationId# returnMessageEn
      returnMessageAr`,
    'POST /Travel/api/CampReservation/CancelReservation': '',
    'POST /Travel/api/CampReservation/checkout': 'returnUrl',
  },
};
