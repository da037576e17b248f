import { ScrollView, TouchableOpacity, View } from 'react-native';

import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

import Header from '../pages/Header';

export interface PickerScreenParams {
  options: { title: string; value: unknown }[];
  value?: unknown;
  onChange(value: unknown): void;
  title?: string;
}

/** The choices of one of the gallery's filters. */
export default function PickerScreen() {
  const { options, value: current, onChange } = useRouteParams('pickerScreen');
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      <Header title={translate('GALLERY_FILTER')} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        accessibilityRole="radiogroup"
        contentContainerStyle={styles.list}
      >
        {options.map(({ title, value }, index) => (
          <TouchableOpacity
            key={index}
            accessibilityRole="radio"
            aria-checked={value === current}
            activeOpacity={0.9}
            style={[styles.tile, value === current && styles.chosen]}
            onPress={() => {
              navigationStore.back();
              onChange(value);
            }}
          >
            <Typography numberOfLines={1}>{title}</Typography>
          </TouchableOpacity>
        ))}
      </ScrollView>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, paddingHorizontal: 10, backgroundColor: palette.others.background },
  list: { gap: spacing(1), paddingVertical: spacing(2) },
  tile: {
    height: 56,
    justifyContent: 'center',
    paddingHorizontal: spacing(2),
    borderWidth: 1,
    borderColor: palette.others.outline,
    borderRadius: spacing(1),
    backgroundColor: palette.others.background,
  },
  chosen: { backgroundColor: palette.others.surface },
}));
