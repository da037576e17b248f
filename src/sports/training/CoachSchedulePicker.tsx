import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { createStyles, Spinner, Typography, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { useMouseScroll } from '@/platform/mouseScroll';
import { LoadFailed } from '@/ui/pages/LoadFailed';
import { SCREEN_WIDTH } from '@/ui/platformConstants';

import { SportRervationStore } from '../SportRervationStore';
import { HourTile } from './HourTile';
import { getWeekDayNames } from './weekDays';

const { form } = SportRervationStore;

/** The free hours of the chosen coach, a column for each day. */
export const CoachSchedulePicker = observer(function CoachSchedulePicker() {
  const styles = useStyles();
  const { palette } = useTheme();
  const strip = useRef<ScrollView>(null);
  const { scheduleView = {}, scheduleViewState, reservationForm } = form;
  useMouseScroll(strip);

  if (scheduleViewState === LoadingState.LOADING) {
    return <Spinner color={palette.primary.value} />;
  }
  if (scheduleViewState === LoadingState.ERROR) return <LoadFailed onRetry={form.loadSchedule} />;
  if (scheduleViewState !== LoadingState.SUCCESS) return null;
  return (
    <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false}>
      {Object.entries(scheduleView).map(([dayId, hours], index) => {
        const { arabic, english } = getWeekDayNames(Number(dayId));
        return (
          <View key={dayId} style={[styles.day, index > 0 && styles.next]}>
            <Typography variant="subtitle2Bold" textAlign="center">
              {isRTL ? arabic : english}
            </Typography>
            <View style={styles.hours}>
              {hours.map(hour => (
                <HourTile
                  key={hour.id}
                  hour={hour}
                  isChosen={form.keyOf(hour) in reservationForm.coachSchedles}
                  onPress={() => form.toggleHour(hour)}
                />
              ))}
            </View>
          </View>
        );
      })}
    </ScrollView>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  day: { width: SCREEN_WIDTH * 0.75, gap: spacing(1), paddingHorizontal: spacing(1) },
  next: { borderStartWidth: 0.5, borderStartColor: palette.others.lightBorder },
  hours: { flexDirection: 'row', flexWrap: 'wrap' },
}));
