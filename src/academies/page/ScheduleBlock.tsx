import { View } from 'react-native';

import { inOrder, translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

import type { TrainingScheduleGroup } from './AcademyScheduleStore';

/** One class: who looks after it, and its trainings day by day. */
export function ScheduleBlock({ group, supervisor }: TrainingScheduleGroup) {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <Typography variant="h6" color="primaryInk" accessibilityRole="header">
        {`${translate('CLASS')} ${group.groupClass}`}
      </Typography>
      <View style={styles.row}>
        <Fact label={translate('SUPERVISOR_NAME')} value={supervisor.name} />
        <Fact label={translate('SUPERVISOR_PHONE')} value={inOrder(supervisor.phoneNumber)} />
      </View>
      {group.days.map(({ day, times }, index) => (
        <View key={index} style={styles.day}>
          <Typography variant="subtitle2" color="onSurfaceMediumEmphasis">
            {day}
          </Typography>
          {times.map(({ coachName, time }, place) => (
            <View key={place} style={styles.row}>
              <Typography style={styles.coach}>{coachName}</Typography>
              <Typography textAlign="end">{time}</Typography>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

function Fact({ label, value }: { label: string; value: string }) {
  const styles = useStyles();
  return (
    <View style={styles.fact}>
      <Typography variant="caption" color="onSurfaceMediumEmphasis">
        {label}
      </Typography>
      <Typography variant="subtitle2Bold">{value}</Typography>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  block: {
    gap: spacing(2),
    padding: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  row: { flexDirection: 'row', gap: spacing(2) },
  fact: { flex: 1, gap: spacing(0.5) },
  day: {
    gap: spacing(1),
    paddingTop: spacing(1.5),
    borderTopWidth: 1,
    borderTopColor: palette.others.outline,
  },
  coach: { flex: 1 },
}));
