import type { Texts } from '.';

export const notificationsTexts: Texts = {
  NOTIFICATION_HEADER_TITLE: ['Notifications', 'الإشعارات'],
  notifications_tab_tile: ['What’s new', 'آخر المستجدات'],
  NOTIFICATIONS_EMPTY_SCREEN: [
    'Nothing new yet. News from your club will show up here.',
    'لا جديد حتى الآن. ستظهر أخبار ناديك هنا.',
  ],
  TODAY: ['Today', 'اليوم'],
  YESTERDAY: ['Yesterday', 'أمس'],
  DAYS_AGO: ['days ago', 'أيام مضت'],
  SHOW_MORE: ['Show more', 'عرض المزيد'],
  URL_NOT_VALID: ['This link could not be opened.', 'تعذر فتح هذا الرابط.'],
};
