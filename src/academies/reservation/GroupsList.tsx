import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import type { Id } from '@/core/ids';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';

import { academyReservationStore } from './AcademyReservationStore';
import type { AcademyGroup, TrainingDay } from './types';

interface GroupsListProps {
  /** Takes a place in a group that has one left. */
  selectHandler(groupId: Id): unknown;
  /** Joins the waiting list of a full one. */
  addToWaitHandler(groupId: Id): unknown;
  /** While there is something left to choose before. */
  disabled: boolean;
}

/** The groups of the choice, each with the way into it. */
export const GroupsList = observer(function GroupsList(handlers: GroupsListProps) {
  const styles = useStyles();
  const { availableGroups } = academyReservationStore.choices;
  if (availableGroups.length === 0) return null;
  return (
    <View style={styles.list}>
      <Typography accessibilityRole="header" variant="subtitle2Bold">
        {translate('AVAILABLE_GROUPS')}
      </Typography>
      {availableGroups.map((group, index) => (
        <AvailableGroupsComponent key={index} group={group} {...handlers} />
      ))}
    </View>
  );
});

const AvailableGroupsComponent = observer(function AvailableGroupsComponent({
  group,
  selectHandler,
  addToWaitHandler,
  disabled,
}: GroupsListProps & { group: AcademyGroup }) {
  const styles = useStyles();
  const { groupId, gender, isFull, isMemberInWaitingList, trainingDays } = group;
  const waiting = isMemberInWaitingList ? 'ALREADY_IN_WAITING_LIST' : 'ADD_TO_WAITING_LIST';
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Typography variant="subtitle2Bold">{`${translate('GROUP')} ${gender}`}</Typography>
        <Typography variant="subtitle2Bold" color="error" style={isFull ? undefined : styles.free}>
          {translate(isFull ? 'GROUP_FULL' : 'AVAILABLE')}
        </Typography>
      </View>
      <Typography variant="body2" color="onSurfaceMediumEmphasis">
        {translate('APPOINTMENTS')}:
      </Typography>
      {trainingDays?.map((day, index) => (
        <Day key={index} {...day} />
      ))}
      <Button
        size="small"
        disabled={disabled || isMemberInWaitingList}
        isLoading={academyReservationStore.isLoadingAddButton}
        onPress={() => (isFull ? addToWaitHandler : selectHandler)(groupId)}
      >
        {translate(isFull ? waiting : 'SELECT')}
      </Button>
    </View>
  );
});

function Day({ dayName, fromHour, toHour, courtName, coachName }: TrainingDay) {
  const styles = useStyles();
  return (
    <View style={styles.day}>
      <Typography variant="subtitle2">
        {[dayName, translate('FROM'), fromHour, translate('TO'), toHour].join(' ')}
      </Typography>
      <Typography variant="caption" color="onSurfaceMediumEmphasis">
        {`${translate('TRAINING_LOCATION')}: ${courtName}`}
      </Typography>
      <Typography variant="caption" color="onSurfaceMediumEmphasis">
        {`${translate('COACH')}: ${coachName}`}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  free: { color: palette.success.contrast },
  list: { gap: spacing(1.5) },
  card: {
    gap: spacing(1.5),
    padding: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing(2) },
  day: { gap: spacing(0.5) },
}));
