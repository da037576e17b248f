import type { Texts } from '.';

export const loyaltyTexts: Texts = {
  VELKORA_WELCOME: ['Welcome to Velkora', 'أهلًا بك في فيلكورا'],
  VELKORA_WIN_POINTS: [
    'Members of the club earn points with every visit, every booking and every meal.',
    'يكسب أعضاء النادي نقاطًا مع كل زيارة وكل حجز وكل وجبة.',
  ],
  VELKORA_EXCHANGE_POINTS: [
    'Spend them in the club and with our partners.',
    'ويمكنهم استخدامها في النادي ولدى شركائنا.',
  ],

  NO_WALLET_TITLE: ['You have no wallet yet', 'ليس لديك محفظة بعد'],
  NO_WALLET_DESCRIPTION: [
    'Points need a wallet to go into. Our team can open one for you in a minute.',
    'تحتاج نقاطك إلى محفظة، وسيفتحها لك فريقنا خلال دقيقة.',
  ],
  VELKORA_CONTACT_US: ['Write to us', 'راسلنا'],

  CHANGE_PHONE_TEXT: ['Your points need an Egyptian phone number', 'تتطلب نقاطك رقم هاتف مصريًا'],
  REGISTERED_PHONE_NUMBER_IS: ['Your number with us is', 'رقمك المسجل لدينا هو'],
  DETAILS_TEXT: [
    'Give us a number that starts with +20, and your wallet opens at once.',
    'أضف رقمًا يبدأ بـ ‎+20 لتُفتح محفظتك فورًا.',
  ],
  CHANGE_PHONE_NUMBER: ['Change my number', 'تغيير رقمي'],

  VELKORA_JOIN_REQUESTS: ['Your family would like to join', 'عائلتك تود الانضمام'],
  VELKORA_MEMBER_REQUESTS: ['wants to share your wallet', 'طلب لمشاركة محفظتك'],
  VELKORA_APPROVE_REQUEST: ['Approve', 'موافقة'],
  VELKORA_DECLINE_REQUEST: ['Decline', 'رفض'],

  OFFERS: ['Offers', 'العروض'],
  HISTORY: ['Used', 'المستخدمة'],
  VELKORA_OFFERS_DESCRIPTION_HEADER: ['Picked for you', 'مختارة لك'],
  ABOUT_OFFERS: [
    'Offers from the club and its partners, for members only.',
    'مزايا من النادي وشركائه، للأعضاء فقط.',
  ],
  EXPIRY_DATE: ['Until', 'حتى'],
  VELKORA_GET_OFFER: ['See the offer', 'عرض التفاصيل'],
  Velkora_No_Logs_Warning: ['Nothing used yet', 'لم تستخدم أي عرض بعد'],
  Velkora_No_Logs_Note: [
    'Offers that you have used are kept here.',
    'ستجد هنا العروض التي استخدمتها.',
  ],

  TAVROSA_PARTNER: ['Partner of Tavrosa', 'شريك تافروسا'],
  SHOW_CODE: ['Show my code', 'إظهار الرمز'],
  SHOW_STEPS: ['How to use it', 'طريقة الاستخدام'],
  SHARE_OFFER: ['Share the offer', 'مشاركة العرض'],
  SHARE_OFFER_LINK_MESSAGE: ['Look at this offer of the club:', 'شاهد هذا العرض من النادي:'],
  COPIED: ['Copied', 'تم النسخ'],
  VELKORA_OFFER_WITHOUT_CODE: [
    'We could not get your code. Please close this and try again.',
    'تعذر الحصول على الرمز. يرجى الإغلاق والمحاولة مرة أخرى.',
  ],
  VELKORA_OFFER_DETAILS_SUBSCRIBE_MODAL_SUBTITLE1: [
    'Tap the code to copy it.',
    'اضغط على الرمز لنسخه.',
  ],
  VELKORA_OFFER_DETAILS_SUBSCRIBE_MODAL_SUBTITLE2: ['Show it before you pay.', 'وأظهره قبل الدفع.'],
  VELKORA_OFFER_DETAILS_SUBSCRIBE_MODAL_CLOSE: ['Close', 'إغلاق'],
  CUSTOM_OFFER_CLICK_BUTTON: ['Take me there', 'انتقل إلى العرض'],
};
