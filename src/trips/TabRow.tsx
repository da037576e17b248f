import { TouchableOpacity, View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

interface TabRowProps<T extends string> {
  /** The keys of their labels. */
  tabs: readonly T[];
  shown: T;
  onPress(tab: T): void;
}

/** Tabs side by side, in equal parts of the width. */
export function TabRow<T extends string>({ tabs, shown, onPress }: TabRowProps<T>) {
  const styles = useStyles();
  return (
    <View style={styles.row} accessibilityRole="tablist">
      {tabs.map(tab => (
        <TouchableOpacity
          key={tab}
          accessibilityRole="tab"
          aria-selected={tab === shown}
          style={[styles.tab, tab === shown && styles.shown]}
          onPress={() => onPress(tab)}
        >
          <Typography
            variant="button"
            textAlign="center"
            numberOfLines={1}
            adjustsFontSizeToFit
            color={tab === shown ? 'primaryInk' : 'onSurfaceMediumEmphasis'}
            style={styles.label}
          >
            {translate(tab)}
          </Typography>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  row: { flexDirection: 'row', paddingHorizontal: spacing(2), paddingTop: spacing(1) },
  tab: {
    flex: 1,
    justifyContent: 'center',
    minHeight: spacing(6),
    borderBottomWidth: 2,
    borderColor: palette.others.outline,
  },
  shown: { borderColor: palette.primary.value },
  label: { fontWeight: '700' },
}));
