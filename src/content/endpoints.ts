import { segment } from '@/core/api/endpoints/encode';
import type { Id } from '@/core/ids';

/** News and the calendar. */
export const contentEndpoints = {
  articles: '/articles',
  articlesCategories: '/articles/categories',
  getArticle: (articleId: Id) => `/articles/${segment(articleId)}`,
  getFeaturedArticles: '/articles/featured',
  getCalendarEvents: '/calendar/events',
  getEventsCategories: '/calendar/events/categories',
  getCalendarEventById: (eventId: Id) => `/calendar/events/${segment(eventId)}`,
  getCalendarSeparators: '/calendar/separators',
};
