import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { createStyles } from '@/core/theme';

import { PlayerInfoComponent } from '../players/PlayerInfoComponent';
import { PlayerRegistrationIfno } from '../players/PlayerRegistrationIfno';
import { PlayersRegistrationActions } from '../players/PlayersRegistrationActions';
import { SportRervationStore } from '../SportRervationStore';
import { ReservedSportSummary } from '../training/ReservedSportSummary';
import { SrsReservationForm } from '../training/SrsReservationForm';
import { ValidationErrors } from '../ValidationErrors';
import { SRS_STATUS } from '../vocabulary';

const { players } = SportRervationStore;

/** What comes next for the chosen player. */
export const SportsFlowMapper = observer(function SportsFlowMapper() {
  const styles = useStyles();
  return <View style={styles.panel}>{panel(players.SRS_COMPONENT_RENDERING)}</View>;
});

function panel(status: SRS_STATUS) {
  switch (status) {
    case SRS_STATUS.ERROR_REGISTRATION:
    case SRS_STATUS.ERROR_RESERVATION:
      return <ValidationErrors errors={players.errors} />;
    case SRS_STATUS.RESERVATION:
      return (
        <>
          <PlayerInfoComponent />
          <SrsReservationForm />
        </>
      );
    case SRS_STATUS.RESERVATION_INFO:
      return (
        <>
          <PlayerInfoComponent />
          <ReservedSportSummary coninueClicked={players.clearPlayer} />
        </>
      );
    case SRS_STATUS.REGISTRATION_INFO:
      return <PlayerRegistrationIfno />;
    case SRS_STATUS.REGISTRATION:
      return <PlayersRegistrationActions />;
  }
}

const useStyles = createStyles(({ spacing }) => ({
  panel: { gap: spacing(2), padding: spacing(2), paddingBottom: spacing(5) },
}));
