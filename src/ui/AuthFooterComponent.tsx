import type { ReactNode } from 'react';
import { Keyboard, TouchableOpacity, View } from 'react-native';

import { usePress } from '@/core/press';
import { createStyles, Spinner, Typography, useTheme } from '@/core/theme';

interface AuthFooterProps {
  btnText: string;
  onPress(): unknown;
  /** Pass the loading flag here too, for handlers that don't wait for what they start. */
  isDisabled?: boolean;
  isLoading?: boolean;
  isTrips?: boolean;
  /** Drawn under the button. */
  children?: ReactNode;
}

/** The button at the foot of a form. */
export default function AuthFooterComponent({
  btnText,
  onPress,
  isDisabled = false,
  isLoading = false,
  isTrips = false,
  children,
}: AuthFooterProps) {
  const styles = useStyles();
  const { palette } = useTheme();

  const { press } = usePress(() => {
    Keyboard.dismiss();
    return onPress();
  });

  return (
    <View style={styles.footer}>
      <View style={[styles.column, !isTrips && styles.space]}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={btnText}
          aria-disabled={isDisabled}
          aria-busy={isLoading}
          disabled={isDisabled}
          style={styles.press}
          onPress={press}
        >
          <View style={[styles.pill, isDisabled && styles.disabled]}>
            {isLoading ? (
              <Spinner color={palette.others.spinnerColor} />
            ) : (
              <Typography variant="button" style={styles.label}>
                {btnText}
              </Typography>
            )}
          </View>
        </TouchableOpacity>
        {children && <View style={styles.children}>{children}</View>}
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  footer: { flex: 1, justifyContent: 'flex-end', paddingTop: spacing(2) },
  column: { width: '100%', alignItems: 'center' },
  space: { marginBottom: spacing(5) },
  press: { width: '100%' },
  pill: {
    height: 48,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.primary.value,
  },
  disabled: { backgroundColor: palette.others.disabled },
  label: { color: '#000', fontWeight: '700' },
  children: { flex: 0.85, margin: 10 },
}));
