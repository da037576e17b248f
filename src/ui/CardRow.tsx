import { TouchableOpacity, View, type TouchableOpacityProps } from 'react-native';

import { createStyles } from '@/core/theme';

/** A card of one row: mostly a picture, words beside it, and what can be done at its end. */
export function CardRow(props: Omit<TouchableOpacityProps, 'style'>) {
  const styles = useStyles();
  return props.onPress ? (
    <TouchableOpacity accessibilityRole="button" {...props} style={styles.card} />
  ) : (
    <View style={styles.card}>{props.children}</View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    padding: spacing(2),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
}));
