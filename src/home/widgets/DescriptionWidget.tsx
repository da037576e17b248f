import { View } from 'react-native';

import { Typography, useTheme } from '@/core/theme';

import type { WidgetProps } from './baseUIComponent';

/** A paragraph in a colour of the theme. */
export function DescriptionWidget({ widgetParams, defaultPaddings }: WidgetProps) {
  const colors: Partial<Record<string, string>> = useTheme().palette.others;
  const { text, textColor = 'onSurface' } = widgetParams;
  return (
    <View style={[{ flex: 1, overflow: 'hidden' }, defaultPaddings]}>
      <Typography style={{ color: colors[textColor] ?? colors.onSurface }}>{text}</Typography>
    </View>
  );
}
