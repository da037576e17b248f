import { dayKey } from '@/core/dates';
import type { Id } from '@/core/ids';
import type { Amount } from '@/core/money';

import { readDate } from '../dates';
import type { TicketPrice } from '../types';

/** What one ticket costs on a day. */
export interface DayPrice {
  unitsNumber?: Amount;
  ticketPrice?: Amount;
  ticketPriceId: Id;
}

export interface PriceMaps {
  /** By their day: "2027-01-08". */
  mappedSpecialEvents: Map<string, DayPrice>;
  /** By the number of the weekday, from "1" for Sunday. */
  mappedNormalDays: Map<string, DayPrice>;
}

/** "(1,7)" as ["1", "7"]. */
const getNormalDaysArr = (weekDayId: string): string[] =>
  weekDayId.replace('(', '').replace(')', '').split(',');

/** The service's price rules by day; the later of two rules for the same day counts. */
export function mapPrices(rules: TicketPrice[]): PriceMaps {
  const mappedSpecialEvents = new Map<string, DayPrice>();
  const mappedNormalDays = new Map<string, DayPrice>();
  for (const rule of rules) {
    const { isSpecialEvent, spcialEventDate, weekDayId, ...given } = rule;
    const { unitsNumber, ticketPrice, ticketPriceId } = given;
    const price = { unitsNumber, ticketPrice, ticketPriceId };
    if (isSpecialEvent === true) {
      mappedSpecialEvents.set(dayKey(readDate(spcialEventDate)), price);
    } else if (isSpecialEvent === false) {
      getNormalDaysArr(weekDayId ?? '').forEach(day => mappedNormalDays.set(day, price));
    }
  }
  return { mappedSpecialEvents, mappedNormalDays };
}

/** None for a day on which the venue is closed. */
export const priceOf = (day: Date, maps: PriceMaps): DayPrice | undefined =>
  maps.mappedSpecialEvents.get(dayKey(day)) ?? maps.mappedNormalDays.get(String(day.getDay() + 1));
