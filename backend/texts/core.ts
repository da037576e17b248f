import type { Texts } from '.';

export const coreTexts: Texts = {
  ERROR: ['Something went wrong. Please try again.', 'حدث خطأ ما. يرجى المحاولة مرة أخرى.'],
  SUCCESS: ['Done', 'تم'],
  TOKEN_SESSION_EXPIRED: [
    'Your session has expired. Please sign in again.',
    'انتهت جلستك. يرجى تسجيل الدخول مرة أخرى.',
  ],
};
