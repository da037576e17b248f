import type { Texts } from '.';

export const academiesTexts: Texts = {
  // The way into the club's sports
  SRS_SPORTS_TITLE: ['Academies', 'الأكاديميات'],
  SRS_SPORTS_DESC: [
    'Find a sport for everybody in the family, aged 4 and up.',
    'اختر رياضة لكل فرد من أسرتك، من سن ٤ سنوات.',
  ],
  SRS_RESERVATIONS_TITLE: ['My academies', 'أكاديمياتي'],
  SRS_RESERVATIONS_DESC: [
    'See where your family trains, and manage your reservations.',
    'تابع تدريبات أسرتك، وأدِر حجوزاتك.',
  ],
  VIDEO_LARGER: ['Enlarge the video', 'تكبير الفيديو'],
  VIDEO_SMALLER: ['Shrink the video', 'تصغير الفيديو'],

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
  SPORT_RESERVATION_CANCEL: ['Cancel', 'إلغاء'],
  SPORT_RESERVATION_CANCEL_TITLE: [
    'Do you want to cancel this reservation?',
    'هل تريد إلغاء هذا الحجز؟',
  ],
  CONFIRMATION_SUBMIT: ['Yes, cancel it', 'نعم، ألغِ الحجز'],
  CONFIRMATION_DISCARD: ['Keep it', 'لا، احتفظ به'],
  SRS_PLAYER_NOACADEMIES_TITLE: ['No academies yet', 'لا توجد أكاديميات بعد'],
  SRS_PLAYER_NOACADEMIES_DESC: [
    'This player is not registered in any academy.',
    'هذا اللاعب غير مسجل في أي أكاديمية.',
  ],
  SRS_PLAYER_NOACADEMIES_DESC_TWO: [
    'Once they are registered, you will find their reservation here.',
    'بعد التسجيل ستجد الحجز هنا.',
  ],

  // Subscriptions, and those who have none
  ADD_SPORT: ['Add a sport', 'أضف رياضة'],
  ACADEMY_CALNDER: ['Training calendar', 'مواعيد التدريب'],
  SPORTS_SUBSCRIPTION_MENU: ['Subscription', 'الاشتراك'],
  SPORTS_UNSUBSCRIBE_BUTTON: ['End subscription', 'إنهاء الاشتراك'],
  SPORTS_ADD_SPORT_INTRO_HEADER: ['Time to play', 'حان وقت اللعب'],
  SPORTS_ADD_SPORT_INTRO_SUBTITLE: [
    'Add a sport for yourself or your family, and follow the trainings here.',
    'أضف رياضة لك أو لأسرتك، وتابع التدريبات من هنا.',
  ],
  SPORTS_WATCH_ACADEMIES: ['See our academies', 'شاهد أكاديمياتنا'],
};
