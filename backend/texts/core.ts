import type { Texts } from '.';

export const coreTexts: Texts = {
  ERROR: ['Something went wrong. Please try again.', 'حدث خطأ ما. يرجى المحاولة مرة أخرى.'],
  SCREEN_NOT_LOADED: [
    'This page could not be loaded. Please check your connection.',
    'تعذر تحميل هذه الصفحة. يرجى التحقق من اتصالك بالإنترنت.',
  ],
  SUCCESS: ['Done', 'تم'],
  TOKEN_SESSION_EXPIRED: [
    'Your session has expired. Please sign in again.',
    'انتهت جلستك. يرجى تسجيل الدخول مرة أخرى.',
  ],
  TRY_AGAIN: ['Try again', 'حاول مرة أخرى'],
};
