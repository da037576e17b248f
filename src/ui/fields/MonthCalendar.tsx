import { addMonths } from 'date-fns/addMonths';
import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { endOfMonth } from 'date-fns/endOfMonth';
import { endOfWeek } from 'date-fns/endOfWeek';
import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { isSameMonth } from 'date-fns/isSameMonth';
import { startOfDay } from 'date-fns/startOfDay';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfWeek } from 'date-fns/startOfWeek';
import { useState } from 'react';
import { TouchableOpacity, useWindowDimensions, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { currentItem } from '@/platform/currentItem';
import { isRTL } from '@/platform/direction';

/** Arabic names as a calendar's narrow columns take them, Monday first. */
const weekdays = ['الاتنين', 'الثلاثاء', 'الاربعاء', 'الخميس', 'الجمعه', 'السبت', 'الأحد'];

const weekdayOf = (day: Date) => (isRTL ? weekdays[(day.getDay() + 6) % 7] : format(day, 'EEE'));

/** Below this width the Arabic names need smaller letters. */
const NARROW = 400;

interface MonthCalendarProps {
  /** The chosen day; its month opens when it changes. */
  selectedDate: Date | undefined;
  onSelectedDateChanged(day: Date): void;
  /** The days that can be chosen. */
  firstDay: Date;
  lastDay: Date;
  isMarked?(day: Date): boolean;
  /** The colour of a day's dot, if it has one. */
  dotOf?(day: Date): string | undefined;
  /** Monday, where nothing is said. */
  weekStartsOn?: 0 | 1;
}

/** A month whose days can be chosen, with its names in the app's language. */
export function MonthCalendar({
  selectedDate,
  onSelectedDateChanged,
  firstDay,
  lastDay,
  isMarked,
  dotOf,
  weekStartsOn = 1,
}: MonthCalendarProps) {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const [month, setMonth] = useState(() => startOfMonth(selectedDate ?? firstDay));
  const [shown, setShown] = useState(selectedDate);
  if (shown?.getTime() !== selectedDate?.getTime()) {
    setShown(selectedDate);
    if (selectedDate) setMonth(startOfMonth(selectedDate));
  }

  const days = eachDayOfInterval({
    start: startOfWeek(month, { weekStartsOn }),
    end: endOfWeek(endOfMonth(month), { weekStartsOn }),
  });
  const turn = (months: number) => () => setMonth(addMonths(month, months));
  return (
    <View style={styles.calendar}>
      <View style={styles.head}>
        <Arrow
          label={translate('PREVIOUS_MONTH')}
          disabled={month <= firstDay}
          pointsLeft={!isRTL}
          onPress={turn(-1)}
        />
        <Typography accessibilityRole="header" variant="subtitle2Bold">
          {format(month, 'LLLL yyyy')}
        </Typography>
        <Arrow
          label={translate('NEXT_MONTH')}
          disabled={addMonths(month, 1) > lastDay}
          pointsLeft={isRTL}
          onPress={turn(1)}
        />
      </View>
      <View style={styles.week}>
        {days.slice(0, 7).map(day => (
          <Typography
            key={day.getDay()}
            variant="caption"
            textAlign="center"
            style={[styles.name, isRTL && width < NARROW && styles.narrowName]}
          >
            {weekdayOf(day)}
          </Typography>
        ))}
      </View>
      <View style={styles.days}>
        {days.map(day =>
          isSameMonth(day, month) ? (
            <Day
              key={day.getTime()}
              day={day}
              isChosen={!!selectedDate && isSameDay(day, selectedDate)}
              isMarked={isMarked?.(day) ?? false}
              dot={dotOf?.(day)}
              disabled={day < startOfDay(firstDay) || day > lastDay}
              onPress={() => onSelectedDateChanged(day)}
            />
          ) : (
            <View key={day.getTime()} style={styles.cell} />
          ),
        )}
      </View>
    </View>
  );
}

interface DayProps {
  day: Date;
  isChosen: boolean;
  isMarked: boolean;
  dot: string | undefined;
  disabled: boolean;
  onPress(): void;
}

function Day({ day, isChosen, isMarked, dot, disabled, onPress }: DayProps) {
  const styles = useStyles();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={format(day, 'd LLLL')}
      {...currentItem(isChosen)}
      disabled={disabled}
      style={styles.cell}
      onPress={onPress}
    >
      <View
        style={[
          styles.disc,
          isSameDay(day, new Date()) && styles.today,
          isChosen && styles.chosen,
          disabled && styles.disabled,
        ]}
      >
        <Typography
          variant="body2"
          textAlign="center"
          style={[isMarked && styles.marked, isChosen && styles.chosenNumber]}
        >
          {day.getDate()}
        </Typography>
      </View>
      {!!dot && <View style={[styles.dot, { backgroundColor: dot }]} />}
    </TouchableOpacity>
  );
}

interface ArrowProps {
  label: string;
  disabled: boolean;
  pointsLeft: boolean;
  onPress(): void;
}

function Arrow({ label, disabled, pointsLeft, onPress }: ArrowProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      hitSlop={8}
      style={[styles.arrow, disabled && styles.disabled]}
      onPress={onPress}
    >
      <ExtendedSVG
        svgFile={images.chevronLeftSvg}
        color={palette.others.onSurface}
        width={27}
        height={27}
        style={{ transform: [{ scaleX: pointsLeft ? 1 : -1 }] }}
      />
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  calendar: { gap: spacing(1.5), padding: spacing(2) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  dot: { position: 'absolute', bottom: 0, width: 5, height: 5, borderRadius: 2.5 },
  arrow: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.others.background,
  },
  week: { flexDirection: 'row' },
  name: { width: `${100 / 7}%` },
  narrowName: { fontSize: 10 },
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: `${100 / 7}%`, height: 44, alignItems: 'center', justifyContent: 'center' },
  disc: { width: 36, height: 36, borderRadius: 18, justifyContent: 'center' },
  today: { backgroundColor: palette.others.outlineMain },
  chosen: { backgroundColor: palette.primary.value },
  disabled: { opacity: 0.3 },
  marked: { fontWeight: '700', color: palette.others.primaryInk },
  chosenNumber: { fontWeight: '700', color: palette.surface.disabledContrast },
}));
