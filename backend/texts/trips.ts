import type { Texts } from '.';

export const tripsTexts: Texts = {
  TAVROSA_TRIPS: ['Tavrosa trips', 'رحلات تافروسا'],
  TRIPS: ['Trips', 'الرحلات'],
  MY_TRIPS: ['My trips', 'رحلاتي'],
  PREVIOUS_TRIPS: ['Past trips', 'السابقة'],
  NO_TRIPS_FOUND: ['No trips found', 'لا توجد رحلات'],
  RESERVE_NOW: ['Book now', 'احجز الآن'],
  DETAILS: ['Details', 'التفاصيل'],
  EGP: ['EGP', 'جنيه'],
  OK: ['OK', 'حسنًا'],
  CONTINUE: ['Continue', 'متابعة'],

  // One trip.
  RESERVATION_DETAILS: ['Your booking', 'حجزك'],
  VISITOR: ['Visitor', 'زائر'],
  TOTAL_AMOUNT: ['Total', 'الإجمالي'],
  PROGRAM: ['Programme', 'البرنامج'],
  DATE: ['Date', 'التاريخ'],
  PRICES: ['Prices', 'الأسعار'],
  TRIP_DESCRIPTION: ['About the trip', 'عن الرحلة'],
  REVIEWS: ['Reviews', 'آراء المشاركين'],
  FEEDBACK: ['In words', 'الرأي'],
  BACK_TO_PREVIOUS_TRIPS: ['Back to past trips', 'العودة إلى الرحلات السابقة'],
  RESERVE: ['Book', 'احجز'],
  PAY: ['Pay', 'ادفع'],
  RESERVATION_ALREADY_EXIST: [
    'You have a booking that isn’t paid yet. Pay or cancel it first.',
    'لديك حجز لم يتم دفعه بعد. يرجى دفعه أو إلغاؤه أولًا.',
  ],
  SOME_WENT_WRONG_FEATURE_CAPACITY: ['This trip is full', 'اكتملت أماكن هذه الرحلة'],
  NO_FEATURE_CAPICITY_FOUND: [
    'All places are taken. Have a look at our other trips.',
    'تم حجز جميع الأماكن. يمكنك الاطلاع على رحلاتنا الأخرى.',
  ],
  BACK_TO_TRIPS: ['Back to the trips', 'العودة إلى الرحلات'],
  CANCEL_CONFIRMATIOM_MESSAGE: ['Tap OK to cancel your booking.', 'اضغط «حسنًا» لإلغاء حجزك.'],
  TRIP_CANCELLED_SUCCESSFULLY: ['Your booking is cancelled.', 'تم إلغاء حجزك.'],
  SOME_WENT_WRONG_WHILE_CANCELLING_TRIP: [
    'We could not cancel your booking. Please try again.',
    'تعذر إلغاء حجزك. يرجى المحاولة مرة أخرى.',
  ],

  // Paying.
  SELECT_PAYMENT_METHOD: ['How would you like to pay?', 'كيف تود الدفع؟'],
  PAY_WITH: ['Pay with', 'ادفع عن طريق'],
  SOME_WENT_WRONG_WHILE_PAYMENT: ['We could not start the payment', 'تعذر بدء الدفع'],
  BACK_TO_CAMPS: ['Back to the camps', 'العودة إلى المعسكرات'],

  // The reservation's form: how many, and from where.
  SELECT_NUMBER_OF: ['Choose the number of', 'اختر عدد'],
  TRAVELLERS: ['travellers', 'المسافرين'],
  ROOMS: ['rooms', 'الغرف'],
  BRANCH: ['Branch', 'الفرع'],
  PLEASE_SELECT_THE_BRANCH: ['Please choose a branch.', 'يرجى اختيار الفرع.'],
  PLEASE_SELECT_AT_LEAST_ONE_ADULT: [
    'At least one adult has to come along.',
    'يجب أن يسافر شخص بالغ واحد على الأقل.',
  ],
  PLEASE_SELECT_ONE_ROOM_AT_LEAST: ['Please choose a room.', 'يرجى اختيار غرفة واحدة على الأقل.'],
  // A kind of room stands between these two.
  NO_AVALIABLE_ROOMS: ['There is no', 'لا توجد'],
  AVALIABLE: ['left.', 'متاحة.'],
  REACHED_TO_MAC_CAPACITY_FOOR_THIS_ROOM: [
    'There are no more rooms of this kind.',
    'لا يوجد المزيد من هذا النوع من الغرف.',
  ],

  // Who travels, and what they take.
  SELECT_TRAVELLERS_RESERVATIONS_DETAILS: ['Who is coming along?', 'من سيسافر؟'],
  ADULT_NO: ['Adult', 'بالغ'],
  CHILD_NO: ['Child', 'طفل'],
  REQUIRED: ['required', 'مطلوب'],
  SAME_MEMBERSHIP: ['My family', 'عضويتي'],
  DIFFERENT_MEMBERSHIP: ['Another member', 'عضوية أخرى'],
  MEMBERSHIP_NUM: ['Membership number', 'رقم العضوية'],
  SEQUENCE: ['Sequence', 'الرقم التسلسلي'],
  PHONE_NUMBER: ['Mobile number', 'رقم الموبايل'],
  MAX_ROOM_CAPACITY_IS: ['guests at most:', 'أقصى عدد للنزلاء:'],
  CHOOSE_YOUR_ROOM_FEATURE: ['For the whole room', 'للغرفة كلها'],
  REACHED_TO_MAX_TRAVELLER_COUNT: [
    'The room is full. Guests at most:',
    'الغرفة مكتملة. أقصى عدد للنزلاء:',
  ],
  NO_CAPACITY_FOUND_FOR_FEATURE: ['Fully booked:', 'اكتمل الحجز:'],
  MAXIMUM_SELECT_COUNT_IS: ['You can choose at most', 'أقصى عدد يمكن اختياره هو'],
  ACCEPT_TERMS_AND_CONDITIONS: ['I accept the terms and conditions', 'أوافق على الشروط والأحكام'],

  // What is missing before a reservation can be sent.
  INCOMPLETE_OR_INVALID_TRAVELLER_FILE_NUMBER: [
    'Please tell us who every traveller is',
    'يرجى استكمال بيانات جميع المسافرين',
  ],
  PLEASE_CHANGE_THE_FILENUMBER_OR_SEQUENCE_FOR_EACH_TRAVELLER: [
    'The same member is listed twice',
    'تم إدخال العضو نفسه مرتين',
  ],
  MANDATORY_SELECTION_FEATURES_MESSAGE_DAYUSE: [
    'Every adult member needs:',
    'يحتاج كل عضو بالغ إلى:',
  ],
  MANDATORY_SELECTION_FEATURES_MESSAGE_DAYUSE_VISITOR: [
    'Every adult visitor needs:',
    'يحتاج كل زائر بالغ إلى:',
  ],
  MANDATORY_SELECTION_CHILD_FEATURES_MESSAGE_DAYUSE: [
    'Every child of a member needs:',
    'يحتاج كل طفل عضو إلى:',
  ],
  MANDATORY_SELECTION_CHILD_FEATURES_MESSAGE_DAYUSE_VISITOR: [
    'Every child who visits us needs:',
    'يحتاج كل طفل زائر إلى:',
  ],
  // Stands before a list of places, and alone where the membership number is missing.
  MISSING_TRAVELLERS_INFO: [
    'Please complete the travellers’ details',
    'يرجى استكمال بيانات المسافرين',
  ],
  PLEASE_SELECT_MANDOTRY_FEATURES: [
    'Every traveller has to choose from:',
    'على كل مسافر الاختيار من:',
  ],
  PLEASE_SELECT_MANDOTRY_FEATURES_VISITOR: ['Every visitor needs:', 'يحتاج كل زائر إلى:'],
  INCOMPLETE_VISITOR_DATA: [
    'Please add each visitor’s name and mobile number',
    'يرجى إدخال اسم كل زائر ورقم موبايله',
  ],
  PLEASE_SELCET_TERMS_AND_CONDITIONS: [
    'Please accept the terms and conditions',
    'يرجى الموافقة على الشروط والأحكام',
  ],
  SOME_WENT_WRONG: ['Something went wrong', 'حدث خطأ ما'],

  // After the reservation.
  THANK_YOU: ['Thank you!', 'شكرًا لك!'],
  SUCCESS_MESSAGE: ['Your places are booked.', 'تم حجز أماكنك.'],
  ALERT_MESSAGE: [
    'We keep them for 24 hours. They are yours once you have paid.',
    'نحتفظ بالأماكن لمدة 24 ساعة، ويُؤكَّد الحجز بعد الدفع.',
  ],

  // Rating a trip.
  MY_TRIP_RATING: ['Your rating', 'تقييمك'],
  TRIP_RATE: ['How was the trip?', 'كيف كانت الرحلة؟'],
  RATE: ['Rate', 'التقييم'],
  MY_RATE: ['My rating', 'تقييمي'],
  UPDATE_RATE: ['Change my rating', 'عدّل تقييمي'],
  PROGRAM_RATE: ['Programme', 'البرنامج'],
  TEAM_RATE: ['Team', 'الفريق'],
  PRICE_RATE: ['Price', 'السعر'],
  YOUR_OPINION: ['Your opinion', 'رأيك'],
  RATE_VALIDATION_MESSAGE: ['Please rate the trip.', 'يرجى تقييم الرحلة.'],
  PROGRAM_VALIDATION_MESSAGE: ['Please rate the programme.', 'يرجى تقييم البرنامج.'],
  TEAM_VALIDATION_MESSAGE: ['Please rate the team.', 'يرجى تقييم الفريق.'],
  PRICE_VALIDATION_MESSAGE: ['Please rate the price.', 'يرجى تقييم السعر.'],
  OPINION_VALIDATION_MESSAGE: ['Please write a few words.', 'يرجى كتابة رأيك.'],
  RATE_ADDED_SUCCESSFULLY: ['Thank you for your rating.', 'شكرًا على تقييمك.'],
  RATE_UPDATED_SUCCESSFULLY: ['Your rating is changed.', 'تم تعديل تقييمك.'],
};
