import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScrollView, TouchableOpacity, View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { useMouseScroll } from '@/platform/mouseScroll';
import { LoadFailed } from '@/ui/pages/LoadFailed';
import { WithLoadingState } from '@/ui/pages/WithLoadingState';

import type { SrsPlayer } from '../records';
import { SportRervationStore } from '../SportRervationStore';
import { nameOf } from '../words';
import { PlayerChip } from './PlayerChip';

interface PlayersSelectionCardProps {
  players: SrsPlayer[];
  selected: SrsPlayer | undefined;
  selectedChanged(player: SrsPlayer): void;
}

/** Chooses who of the family is meant. */
export const PlayersSelectionCard = observer(function PlayersSelectionCard({
  players,
  selected,
  selectedChanged,
}: PlayersSelectionCardProps) {
  const styles = useStyles();
  const strip = useRef<ScrollView>(null);
  const { playersState, getPlayers } = SportRervationStore.players;
  useMouseScroll(strip);
  return (
    <View style={styles.card}>
      <View style={styles.title}>
        <Typography variant="body2">{translate('NEW_SRS_CHOOSE_PLAYER')}</Typography>
        <Typography variant="body2" color="primaryInk" numberOfLines={1} style={styles.name}>
          {nameOf(selected)}
        </Typography>
      </View>
      {playersState === LoadingState.ERROR && <LoadFailed onRetry={getPlayers} />}
      <WithLoadingState loadingState={playersState}>
        <ScrollView
          ref={strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.chips}
        >
          {players.map(player => {
            const isChosen = player.fileNumber === selected?.fileNumber;
            return (
              <TouchableOpacity
                key={player.fileNumber}
                accessibilityRole="radio"
                accessibilityLabel={nameOf(player)}
                aria-checked={isChosen}
                onPress={() => selectedChanged(player)}
              >
                <PlayerChip player={player} size={48} isChosen={isChosen} />
              </TouchableOpacity>
            );
          })}
        </ScrollView>
      </WithLoadingState>
    </View>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  card: { minHeight: 92, paddingHorizontal: spacing(2), paddingBottom: spacing(1) },
  title: { flexDirection: 'row', gap: spacing(1), marginBottom: spacing(1) },
  name: { flex: 1 },
  chips: { gap: spacing(1.5), paddingBottom: spacing(1) },
}));
