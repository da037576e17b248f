import { translate } from '@/core/texts';
import { isRTL } from '@/platform/direction';
import { parseArabic } from '@/ui/fields/parseArabic';

import type { GateOpenTimeInterval } from './BranchStore';

const WEEK = ['Saturday', 'Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday'];

/** Days in a row that open and close alike, by their places in the week. */
export interface GateSlot {
  dayFrom: number;
  /** Absent for a single day. */
  dayTo?: number;
  startTime: string;
  endTime: string;
}

export const nameOfDay = (day: number): string => translate(WEEK[day].toUpperCase());

/** The hours of a gate, in the server's order. A day that the week doesn't have is left out. */
export function getSlots(intervals: GateOpenTimeInterval[]): GateSlot[] {
  const slots: GateSlot[] = [];
  for (const { day, startTime, endTime } of intervals) {
    const place = WEEK.indexOf(day);
    if (place < 0) continue;
    const last = slots.at(-1);
    const follows =
      last?.startTime === startTime &&
      last.endTime === endTime &&
      place === (last.dayTo ?? last.dayFrom) + 1;
    if (follows) last.dayTo = place;
    else slots.push({ dayFrom: place, startTime, endTime });
  }
  return slots;
}

const TIME = /^\s*(\d{1,2}):(\d{2})(?::\d{2})?\s*(?:(am|a\.m|ص)|(pm|p\.m|م))?/i;

const inArabicDigits = (text: string): string =>
  text.replace(/\d/g, digit => String.fromCharCode(0x660 + Number(digit)));

/** "20:00", "08:00 PM" and "٠٨:٠٠ م" as the member reads them; what is no time stays as it is. */
export function renderDate(time: string, inArabic = isRTL): string {
  const parts = parseArabic(time).match(TIME);
  if (!parts) return time;
  const [, written, minutes, morning, afternoon] = parts;
  const isMarked = morning !== undefined || afternoon !== undefined;
  const hour = isMarked ? (Number(written) % 12) + (afternoon ? 12 : 0) : Number(written) % 24;
  const clock = `${String(hour % 12 || 12).padStart(2, '0')}:${minutes}`;
  const mark = translate(hour < 12 ? 'GATE_BRANCHES_AM' : 'GATE_BRANCHES_PM');
  return `${inArabic ? inArabicDigits(clock) : clock} ${mark}`;
}
