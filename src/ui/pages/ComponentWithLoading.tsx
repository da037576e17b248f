import type { ReactNode } from 'react';
import { View, type ActivityIndicatorProps, type StyleProp, type ViewStyle } from 'react-native';

import { createStyles, Spinner, StyleConstants } from '@/core/theme';

interface ComponentWithLoadingProps {
  isLoading: boolean;
  children?: ReactNode;
  indicatorProps?: ActivityIndicatorProps;
  containerStyles?: StyleProp<ViewStyle>;
}

/** Shows a large spinner in place of its content while something loads. */
export default function ComponentWithLoading({
  isLoading,
  children,
  indicatorProps,
  containerStyles,
}: ComponentWithLoadingProps) {
  const styles = useStyles();
  if (!isLoading) return children;
  return (
    <View style={[styles.cover, containerStyles]}>
      <Spinner
        size="large"
        color={StyleConstants.primaryYellow}
        style={styles.spinner}
        {...indicatorProps}
      />
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  cover: { width: '100%', height: '100%', backgroundColor: palette.others.background },
  spinner: { position: 'absolute', top: '45%', end: '45%', zIndex: 1000 },
}));
