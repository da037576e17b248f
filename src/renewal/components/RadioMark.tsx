import { View } from 'react-native';

import { createStyles } from '@/core/theme';

/** The round mark of a choice. */
export function RadioMark({ isChosen }: { isChosen: boolean }) {
  const styles = useStyles();
  return (
    <View style={[styles.mark, isChosen && styles.chosen]}>
      {isChosen && <View style={styles.dot} />}
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  mark: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 12,
    borderColor: palette.common.grey,
  },
  chosen: { borderColor: palette.primary.value },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: palette.primary.value },
}));
