import { View } from 'react-native';

import { images } from '@/assets/images';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { levelOf, OccupancyBar } from '@/home/widgets/ClubOccupancyWidget';

import { levelText } from './ClubsCapacity';

interface BranchPercentageProps {
  branchName: string;
  /** Absent or 0 while there is no figure. */
  percentage?: number;
  closed: boolean;
  description?: string;
}

/** How full a branch is. */
export function BranchPercentage({
  branchName,
  percentage,
  closed,
  description,
}: BranchPercentageProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const text = percentage ? levelText(percentage) : undefined;
  return (
    <View style={styles.card}>
      <Typography variant="subtitle2Bold">{branchName}</Typography>
      {!!description && (
        <Typography variant="caption" color="onSurfaceMediumEmphasis">
          {description}
        </Typography>
      )}
      <View style={styles.row}>
        <ExtendedSVG
          svgFile={images.clubCapacity.capacityWidgetSvg}
          color={palette.primary.value}
          width={48}
          height={48}
        />
        <OccupancyBar {...levelOf({ percentage, text, closed }, palette)} />
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    gap: spacing(0.5),
    padding: spacing(2),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
}));
