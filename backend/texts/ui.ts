import type { Texts } from '.';

export const uiTexts: Texts = {
  BACK: ['Back', 'رجوع'],
  CLOSE: ['Close', 'إغلاق'],
  NO_CONNECTION_PLACEHOLDER_TITLE: ['You are offline', 'لا يوجد اتصال بالإنترنت'],
  NO_CONNECTION_PLACEHOLDER_BODY: [
    'Check your connection. This page comes back by itself once you are online.',
    'تحقق من اتصالك بالإنترنت، وستعود هذه الصفحة تلقائيًا فور عودة الاتصال.',
  ],

  PLEASE_WAIT: ['Please wait', 'يرجى الانتظار'],
  TO_CONFIRM: ['Confirm', 'تأكيد'],
  RESEND: ['Resend code', 'إعادة إرسال الرمز'],
  CODE_DIGIT: ['Digit %{number} of %{count}', 'الرقم %{number} من %{count}'],

  DO_YOU_WANT_TO_BACK: ['Do you want to leave?', 'هل تريد المغادرة؟'],
  ERASE_CONTENT: ['What you have entered will be lost.', 'ستفقد البيانات التي أدخلتها.'],
  STAY: ['Stay', 'البقاء'],
  LEAVE: ['Leave', 'مغادرة'],
  CUSTOMER_SERVICES: ['Customer service', 'خدمة العملاء'],

  CANCEL_CHOICE: ['Cancel', 'إلغاء'],
  SEARCH: ['Search', 'بحث'],
  CLEAR: ['Clear', 'مسح'],
  CHOOSE_COUNTRY: ['Choose a country', 'اختر الدولة'],
  STEP_OF: ['Step %{number} of %{count}', 'الخطوة %{number} من %{count}'],
  GALLERY_PICTURE: ['Picture %{number}', 'صورة %{number}'],
  GALLERY_VIDEO: ['Video %{number}', 'فيديو %{number}'],
  VIDEO: ['Video', 'فيديو'],
  PLAY: ['Play', 'تشغيل'],
  PAUSE: ['Pause', 'إيقاف مؤقت'],
  TAB_TOOLTIP: ['Swipe for more tabs', 'مرر لعرض المزيد'],
  GALLERY_FILTER: ['Filter', 'تصفية'],

  SHOW_PASSWORD: ['Show password', 'إظهار كلمة المرور'],
  HIDE_PASSWORD: ['Hide password', 'إخفاء كلمة المرور'],

  // The button that leads out of an error, by the route that the server names.
  ERROR_ACTION_renewalScreen: ['Renew your membership', 'جدّد عضويتك'],
  ERROR_ACTION_profileScreen: ['Go to your profile', 'انتقل إلى ملفك الشخصي'],
  PREVIOUS_MONTH: ['Previous month', 'الشهر السابق'],
  NEXT_MONTH: ['Next month', 'الشهر التالي'],
};
