import { makeAutoObservable } from 'mobx';

import { LoadingState } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { load, refresh } from '@/core/operation';

import { ask, membershipNumber, newSrsAxios } from '../ask';
import { counterStore } from '../CounterStore';
import { sportsEndpoints } from '../endpoints';
import type { SrsCalendarDay } from '../records';

/** What the family has reserved, by days. */
class CalendarStore {
  calendarList: SrsCalendarDay[] = [];
  calendarListState = LoadingState.IDLE;

  constructor() {
    makeAutoObservable(this);
  }

  getCalendarList = () => this.ask(load);
  /** For whoever comes back: something may have been booked or cancelled on another page. */
  refreshCalendarList = () => this.ask(refresh);

  private ask = (loading: typeof load) =>
    ask(
      this,
      'calendarListState',
      {
        operation: 'getCalendarList',
        request: () =>
          newSrsAxios.get<SrsCalendarDay[]>(sportsEndpoints.getCalendar, {
            params: { fileNumber: membershipNumber() },
          }),
        then: counterStore.getCartCounter,
      },
      days => (this.calendarList = days),
      loading,
    );
}

export const calendarStore = new CalendarStore();
forgetAtSignOut(calendarStore);
