import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { createStyles, Typography } from '@/core/theme';

export interface FieldState {
  /** The person has been in the field, so that its error may show. */
  touched?: boolean;
  /** What is wrong; anything but a text only colours the field. */
  error?: unknown;
}

interface FieldFrameProps extends FieldState {
  label?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A field of the form kit with the label before it and the error line under it. */
export function FieldFrame({ label, touched, error, style, children }: FieldFrameProps) {
  const styles = useStyles();
  return (
    <View>
      <View style={[!!label && styles.labelled, style]}>
        {!!label && (
          <Typography variant="body2" style={styles.label}>
            {label}
          </Typography>
        )}
        <View style={styles.field}>{children}</View>
      </View>
      <View style={styles.errorLine}>
        {touched && typeof error === 'string' && !!error && (
          <Typography variant="caption" color="error" accessibilityRole="alert">
            {error}
          </Typography>
        )}
      </View>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  labelled: { flexDirection: 'row', alignItems: 'center', marginVertical: spacing(0.625) },
  label: { width: '30%', paddingStart: spacing(2.5) },
  field: { flexGrow: 1, flexShrink: 1 },
  errorLine: { minHeight: spacing(2), paddingHorizontal: spacing(2) },
}));
