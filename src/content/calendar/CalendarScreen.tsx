import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { FlatList, Image, TouchableOpacity, View, type NativeScrollEvent } from 'react-native';

import { contentImages } from '@/assets/content';
import { Analytics, ScreenNames, ScreenViewedEvent } from '@/core/analytics';
import { dayKey } from '@/core/dates';
import { translate } from '@/core/texts';
import { createStyles, useTheme } from '@/core/theme';
import { RefreshControl } from '@/platform/RefreshControl';
import { useNewest } from '@/ui/hooks';
import { NotLoaded } from '@/ui/pages/NotLoaded';

import { CalendarDayComponent } from './CalendarDayComponent';
import { EventsFilter } from './EventsFilter';
import { dayOf, itemAt, mapDataToFlatlist, type CalendarItem } from './eventsList';
import { eventsStore } from './EventsStore';
import { CLOSED_HEIGHT, MonthPanel } from './MonthPanel';
import type { Panel } from './SlidingPanel';

/** A scroll of the screen's own is over by then; a mouse wheel never says so. */
const SCROLL_TAKES = 700;

interface CalendarScreenProps {
  /** The navigator's, where the screen has one. */
  navigation?: { addListener(event: 'focus', listener: () => void): () => void };
}

const renderItem = (target: string) =>
  function CalendarRow({ item }: { item: CalendarItem }) {
    return <CalendarDayComponent item={item} isTarget={item.key === target} />;
  };

/** The club's events in one long list, under a month that can be pulled down. */
const CalendarScreen = observer(function CalendarScreen({ navigation }: CalendarScreenProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { events, calendarSeparators, isEventsLoading } = eventsStore;
  const [targetDay, setTargetDay] = useState(() => dayKey(Date.now()));
  /** The day that was pressed, which has a row even when nothing takes place on it. */
  const [pressedDay, setPressedDay] = useState(targetDay);
  const [presses, setPresses] = useState(0);
  /** The header names the month of the lowest row in view. */
  const [lowestDay, setLowestDay] = useState(targetDay);
  const [currentCategorySelected, setCategory] = useState<number>();
  const [isModalShown, setIsModalShown] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const panel = useRef<Panel>(null);
  const list = useRef<FlatList<CalendarItem>>(null);
  const isAnimating = useRef(false);
  const hasEvents = events.length > 0;

  const { items, dots, positions } = useMemo(
    () => mapDataToFlatlist(events, calendarSeparators, pressedDay),
    [events, calendarSeparators, pressedDay],
  );
  const rows = useRef({ items, positions });
  useEffect(() => {
    rows.current = { items, positions };
  });

  const onDayPressed = useCallback((day: Date | number) => {
    panel.current?.close();
    setTargetDay(dayKey(day));
    setLowestDay(dayKey(day));
    setPressedDay(dayKey(day));
    setPresses(count => count + 1);
  }, []);

  // The day has its row only in the next drawing.
  useEffect(() => {
    const { items: shown, positions: places } = rows.current;
    const offset = shown[places.get(pressedDay) ?? -1]?.scrollOffset;
    if (!hasEvents || offset === undefined) return;
    isAnimating.current = true;
    list.current?.scrollToOffset({ offset, animated: presses > 1 });
    const timer = setTimeout(() => (isAnimating.current = false), SCROLL_TAKES);
    return () => clearTimeout(timer);
  }, [pressedDay, presses, hasEvents]);

  const load = useNewest(async () => {
    const [loaded] = await Promise.all([
      currentCategorySelected
        ? eventsStore.filterEvents(currentCategorySelected)
        : eventsStore.getAllEvents(),
      eventsStore.getCalendarSeparators(),
      eventsStore.getEventsCategories(),
    ]);
    setHasFailed(!loaded);
  });
  const open = useCallback(async () => {
    Analytics.LogEventScreenViewed(new ScreenViewedEvent(ScreenNames.CALENDAR));
    if (eventsStore.events.length === 0) await load();
    onDayPressed(Date.now());
  }, [load, onDayPressed]);
  useEffect(() => {
    void open();
    return navigation?.addListener('focus', () => void open());
  }, [navigation, open]);

  const follow = ({ contentOffset: { y }, layoutMeasurement: { height } }: NativeScrollEvent) => {
    if (isAnimating.current || items.length === 0) return;
    setTargetDay(itemAt(items, y)!.key);
    setLowestDay(itemAt(items, y + height)!.key);
  };

  const filter = async (category: number) => {
    if (!(await eventsStore.filterEvents(category))) return;
    setCategory(category);
    setIsModalShown(false);
  };
  const removeFilter = async () => {
    if (await eventsStore.getAllEvents()) setCategory(undefined);
  };

  return (
    <View style={styles.screen}>
      <View style={styles.list}>
        {hasFailed && !hasEvents ? (
          <NotLoaded load={load} />
        ) : (
          <FlatList
            ref={list}
            data={items}
            keyExtractor={({ key }, index) => `${key} - ${index}`}
            renderItem={renderItem(targetDay)}
            getItemLayout={(_items, index) => {
              const { scrollOffset = 0, height = 0, margin = 0 } = items[index] ?? {};
              return { offset: scrollOffset, length: height + margin, index };
            }}
            initialNumToRender={8}
            scrollEventThrottle={32}
            onScroll={({ nativeEvent }) => follow(nativeEvent)}
            onScrollBeginDrag={() => (isAnimating.current = false)}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.end}
            refreshControl={
              <RefreshControl
                refreshing={isEventsLoading}
                onRefresh={() => void load()}
                tintColor={palette.primary.value}
                colors={[palette.primary.value]}
              />
            }
          />
        )}
      </View>
      <MonthPanel
        ref={panel}
        day={dayOf(targetDay)}
        titleDay={dayOf(lowestDay)}
        dotOf={day => dots.get(dayKey(day))}
        onChoose={onDayPressed}
      />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={translate(currentCategorySelected ? 'CANCEL_FILTER' : 'GALLERY_FILTER')}
        style={[styles.action, !!currentCategorySelected && styles.filtered]}
        onPress={() => (currentCategorySelected ? void removeFilter() : setIsModalShown(true))}
      >
        <Image
          source={currentCategorySelected ? contentImages.blackClose : contentImages.action}
          style={styles.icon}
        />
      </TouchableOpacity>
      {isModalShown && <EventsFilter onClose={() => setIsModalShown(false)} onApply={filter} />}
    </View>
  );
});

export default CalendarScreen;

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: palette.others.background },
  list: { flex: 1, marginTop: CLOSED_HEIGHT },
  end: { paddingBottom: spacing(12) },
  action: {
    position: 'absolute',
    end: spacing(3),
    bottom: spacing(3),
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.primary.value,
  },
  filtered: { backgroundColor: '#fff' },
  icon: { width: 24, height: 24 },
}));
