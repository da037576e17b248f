import type { Texts } from '.';

export const navigationTexts: Texts = {
  // Tab bar
  HOME: ['Home', 'الرئيسية'],
  TAB_VELKORA: ['Velkora', 'فيلكورا'],
  SPORTS: ['Sports', 'الرياضة'],
  MENU: ['Menu', 'القائمة'],
  ET_HEADER_TITLE: ['E-tickets', 'التذاكر'],
  RENEWAL_TITLE_TAB: ['Renewal', 'التجديد'],
  BRANCHES: ['Branches', 'الفروع'],
  POINTS: ['Points', 'نقاط'],

  // Headers of the tabs
  HEADER_WELCOME_MESSAGE: ['Welcome to Tavrosa', 'أهلًا بك في تافروسا'],
  HEADER_LOGIN: ['Sign in or register', 'سجّل الدخول أو أنشئ حسابًا'],

  // Side menu
  PROFILE_AND_SETTINGS: ['Profile and settings', 'الملف الشخصي والإعدادات'],
  MEMBER_DATA_UPDATE: ['Family mobile numbers', 'أرقام موبايل العائلة'],
  SIDE_MENU_RENEWAL_BUTTON: ['Renew membership', 'تجديد العضوية'],
  OTHER_BENFITS_MENU: ['More benefits', 'مزايا أخرى'],
  MEMBER_SEPRATION_MENU: ['Member separation', 'فصل العضوية'],
  SETTINGS: ['Settings', 'الإعدادات'],
  CONTACT_CUSTOMER_SERVICE_SIDE_MENU_LABEL: ['Call me', 'اتصلوا بي'],
  TAVROSA: ['Tavrosa', 'تافروسا'],
  KENYA_POINTS: ['Redeem points', 'استبدال النقاط'],
  PAYMENTS_SCREEN_TITLE: ['My payments', 'مدفوعاتي'],
  CAMPS: ['Camps', 'المعسكرات'],
  LIVE_SCOORING: ['Live scores', 'النتائج المباشرة'],
  TRAVELS: ['Trips', 'الرحلات'],
  NEWS: ['News', 'الأخبار'],
  ACADEMIES: ['Academies', 'الأكاديميات'],
  RESTAURANTS: ['Restaurants', 'المطاعم'],
  GALLERY: ['Gallery', 'معرض الصور'],
  FACILITY_RATING_MENU: ['Rate our facilities', 'قيّم مرافقنا'],
  THE_POINTS: ['Points', 'نقاط'],
  REFERRALS: ['Invite friends', 'دعوة الأصدقاء'],
  SOCIAL_MEDIA: ['Stay in touch', 'ابق على تواصل'],
  APP_RATING: ['Rate the app', 'قيّم التطبيق'],
  RATING_LINK: ['https://www.tavrosa.example/app', 'https://www.tavrosa.example/ar/app'],
  FACEBOOK: ['Facebook', 'فيسبوك'],
  FACEBOOK_LINK: [
    'https://social.tavrosa.example/facebook',
    'https://social.tavrosa.example/facebook-ar',
  ],
  INSTAGRAM: ['Instagram', 'إنستغرام'],
  INSTAGRAM_LINK: [
    'https://social.tavrosa.example/instagram',
    'https://social.tavrosa.example/instagram-ar',
  ],
  MODIFYING_FILE: ['Edit profile', 'تعديل الملف'],
  MENU_CALL_US_NUMBER: ['19190', '19190'],
  KENYA_MENU_CALL_US_NUMBER: ['+254700000190', '+254700000190'],

  // Settings
  DARK_MODE: ['Dark mode', 'الوضع الداكن'],
  CHANGE_PASSWORD: ['Change password', 'تغيير كلمة المرور'],
  CHANGE_LANGUAGE: ['العربية', 'English'],
  RELEASE_NOTES_LAST_UPDATES: ['What’s new', 'الجديد في التطبيق'],
  DELETE_ACCOUNT_REQUEST: ['Delete account', 'حذف الحساب'],
  CHANGE_COUNTRY: ['Change country', 'تغيير الدولة'],
  TERMS_AND_CONDITIONS: ['Terms and conditions', 'الشروط والأحكام'],
  LOGOUT: ['Sign out', 'تسجيل الخروج'],
  DO_YOU_WANT_TO_LOGOUT: ['Do you want to sign out?', 'هل تريد تسجيل الخروج؟'],
  DO_YOU_WANT_TO_DELETE: [
    'Delete your account? This can’t be undone.',
    'هل تريد حذف حسابك؟ لا يمكن التراجع عن ذلك.',
  ],
  DELETE: ['Delete', 'حذف'],
  DELETED: ['Your account has been deleted.', 'تم حذف حسابك.'],
  app_version_preText: ['Version', 'الإصدار'],

  // Country choice
  COUNTRY_PICKER_TITLE: ['Where is your club?', 'أين يقع ناديك؟'],
  COUNTRY_PICKER_SUB_TITLE: ['Choose a country', 'اختر الدولة'],
  COUNTRY_PICKER_BUTTON_TEXT: ['Continue', 'متابعة'],
  COUNTRIES_EG: ['Egypt', 'مصر'],
  COUNTRIES_KE: ['Kenya', 'كينيا'],
  COUNTRIES_MU: ['Mauritius', 'موريشيوس'],

  // Onboarding
  ON_BOARDING_MAIN_TITLE: ['Your club in your pocket', 'ناديك في جيبك'],
  ON_BOARDING_MAIN_DESCRIPTION: [
    'Your card, your academies, the news of the club: it all starts on one page.',
    'بطاقتك وأكاديمياتك وأخبار ناديك، كل ذلك من صفحة واحدة.',
  ],
  ON_BOARDING_SECONDARY_TITLE: ['Dark or light?', 'داكن أم فاتح؟'],
  ON_BOARDING_SECONDARY_DESCRIPTION: [
    'Choose how the app looks. You can change it at any time in the settings.',
    'اختر مظهر التطبيق، ويمكنك تغييره في أي وقت من الإعدادات.',
  ],
  CONFIRM: ['Confirm', 'تأكيد'],

  // Forced update
  UPDATE_SCREEN_HEADER: ['Time for an update', 'حان وقت التحديث'],
  UPDATE_SCREEN_SUBHEADER: [
    'This version no longer works with the club’s services. The new one takes a minute to install.',
    'لم يعد هذا الإصدار يعمل مع خدمات النادي. تثبيت الإصدار الجديد يستغرق دقيقة واحدة.',
  ],
  UPDATE_SCREEN_BUTTON: ['Update now', 'التحديث الآن'],
};
