import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { CountriesAlpha3Code } from '@/core/enums';
import { load, quietly } from '@/core/operation';
import { homeStore } from '@/home/HomeStore';

import { contentEndpoints } from '../endpoints';
import type { ViewedPicture } from '../viewer/viewedPictures';

const { tavrosaAxios } = Connections;

export interface CalendarEvent {
  eventId: number;
  title: string;
  /** Milliseconds, maybe as text. */
  startDate: number | string;
  endDate: number | string;
  imageURL: string;
  eventCategory: { eventCategoryId: number; title: string; color: string };
  isAllDay: boolean;
  /** The record is one day of a longer event, the `index`th of `numberOfDays`. */
  isMultipleDays?: boolean;
  index?: number;
  numberOfDays?: number;
  isLastDay?: boolean;
  // Only the record of one event has these.
  description?: string;
  eventImages?: ViewedPicture[];
}

interface EventCategory {
  eventCategoryId: number;
  title: string;
}

/** A picture between the days, which opens the day before its date. */
export interface Separator {
  separatorId: number;
  date: number | string;
  imageURL: string;
}

/** The club's events. They are those of Kenya, wherever the app is. */
class EventsStore {
  events: CalendarEvent[] = [];
  categories: EventCategory[] = [];
  calendarSeparators: Separator[] = [];
  selectedEvent: CalendarEvent | null = null;
  selectedEventGallery: ViewedPicture[][] = [];
  isEventsLoading = false;
  isCategoriesLoading = false;
  isLoadingGetEvent = false;
  isSeparatorsLoading = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  // The server knows the country by one code in the whole list, and by another under a category.
  getAllEvents(): Promise<CalendarEvent[] | undefined> {
    return this.loadEvents({ availableCountries: 'KEN' });
  }

  filterEvents(eventCategoryId: number): Promise<CalendarEvent[] | undefined> {
    const availableCountries = CountriesAlpha3Code.KENYA;
    return this.loadEvents({ availableCountries, eventCategoryId });
  }

  getEventsCategories(): Promise<void> {
    return load(
      this,
      'isCategoriesLoading',
      () => tavrosaAxios.httpGet<Body<EventCategory[]>>(contentEndpoints.getEventsCategories),
      ({ data }) => (this.categories = data),
      quietly,
    );
  }

  getCalendarEventById(eventId: number): Promise<void> {
    return load(
      this,
      'isLoadingGetEvent',
      () =>
        tavrosaAxios.httpGet<Body<CalendarEvent>>(contentEndpoints.getCalendarEventById(eventId)),
      ({ data }) => {
        this.selectedEvent = data;
        this.selectedEventGallery = homeStore.convertToRowsOfThree(data.eventImages ?? []);
      },
    );
  }

  getCalendarSeparators(): Promise<void> {
    return load(
      this,
      'isSeparatorsLoading',
      () => tavrosaAxios.httpGet<Body<Separator[]>>(contentEndpoints.getCalendarSeparators),
      ({ data }) => (this.calendarSeparators = data),
      quietly,
    );
  }

  /** The events, if they have come and no newer call has replaced this one. */
  private async loadEvents(params: object): Promise<CalendarEvent[] | undefined> {
    let events: CalendarEvent[] | undefined;
    await load(
      this,
      'isEventsLoading',
      () =>
        tavrosaAxios.httpGet<Body<CalendarEvent[]>>(contentEndpoints.getCalendarEvents, {
          params: { ...params, expandMultiDayEvents: true },
        }),
      ({ data }) => {
        events = data;
        this.events = data;
      },
    );
    return events;
  }
}

export const eventsStore = new EventsStore();
