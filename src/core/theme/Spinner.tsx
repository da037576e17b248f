import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { translate } from '../texts';
import { useTheme } from './theme';

/** Turns while something loads, and says so to those who don't see it. */
export function Spinner(props: ActivityIndicatorProps) {
  const { palette } = useTheme();
  return (
    <ActivityIndicator
      accessibilityLabel={translate('PLEASE_WAIT')}
      color={palette.primary.value}
      {...props}
    />
  );
}
