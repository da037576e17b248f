import { View } from 'react-native';

import { createStyles, Typography, useTheme, type Palette } from '@/core/theme';

import { PaidSvgComponent, ReservedSvgComponent } from '../drawings';
import { PlayerStatus } from '../vocabulary';
import { nameOf } from '../words';

function playerStatusToColor(palette: Palette, status: PlayerStatus | undefined): string {
  switch (status) {
    case PlayerStatus.ReservedAndPaid:
      return palette.success.value;
    case PlayerStatus.Reserved:
    case PlayerStatus.ReservedAndExistInCart:
    case PlayerStatus.ReservedAndPartialPaid:
      return palette.primary.value;
    default:
      return palette.others.onSurface;
  }
}

interface PlayerChipProps {
  player: { name?: string; nameArabic?: string; playerStatus?: PlayerStatus };
  size: number;
  isChosen?: boolean;
}

/** A player's initials, in the colour of how they stand in the academy. */
export function PlayerChip({ player, size, isChosen = false }: PlayerChipProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { playerStatus } = player;
  const borderColor = isChosen ? palette.primary.value : playerStatusToColor(palette, playerStatus);
  const badge = {
    [PlayerStatus.ReservedAndPaid as string]: <PaidSvgComponent />,
    [PlayerStatus.ReservedAndExistInCart as string]: <ReservedSvgComponent />,
  }[playerStatus ?? ''];
  return (
    <View
      style={[
        styles.chip,
        { width: size, height: size, borderRadius: size / 2, borderColor },
        isChosen && styles.chosen,
      ]}
    >
      <Typography
        variant="caption"
        textAlign="center"
        style={[styles.initials, isChosen && styles.chosenInitials]}
      >
        {nameOf(player).slice(0, 2).toUpperCase()}
      </Typography>
      {badge && <View style={styles.badge}>{badge}</View>}
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    backgroundColor: palette.others.background,
  },
  chosen: { backgroundColor: palette.primary.value },
  initials: { lineHeight: 18 },
  chosenInitials: { fontWeight: '700', color: palette.primary.contrast },
  badge: { position: 'absolute', bottom: -5, end: -5 },
}));
