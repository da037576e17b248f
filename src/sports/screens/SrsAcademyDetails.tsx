import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { dropAnswers } from '@/core/operation';
import { navigationStore } from '@/core/navigation';
import { createStyles } from '@/core/theme';
import { WithLoadingState } from '@/ui/WithLoadingState';

import { AcademyCard } from '../components/AcademyCard';
import { NewEvaluationFlag } from '../components/NewEvaluationFlag';
import { PlayersSelectionCard } from '../components/PlayersSelectionCard';
import { SportsFlowMapper } from '../components/SportsFlowMapper';
import { SRSMainTabsHeader } from '../components/SRSMainTabsHeader';
import { useOpening } from '../components/useOpening';
import { SportRervationStore } from '../store/SportRervationStore';

const { catalogue, players } = SportRervationStore;

/** An academy, and what each player of the family can do in it next. */
export default observer(function SrsAcademyDetails() {
  const styles = useStyles();
  const { selectedAcademy } = catalogue;
  const [playersTop, setPlayersTop] = useState(0);

  const isOpen = useOpening(() => {
    players.clearPlayer();
    dropAnswers(players, 'playersState');
    if (selectedAcademy) void players.getPlayers();
  }, players.clearPlayer);

  // A link leads here without saying which academy. A sign-out clears it too, but moves on by itself.
  useEffect(() => {
    if (!catalogue.selectedAcademy) navigationStore.navigateTo('srsNewAcademiesScreen');
  }, []);

  if (!isOpen || !selectedAcademy) return null;
  return (
    <View style={styles.screen}>
      <SRSMainTabsHeader />
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <AcademyCard
          academy={selectedAcademy}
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
