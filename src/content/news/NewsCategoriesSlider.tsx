import { ScrollView, TouchableOpacity } from 'react-native';

import { createStyles, Typography } from '@/core/theme';

interface NewsCategoriesSliderProps {
  titles: string[];
  current: number;
  onPress(index: number): unknown;
}

/** A row of chips, of which one is chosen. */
export function NewsCategoriesSlider({ titles, current, onPress }: NewsCategoriesSliderProps) {
  const styles = useStyles();
  return (
    <ScrollView
      horizontal
      accessibilityRole="tablist"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {titles.map((title, index) => {
        const isCurrent = index === current;
        return (
          <TouchableOpacity
            key={index}
            accessibilityRole="tab"
            aria-selected={isCurrent}
            style={[styles.chip, isCurrent && styles.current]}
            onPress={() => void onPress(index)}
          >
            <Typography
              variant="body2"
              numberOfLines={1}
              color="onSurfaceMediumEmphasis"
              style={[isCurrent && styles.currentText]}
            >
              {title}
            </Typography>
          </TouchableOpacity>
        );
      })}
    </ScrollView>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  // The row reaches the edges of the screen, where its chips come and go.
  row: { marginHorizontal: -spacing(2) },
  chips: { gap: spacing(1), paddingHorizontal: spacing(2) },
  chip: {
    minWidth: spacing(10),
    height: spacing(5),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing(2),
    borderRadius: spacing(1),
    backgroundColor: palette.others.surface,
  },
  current: { backgroundColor: palette.primary.value },
  currentText: { color: palette.primary.contrast, fontWeight: '600' },
}));
