import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { createStyles } from '@/core/theme';

interface FormRowProps {
  /** Replaces the row's own style. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Fields side by side. */
export function FormRow({ style, children }: FormRowProps) {
  const styles = useStyles();
  return <View style={style ?? styles.row}>{children}</View>;
}

interface FormRowItemProps {
  style?: StyleProp<ViewStyle>;
  /** The last one of a row has no space after it. */
  isLast?: boolean;
  children?: ReactNode;
}

export function FormRowItem({ style, isLast = false, children }: FormRowItemProps) {
  const styles = useStyles();
  return (
    <View style={[!(style && isLast) && styles.item, isLast && styles.lastItem, style]}>
      {children}
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', width: '100%' },
  item: { flex: 1, marginEnd: spacing(2) },
  lastItem: { marginEnd: 0 },
}));
