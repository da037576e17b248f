import { View } from 'react-native';

import { images } from '@/assets/images';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { levelOf } from '@/home/widgets/ClubOccupancyWidget';

import { levelText } from '../stores/ClubsCapacity';

interface BranchPercentageProps {
  branchName: string;
  /** Absent or 0 while there is no figure. */
  percentage?: number;
  closed: boolean;
  description?: string;
}

const BAR_WIDTH = 250;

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
  const { word, color, fill, start } = levelOf({ percentage, text, closed }, palette);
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
        <View style={styles.level}>
          <Typography variant="caption" style={{ marginStart: start }}>
            {word}
          </Typography>
          <View style={styles.bar}>
            <View style={[styles.fill, { width: fill * BAR_WIDTH, backgroundColor: color }]} />
          </View>
        </View>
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
  level: { width: BAR_WIDTH },
  bar: {
    height: 8,
    marginTop: spacing(0.5),
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: palette.others.outlineMain,
  },
  fill: { height: 8, borderRadius: 8 },
}));
