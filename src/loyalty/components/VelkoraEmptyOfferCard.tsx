import { View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

/** In the place of offers that nobody has used yet. */
export function VelkoraEmptyOfferCard() {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.place}>
      <ExtendedSVG
        svgFile={images.shared.emptyOfferIcon}
        color={palette.primary.value}
        width={140}
        height={140}
      />
      <Typography textAlign="center" style={styles.title}>
        {translate('Velkora_No_Logs_Warning')}
      </Typography>
      <Typography variant="body2" textAlign="center" color="onSurfaceMediumEmphasis">
        {translate('Velkora_No_Logs_Note')}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  place: { alignItems: 'center', gap: spacing(1), paddingVertical: spacing(6) },
  title: { marginTop: spacing(2), fontWeight: '700' },
}));
