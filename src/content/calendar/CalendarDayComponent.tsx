import { format } from 'date-fns/format';
import { useState } from 'react';
import { Image, TouchableOpacity, View } from 'react-native';

import { contentImages } from '@/assets/content';
import { Analytics, Modals, ModalOpenedEvent } from '@/core/analytics';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

import { CalendarEventDetailsModal } from './CalendarEventDetailsModal';
import { hoursOf, timeOf, type CalendarItem } from './eventsList';
import type { CalendarEvent } from './EventsStore';

/** When an event takes place, as its card says it; nothing on the days in the middle of a longer one. */
function renderEventDate(event: CalendarEvent): string {
  const { isAllDay, isMultipleDays, index, numberOfDays, startDate, endDate } = event;
  if (isAllDay) return translate('ALL_DAY_EVENT');
  if (!isMultipleDays) return hoursOf(event);
  if (index === 1) return `${translate('CALENDAR_EVENT_START_DAY')} ${timeOf(startDate)}`;
  if (index === numberOfDays) return `${translate('CALENDAR_EVENT_UNTILL')}  ${timeOf(endDate)}`;
  return '';
}

/** One row of the calendar's list. */
export function CalendarDayComponent({
  item,
  isTarget,
}: {
  item: CalendarItem;
  isTarget: boolean;
}) {
  const styles = useStyles();
  const { kind, imageUrl, height, margin } = item;
  if (kind === 'separator') {
    return (
      <Image
        source={{ uri: imageUrl }}
        resizeMode="cover"
        style={{ width: '100%', height, marginTop: margin }}
      />
    );
  }
  return (
    <View style={[styles.row, { height, marginTop: margin }]}>
      <View style={styles.date}>
        {item.isStartOfDay && (
          <>
            <Typography variant="caption" textAlign="center" style={[isTarget && styles.target]}>
              {format(item.startDate, 'EEE')}
            </Typography>
            <Typography textAlign="center" style={[styles.day, isTarget && styles.target]}>
              {format(item.startDate, 'dd')}
            </Typography>
          </>
        )}
      </View>
      {item.event ? (
        <EventCard event={item.event} imageUrl={imageUrl} />
      ) : (
        <View style={[styles.card, styles.nothing]}>
          <Typography color="onSurfaceMediumEmphasis">
            {translate('CALENDAR_NOTHING_PLANNED')}
          </Typography>
        </View>
      )}
    </View>
  );
}

function EventCard({ event, imageUrl }: { event: CalendarEvent; imageUrl?: string }) {
  const styles = useStyles();
  const [isDetailsOpened, setIsDetailsOpened] = useState(false);
  const { title, eventId, eventCategory, isMultipleDays, index, numberOfDays } = event;
  const hours = renderEventDate(event);
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={[title, hours].filter(Boolean).join(', ')}
        activeOpacity={0.8}
        disabled={isDetailsOpened}
        style={[styles.card, { backgroundColor: eventCategory?.color }]}
        onPress={() => {
          setIsDetailsOpened(true);
          Analytics.logModalOpenedEvent(
            new ModalOpenedEvent(Modals.EVENT_DETAILS, { title, id: String(eventId) }),
          );
        }}
      >
        {!!imageUrl && (
          <Image source={{ uri: imageUrl }} resizeMode="cover" style={styles.picture} />
        )}
        <View style={styles.shade} />
        <View style={styles.words}>
          <Typography numberOfLines={2} style={styles.title}>
            {title}
          </Typography>
          {isMultipleDays && (
            <View style={styles.part}>
              <Image source={contentImages.calendarIconEvent} style={styles.icon} />
              <Typography variant="caption" style={styles.hours}>
                {`(${translate('CALENDAR_EVENT_DAY_COMPONENT_DAY')} ${index}/${numberOfDays})`}
              </Typography>
            </View>
          )}
          {!!hours && (
            <Typography variant="body2" style={styles.hours}>
              {hours}
            </Typography>
          )}
        </View>
      </TouchableOpacity>
      {isDetailsOpened && (
        <CalendarEventDetailsModal eventId={eventId} onClose={() => setIsDetailsOpened(false)} />
      )}
    </>
  );
}

// The words lie on pictures, in every theme.
const useStyles = createStyles(({ palette, spacing }) => ({
  row: { flexDirection: 'row' },
  date: { width: 56, alignItems: 'center', paddingTop: spacing(1) },
  day: { fontSize: 22, lineHeight: 28, fontWeight: '700' },
  target: { color: palette.others.primaryInk },
  card: {
    flex: 1,
    justifyContent: 'center',
    overflow: 'hidden',
    marginEnd: spacing(2),
    borderRadius: spacing(1.5),
  },
  nothing: { paddingHorizontal: spacing(2), backgroundColor: palette.others.surface },
  picture: { position: 'absolute', width: '100%', height: '100%', opacity: 0.75 },
  shade: { position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.35)' },
  words: { width: '75%', gap: spacing(0.5), paddingHorizontal: spacing(2) },
  title: { fontWeight: '700', color: '#fff' },
  part: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.75) },
  icon: { width: 17, height: 17 },
  hours: { fontWeight: '600', color: '#fff' },
}));
