import { View } from 'react-native';

import { facilitiesImages } from '@/assets/facilities';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

import type { BranchGate } from './BranchStore';
import { getSlots, nameOfDay, renderDate, type GateSlot } from './gateHours';

/** When the gates are open. */
export function BranchGates({ gates }: { gates: BranchGate[] }) {
  const styles = useStyles();
  return gates.map(({ title, gateOpenTimeIntervals }, index) => (
    <View key={index} style={styles.gate}>
      <Typography accessibilityRole="header" style={styles.title}>
        {title}
      </Typography>
      {getSlots(gateOpenTimeIntervals ?? []).map(slot => (
        <Slot key={`${slot.dayFrom} ${slot.startTime}`} {...slot} />
      ))}
    </View>
  ));
}

function Slot({ dayFrom, dayTo, startTime, endTime }: GateSlot) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.row}>
      <View style={styles.days}>
        <Day day={dayFrom} />
        {dayTo !== undefined && (
          <>
            <Typography variant="caption" color="onSurfaceMediumEmphasis">
              {translate('GATE_BRANCHES_TO')}
            </Typography>
            <Day day={dayTo} />
          </>
        )}
      </View>
      <ExtendedSVG
        svgFile={facilitiesImages.timeSVG}
        color={palette.primary.value}
        width={25}
        height={25}
      />
      <View style={styles.times}>
        <Typography variant="caption" textAlign="center">
          {renderDate(startTime)}
        </Typography>
        <View style={styles.line} />
        <Typography variant="caption" textAlign="center">
          {renderDate(endTime)}
        </Typography>
      </View>
    </View>
  );
}

function Day({ day }: { day: number }) {
  const styles = useStyles();
  return (
    <View style={styles.day}>
      <Typography variant="caption" textAlign="center" numberOfLines={1}>
        {nameOfDay(day)}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  gate: {
    overflow: 'hidden',
    paddingBottom: spacing(1),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  title: { paddingHorizontal: spacing(2), paddingVertical: spacing(1.5), fontWeight: '700' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1),
  },
  // On small phones a long second day stands below the first.
  days: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing(0.75),
  },
  day: {
    flexGrow: 1,
    paddingHorizontal: spacing(0.75),
    paddingVertical: spacing(1),
    borderWidth: 1,
    borderColor: palette.others.outline,
    borderRadius: spacing(2.5),
  },
  times: { width: 76, gap: spacing(0.5) },
  line: { height: 1, backgroundColor: palette.others.outline },
}));
