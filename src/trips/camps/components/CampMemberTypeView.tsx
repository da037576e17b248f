import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Spinner, Typography, useTheme } from '@/core/theme';
import { SelectField } from '@/ui/SelectField';
import { TextField } from '@/ui/TextField';

import type { CampTeam } from '../../campTypes';
import { ChipRow } from '../../components/ChipRow';
import { tripReserve } from '../../stores/TripReserve';
import { nameOf } from '../../words';
import type { Booking } from '../form/Booking';
import { ownMembership, type Camper } from '../form/Camper';
import { gapsOf, isTwice } from '../form/checks';
import { inLanguage } from '../words';
import { CampFeatureRow } from './CampFeatureRow';

interface CampMemberTypeViewProps {
  camper: Camper;
  booking: Booking;
}

/** Says who one camper is, and what the club has to know of the child. */
export const CampMemberTypeView = observer(function CampMemberTypeView({
  camper,
  booking: { isChecked, campers },
}: CampMemberTypeViewProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { grades, medicalIssues } = tripReserve.camps;
  // Nobody waits for the answer of a form that has closed.
  useEffect(() => () => camper.stopAsking(), [camper]);

  const gaps = isChecked ? gapsOf(camper) : [];
  const tellMissing = (gap: (typeof gaps)[number], key: string) =>
    gaps.includes(gap) ? translate(key) : undefined;
  const personError =
    camper.refusal ||
    (isTwice(camper, campers) ? translate('CAMPER_LISTED_TWICE') : undefined) ||
    (camper.isAsking ? undefined : tellMissing('CAMPER_SEQUENCE_NUMBER', 'PLEASE_FILL_IN'));

  return (
    <View style={styles.camper} accessibilityLabel={camper.title} role="group">
      <Typography accessibilityRole="header" style={styles.title}>
        {camper.title}
      </Typography>
      <View style={styles.row}>
        <TextField
          label={translate('MEMBERSHIP_NUM')}
          value={ownMembership()}
          editable={false}
          style={styles.membership}
          onChangeText={() => {}}
        />
        <TextField
          label={translate('SEQUENCE')}
          kind="number"
          maxLength={2}
          value={camper.sequence}
          error={personError && ''}
          style={styles.sequence}
          end={camper.isAsking && <Spinner color={palette.primary.value} />}
          onChangeText={text => camper.typeSequence(text)}
        />
      </View>
      {!!personError && (
        <Typography variant="caption" color="error" accessibilityRole="alert">
          {personError}
        </Typography>
      )}
      {!!camper.camperFileNumber && (
        <Typography variant="body2" color="primaryInk">
          {inLanguage(camper.camperNameEn, camper.camperNameAr)}
        </Typography>
      )}
      {camper.teams?.length === 0 && (
        <Typography variant="body2">{translate('NO_TEAMS_AVALIABLE')}</Typography>
      )}
      {!!camper.teams?.length && (
        <ChipRow
          title={translate('TEAMS')}
          error={tellMissing('SELECTED_TEAM', 'PLEASE_CHOOSE')}
          chips={camper.teams.map(team => ({
            id: team.teamId,
            label: team.teamName,
            isLit: team.teamsAgeBracketId === camper.teamsAgeBracketId,
            isFull: team.consumed === team.capacity,
            onPress: () => pressTeam(camper, team),
          }))}
        />
      )}
      {camper.groups.map((group, index) => (
        <CampFeatureRow key={index} camper={camper} group={group} isChecked={isChecked} />
      ))}
      <SelectField
        label={translate('GRADE')}
        placeholder={translate('SELECT')}
        value={camper.gradeId || undefined}
        error={tellMissing('GRADE', 'PLEASE_CHOOSE')}
        options={grades.map(grade => ({ label: nameOf(grade), value: grade.id }))}
        onChange={id => (camper.gradeId = id)}
      />
      <SelectField
        label={translate('MEDICAL_ISSUE')}
        placeholder={translate('SELECT')}
        value={camper.medicalIssueId || undefined}
        error={tellMissing('MEDICAL_ISSUE', 'PLEASE_CHOOSE')}
        options={medicalIssues.map(issue => ({ label: nameOf(issue), value: issue.id }))}
        onChange={id => (camper.medicalIssueId = id)}
      />
      <TextField
        label={translate('MEDICAL_NOTES')}
        value={camper.medicalNotes}
        autoCapitalize="none"
        autoCorrect={false}
        error={camper.medicalIssueId ? tellMissing('MEDICAL_NOTES', 'PLEASE_FILL_IN') : undefined}
        onChangeText={text => (camper.medicalNotes = text)}
      />
    </View>
  );
});

/** The chosen team is given up; of another one the sheet shows first who is in it. */
function pressTeam(camper: Camper, team: CampTeam): void {
  const { campForm } = tripReserve;
  if (team.teamsAgeBracketId === camper.teamsAgeBracketId) {
    camper.teamsAgeBracketId = null;
  } else if (team.teamMembers) {
    campForm.setTeamTitle(camper.title);
    campForm.setTeamItem(team);
    campForm.setTeamModalVisible(true);
  }
}

const useStyles = createStyles(({ palette, spacing }) => ({
  camper: {
    gap: spacing(1.5),
    paddingVertical: spacing(2),
    borderTopWidth: 1,
    borderColor: palette.others.outline,
  },
  title: { fontWeight: '700' },
  row: { flexDirection: 'row', gap: spacing(1) },
  membership: { flex: 3 },
  sequence: { flex: 2 },
}));
