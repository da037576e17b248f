import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { createStyles } from '@/core/theme';

import { SportRervationStore } from '../store/SportRervationStore';
import { SRS_STATUS } from '../store/vocabulary';
import { PlayerInfoComponent } from './PlayerInfoComponent';
import { PlayerRegistrationIfno } from './PlayerRegistrationIfno';
import { PlayersRegistrationActions } from './PlayersRegistrationActions';
import { ReservedSportSummary } from './ReservedSportSummary';
import { SrsReservationForm } from './SrsReservationForm';
import { ValidationErrors } from './ValidationErrors';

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
