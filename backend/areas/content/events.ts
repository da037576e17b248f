import type { Request } from 'express';

import { pictureAddress, Refusal, say, type AreaRoutes, type Text } from '../../http';

interface Plan {
  title: Text;
  description: Text;
  categoryId: number;
  picture: string;
  more?: string[];
  /** Hours of the day; none for an event that takes the whole day. */
  hours?: [from: number, to: number];
  days?: number;
  /** Days between one time and the next. */
  every: number;
  /** Days from the beginning of the year to the first time. */
  first: number;
}

const HOUR = 60 * 60 * 1000;

const categories: { eventCategoryId: number; title: Text; color: string }[] = [
  { eventCategoryId: 1, title: ['Sports', 'رياضة'], color: '#1B6E53' },
  { eventCategoryId: 2, title: ['Family', 'عائلة'], color: '#8A4B08' },
  { eventCategoryId: 3, title: ['Music and food', 'موسيقى وطعام'], color: '#6A2C70' },
];

const plans: Plan[] = [
  {
    title: ['Padel ladder night', 'ليلة تصنيف البادل'],
    description: [
      'Everybody plays three short matches. Winners climb, and nobody goes home without a partner for next week.',
      'يلعب الجميع ثلاث مباريات قصيرة. يصعد الفائزون، ويجد كل لاعب شريكًا للأسبوع القادم.',
    ],
    categoryId: 1,
    picture: 'padel-night',
    more: ['padel', 'squash'],
    hours: [18, 21],
    every: 7,
    first: 3,
  },
  {
    title: ['Family swim', 'سباحة العائلة'],
    description: [
      'The big pool belongs to parents and children, with rings, balls and a coach who watches.',
      'المسبح الكبير للآباء والأطفال مع العوامات والكرات ومدرب يراقب.',
    ],
    categoryId: 2,
    picture: 'pool-nairobi',
    hours: [10, 12],
    every: 14,
    first: 5,
  },
  {
    title: ['Garden barbecue', 'شواء في الحديقة'],
    description: [
      'The grill is on from noon. Bring a salad, and a chair if you like the shade best.',
      'تبدأ الشواية عند الظهر. أحضر سلطة، وكرسيًا إن كنت تفضل الظل.',
    ],
    categoryId: 3,
    picture: 'restaurant-garden',
    more: ['dish-grill', 'juices', 'dish-dessert', 'dish-salad'],
    hours: [12, 16],
    every: 28,
    first: 12,
  },
  {
    title: ['Highlands camp', 'معسكر المرتفعات'],
    description: [
      'Three days on the hills with tents, ponies and one very large fire.',
      'ثلاثة أيام على التلال مع الخيام والخيول ونار كبيرة.',
    ],
    categoryId: 2,
    picture: 'camp-highlands',
    hours: [9, 17],
    days: 3,
    every: 91,
    first: 20,
  },
  {
    title: ['Open day', 'يوم مفتوح'],
    description: [
      'Friends and neighbours see the club for free.',
      'يزور الأصدقاء والجيران النادي مجانًا.',
    ],
    categoryId: 2,
    picture: 'club-nairobi',
    every: 60,
    first: 33,
  },
];

const EMPTY_DATE = { hours: undefined, days: 1 };

/** The midnight in Nairobi that many days after the beginning of this year. */
const dayOfYear = (day: number): number =>
  Date.UTC(new Date().getFullYear(), 0, 1 + day) - 3 * HOUR;

/** Every plan as often as it takes place this year; longer ones once for each of their days. */
function yearOf(request: Request) {
  return plans.flatMap((plan, index) =>
    Array.from({ length: Math.ceil((365 - plan.first) / plan.every) }, (_time, time) => {
      const { hours, days = 1 } = { ...EMPTY_DATE, ...plan };
      const first = plan.first + time * plan.every;
      const begins = dayOfYear(first) + (hours?.[0] ?? 0) * HOUR;
      const ends = dayOfYear(first + days - 1) + (hours?.[1] ?? 24) * HOUR;
      const category = categories.find(each => each.eventCategoryId === plan.categoryId);
      return Array.from({ length: days }, (_day, day) => ({
        eventId: (index + 1) * 100 + time,
        title: say(request, ...plan.title),
        startDate: begins + day * 24 * HOUR,
        endDate: ends,
        imageURL: pictureAddress(request, plan.picture),
        eventCategory: category && { ...category, title: say(request, ...category.title) },
        isAllDay: !hours,
        isMultipleDays: days > 1,
        index: day + 1,
        numberOfDays: days,
        isLastDay: day === days - 1,
      }));
    }).flat(),
  );
}

/** The calendar of the Kenyan club. */
export const events: AreaRoutes = ({ main }) => {
  main.get('/calendar/events', (request, response) => {
    const { eventCategoryId } = request.query;
    const data = yearOf(request).filter(
      ({ eventCategory }) =>
        !eventCategoryId || eventCategory?.eventCategoryId === Number(eventCategoryId),
    );
    response.json({ data });
  });

  main.get('/calendar/events/categories', (request, response) => {
    response.json({
      data: categories.map(({ eventCategoryId, title }) => ({
        eventCategoryId,
        title: say(request, ...title),
      })),
    });
  });

  main.get('/calendar/separators', (request, response) => {
    const data = ['athletics', 'safari', 'camp-highlands', 'gifts'].map((picture, season) => ({
      separatorId: season + 1,
      date: dayOfYear(season * 91),
      imageURL: pictureAddress(request, picture),
    }));
    response.json({ data });
  });

  main.get('/calendar/events/:id', (request, response) => {
    const event = yearOf(request).find(({ eventId }) => String(eventId) === request.params.id);
    const plan = event && plans[Math.floor(event.eventId / 100) - 1];
    if (!plan) {
      throw new Refusal(404, {
        code: 404,
        message: say(request, 'This event is no longer planned.', 'لم تعد هذه الفعالية مقررة.'),
      });
    }
    response.json({
      data: {
        ...event,
        description: say(request, ...plan.description),
        eventImages: [plan.picture, ...(plan.more ?? [])].map(name => ({
          gallery: { imageURL: pictureAddress(request, name) },
        })),
      },
    });
  });
};
