import { observer } from 'mobx-react-lite';
import { useEffect, type ReactNode } from 'react';
import { View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { ConsentRow } from '@/ui/fields/ConsentRow';

import { cell } from '../cell';
import { RenderSelectionView } from '../RenderSelectionView';
import { SportRervationStore } from '../SportRervationStore';
import { SportsCarousel } from '../SportsCarousel';
import { beginLine, DateViewer, nameOf } from '../words';
import { CoachSchedulePicker } from './CoachSchedulePicker';
import { FormType } from './FormStore';
import { GroupItem } from './GroupItem';
import { ScheduleCard } from './ScheduleCard';

const { form, players } = SportRervationStore;

/** Books a training package for the chosen player. */
export const SrsReservationForm = observer(function SrsReservationForm() {
  const { reservationForm, scheduleView, scheduleViewState, chosenHours } = form;

  useEffect(() => form.close, []);

  return (
    <>
      <Period />
      <Packages />
      <Groups />
      <Courts />
      <Coaches />
      {(scheduleView || scheduleViewState === LoadingState.ERROR) && (
        <RenderSelectionView title={translate('RESERVATION_SCHEDULE_TITLE')}>
          <CoachSchedulePicker />
        </RenderSelectionView>
      )}
      {chosenHours.length > 0 && (
        <RenderSelectionView title={translate('RESERVATION_SELECTED_TIMES')}>
          <ScheduleCard />
        </RenderSelectionView>
      )}
      <Price />
      <ConsentRow
        text={translate('NEW_SRS_TERMS_DESCRIPTION')}
        isAgreed={reservationForm.acceptTerms}
        onChange={isAgreed => (reservationForm.acceptTerms = isAgreed)}
      />
      <ActionButton />
    </>
  );
});

const Period = observer(function Period() {
  const styles = useStyles();
  const { fromDate, toDate } = form.reservationInfo;
  const day = (label: string, date: string | undefined): ReactNode => (
    <View style={styles.date}>
      <View style={styles.bar} />
      <Typography variant="body2">
        {`${beginLine(label)}: ${date ? DateViewer(new Date(date)) : ''}`}
      </Typography>
    </View>
  );
  return (
    <RenderSelectionView title={translate('NEW_SRS_RESERVATION_DATE')}>
      <View style={styles.dates}>
        {day('FROM', fromDate)}
        {day('TO', toDate)}
      </View>
    </RenderSelectionView>
  );
});

/** The package, and for how long. */
const Packages = observer(function Packages() {
  const { reservationOptions = [] } = form.reservationInfo;
  const { option, reservationForm } = form;
  return (
    <>
      <RenderSelectionView
        title={translate('RESERVATION_OPTIONS_TITLE')}
        isListEmpty={reservationOptions.length === 0}
      >
        <SportsCarousel
          keyCarousel="options"
          list={reservationOptions.map(each => cell(nameOf(each)))}
          selected={([place]) => form.setReservationFormOptionIndex(place)}
          fallbackMessage={translate('NO_RESERVATION_OPTIONS')}
          selectionNo={1}
        />
      </RenderSelectionView>
      {option && (
        <RenderSelectionView title={translate('RESERVATION_DURATION')}>
          <SportsCarousel
            keyCarousel={reservationForm.optionIndex}
            list={(option.reservationOptionDetails ?? []).map(detail => cell(nameOf(detail)))}
            selected={form.setReservationFormOptionsDetailsIndexes}
            fallbackMessage={translate('RESERVATION_NO_DURATION')}
            selectionNo={option.maxSelectionCount}
          />
        </RenderSelectionView>
      )}
    </>
  );
});

const Groups = observer(function Groups() {
  const { availableGroups } = form.reservationInfo;
  const groups = availableGroups ?? [];
  return (
    <RenderSelectionView
      title={translate('RESERVATION_GROUP_TITLE')}
      isListEmpty={groups.length === 0}
    >
      <SportsCarousel
        keyCarousel="groupsIndexes"
        list={groups.map(group => (
          <GroupItem key={group.levelGroupId} group={group} />
        ))}
        selected={form.setReservationFormGroupIndexes}
        fallbackMessage={translate('RESERVATION_NO_GROUP')}
        selectionNo={groups[0]?.maxSelectionCount}
      />
    </RenderSelectionView>
  );
});

const Courts = observer(function Courts() {
  const courts = form.reservationInfo.availableCourts ?? [];
  return (
    <RenderSelectionView
      title={translate('RESERVATION_COURT_TITLE')}
      isListEmpty={courts.length === 0}
    >
      <SportsCarousel
        keyCarousel="courts"
        list={courts.map(court => cell(nameOf(court)))}
        selected={([place]) => form.chooseCourt(place)}
        fallbackMessage={translate('RESERVATION_NO_COURT')}
        selectionNo={1}
      />
    </RenderSelectionView>
  );
});

const Coaches = observer(function Coaches() {
  const { court, selectedCourtIndex } = form;
  if (selectedCourtIndex < 0) return null;
  return (
    <RenderSelectionView title={translate('RESERVATION_COACH_TITLE')}>
      <SportsCarousel
        keyCarousel={`COURT_${selectedCourtIndex}`}
        list={(court?.coaches ?? []).map(coach => cell(nameOf(coach)))}
        selected={([place]) => form.chooseCoach(place)}
        fallbackMessage={translate('RESERVATION_NO_COACHES')}
        selectionNo={1}
      />
    </RenderSelectionView>
  );
});

const Price = observer(function Price() {
  const styles = useStyles();
  return (
    <View style={styles.price}>
      <Typography variant="body2">{translate('PRICE')}</Typography>
      <Typography variant="subtitle2Bold">
        {`${form.totalReservationAmount} ${translate('EGP')}`}
      </Typography>
    </View>
  );
});

const ACTIONS = {
  [FormType.RESERVATION]: { text: 'NEW_SRS_ADD_CART', run: form.addToCart },
  [FormType.WAITING]: { text: 'NEW_SRS_ADD_TO_WAITING', run: form.addToWaitingList },
  [FormType.ADDED_TO_WAITING]: { text: 'NEW_SRS_ADDED_WAITING', run: undefined },
};

const ActionButton = observer(function ActionButton() {
  const { text, run } = ACTIONS[form.getFormType];
  return (
    <Button
      size="block"
      disabled={!run || !form.isValidReservationForm}
      isLoading={players.playerDetailsState === LoadingState.LOADING}
      onPress={run}
    >
      {translate(text)}
    </Button>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  dates: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(1.5) },
  date: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  bar: { width: 3, height: 18, borderRadius: 2, backgroundColor: palette.primary.value },
  price: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: spacing(1.5),
    borderWidth: 1,
    borderRadius: spacing(0.5),
    borderColor: palette.others.lightBorder,
  },
}));
