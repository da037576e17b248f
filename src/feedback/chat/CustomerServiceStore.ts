import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { feedbackEndpoints } from '../endpoints';

interface WorkingHours {
  /** Times of day on the phone's own clock, "HH:mm". */
  startTime?: string;
  endTime?: string;
}

/** When customer service answers the chat. */
class CustomerServiceStore {
  workingHours: WorkingHours | undefined = undefined;
  isChatAvailable = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  async getWorkingHours(): Promise<WorkingHours | undefined> {
    const { data } = await Connections.tavrosaAxios.httpGet<Body<WorkingHours>>(
      feedbackEndpoints.getWorkingHours,
    );
    this.workingHours = data;
    return data;
  }

  /** Hours that the server leaves out change nothing. */
  async isChatAvailableNow(): Promise<boolean> {
    const { startTime, endTime } = (await this.getWorkingHours()) ?? {};
    if (startTime && endTime) {
      const now = clockTime(Date.now());
      this.isChatAvailable = now > timeOfDay(startTime) && now < timeOfDay(endTime);
    }
    return this.isChatAvailable;
  }
}

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/** What the phone's clock shows, in milliseconds: the night that ends summer time has an hour twice. */
const clockTime = (now: number): number => (now - new Date(now).getTimezoneOffset() * MINUTE) % DAY;

/** A text that is no time of day gives no time, and so no open chat. */
function timeOfDay(time: string): number {
  const [, hours, minutes] = /^([01]?\d|2[0-3]):([0-5]\d)$/.exec(time) ?? [];
  return (Number(hours) * 60 + Number(minutes)) * MINUTE;
}

export const customerServiceStore = new CustomerServiceStore();
