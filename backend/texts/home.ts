import type { Texts } from '.';

export const homeTexts: Texts = {
  OTHER_BENFITS_TITLE: ['More benefits', 'مزايا أخرى'],
  VELKORA_OFFERS_SHOW_MORE: ['See all', 'عرض الكل'],

  CLUBS_OCCUPANCY_BRANCH_CLOSED: ['Closed now', 'مغلق الآن'],
  CLUBS_OCCUPANCY_NO_DATA: ['No figures yet', 'لا توجد بيانات بعد'],
  CLUBS_OCCUPANCY_DESCRIPTION_HIGH: [
    'Very busy. Come a little later if you can.',
    'مزدحم جدًا. يُفضّل الحضور لاحقًا.',
  ],
  CLUBS_OCCUPANCY_DESCRIPTION_MEDIUM: [
    'Some company, and room for you.',
    'بعض الأعضاء هناك، ولا يزال المكان يتسع لك.',
  ],
  // The home says this up to 65 percent, the occupancy screen only below 50: both must be true between.
  CLUBS_OCCUPANCY_DESCRIPTION_LOW: [
    'Room for everybody. A good time to come.',
    'المكان يتسع للجميع. وقت مناسب للزيارة.',
  ],

  CARD_RECEIVE_WIDGET_TITLE: ['Your membership card is waiting at', 'بطاقة عضويتك في انتظارك في'],
  CARD_RECEIVE_WIDGET_BRANCH_NAME: ['the branch you joined', 'الفرع الذي اشتركت فيه'],

  AVAILABLE_POINTS: ['Points to spend', 'النقاط المتاحة'],
  SINGLE_POINT: ['points', 'نقطة'],
  POINT_WINNER: [
    'Collect more with every visit and every purchase',
    'اجمع المزيد مع كل زيارة وكل عملية شراء',
  ],
  WORTH_IN_POUND: ['Worth', 'القيمة'],
  POINTS_USED: ['Spent so far', 'المستخدم حتى الآن'],
  VELKORA_CONTROL_ACCOUNT: ['Manage my account', 'إدارة حسابي'],
  VELKORA_ACCOUNT_CONTROL_EGP: ['EGP', 'جنيه'],
  VELKORA_ACCOUNT_CONTROL_MAIN_MEMBER_LABEL: ['Main member', 'العضو الأساسي'],
  VELKORA_ACCOUNT_CONTROL_NON_MAIN_LABEL: ['Family member', 'فرد من العائلة'],
  VELKORA_NO_POINTS_CARD_TITLE: ['Your first points are waiting', 'نقاطك الأولى في انتظارك'],
  VELKORA_NO_POINTS_CARD_SUBTITLE: [
    'See how a visit, a booking or a friend earns them.',
    'اكتشف كيف تكسبها بزيارة أو حجز أو دعوة صديق.',
  ],
  VELKORA_NO_POINTS_CARD_BUTTON: ['Start collecting', 'ابدأ الجمع'],
};
