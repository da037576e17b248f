import type { Promises } from '../../http';

const ARTICLE = 'articleId# title? preview? startDate? imageURL? articleCategory?';

const EVENT = `eventId# title startDate endDate imageURL? eventCategory? eventCategoryId# color? isAllDay?
  isMultipleDays? index#? numberOfDays#? isLastDay?`;

export const contentPromises: Promises = {
  main: {
    'GET /articles': ARTICLE,
    'GET /articles/featured': ARTICLE,
    'GET /articles/categories': 'articleCategoryId# title',
    'GET /articles/:id': `article languageCode? articleId# title createdAt? body? imageURL? videoURL?
      articleCategory? articleImages articleImageId# gallery imageId#? gallery.imageURL`,
    'GET /calendar/events': EVENT,
    'GET /calendar/events/:id': `${EVENT} description? eventImages? gallery gallery.imageURL videoURL?`,
    'GET /calendar/events/categories': 'eventCategoryId# title',
    'GET /calendar/separators': 'separatorId# date imageURL',
  },
};
