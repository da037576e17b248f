import { fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { CalendarEventDetailsModal } from './CalendarEventDetailsModal';
import { eventsStore } from './EventsStore';

test('the picture that was pressed opens, even behind one without an address', () => {
  const gallery = ['', '/one.webp', '/two.webp'].map(imageURL => ({ gallery: { imageURL } }));
  eventsStore.selectedEvent = {
    eventId: 1,
    title: 'Open day',
    startDate: 0,
    endDate: 1,
    imageURL: '',
    eventCategory: { eventCategoryId: 1, title: 'Family', color: '' },
    isAllDay: true,
  };
  eventsStore.selectedEventGallery = [gallery];
  render(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <CalendarEventDetailsModal eventId={1} onClose={() => {}} />
    </SafeAreaInsetsContext>,
  );
  fireEvent.click(screen.getAllByRole('button').at(-1)!);
  const shown = [...document.querySelectorAll('img')].filter(
    picture => !picture.closest('[aria-hidden="true"]'),
  );
  expect(shown.map(({ src }) => src)).toEqual([expect.stringContaining('two.webp')]);
});
