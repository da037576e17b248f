import { addDays } from 'date-fns/addDays';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { dropAnswers } from '@/core/operation';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import { MonthCalendar } from '@/ui/fields/MonthCalendar';
import { useScreenReturn } from '@/ui/hooks';
import { LoadFailed } from '@/ui/pages/LoadFailed';
import { WithLoadingState } from '@/ui/pages/WithLoadingState';

import type { SrsCalendarDay } from '../records';
import { SportRervationStore } from '../SportRervationStore';
import { SRSMainTabsHeader } from '../SRSMainTabsHeader';
import { TitleRow } from '../TitleRow';
import { useOpening } from '../useOpening';
import { useToday } from '../useToday';
import { ReservationsView } from './ReservationsView';

const { calendar } = SportRervationStore;

/** How many days ahead can be looked at. */
const AHEAD = 90;

/** What the family has reserved, day by day. */
export default observer(function SrsCalendarScreen() {
  const styles = useStyles();
  const today = useToday();
  const [chosenDate, setChosenDate] = useState<Date>();
  const { calendarList, calendarListState, getCalendarList } = calendar;
  const selectedDate =
    chosenDate ?? (calendarListState === LoadingState.SUCCESS ? today : undefined);

  const isOpen = useOpening(
    () => {
      dropAnswers(calendar, 'calendarListState');
      void getCalendarList();
    },
    () => dropAnswers(calendar, 'calendarListState'),
  );
  useScreenReturn(calendar.refreshCalendarList);

  if (!isOpen) return null;
  const dayOf = ({ date }: SrsCalendarDay) => new Date(date).toDateString();
  const markedDays = new Set(calendarList.map(dayOf));
  const entries = calendarList.filter(entry => dayOf(entry) === selectedDate?.toDateString());
  // An earlier list may lack what was booked since.
  const isUnknown = calendarListState === LoadingState.ERROR && entries.length === 0;
  return (
    <View style={styles.screen}>
      <SRSMainTabsHeader />
      <ScrollView showsVerticalScrollIndicator={false}>
        <TitleRow title={translate('NEW_SRS_CALENDAR_TITLE')} />
        <MonthCalendar
          selectedDate={selectedDate}
          onSelectedDateChanged={setChosenDate}
          firstDay={today}
          lastDay={addDays(today, AHEAD)}
          isMarked={day => markedDays.has(day.toDateString())}
        />
        <WithLoadingState loadingState={calendarListState} showChildrenOnError>
          {isUnknown ? (
            <LoadFailed onRetry={getCalendarList} />
          ) : (
            <ReservationsView day={selectedDate} entries={entries} />
          )}
        </WithLoadingState>
      </ScrollView>
    </View>
  );
});

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
}));
