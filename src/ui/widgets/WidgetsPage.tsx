import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView, TouchableOpacity, View } from 'react-native';

import { Languages } from '@/core/enums';
import { useLanguage } from '@/core/hooks';
import { createStyles, MODES, Typography } from '@/core/theme';
import { uiStore } from '@/core/uiStore';

import { samples } from './samples';

/**
 * Every widget of the kit in its states, for developers and for the tests that drive them. An address
 * that ends in `#name` shows the samples of that name alone, as large as the window.
 */
export default observer(function WidgetsPage() {
  const styles = useStyles();
  const { language, setLanguage } = useLanguage();
  const [only] = useState(() => globalThis.location?.hash.slice(1));
  const isArabic = language === Languages.AR;
  const isLight = uiStore.mode === MODES.LIGHT;
  const Alone = samples[only];

  if (Alone) {
    return (
      <View style={styles.alone}>
        <Alone />
      </View>
    );
  }

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.bar}>
        <Switch
          label={isArabic ? 'English' : 'العربية'}
          onPress={() => void setLanguage(isArabic ? Languages.EN : Languages.AR)}
        />
        <Switch
          label={isLight ? 'Dark' : 'Light'}
          onPress={() => uiStore.setMode(isLight ? MODES.DEFAULT : MODES.LIGHT)}
        />
      </View>
      <View style={styles.samples}>
        {Object.entries(samples).map(([name, Sample]) => (
          <View key={name} style={styles.sample}>
            <Typography
              accessibilityRole="link"
              color="onSurfaceMediumEmphasis"
              onPress={() => globalThis.open(`#${name}`)}
            >
              {name}
            </Typography>
            <View style={styles.phone}>
              <Sample />
            </View>
          </View>
        ))}
      </View>
    </ScrollView>
  );
});

function Switch({ label, onPress }: { label: string; onPress(): void }) {
  const styles = useStyles();
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.switch} onPress={onPress}>
      <Typography variant="textSemiBold">{label}</Typography>
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  alone: { flex: 1, backgroundColor: palette.others.background },
  page: { flex: 1, backgroundColor: palette.others.surfaceLowerEmphasis },
  content: { padding: spacing(3), gap: spacing(3) },
  bar: { flexDirection: 'row', gap: spacing(1) },
  switch: {
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1),
    borderWidth: 1,
    borderColor: palette.others.outlineMain,
    borderRadius: spacing(2.5),
  },
  samples: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(3) },
  sample: { gap: spacing(1), maxWidth: '100%' },
  phone: {
    width: 390,
    maxWidth: '100%',
    height: 560,
    overflow: 'hidden',
    borderRadius: spacing(2),
    backgroundColor: palette.others.background,
  },
}));
