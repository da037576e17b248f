import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';

/** So many days from now, on the club's own clock: the app shows the day as it stands there. */
export const timeIn = (days: number): string =>
  format(addDays(new Date(), days), "yyyy-MM-dd'T'HH:mm:ss");
