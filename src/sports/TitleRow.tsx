import { TouchableOpacity, View } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, Typography, useTheme } from '@/core/theme';

import { BackSvgComponent } from './drawings';

/** What the page is about, and the way back from it. */
export function TitleRow({ title }: { title: string }) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={translate('BACK')}
        style={styles.back}
        onPress={navigationStore.back}
      >
        <BackSvgComponent color={palette.others.onSurface} />
      </TouchableOpacity>
      <Typography accessibilityRole="header" variant="h6" textAlign="center" style={styles.title}>
        {title}
      </Typography>
      <View style={styles.back} />
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: spacing(7),
    borderBottomWidth: 1,
    borderBottomColor: palette.others.outline,
  },
  back: { width: spacing(6), height: spacing(6), alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, lineHeight: 22, fontWeight: '700' },
}));
