import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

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
  switch (players.SRS_COMPONENT_RENDERING) {
    case SRS_STATUS.ERROR_REGISTRATION:
    case SRS_STATUS.ERROR_RESERVATION:
      return (
        <Panel>
          <ValidationErrors errors={players.errors} />
        </Panel>
      );
    case SRS_STATUS.RESERVATION:
      return (
        <Panel>
          <PlayerInfoComponent />
          <SrsReservationForm />
        </Panel>
      );
    case SRS_STATUS.RESERVATION_INFO:
      return (
        <Panel>
          <PlayerInfoComponent />
          <ReservedSportSummary coninueClicked={players.clearPlayer} />
        </Panel>
      );
    case SRS_STATUS.REGISTRATION_INFO:
      return (
        <Panel>
          <PlayerRegistrationIfno />
        </Panel>
      );
    case SRS_STATUS.REGISTRATION:
      return (
        <Panel>
          <PlayersRegistrationActions />
        </Panel>
      );
  }
});

function Panel({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return (
    <ScrollView contentContainerStyle={styles.panel} showsVerticalScrollIndicator={false}>
      {children}
    </ScrollView>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  panel: { gap: spacing(2), padding: spacing(2), paddingBottom: spacing(5) },
}));
