import { View } from 'react-native';

import { inLanguage, inOrder, translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

import { FeatureLines, ReservationTotal } from '../ReservationLines';
import { Section } from '../Section';
import type { BookedCamper, CampReservationDetails, CampReservationLine } from './campTypes';

interface CamperGroup {
  key: string;
  camper: BookedCamper;
  lines: CampReservationLine[];
}

/** What each camper has booked, in the order in which the campers come. */
export function byCamper(details: CampReservationDetails): CamperGroup[] {
  const { reservationDetail = [], camperGridDetailsDto: table = [] } = details;
  const groups = new Map<string, CamperGroup>();
  for (const line of reservationDetail) {
    const { camper = {} } = line;
    const key = camper.fileNumber || camper.visitorName;
    if (!key) continue;
    const newer = camper.fileNumber && table.find(entry => entry.fileNumber === camper.fileNumber);
    const group = groups.get(key) ?? { key, camper: { ...camper, ...newer }, lines: [] };
    group.lines.push(line);
    groups.set(key, group);
  }
  return [...groups.values()];
}

/** Who comes to the camp, with what, and what it costs together. */
export function CamperGroups({ details }: { details: CampReservationDetails }) {
  const styles = useStyles();
  const { reservationDetail: lines = [] } = details;
  if (lines.length === 0) return null;
  return (
    <Section title={translate('RESERVATION_DETAILS')}>
      {byCamper(details).map(group => (
        <View key={group.key} style={styles.camper}>
          <Typography style={styles.name}>{headingOf(group.camper)}</Typography>
          {factsOf(group.camper).map(fact => (
            <Typography key={fact} variant="body2">
              {fact}
            </Typography>
          ))}
          <Typography variant="caption" color="onSurfaceMediumEmphasis">
            {translate('SELECTED_FEATURES')}
          </Typography>
          <FeatureLines lines={group.lines} />
        </View>
      ))}
      <ReservationTotal lines={lines} />
    </Section>
  );
}

function headingOf({ fileNumber, visitorName, visitorNameAr }: BookedCamper): string {
  if (!fileNumber) return `${translate('VISITOR')} (${visitorName})`;
  const name = visitorName ? ` (${inLanguage(visitorName, visitorNameAr)})` : '';
  return `${inOrder(fileNumber)}${name}`;
}

const factsOf = ({ gradeName, teamName, medicalNotes }: BookedCamper): string[] =>
  [
    gradeName && `🎓 ${translate('GRADE')}: ${gradeName}`,
    teamName && `🏅 ${translate('SELECTED_TEAM')}: ${teamName}`,
    medicalNotes && `🏥 ${translate('MEDICAL_NOTES')}: ${medicalNotes}`,
  ].filter((fact): fact is string => !!fact);

const useStyles = createStyles(({ spacing }) => ({
  camper: { gap: spacing(0.5), marginBottom: spacing(1) },
  name: { fontWeight: '700' },
}));
