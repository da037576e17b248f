import type { Texts } from '.';

export const campsTexts: Texts = {
  TAVROSA_CAMPS: ['Tavrosa camps', 'معسكرات تافروسا'],
  MY_CAMPS: ['My camps', 'معسكراتي'],
  PREVIOUS_CAMPS: ['Past camps', 'السابقة'],
  NO_CAMPS_FOUND: ['No camps found', 'لا توجد معسكرات'],

  // One camp.
  CAMP_DESCRIPTION: ['About the camp', 'عن المعسكر'],
  BACK_TO_PREVIOUS_CAMPS: ['Back to past camps', 'العودة إلى المعسكرات السابقة'],

  // The reservation's form: how many, and whom to call.
  PLEASE_SELECT_AT_LEAST_ONE_CAMPER: [
    'Please add at least one camper.',
    'يرجى إضافة مشارك واحد على الأقل.',
  ],
  EMERGENCY_CONTACTS: ['Whom can we call in an emergency?', 'بمن نتصل في حالات الطوارئ؟'],
  PLEASE_ENTER_A_VALID_PHONE_NUMBER: [
    'Please enter a local mobile number, without the country code.',
    'يرجى إدخال رقم موبايل محلي دون كود الدولة.',
  ],
  PLEASE_ENTER_A_VALID_EMAIL: [
    'Please enter a valid e-mail address.',
    'يرجى إدخال بريد إلكتروني صحيح.',
  ],

  // Who comes, and what they take.
  SELECT_CAMPER_RESERVATIONS_DETAILS: ['Who is coming to camp?', 'من سيشارك في المعسكر؟'],
  TEAMS: ['Team', 'الفريق'],
  NO_TEAMS_AVALIABLE: ['There is no team for this age.', 'لا يوجد فريق لهذا العمر.'],
  TEAMS_CAPACITY: ['Places in the team:', 'أماكن الفريق:'],
  TEAM_IS_COMPLETED: ['This team is full.', 'اكتمل هذا الفريق.'],
  NO_AVALIBLE_MEMBERS: ['This team has no places.', 'لا توجد أماكن في هذا الفريق.'],
  GRADE: ['School grade', 'المرحلة الدراسية'],
  MEDICAL_ISSUE: ['Health', 'الحالة الصحية'],
  MEDICAL_NOTES: ['Medical notes', 'ملاحظات طبية'],

  // What is missing before a reservation can be sent.
  PLEASE_FILL_THE_MISSING_DATA: ['Something is still missing', 'بعض البيانات ناقصة'],
  CAMPER_SEQUENCE_NUMBER: ['Sequence within your membership', 'الرقم التسلسلي في عضويتك'],
  SELECTED_TEAM: ['Team', 'الفريق'],
  // A membership number stands between these two.
  // A camper stands between the first one and the others.
  CAMPER: ['Camper', 'المشارك'],
  IS_MISSING_ALL_FEATURES_FROM_A_REQUIRED_GROUP: [
    'has not chosen what everybody needs.',
    'لم يختر ما يلزم الجميع.',
  ],
  AT_LEAST_SELECT_THIS_ONE: ['Choose at least', 'اختر على الأقل'],
  IS_MISSING_MANDATORY_FEATURE: ['still needs', 'ينقصه'],

  // After the reservation.
  CAMPS_SUCCESS_MESSAGE: ['Your places are booked.', 'تم حجز أماكنك.'],
  SELECTED_FEATURES: ['Booked', 'المحجوز'],
  ATTENDANCE_QR_CODE: ['Attendance code', 'رمز الحضور'],
  CAPMS_QR_CODE_POPUP_TITLE: ['Show this code at the bus', 'اعرض هذا الرمز عند الحافلة'],
  CAMPS_TERMS_AND_CONDITIONS: ['Terms of the camps', 'شروط المعسكرات'],
  CAMP_CANCEL_CONFIRMATIOM_MESSAGE: ['Tap OK to cancel your booking.', 'اضغط «حسنًا» لإلغاء حجزك.'],
  CAMP_CANCELLED_SUCCESSFULLY: ['Your booking is cancelled.', 'تم إلغاء حجزك.'],
  SOME_WENT_WRONG_WHILE_CANCELLING_CAMP: [
    'We could not cancel your booking. Please try again.',
    'تعذر إلغاء حجزك. يرجى المحاولة مرة أخرى.',
  ],
};
