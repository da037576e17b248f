import type { Texts } from '.';

export const facilitiesTexts: Texts = {
  FACILITIES: ['Facilities', 'المرافق'],
  MASTER_PLAN: ['Plan', 'المخطط'],
  LOCATION: ['Location', 'الموقع'],
  BRANCH_GATES: ['Gates', 'البوابات'],
  SHARE_BRANCH_LINK_MESSAGE: [
    'Have a look at this branch of our club:',
    'ألقِ نظرة على هذا الفرع من نادينا:',
  ],

  SATURDAY: ['Saturday', 'السبت'],
  SUNDAY: ['Sunday', 'الأحد'],
  MONDAY: ['Monday', 'الاثنين'],
  TUESDAY: ['Tuesday', 'الثلاثاء'],
  WEDNESDAY: ['Wednesday', 'الأربعاء'],
  THURSDAY: ['Thursday', 'الخميس'],
  FRIDAY: ['Friday', 'الجمعة'],
  GATE_BRANCHES_TO: ['to', 'إلى'],
  GATE_BRANCHES_AM: ['AM', 'ص'],
  GATE_BRANCHES_PM: ['PM', 'م'],

  ACADEMY_INFO: ['About this academy', 'عن الأكاديمية'],
  ACADEMY_LOGIN_KENYA: ['Ask for it at the reception', 'اسأل عنها في الاستقبال'],

  CLUBS_OCCUPANCY_TITLE: ['How full is the club?', 'ما مدى ازدحام النادي؟'],
  CLUBS_OCCUPANCY_OTHER_CLUBS: ['All branches', 'جميع الفروع'],
  CLUBS_OCCUPANCY_LEVEL_HIGH: ['High', 'مرتفع'],
  CLUBS_OCCUPANCY_LEVEL_MEDIUM: ['Medium', 'متوسط'],
  CLUBS_OCCUPANCY_LEVEL_LOW: ['Low', 'منخفض'],
  CLUBS_OCCUPANCY_LEVEL_HIGH_ABBR: ['H', 'مرتفع'],
  CLUBS_OCCUPANCY_LEVEL_MEDIUM_ABBR: ['M', 'متوسط'],
  CLUBS_OCCUPANCY_LEVEL_LOW_ABBR: ['L', 'منخفض'],
  CLUBS_OCCUPANCY_SAFETY_INSTRUCTIONS: ['Healthy with a little distance', 'مسافة صغيرة لصحة أفضل'],
  CLUBS_OCCUPANCY_SAFETY_INSTRUCTIONS_DESC: [
    'Fewer people, fewer colds. Choose the branch that you visit most, see how full it is and come when it is quiet.',
    'كلما قلّ الزحام قلّت نزلات البرد. اختر الفرع الذي تزوره أكثر من غيره، وتابع ازدحامه، وتعالَ في وقت هادئ.',
  ],
  CLUBS_OCCUPANCY_CHOOSE_CLUB: ['Your branch', 'فرعك'],
  CLUBS_OCCUPANCY_SEND_NOTIFICATIONS: [
    'Tell me when it is quiet there',
    'أخبرني عندما يكون الفرع هادئًا',
  ],
  CLUBS_OCCUPANCY_SAVE: ['Save', 'حفظ'],

  MENU_TITLE: ['Menu', 'القائمة'],
  CLUBS_TITLE: ['Branches', 'الفروع'],
  GALLERY_TITLE: ['Pictures', 'الصور'],
  RESTAURANTS_VAT_HINT: ['Prices include VAT and service.', 'الأسعار شاملة الضريبة والخدمة.'],
  POUND: ['EGP', 'جنيه'],
  SPECIFICATIONS: ['What is in it', 'المكونات'],
  NO_DESCRIPTION: ['Ask at the counter, we like to tell.', 'اسأل فريقنا وسنخبرك بكل سرور.'],

  WIFI_SERVICES_TITLE: ['Wifi in the club', 'الواي فاي في النادي'],
  WIFI_SERVICES_SUBSCRIPTION_MODAL_TITLE: ['Wifi packages', 'باقات الواي فاي'],
  WIFI_SERVICE_NOT_AVAILABLE_SERVICES_CLUB: [
    'Not every branch has this service yet. Ask at the reception before you pay.',
    'الخدمة غير متاحة في جميع الفروع بعد. اسأل الاستقبال قبل الدفع.',
  ],
  WIFI_CHOOSE_PHONE_NUMBER_TITLE: ['Which number is the package for?', 'لأي رقم هذه الباقة؟'],
  WIFI_SERVICES_MY_NUMBER: ['My own number', 'رقمي'],
  WIFI_SERVICES_ANOTHER_NUMBER: ['Another number', 'رقم آخر'],
  WIFI_BILL_PHONE_NUMBER: ['The package is added to this number', 'تُضاف الباقة إلى هذا الرقم'],
  WIFI_SERVICES_PAY_NOW: ['See the packages', 'عرض الباقات'],
  WIFI_TUTORIAL_CONNECT: ['This is how you get online', 'طريقة الاتصال بالإنترنت'],
  WIFI_FIRST_TUTORIAL_STEP: [
    'Open the wifi settings of your phone.',
    'افتح إعدادات الواي فاي في هاتفك.',
  ],
  WIFI_SECOND_TUTORIAL_STEP: ['Choose the network “Tavrosa Club”.', 'اختر شبكة «Tavrosa Club».'],
  WIFI_THIRD_TUTORIAL_STEP: [
    'A page opens by itself. Type your mobile number there.',
    'ستفتح صفحة تلقائيًا، اكتب فيها رقم موبايلك.',
  ],
  WIFI_FOURTH_TUTORIAL_STEP: [
    'Type the code that we send you in a text message.',
    'اكتب الرمز الذي نرسله إليك في رسالة نصية.',
  ],
  WIFI_FIFTH_TUTORIAL_STEP: [
    'That is all. You stay connected until your package ends.',
    'هذا كل شيء! ستبقى متصلًا حتى تنتهي باقتك.',
  ],
};
