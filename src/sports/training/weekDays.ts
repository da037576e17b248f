import type { SrsTimeSlot } from '../records';

const WEEK = [
  { english: 'Sunday', arabic: 'الأحد' },
  { english: 'Monday', arabic: 'الاثنين' },
  { english: 'Tuesday', arabic: 'الثلاثاء' },
  { english: 'Wednesday', arabic: 'الأربعاء' },
  { english: 'Thursday', arabic: 'الخميس' },
  { english: 'Friday', arabic: 'الجمعة' },
  { english: 'Saturday', arabic: 'السبت' },
];

export function getWeekDayNames(dayId: number): { english: string; arabic: string } {
  const names = WEEK[dayId - 1];
  if (!names) throw new Error('Invalid dayId');
  return names;
}

/** A coach's free hours, with an id each that holds within the schedule. */
export type ScheduleView = Record<number, (SrsTimeSlot & { id: string })[]>;

/** The hours by day, Sunday first; those of a day that no week has are left out. */
export function toViewDaysSchedule(slots: SrsTimeSlot[]): ScheduleView {
  const days: ScheduleView = {};
  for (const slot of slots) {
    const { dayId = 0 } = slot;
    if (!WEEK[dayId - 1]) continue;
    const day = (days[dayId] ??= []);
    day.push({ ...slot, id: `${dayId}_${day.length}` });
  }
  return days;
}
