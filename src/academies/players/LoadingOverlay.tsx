import { View } from 'react-native';

import { createStyles, Spinner, StyleConstants, Typography, useTheme } from '@/core/theme';

/** Covers a screen while its request runs. Place it last in the view that fills the screen. */
export function LoadingOverlay({ text }: { text: string }) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View aria-modal accessibilityViewIsModal aria-busy style={styles.cover}>
      <Spinner size="large" color={palette.primary.value} />
      <Typography style={styles.text}>{text}</Typography>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  cover: {
    position: 'absolute',
    inset: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  text: { color: StyleConstants.white },
}));
