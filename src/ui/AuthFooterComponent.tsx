import type { ReactNode } from 'react';
import { Keyboard, TouchableOpacity, View } from 'react-native';

import { createStyles, Spinner, Typography, useTheme } from '@/core/theme';

interface AuthFooterProps {
  btnText: string;
  onPress(): void;
  /** Only this keeps presses away: pass the loading flag here too. */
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

  const submit = () => {
    Keyboard.dismiss();
    onPress();
  };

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
          onPress={submit}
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
