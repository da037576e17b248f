import type { Texts } from '.';

export const campsTexts: Texts = {
  CAMP_CANCELLED_SUCCESSFULLY: ['Your camp is cancelled.', 'تم إلغاء المعسكر.'],
  SOME_WENT_WRONG_WHILE_CANCELLING_CAMP: [
    'We could not cancel your camp. Please try again.',
    'تعذر إلغاء المعسكر. يرجى المحاولة مرة أخرى.',
  ],
};
