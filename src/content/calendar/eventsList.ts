import { format } from 'date-fns/format';
import { subDays } from 'date-fns/subDays';

import { dayKey } from '@/core/dates';
import { isRTL } from '@/platform/direction';

import type { CalendarEvent, Separator } from './EventsStore';

const CARD_HEIGHT = 100;
const SEPARATOR_HEIGHT = 120;
const FIRST_MARGIN = 18;
const MARGIN = 7;

/** One row of the calendar's list: an event, a picture between the days, or a day without either. */
export interface CalendarItem {
  /** The day, as `dayKey` writes it. */
  key: string;
  kind: 'event' | 'separator' | 'empty';
  startDate: number;
  event?: CalendarEvent;
  imageUrl?: string;
  color: string;
  isStartOfDay: boolean;
  /** Where the row begins in the list; known beforehand, so that any day can be scrolled to. */
  scrollOffset: number;
  height: number;
  margin: number;
}

export interface CalendarList {
  items: CalendarItem[];
  /** The colour of each day that has rows. */
  dots: Map<string, string>;
  /** The position of each day's first row. */
  positions: Map<string, number>;
}

type Row = Pick<CalendarItem, 'key' | 'kind' | 'startDate' | 'event' | 'imageUrl' | 'color'>;

export const dayOf = (key: string): Date => {
  const [year, month, day] = key.split('-').map(Number);
  return new Date(year, month - 1, day);
};

/** How far the club in Nairobi is ahead of UTC, all year round. */
const CLUB_AHEAD = 3 * 60 * 60 * 1000;

/** The local midnight of the date that the club writes: a whole day is the same one in every time zone. */
function wholeDay(time: number | string): Date {
  const atClub = new Date(Number(time) + CLUB_AHEAD);
  return new Date(atClub.getUTCFullYear(), atClub.getUTCMonth(), atClub.getUTCDate());
}

export const startOf = ({ isAllDay, startDate }: CalendarEvent): number =>
  isAllDay ? wholeDay(startDate).getTime() : Number(startDate);

const rowOfEvent = (event: CalendarEvent): Row => ({
  key: dayKey(startOf(event)),
  kind: 'event',
  startDate: startOf(event),
  event,
  imageUrl: event.imageURL,
  color: event.eventCategory?.color ?? '',
});

function rowOfSeparator({ date, imageURL }: Separator): Row {
  const day = subDays(wholeDay(date), 1);
  return {
    key: dayKey(day),
    kind: 'separator',
    startDate: day.getTime(),
    imageUrl: imageURL,
    color: '',
  };
}

const heightOf = ({ kind }: Row) => (kind === 'separator' ? SEPARATOR_HEIGHT : CARD_HEIGHT);

/** The rows in order of days. `chosenDay` gets one of its own when nothing takes place on it. */
export function mapDataToFlatlist(
  events: CalendarEvent[],
  separators: Separator[],
  chosenDay?: string,
): CalendarList {
  const rows = [...events.map(rowOfEvent), ...separators.map(rowOfSeparator)];
  if (chosenDay && !rows.some(({ key }) => key === chosenDay)) {
    const startDate = dayOf(chosenDay).getTime();
    rows.push({ key: chosenDay, kind: 'empty', startDate, color: '' });
  }
  rows.sort((one, other) => one.startDate - other.startDate);

  const dots = new Map<string, string>();
  const positions = new Map<string, number>();
  let scrollOffset = 0;
  const items = rows.map((row, position): CalendarItem => {
    const isStartOfDay = !positions.has(row.key);
    if (isStartOfDay) positions.set(row.key, position);
    dots.set(row.key, row.color);
    const height = heightOf(row);
    const margin = isStartOfDay || row.kind === 'separator' ? FIRST_MARGIN : MARGIN;
    const item = { ...row, isStartOfDay, scrollOffset, height, margin };
    scrollOffset += height + margin;
    return item;
  });
  return { items, dots, positions };
}

/** The row that lies at a height of the list. */
export function itemAt(items: CalendarItem[], offset: number): CalendarItem | undefined {
  const next = items.findIndex(({ scrollOffset }) => scrollOffset > offset);
  return items[next === -1 ? items.length - 1 : Math.max(0, next - 1)];
}

/** "8:30 PM", in the app's language. */
export const timeOf = (time: number | string): string => format(Number(time), 'p');

/** From when to when, as a card says it. */
export function hoursOf({ startDate, endDate }: CalendarEvent): string {
  // Without letters of its own the line wouldn't know that it is read from the right.
  return `${isRTL ? '\u200F' : ''}${timeOf(startDate)} - ${timeOf(endDate)}`;
}
