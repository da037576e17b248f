import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { isSameId } from '@/core/ids';
import { translate } from '@/core/texts';
import { createStyles, MODES, useTheme } from '@/core/theme';

import { openAcademyDetails } from '../academies/openAcademyDetails';
import { cell } from '../cell';
import type { SrsAcademy } from '../records';
import { RenderSelectionView } from '../RenderSelectionView';
import { SportIcon } from '../SportIcon';
import { SportRervationStore } from '../SportRervationStore';
import { SportsCarousel } from '../SportsCarousel';
import { useToday } from '../useToday';
import { nameOf, writeHours } from '../words';
import { dateEntries } from './dates';

const { catalogue, courts } = SportRervationStore;

export const SportStep = observer(function SportStep() {
  const { academies } = catalogue;
  const [visits, setVisits] = useState(0);

  const choose = async ([place]: number[]) => {
    courts.resetScreen(2);
    const academy = academies[place];
    if (!academy) return;
    if (memberStore.user?.membershipId) catalogue.selectedAcademy = academy;
    else {
      // Visitors can't book; nothing is marked when they come back.
      setVisits(visits + 1);
      await openAcademyDetails(academy.sportGroupId);
    }
  };

  return (
    <RenderSelectionView title={translate('NEW_SRS_COURTS_ACADEMIES_TITLE')}>
      <SportsCarousel
        key={visits}
        keyCarousel="courts-branches-1"
        list={academies.map(academy => (
          <Sport key={academy.academyId} academy={academy} />
        ))}
        selected={choose}
        columns={3.75}
        selectionNo={1}
        overrideItemStyle={{}}
      />
    </RenderSelectionView>
  );
});

const Sport = observer(function Sport({ academy }: { academy: SrsAcademy }) {
  const styles = useStyles();
  const { palette } = useTheme();
  const isChosen = isSameId(academy.academyId, catalogue.selectedAcademy?.academyId);
  return (
    <View style={styles.sport}>
      <View style={[styles.circle, isChosen && styles.chosen]}>
        <SportIcon uri={academy.icon} size={25} color={palette.others.onSurface} />
      </View>
      {cell(nameOf(academy))}
    </View>
  );
});

export const DetailStep = observer(function DetailStep() {
  const { detailsList } = courts.courtViewData;
  return (
    <RenderSelectionView title={translate('NEW_SRS_COURTS_DETAILS_TITLE')}>
      <SportsCarousel
        keyCarousel="courts-branches-3"
        list={detailsList.map(detail => cell(nameOf(detail)))}
        selected={([place]) => {
          if (place === undefined) courts.clearStep('packageOptionId');
          else void courts.handleCourtAvilableTimes({ packageOptionId: detailsList[place].id });
        }}
        columns={1.75}
        fallbackMessage={translate('NEW_SRS_COURTS_NO_DETAILS')}
        selectionNo={1}
      />
    </RenderSelectionView>
  );
});

export const CourtStep = observer(function CourtStep() {
  const { courts: list } = courts.courtViewData;
  return (
    <RenderSelectionView title={translate('NEW_SRS_COURTS_INFO_TITLE')}>
      <SportsCarousel
        keyCarousel="courts-branches-4"
        list={list.map(court => cell(nameOf(court)))}
        selected={([place]) => {
          if (place === undefined) courts.clearStep('courtId');
          else void courts.handleCourtAvilableTimes({ courtId: list[place].courtId });
        }}
        columns={2.25}
        fallbackMessage={translate('NEW_SRS_COURTS_NO_INFO_TITLE')}
        selectionNo={1}
      />
    </RenderSelectionView>
  );
});

export function DateStep() {
  const styles = useStyles();
  const today = useToday();
  const entries = dateEntries(today);
  return (
    <RenderSelectionView title={translate('NEW_SRS_COURTS_DATE')}>
      <SportsCarousel
        key={today.toDateString()}
        keyCarousel="courts-branches-5"
        list={entries.map(({ weekday, day, value }) => (
          <View key={value} style={styles.date}>
            {cell(weekday)}
            {cell(day)}
          </View>
        ))}
        selected={([place]) => {
          if (place === undefined) courts.clearStep('selectedDate');
          else void courts.handleCourtAvilableTimes({ selectedDate: entries[place].value });
        }}
        columns={5.5}
        selectionNo={1}
      />
    </RenderSelectionView>
  );
}

export const TimeStep = observer(function TimeStep() {
  const { courtAvilableTime, courtViewData, chooseTimes } = courts;
  return (
    <RenderSelectionView title={translate('NEW_SRS_COURTS_TIME_TITLE')}>
      <SportsCarousel
        keyCarousel="courts-branches-6"
        list={courtAvilableTime.map(slot => cell(writeHours(slot).join(' - ')))}
        selected={places =>
          chooseTimes(courtAvilableTime.filter((_slot, place) => places.includes(place)))
        }
        columns={1.5}
        fallbackMessage={translate('NEW_SRS_COURTS_NO_TIME')}
        selectionNo={courtViewData.maxSelectionCount}
      />
    </RenderSelectionView>
  );
});

const useStyles = createStyles(({ mode, palette }) => ({
  sport: { alignItems: 'center', gap: 10 },
  circle: {
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: mode === MODES.LIGHT ? 1.5 : 1,
    borderColor: palette.others.lightBorder,
  },
  chosen: { borderColor: palette.primary.value },
  date: { alignItems: 'center', gap: 5 },
}));
