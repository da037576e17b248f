import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { isSameId } from '@/core/ids';
import { inLanguage, translate } from '@/core/texts';
import { createStyles, Spinner, Typography, useTheme } from '@/core/theme';
import { TextField } from '@/ui/fields/TextField';

import { ChipRow } from '../../ChipRow';
import { tripReserve } from '../../TripReserve';
import type { CampTeam } from '../campTypes';
import type { Booking } from './Booking';
import { ownMembership, type Camper } from './Camper';
import { isTwice } from './checks';

export interface CamperProps {
  camper: Camper;
  booking: Booking;
}

/** Which person of the membership the camper is, and in which team. */
export const CamperIdentity = observer(function CamperIdentity({ camper, booking }: CamperProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const error =
    camper.refusal ||
    (isTwice(camper, booking.campers) ? translate('CAMPER_LISTED_TWICE') : undefined) ||
    (camper.isAsking ? undefined : booking.errorFor(camper, 'CAMPER_SEQUENCE_NUMBER'));

  return (
    <>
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
          error={error && ''}
          style={styles.sequence}
          end={camper.isAsking && <Spinner color={palette.primary.value} />}
          onChangeText={text => camper.typeSequence(text)}
        />
      </View>
      {!!error && (
        <Typography variant="caption" color="error" accessibilityRole="alert" style={styles.error}>
          {error}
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
          error={booking.errorFor(camper, 'SELECTED_TEAM')}
          chips={camper.teams.map(team => ({
            id: team.teamId,
            label: team.teamName,
            isLit: isSameId(team.teamId, camper.team?.teamId),
            isFull: team.consumed === team.capacity,
            onPress: () => pressTeam(camper, team),
          }))}
        />
      )}
    </>
  );
});

/** The chosen team is given up; of another one the sheet shows first who is in it. */
function pressTeam(camper: Camper, team: CampTeam): void {
  const { campForm } = tripReserve;
  if (isSameId(team.teamId, camper.team?.teamId)) {
    camper.team = undefined;
  } else {
    campForm.setTeamTitle(camper.title);
    campForm.setTeamItem(team);
    campForm.setTeamModalVisible(true);
  }
}

const useStyles = createStyles(({ spacing }) => ({
  row: { flexDirection: 'row', gap: spacing(1) },
  membership: { flex: 3 },
  sequence: { flex: 2 },
  error: { marginHorizontal: spacing(2) },
}));
