import { format } from 'date-fns/format';
import { useState, type Ref } from 'react';
import { Animated, View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { MonthCalendar } from '@/ui/fields/MonthCalendar';

import { SlidingPanel, type Panel } from './SlidingPanel';

const HEADER = 48;
const MONTH = 360;
const HANDLE = 24;
const FIRST_DAY = new Date(2020, 0, 1);

/** What stays in sight of the panel while the month is closed. */
export const CLOSED_HEIGHT = HEADER + HANDLE;

interface MonthPanelProps {
  ref: Ref<Panel>;
  /** Is marked in the month. */
  day: Date;
  /** Its month stands above the closed panel. */
  titleDay: Date;
  /** The colour of a day on which something takes place. */
  dotOf(day: Date): string | undefined;
  onChoose(day: Date): void;
}

/** The month that can be pulled down over the events. */
export function MonthPanel({ ref, day, titleDay, dotOf, onChoose }: MonthPanelProps) {
  const styles = useStyles();
  const [heightAnim] = useState(() => new Animated.Value(-MONTH));
  const fading = (outputRange: number[]) =>
    heightAnim.interpolate({ inputRange: [-MONTH, 0], outputRange, extrapolate: 'clamp' });
  return (
    <SlidingPanel
      ref={ref}
      heightAnim={heightAnim}
      fixedHeaderHeight={HEADER}
      contentHeight={MONTH}
      draggableItemHeight={HANDLE}
      fixedHeader={
        <View style={styles.header}>
          <Animated.View style={[styles.title, { opacity: fading([1, 0]) }]}>
            <Typography textAlign="center" style={styles.titleText}>
              {format(titleDay, 'LLLL yyyy')}
            </Typography>
          </Animated.View>
          <Animated.View style={[styles.title, { opacity: fading([0, 1]) }]}>
            <Typography textAlign="center" style={styles.titleText}>
              {translate('CALENDAR_SELECT_DAY')}
            </Typography>
          </Animated.View>
        </View>
      }
      content={
        <View style={styles.month}>
          <MonthCalendar
            selectedDate={day}
            onSelectedDateChanged={onChoose}
            firstDay={FIRST_DAY}
            lastDay={new Date(new Date().getFullYear() + 5, 0, 1)}
            weekStartsOn={0}
            dotOf={dotOf}
          />
        </View>
      }
      draggableItem={
        <View style={styles.handle}>
          <View style={styles.grip} />
        </View>
      }
    />
  );
}

const useStyles = createStyles(({ palette }) => ({
  header: { flex: 1, justifyContent: 'center', backgroundColor: palette.others.surface },
  title: { position: 'absolute', start: 0, end: 0 },
  titleText: { fontSize: 18, lineHeight: 26, fontWeight: '700' },
  month: { height: MONTH, backgroundColor: palette.others.surface },
  handle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomStartRadius: 12,
    borderBottomEndRadius: 12,
    backgroundColor: palette.others.surface,
  },
  grip: { width: 48, height: 4, borderRadius: 2, backgroundColor: palette.others.outlineMain },
}));
