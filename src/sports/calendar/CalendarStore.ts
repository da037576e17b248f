import { makeAutoObservable } from 'mobx';

import { LoadingState } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';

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

  getCalendarList = () =>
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
    );
}

export const calendarStore = new CalendarStore();
forgetAtSignOut(calendarStore);
