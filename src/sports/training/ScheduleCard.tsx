import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { inLanguage, translate } from '@/core/texts';
import { createStyles, Typography, useTheme } from '@/core/theme';

import { BasicCard } from '../BasicCard';
import { SvgDeleteComponent } from '../drawings';
import { SportRervationStore } from '../SportRervationStore';
import type { ChosenHour } from './FormStore';
import { HourTile } from './HourTile';

const { form } = SportRervationStore;

type Entry = [key: string, hour: ChosenHour];

/** The hours by coach, in the order in which they were chosen. */
function byCoach(entries: Entry[]): Entry[][] {
  const coaches = new Map<string | number, Entry[]>();
  for (const entry of entries) {
    const { coachId } = entry[1];
    coaches.set(coachId, [...(coaches.get(coachId) ?? []), entry]);
  }
  return [...coaches.values()];
}

/** The chosen hours; a press takes one back. */
export const ScheduleCard = observer(function ScheduleCard() {
  const styles = useStyles();
  const { palette } = useTheme();
  const entries = Object.entries(form.reservationForm.coachSchedles);
  if (entries.length === 0) return null;
  return (
    <BasicCard style={styles.card}>
      {byCoach(entries).map(hours => {
        const [, { coachId, coachName, coachNameArabic }] = hours[0];
        return (
          <View key={coachId}>
            <Typography variant="subtitle2Bold">
              {inLanguage(coachName, coachNameArabic)}
            </Typography>
            <View style={styles.hours}>
              {hours.map(([key, hour]) => (
                <HourTile
                  key={key}
                  hour={hour}
                  label={translate('DELETE')}
                  onPress={() => form.removeRservationFormCoachScheduleIds(key)}
                >
                  <SvgDeleteComponent color={palette.others.onSurface} />
                </HourTile>
              ))}
            </View>
          </View>
        );
      })}
    </BasicCard>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  card: { gap: spacing(1.5) },
  hours: { flexDirection: 'row', flexWrap: 'wrap' },
}));
