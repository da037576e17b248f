import { differenceInDays } from 'date-fns/differenceInDays';
import { format } from 'date-fns/format';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Image, ScrollView, TouchableOpacity, View, type ImageRequireSource } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { contentImages } from '@/assets/content';
import { LoadingState } from '@/core/enums';
import { isSameId } from '@/core/ids';
import { translate } from '@/core/texts';
import { createStyles, Heading, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';
import Header from '@/ui/pages/Header';
import { NotLoaded } from '@/ui/pages/NotLoaded';
import { Modal } from '@/ui/sheets/Modal';

import { MediaViewer } from '../viewer/MediaViewer';
import { viewedEntries, type ViewedEntry } from '../viewer/viewedPictures';
import { hoursOf, startOf } from './eventsList';
import { eventsStore, type CalendarEvent } from './EventsStore';

interface DetailsProps {
  eventId: number;
  onClose(): void;
}

/** All about one event, over the whole screen. */
export const CalendarEventDetailsModal = observer(function CalendarEventDetailsModal({
  eventId,
  onClose,
}: DetailsProps) {
  const styles = useStyles();
  const [selectedImageIndex, setSelectedImageIndex] = useState<number | null>(null);
  const { selectedEvent, selectedEventGallery, isLoadingGetEvent } = eventsStore;
  const [hasAsked, setHasAsked] = useState(false);
  const event = isSameId(selectedEvent?.eventId, eventId) ? selectedEvent : undefined;
  const pictures = viewedEntries(selectedEventGallery).entries;

  const load = async () => {
    await eventsStore.getCalendarEventById(eventId);
    setHasAsked(true);
  };
  useEffect(() => {
    if (!isSameId(eventsStore.selectedEvent?.eventId, eventId)) void load();
    // It opens for one event.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const page = () => {
    if (event) {
      return <EventDetails event={event} pictures={pictures} viewImage={setSelectedImageIndex} />;
    }
    if (hasAsked && !isLoadingGetEvent) return <NotLoaded load={load} />;
    return <BackendResourceWrapper state={LoadingState.LOADING} />;
  };
  const isViewing = event && selectedImageIndex !== null;
  return (
    <Modal animationType="slide" onRequestClose={onClose}>
      <SafeAreaView style={[styles.screen, isViewing && styles.viewer]}>
        {isViewing ? (
          <MediaViewer
            entries={pictures}
            start={selectedImageIndex}
            onClose={() => setSelectedImageIndex(null)}
          />
        ) : (
          <>
            <Header isHeaderExit onPress={onClose} />
            {page()}
          </>
        )}
      </SafeAreaView>
    </Modal>
  );
});

/** "March 5, 2024", and in Arabic the day first. */
const dateOf = (time: number | string): string =>
  format(Number(time), isRTL ? 'd MMMM yyyy' : 'MMMM d, yyyy');

interface EventDetailsProps {
  event: CalendarEvent;
  pictures: ViewedEntry[];
  viewImage(index: number): void;
}

function EventDetails({ event, pictures, viewImage }: EventDetailsProps) {
  const styles = useStyles();
  const { title, imageURL, startDate, endDate, isAllDay, eventCategory, description } = event;
  const isLonger = !isAllDay && differenceInDays(Number(startDate), Number(endDate)) !== 0;
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      {!!imageURL && <Image source={{ uri: imageURL }} resizeMode="cover" style={styles.picture} />}
      <Heading textAlign="start">{title}</Heading>
      <Fact icon={contentImages.calendarEventTime}>
        <View style={styles.dates}>
          <Day
            date={dateOf(startOf(event))}
            hours={isAllDay ? translate('ALL_DAY_EVENT') : hoursOf(event)}
          />
          {isLonger && <Typography>-</Typography>}
          {isLonger && <Day date={dateOf(endDate)} hours={hoursOf(event)} />}
        </View>
      </Fact>
      <Fact icon={contentImages.calendarEventCategory}>
        <View style={[styles.pill, { backgroundColor: eventCategory?.color }]}>
          <Typography variant="body2" style={styles.pillText}>
            {eventCategory?.title}
          </Typography>
        </View>
      </Fact>
      <Fact icon={contentImages.calendarEventDesc}>
        <Typography variant="body2" color="onSurfaceMediumEmphasis">
          {description}
        </Typography>
      </Fact>
      {pictures.length > 0 && (
        <>
          <Fact icon={contentImages.kenyaEventsGallery}>
            <Typography>{translate('KENYA_EVENT_GALLEY')}</Typography>
          </Fact>
          <View style={styles.gallery}>
            {pictures.map(({ url }, index) => (
              <TouchableOpacity
                key={index}
                accessibilityRole="button"
                accessibilityLabel={translate('GALLERY_PICTURE', { number: index + 1 })}
                style={index === 0 ? styles.first : styles.other}
                onPress={() => viewImage(index)}
              >
                <Image source={{ uri: url }} resizeMode="cover" style={styles.fill} />
              </TouchableOpacity>
            ))}
          </View>
        </>
      )}
    </ScrollView>
  );
}

const Day = ({ date, hours }: { date: string; hours: string }) => (
  <View>
    <Typography variant="subtitle2Bold">{date}</Typography>
    <Typography variant="body2" color="onSurfaceMediumEmphasis">
      {hours}
    </Typography>
  </View>
);

function Fact({ icon, children }: { icon: ImageRequireSource; children: React.ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.fact}>
      <Image source={icon} resizeMode="contain" style={styles.icon} />
      <View style={styles.words}>{children}</View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  viewer: { backgroundColor: '#000' },
  page: { gap: spacing(2), padding: spacing(2), paddingBottom: spacing(5) },
  picture: { width: '100%', height: 200, borderRadius: spacing(1.5) },
  fact: { flexDirection: 'row', gap: spacing(1.5) },
  icon: { width: 20, height: 20, tintColor: palette.others.onSurface },
  words: { flex: 1, alignItems: 'flex-start' },
  dates: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(1.5) },
  pill: {
    paddingHorizontal: spacing(1.5),
    paddingVertical: spacing(0.5),
    borderRadius: 20,
  },
  pillText: { color: '#fff' },
  gallery: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -1 },
  first: { width: '100%', height: 200, padding: 1 },
  other: { width: '33.33%', height: 140, padding: 1 },
  fill: { width: '100%', height: '100%' },
}));
