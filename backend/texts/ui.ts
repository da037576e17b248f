import type { Texts } from '.';

export const uiTexts: Texts = {
  BACK: ['Back', 'رجوع'],
  CLOSE: ['Close', 'إغلاق'],
  NO_CONNECTION_PLACEHOLDER_TITLE: ['You are offline', 'لا يوجد اتصال بالإنترنت'],
  NO_CONNECTION_PLACEHOLDER_BODY: [
    'Check your connection. This page comes back by itself once you are online.',
    'تحقق من اتصالك بالإنترنت، وستعود هذه الصفحة تلقائيًا فور عودة الاتصال.',
  ],

  TO_CONFIRM: ['Confirm', 'تأكيد'],
  RESEND: ['Resend code', 'إعادة إرسال الرمز'],

  DO_YOU_WANT_TO_BACK: ['Do you want to leave?', 'هل تريد المغادرة؟'],
  ERASE_CONTENT: ['What you have entered will be lost.', 'ستفقد البيانات التي أدخلتها.'],
  STAY: ['Stay', 'البقاء'],
  LEAVE: ['Leave', 'مغادرة'],
  CUSTOMER_SERVICES: ['Customer service', 'خدمة العملاء'],

  SEARCH: ['Search', 'بحث'],
  TAB_TOOLTIP: ['Swipe for more tabs', 'مرر لعرض المزيد'],
  GALLERY_FILTER: ['Filter', 'تصفية'],

  // The button that leads out of an error, by the route that the server names.
  ERROR_ACTION_renewalScreen: ['Renew your membership', 'جدّد عضويتك'],
  ERROR_ACTION_profileScreen: ['Go to your profile', 'انتقل إلى ملفك الشخصي'],
};
