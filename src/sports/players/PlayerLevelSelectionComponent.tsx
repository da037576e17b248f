import { View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

import { cell } from '../cell';
import { SportsCarousel } from '../SportsCarousel';

export enum PlayerLevel {
  BEGINNER = 'BEGINNER',
  PROFISIONAL = 'PROFISIONAL',
}

const LEVELS = [
  { level: PlayerLevel.BEGINNER, title: 'NEW_SRS_INTRO_LEVEL' },
  { level: PlayerLevel.PROFISIONAL, title: 'NEW_SRS_ADVANCED_LEVEL' },
];

interface PlayerLevelSelectionProps {
  onLevelSelection(level: PlayerLevel): void;
  disbaled: boolean;
}

/** Chooses how well the player plays. */
export function PlayerLevelSelectionComponent({
  onLevelSelection,
  disbaled,
}: PlayerLevelSelectionProps) {
  const styles = useStyles();
  return (
    <View style={[styles.block, disbaled && styles.dimmed]}>
      <Typography variant="body2">{translate('NEW_SRS_PLAYER_LEVEL_SELECTION')}</Typography>
      <SportsCarousel
        keyCarousel="levels"
        list={LEVELS.map(({ title }) => cell(translate(title)))}
        selected={([place]) => {
          // Taking the mark away leaves the level as it was.
          if (place !== undefined) onLevelSelection(LEVELS[place].level);
        }}
        columns={2}
        selectionNo={1}
        disabled={disbaled}
      />
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  block: { gap: spacing(1) },
  dimmed: { opacity: 0.5 },
}));
