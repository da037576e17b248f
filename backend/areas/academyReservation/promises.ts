import type { Promises } from '../../http';

const CHOICE = 'name value';

const GROUP = `groupId gender? isFull isMemberInWaitingList trainingDays dayName fromHour toHour
  courtName? coachName`;

/** How a player does; texts come in pairs. */
const EVALUATION = `member name period evaluationPeriodArabic? evaluationPeriodEnglish year
  publishedEvaluations evaluationId periodNameArabic? periodNameEnglish
  evaluation finalResult? total? groupStatistics? highestScore average
  evaluationSkills factor evaluationFactorArabic? evaluationFactorEnglish factorScore? factorMaxScore
  skills skill skillArabic? skillEnglish skillScore maxScore skillRate? maxRate?`;

const ACADEMY = '/sportReservation/academies/:academyId';
const PLAYER = '/sportReservation/members/:memberId/academies/:academyId';

const SPORT = '/zentaro/members/:member/sports';

export const academyReservationPromises: Promises = {
  main: {
    [`GET ${PLAYER}`]: `isValid reason message? details hasSchedule trainingSchedule sessions
      weekDay trainingDate trainingTime from to coachName
      academy academyId name imageFile? memberRegistration memberName fileNumber currentLevel? branch?
      memberId branchId registrationId reservation fromDate currentLevelId academyReservationDateId
      leadTypeId`,
    [`GET ${ACADEMY}/start-dates`]: CHOICE,
    [`GET ${ACADEMY}/payment-options`]: CHOICE,
    [`GET ${ACADEMY}/reservation-periods`]: CHOICE,
    [`GET ${PLAYER}/groups`]: GROUP,
    [`POST ${PLAYER}/groups/:groupId/confirm`]: `AcademyName AcademyLevelName? ReservationPeriod#
      StartDate Amount SecondReminderDateStr *`,
    [`POST ${PLAYER}/groups/:groupId`]: 'reservationId',
    [`POST ${PLAYER}/groups/:groupId/waiting-list`]: GROUP,
    'GET /sportReservation/members/:memberId/reservations/:id': `reservation SKUID RedemptionMSISDN
      paymentDetails amount discountTypeName? discount? paidAmount finalAmount remainingAmount
      installments instalmentId reservationId academy name? enableFawryPayments enableVelkoraPoints
      enablePayMobPayments`,
    // The app keeps these records whole.
    'GET /zentaro/members/:member': '*',
    'POST /zentaro/members/:member/relatives': '',
    [`GET ${SPORT}`]: '*',
    [`GET ${SPORT}/:sport/years`]: '*',
    [`GET ${SPORT}/:sport/years/:year/quarters`]: '*',
    [`GET ${SPORT}/:sport/years/:year/quarters/:quarter/report`]: '*',
    'GET /zentaro/members/:member/academies/:academyId/evaluation': EVALUATION,
  },
  tv: { 'GET /SRS/Payment/StartV2': 'Data PaymentLink' },
  apic: {
    'GET /Zentaro/api/Evaluation/GetLatestEvaluation': EVALUATION,
    'GET /Zentaro/api/Evaluation/IsLastEvaluationViewed': '',
  },
};
