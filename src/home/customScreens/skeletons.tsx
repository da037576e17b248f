import { View } from 'react-native';

import { createStyles } from '@/core/theme';

import { IconWidget } from '../widgets/IconWidget';
import { ImageWidget } from '../widgets/ImageWidget';
import { SliderWidget } from '../widgets/SliderWidget';

export function HomeScreenMemberSkeleton() {
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      <IconWidget isLoading />
      <View style={styles.slider}>
        <SliderWidget isLoading />
      </View>
    </View>
  );
}

export function HomeScreenNonMemberSkeleton() {
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      <View style={styles.tallSlider}>
        <SliderWidget isLoading />
      </View>
      <View style={styles.row}>
        <ImageWidget isLoading />
        <ImageWidget isLoading />
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  slider: { flex: 1, marginVertical: spacing(15) },
  tallSlider: { height: '60%' },
  row: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: spacing(2),
    marginHorizontal: spacing(2),
  },
}));
