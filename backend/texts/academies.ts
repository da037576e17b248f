import type { Texts } from '.';

export const academiesTexts: Texts = {
  // The way into the club's sports
  SRS_SPORTS_TITLE: ['Academies', 'الأكاديميات'],
  SRS_SPORTS_DESC: [
    'Find a sport for everybody in the family, aged 4 and up.',
    'اختر رياضة لكل فرد من عائلتك، من سن 4 سنوات.',
  ],
  SRS_RESERVATIONS_TITLE: ['My academies', 'أكاديمياتي'],
  SRS_RESERVATIONS_DESC: [
    'See where your family trains, and manage your bookings.',
    'تابع تدريبات عائلتك، وأدِر حجوزاتك.',
  ],

  // An academy's page
  ABOUT_ACADEMY: ['About', 'عن الأكاديمية'],
  CLUBS: ['Branches', 'الفروع'],
  SRS_ACADEMY_ABOUT_CLUBS: ['About', 'عن الأكاديمية'],
  SRS_ACADEMY_DETAILS_CLUBS: ['Branches', 'الفروع'],
  SRS_ACADEMY_NEWS_CLUBS: ['News', 'الأخبار'],
  SRS_ACADEMY_GALLERY_CLUBS: ['Gallery', 'الصور'],
  SRS_ACADEMY_AGE_ALLOWS: ['Ages', 'من سن'],
  SRS_ACADEMY_AGE_YEARS: ['and up', 'فأكثر'],

  // Registering somebody: who, where and what
  ADD_SPORTS_HEADER_TITLE: ['Add a sport', 'أضف رياضة'],
  PICK_MEMBER: ['Who will play?', 'من سيلعب؟'],
  PICK_BRANCH: ['Branch', 'الفرع'],
  PICK_SPORT: ['Sport', 'الرياضة'],
  SRS_ACADEMIES_TITLE: ['Academy', 'الأكاديمية'],
  BRANCH_SELECT_ERROR: [
    'The sports of this branch could not be loaded.',
    'تعذّر تحميل رياضات هذا الفرع.',
  ],
  SPORT_SELECT_ERROR: [
    'The academies of this sport could not be loaded.',
    'تعذّر تحميل أكاديميات هذه الرياضة.',
  ],
  LEVEL_SELECT_ERROR: [
    'The ages of this level could not be loaded.',
    'تعذّر تحميل الفئات العمرية لهذا المستوى.',
  ],
  VALIDATE_SRS_ADD_SPORT_ERROR: [
    'We could not check this registration. Please try again.',
    'تعذّر التحقق من هذا التسجيل. يرجى المحاولة مرة أخرى.',
  ],

  // Whom the club calls about the player
  SPORT_DETAILS: ['Registration', 'التسجيل'],
  SRS_ADD_SPORT_DETAILS_TITLE: ['Almost there', 'اقتربنا من النهاية'],
  SRS_BASIC_INFO: ['Your membership', 'عضويتك'],
  SRS_MEMBER_NAME: ['Name', 'الاسم'],
  SRS_MEMBER_ID: ['Membership number', 'رقم العضوية'],
  SRS_SPORT_INFO: ['Academy', 'الأكاديمية'],
  MEMBER_NAME: ['Player', 'اللاعب'],
  SRS_CLUB_BRANCH: ['Branch', 'الفرع'],
  SPORT: ['Sport', 'الرياضة'],
  SRS_RESERVATION_INFO: ['How we reach you', 'بيانات التواصل'],
  MOBILE_NUMBER: ['Mobile number', 'رقم الموبايل'],
  SRS_RESPONSABLES: ['Responsible contact', 'الشخص المسؤول'],
  SRS_ADD_RESPONSIBLE_BTN: ['Add another contact', 'أضف شخصًا آخر'],

  // How it ended
  SRS_ALREAD_REGISTERD_TITLE: ['Already registered', 'مسجل بالفعل'],
  SRS_ALREADY_REGSISTERD_HEADER: [
    'This player is in the academy already',
    'هذا اللاعب مسجل في الأكاديمية بالفعل',
  ],
  SRS_ALREADY_REGSISTERD_BODY: [
    'You find the booking under “My academies”.',
    'ستجد الحجز في «أكاديمياتي».',
  ],
  SRS_ALREADY_REGSISTERD_BUTTON: ['Choose another academy', 'اختر أكاديمية أخرى'],
  SRS_MISSING_BIRTH_DATE_TITLE: ['Date of birth missing', 'تاريخ الميلاد غير مسجل'],
  SRS_MISSING_BIRTH_DATE_HEADER: ['We don’t know how old this player is', 'لا نعرف عمر هذا اللاعب'],
  SRS_MISSING_BIRTH_DATE_BODY: [
    'Please have the date of birth added at the membership office, then register again.',
    'يرجى إضافة تاريخ الميلاد في مكتب العضوية، ثم إعادة التسجيل.',
  ],
  SRS_MISSING_BIRTH_DATE_BUTTON: ['Back to the form', 'العودة إلى النموذج'],
  SRS_INVALID_AGE_BRACKET_TITLE: ['Another age', 'السن غير مناسبة'],
  SRS_INVALID_AGE_BRACKET_HEADER: [
    'This academy is for players of another age',
    'هذه الأكاديمية لفئة عمرية أخرى',
  ],
  SRS_INVALID_AGE_BRACKET_BODY: [
    'Have a look at the other academies: there is a group for nearly every age.',
    'اطّلع على الأكاديميات الأخرى، فلكل عمر تقريبًا مجموعة تناسبه.',
  ],
  SRS_INVALID_AGE_BRACKET_BUTTON: ['Choose another academy', 'اختر أكاديمية أخرى'],
  SRS_INVALID_BRANCH_TITLE: ['Another branch', 'الفرع غير متاح'],
  SRS_INVALID_BRANCH_HEADER: [
    'This branch doesn’t teach the sport any more',
    'لم تعد هذه الرياضة متاحة في هذا الفرع',
  ],
  SRS_INVALID_BRANCH_BODY: ['Please choose another branch.', 'يرجى اختيار فرع آخر.'],
  SRS_INVALID_BRANCH_BUTTON: ['Back to the form', 'العودة إلى النموذج'],
  SRS_INVALID_ACADEMY_TITLE: ['Academy closed', 'الأكاديمية مغلقة'],
  SRS_INVALID_ACADEMY_HEADER: ['This academy has closed', 'هذه الأكاديمية لم تعد متاحة'],
  SRS_INVALID_ACADEMY_BODY: ['Please choose another one.', 'يرجى اختيار أكاديمية أخرى.'],
  SRS_INVALID_ACADEMY_BUTTON: ['Back to the form', 'العودة إلى النموذج'],
  SRS_INVALID_GENDER_TITLE: ['Another group', 'المجموعة غير مناسبة'],
  SRS_INVALID_GENDER_HEADER: [
    'This academy has no group for this player',
    'لا توجد في هذه الأكاديمية مجموعة لهذا اللاعب',
  ],
  SRS_INVALID_GENDER_BODY: [
    'Girls and boys train apart here. Please choose another academy of the sport.',
    'يتدرب البنات والأولاد هنا في مجموعات منفصلة. يرجى اختيار أكاديمية أخرى للرياضة نفسها.',
  ],
  SRS_INVALID_GENDER_BUTTON: ['Choose another academy', 'اختر أكاديمية أخرى'],
  SRS_INVALID_MEMBER_ID_TITLE: ['Player unknown', 'اللاعب غير معروف'],
  SRS_INVALID_MEMBER_ID_HEADER: [
    'We don’t find this player in your membership',
    'لم نجد هذا اللاعب في عضويتك',
  ],
  SRS_INVALID_MEMBER_ID_BODY: [
    'Please choose the player again, or ask customer service.',
    'يرجى اختيار اللاعب مرة أخرى، أو التواصل مع خدمة العملاء.',
  ],
  SRS_INVALID_MEMBER_ID_BUTTON: ['Back to the form', 'العودة إلى النموذج'],
  SRS_SUCCESS_TITLE: ['Registered', 'تم التسجيل'],
  SRS_SUCCESS_HEADER: ['Welcome to the academy', 'أهلًا بك في الأكاديمية'],
  SRS_SUCCESS_BODY: [
    'The player is registered. Book a group now to save a place.',
    'تم تسجيل اللاعب. احجز مجموعة الآن لضمان مكان.',
  ],
  SRS_SUCCESS_BUTTON: ['Continue', 'متابعة'],
  // The due date may follow.
  SRS_PAY_BEFORE_DUE_DATE: [
    'Your place is booked. Please pay before the due date',
    'تم حجز مكانك. يرجى الدفع قبل تاريخ الاستحقاق',
  ],
  SRS_CANT_SUBSCRIBE_NOW_TITLE: ['Not open yet', 'التسجيل لم يبدأ'],
  SRS_CANT_SUBSCRIBE_NOW_HEADER: [
    'This academy takes no registrations now',
    'هذه الأكاديمية لا تستقبل تسجيلات الآن',
  ],
  SRS_CANT_SUBSCRIBE_NOW_BODY: [
    'It opens again before the next season. Until then, how about another sport?',
    'يُفتح التسجيل مرة أخرى قبل الموسم القادم. ما رأيك في رياضة أخرى حتى ذلك الحين؟',
  ],
  SRS_CANT_SUBSCRIBE_NOW_BUTTON: ['Choose another sport', 'اختر رياضة أخرى'],
  SRS_FULL_GROUPS_TITLE: ['No places left', 'لا توجد أماكن'],
  SRS_FULL_GROUPS_HEADER: ['All groups are full', 'جميع المجموعات مكتملة'],
  SRS_FULL_GROUPS_BODY: [
    'Places are often free again at the beginning of a month.',
    'غالبًا ما تتوفر أماكن جديدة في بداية كل شهر.',
  ],
  SRS_FULL_GROUPS_BUTTON: ['Choose another sport', 'اختر رياضة أخرى'],
  SRS_OWE_LAST_RESERVATION_FEES_TITLE: ['Fees due', 'رسوم مستحقة'],
  SRS_OWE_LAST_RESERVATION_FEES_HEADER: [
    'An earlier booking isn’t fully paid',
    'هناك حجز سابق لم يُسدَّد بالكامل',
  ],
  SRS_OWE_LAST_RESERVATION_FEES_BODY: [
    'Pay the rest under “My academies”, then register again.',
    'سدّد المبلغ المتبقي من «أكاديمياتي»، ثم أعد التسجيل.',
  ],
  SRS_OWE_LAST_RESERVATION_FEES_BUTTON: ['To the sports page', 'إلى صفحة الرياضة'],
  SRS_MISSING_DATA_TITLE: ['Details missing', 'بيانات ناقصة'],
  SRS_MISSING_DATA_HEADER: [
    'Something is missing in this player’s record',
    'بيانات هذا اللاعب غير مكتملة',
  ],
  SRS_MISSING_DATA_BODY: [
    'Please have it completed at the membership office.',
    'يرجى استكمالها في مكتب العضوية.',
  ],
  SRS_MISSING_DATA_BUTTON: ['To the academies', 'إلى الأكاديميات'],
  SRS_DEFAULT_ERROR_TITLE: ['That didn’t work', 'تعذّر إتمام الطلب'],
  SRS_DEFAULT_ERROR_HEADER: ['Something went wrong', 'حدث خطأ ما'],
  SRS_DEFAULT_ERROR_BODY: [
    'Please try again later, or ask customer service.',
    'يرجى المحاولة لاحقًا، أو التواصل مع خدمة العملاء.',
  ],
  SRS_DEFAULT_ERROR_BUTTON: ['To the academies', 'إلى الأكاديميات'],
  SRS_INELEGABLE: ['By invitation', 'بدعوة خاصة'],
  SRS_INELEGABLE_TO_REGISTER: [
    'This player can’t be registered yet',
    'لا يمكن تسجيل هذا اللاعب بعد',
  ],

  // Adding a player to the account
  SRS_ADD_PLAYER_TITLE: ['Add a player', 'أضف لاعبًا'],
  SRS_ADD_PLAYER_SEQNO_TEXT: [
    'Type the numbers from the player’s membership card.',
    'اكتب الأرقام المدونة على بطاقة عضوية اللاعب.',
  ],
  SRS_ADD_PLAYER_ADD_BUTTON_TEXT: ['Add', 'إضافة'],
  SRS_ADD_PLAYER_CHANGHE_MEMBERSHIP_BUTTON_TEXT: ['Another membership?', 'عضوية أخرى؟'],
  SRS_ADD_PLAYER_CANT_ADD_SELF_ERROR_TEXT: [
    'This is your own number. You are in the account already.',
    'هذا رقمك أنت، وأنت مضاف إلى الحساب بالفعل.',
  ],
  LOADING: ['One moment', 'لحظة من فضلك'],
  SPORT_RESERVATION_SELECT_MEMBERSHIP: ['Who would you like to add?', 'من تود إضافته؟'],
  SPORT_RESERVATION_SAME_MEMBERSHIP: ['Somebody of my family', 'فرد من عائلتي'],
  SPORT_RESERVATION_OTHER_MEMBERSHIP: ['Somebody of another membership', 'عضو من عضوية أخرى'],
  SRS_ADD_PLAYER_OTB_CHECKING_TEXT: ['Enter the code', 'أدخل الرمز'],
  SRS_ADD_PLAYER_OTB_BODY_TEXT: [
    'We have sent it to the player’s phone. Ask them to read it out.',
    'أرسلناه إلى هاتف اللاعب، اطلب منه أن يقرأه لك.',
  ],
  SRS_ADD_PLAYER_OTB_CHECKING_INPUT_TEXT: ['The six digits', 'الأرقام الستة'],
  SRS_ADD_PLAYER_OTB_CHECKING_TIMER_FIRST_PART_TEXT: ['Another code in', 'رمز جديد بعد'],
  SRS_ADD_PLAYER_OTB_CHECKING_TIMER_SECOND_PART_TEXT: ['s', 'ث'],
  SRS_ADD_PLAYER_OTB_CHECKING_RESEND_BUTTON_TEXT: ['No code yet?', 'لم يصل الرمز؟'],
  SRS_PLAYER_OTP_PLACEHOLDER: ['Send it again', 'أعد الإرسال'],
  SRS_ADD_PLAYER_OTB_CHECKING_CHECK_NOW_BUTTON_TEXT: ['Add the player', 'أضف اللاعب'],
  SRS_ADD_PLAYER_OTB_CHECKING_LOADING_SPINNER_TEXT: ['One moment', 'لحظة من فضلك'],
  SRS_ADD_PLAYER_SUCCESS_TITLE: ['Player added', 'تمت إضافة اللاعب'],
  SRS_ADD_PLAYER_SUCCESS_DISCRIPTION: [
    'You can now register them in an academy.',
    'يمكنك الآن تسجيله في إحدى الأكاديميات.',
  ],
  SRS_ADD_PLAYER_SUCCESS_BUTTON: ['Done', 'تم'],

  // Adding somebody of the family
  SPORTS_ADD_SPORT_FAMILY_FORM_TITLE: ['Who else plays?', 'من أيضًا سيلعب؟'],
  SPORTS_ADD_SPORT_FAMILY_FORM_BUTTON: ['Continue', 'متابعة'],
  SPORTS_ADD_SPORT_FAMILY_MEMBER_VERIFICATION_TITLE: ['Is this right?', 'هل هذا صحيح؟'],
  SPORTS_ADD_SPORT_FAMILY_MEMBER_VERIFICATION_SUBTITLE: [
    'We found this person in your membership.',
    'وجدنا هذا الشخص في عضويتك.',
  ],
  SPORTS_ADD_SPORT_FAMILY_MEMBER_ISMEMBER: ['Uses the app', 'يستخدم التطبيق'],
  SPORTS_ADD_SPORT_FAMILY_MEMBER_ISNONMEMBER: [
    'Has no account in the app yet',
    'ليس لديه حساب في التطبيق بعد',
  ],
  SPORTS_ADD_SPORT_FAMILY_SHARE_CARD_TITLE: ['Share the app', 'شارك التطبيق'],
  SPORTS_ADD_SPORT_FAMILY_SHARE_CARD_SUBTITLE: [
    'With their own account they see their trainings.',
    'بحساب خاص يمكنه متابعة تدريباته.',
  ],

  // The introduction to the sports pages
  SPORTS_TUTORIAL_1_TITLE: ['Find your sport', 'اكتشف رياضتك'],
  SPORTS_TUTORIAL_1_DESCRIPTION: [
    'See what the branches teach, and where.',
    'تعرّف على ما تقدمه الفروع وأماكن التدريب.',
  ],
  SPORTS_TUTORIAL_2_TITLE: ['Bring the family', 'شارك عائلتك'],
  SPORTS_TUTORIAL_2_DESCRIPTION: [
    'Register yourself and your children in a few steps.',
    'سجّل نفسك وأطفالك في خطوات قليلة.',
  ],
  SPORTS_TUTORIAL_3_TITLE: ['Never miss a training', 'لا تفوّت أي تدريب'],
  SPORTS_TUTORIAL_3_DESCRIPTION: [
    'Times, coaches and payments are all in the app.',
    'المواعيد والمدربون والمدفوعات كلها في التطبيق.',
  ],
  SPORTS_TUTORIAL_NEXT_BUTTON_TEXT: ['Next', 'التالي'],
  TUTORIALS_DONE: ['Let’s go', 'هيا نبدأ'],

  // When the classes train
  CLASS: ['Class', 'المجموعة'],
  SUPERVISOR_NAME: ['Supervisor', 'المشرف'],
  SUPERVISOR_PHONE: ['Phone', 'الهاتف'],

  // Each player's academies
  SPORT_RESERVATION_PICK_PLAYER: ['Choose a player', 'اختر اللاعب'],
  SPORT_RESERVATION_CHOOSE_PLAYER: [
    'Choose a player to see their academies.',
    'اختر لاعبًا لعرض أكاديمياته.',
  ],
  SPORT_RESERVATION_PAY_NOW: ['Pay now', 'ادفع الآن'],
  SPORT_RESERVATION_SCHEDULE_NOW: ['Schedule', 'المواعيد'],
  SPORT_RESERVATION_BOOK_NOW: ['Book now', 'احجز الآن'],
  SPORT_RESERVATION_ZENTARO: ['Skills', 'المهارات'],
  SPORT_RESERVATION_CANCEL: ['Cancel booking', 'إلغاء الحجز'],
  SPORT_RESERVATION_CANCEL_TITLE: [
    'Do you want to cancel this booking? Anything paid for it isn’t returned.',
    'هل تريد إلغاء هذا الحجز؟ لن يُرد أي مبلغ دُفع مقابله.',
  ],
  CONFIRMATION_SUBMIT: ['Yes, cancel it', 'نعم، ألغِ الحجز'],
  CONFIRMATION_DISCARD: ['Keep it', 'لا، احتفظ به'],
  SRS_PLAYER_NOACADEMIES_TITLE: ['No academies yet', 'لا توجد أكاديميات بعد'],
  SRS_PLAYER_NOACADEMIES_DESC: [
    'This player is not registered in any academy.',
    'هذا اللاعب غير مسجل في أي أكاديمية.',
  ],
  SRS_PLAYER_NOACADEMIES_DESC_TWO: [
    'Once they are registered, you will find their booking here.',
    'بعد التسجيل ستجد الحجز هنا.',
  ],

  // Subscriptions, and those who have none
  ADD_SPORT: ['Add a sport', 'أضف رياضة'],
  ACADEMY_CALNDER: ['Training calendar', 'مواعيد التدريب'],
  SPORTS_UNSUBSCRIBE_BUTTON: ['End subscription', 'إنهاء الاشتراك'],
  SPORTS_ADD_SPORT_INTRO_HEADER: ['Time to play', 'حان وقت اللعب'],
  SPORTS_ADD_SPORT_INTRO_SUBTITLE: [
    'Add a sport for yourself or your family, and follow the trainings here.',
    'أضف رياضة لك أو لعائلتك، وتابع التدريبات من هنا.',
  ],
  SPORTS_WATCH_ACADEMIES: ['See our academies', 'شاهد أكاديمياتنا'],
};
