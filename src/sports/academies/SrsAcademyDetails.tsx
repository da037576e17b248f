import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { skillsEvaluation } from '@/core/services';
import { createStyles } from '@/core/theme';
import { useScreenReturn } from '@/ui/hooks';
import { WithLoadingState } from '@/ui/pages/WithLoadingState';

import { PlayersSelectionCard } from '../players/PlayersSelectionCard';
import { SportRervationStore } from '../SportRervationStore';
import { SRSMainTabsHeader } from '../SRSMainTabsHeader';
import { useOpening } from '../useOpening';
import { AcademyCard } from './AcademyCard';
import { NewEvaluationFlag } from './NewEvaluationFlag';
import { SportsFlowMapper } from './SportsFlowMapper';

const { catalogue, players } = SportRervationStore;

/** An academy, and what each player of the family can do in it next. */
export default observer(function SrsAcademyDetails() {
  const styles = useStyles();
  const { openedAcademy } = catalogue;
  const [playersTop, setPlayersTop] = useState(0);

  const isOpen = useOpening(
    () => {
      if (!openedAcademy) return;
      players.clearPlayer();
      skillsEvaluation.current?.resetSportEvaluationViewedState();
      void players.getPlayers();
    },
    () => {
      if (openedAcademy) players.clearPlayer();
    },
  );

  // A booking may have been paid or cancelled on another page.
  useScreenReturn(() => {
    void players.refreshPlayers();
    void players.refreshDetails();
  });

  // A link leads here without saying which academy, perhaps away from a court that is being booked.
  // A sign-out clears the academy too, but moves on by itself.
  useEffect(() => {
    if (!catalogue.openedAcademy) navigationStore.navigateTo('srsNewAcademiesScreen');
  }, []);

  if (!isOpen || !openedAcademy) return null;
  return (
    <View style={styles.screen}>
      <SRSMainTabsHeader />
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <AcademyCard
          academy={openedAcademy}
          playerId={players.platyerDetails?.playerInfo?.playerId}
        />
        <View onLayout={({ nativeEvent }) => setPlayersTop(nativeEvent.layout.y)}>
          <PlayersSelectionCard
            players={players.players}
            selected={players.selectedPlayer}
            selectedChanged={players.choosePlayer}
          />
        </View>
        <WithLoadingState loadingState={players.playerDetailsState} showOnIdle showChildrenOnError>
          <SportsFlowMapper />
        </WithLoadingState>
        <NewEvaluationFlag top={playersTop} />
      </ScrollView>
    </View>
  );
});

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  content: { flexGrow: 1 },
}));
