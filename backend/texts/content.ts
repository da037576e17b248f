import type { Texts } from '.';

export const contentTexts: Texts = {
  LATEST_NEWS: ['Latest news', 'آخر الأخبار'],
  ALL_NEWS: ['All news', 'كل الأخبار'],

  GALLERY_FILTER_BRANCH: ['Branch', 'الفرع'],
  GALLERY_FILTER_ACADEMY: ['Academy', 'الأكاديمية'],
  GALLERY_FILTER_BUTTON: ['Show the pictures', 'عرض الصور'],
  CANCEL_FILTER: ['Clear the filter', 'إلغاء التصفية'],
  ALL_CATEGORIES: ['Category', 'الفئة'],

  CALENDAR_FILTER_MODAL_HEADER: ['Which events?', 'أي الفعاليات؟'],
  CALENDAR_FILTER_PLACEHOLDER: ['Choose a category', 'اختر فئة'],
  CALENDAR_FILTER_BUTTON_TEXT: ['Show these events', 'عرض هذه الفعاليات'],
  CALENDAR_EVENT_DAY_COMPONENT_DAY: ['Day', 'اليوم'],
  ALL_DAY_EVENT: ['All day', 'طوال اليوم'],
  CALENDAR_EVENT_START_DAY: ['From', 'من'],
  CALENDAR_EVENT_UNTILL: ['Until', 'حتى'],
  KENYA_EVENT_GALLEY: ['Pictures', 'الصور'],
};
