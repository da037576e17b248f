import { registry } from './registry';

export const contentImages = registry(() => ({
  action: require('./pictures/filter-black.webp'),
  blackClose: require('./pictures/close-black.webp'),
  calendarIcon: require('./pictures/calendar-grey.webp'),
  calendarIconActive: require('./pictures/calendar-yellow.webp'),
  closeButton: require('./pictures/close-white.webp'),
  calendarEventTime: require('./pictures/clock-white.webp'),
  calendarEventDesc: require('./pictures/text-white.webp'),
  calendarEventCategory: require('./pictures/tag-white.webp'),
  calendarIconEvent: require('./pictures/calendar-white.webp'),
  kenyaEventsGallery: require('./pictures/gallery-white.webp'),
}));
