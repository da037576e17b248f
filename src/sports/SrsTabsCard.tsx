import { TouchableOpacity, View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography, useTheme } from '@/core/theme';

import { AcademySvgComponent, CourtSvgComponent, LockerSvgComponent } from './drawings';
import { SRS_TYPE } from './vocabulary';

const TABS = [
  { type: SRS_TYPE.ACADEMIES, title: 'NEW_SRS_TAB_ACADEMY', Drawing: AcademySvgComponent },
  { type: SRS_TYPE.COURT, title: 'NEW_SRS_TAB_COURT', Drawing: CourtSvgComponent },
  { type: SRS_TYPE.LOCKERS, title: 'NEW_SRS_TAB_LOCKERS', Drawing: LockerSvgComponent },
];

interface SrsTabsCardProps {
  activeTab: SRS_TYPE;
  setActiveTab(type: SRS_TYPE): void;
}

/** Chooses between academies, courts and lockers. */
export function SrsTabsCard({ activeTab, setActiveTab }: SrsTabsCardProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.row} accessibilityRole="tablist">
      {TABS.map(({ type, title, Drawing }) => (
        <TouchableOpacity
          key={type}
          accessibilityRole="tab"
          aria-selected={type === activeTab}
          activeOpacity={0.7}
          style={[styles.card, type === activeTab && styles.active]}
          onPress={() => setActiveTab(type)}
        >
          <Typography variant="body2" numberOfLines={1}>
            {translate(title)}
          </Typography>
          <View style={styles.drawing}>
            <Drawing fill={palette.others.onSurface} />
          </View>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing(1.5), padding: spacing(2) },
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1),
    height: spacing(10),
    // Little beside the title, which is a long word on a small phone.
    paddingHorizontal: 2,
    paddingVertical: spacing(1),
    borderWidth: 2,
    borderRadius: spacing(1),
    borderColor: palette.others.lightBorder,
  },
  // The drawings differ in height, and the titles above them stand on one line.
  drawing: { height: 30, justifyContent: 'center' },
  active: { borderColor: palette.primary.value },
}));
