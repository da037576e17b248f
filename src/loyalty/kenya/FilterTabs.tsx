import { TouchableOpacity, View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

interface FilterTabsProps {
  /** The keys of the labels. */
  labels: string[];
  selected: number;
  onSelect(index: number): void;
}

/** Chooses which rows of a list show. */
export function FilterTabs({ labels, selected, onSelect }: FilterTabsProps) {
  const styles = useStyles();
  return (
    <View accessibilityRole="tablist" style={styles.row}>
      {labels.map((label, index) => {
        const isSelected = index === selected;
        return (
          <TouchableOpacity
            key={label}
            accessibilityRole="tab"
            aria-selected={isSelected}
            style={[styles.tab, isSelected && styles.selected]}
            onPress={() => onSelect(index)}
          >
            <Typography
              variant="textSemiBold"
              textAlign="center"
              color={isSelected ? 'onSurface' : 'onSurfaceMediumEmphasis'}
            >
              {translate(label)}
            </Typography>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  row: { flexDirection: 'row' },
  tab: {
    flex: 1,
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: spacing(0.5),
    borderBottomWidth: 3,
    borderBottomColor: palette.others.outline,
  },
  selected: { borderBottomColor: palette.primary.value },
}));
