import { View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

import { whyVelkoraPrimeList } from './prime';

export function PrimeFeatures() {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.box}>
      <Typography accessibilityRole="header" style={styles.title}>
        {translate('VELKORA_PRIME_FEATURES_TITLE')}
      </Typography>
      {whyVelkoraPrimeList.map(({ text }) => (
        <View key={text} style={styles.row}>
          <ExtendedSVG
            svgFile={images.checkedSvg}
            color={palette.others.gold}
            width={20}
            height={20}
          />
          <Typography variant="body2" style={styles.text}>
            {translate(text)}
          </Typography>
        </View>
      ))}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  box: {
    gap: spacing(1.5),
    padding: spacing(2.5),
    borderWidth: 1,
    borderColor: palette.others.gold,
    borderRadius: spacing(2),
  },
  title: { fontWeight: '700' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  text: { flex: 1 },
}));
