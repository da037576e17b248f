import { ImageBackground } from 'react-native';

import { loyaltyImages } from '@/assets/loyalty';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

/** What a way to earn points is worth. */
export function PointsShield({ points, size }: { points: number; size: number }) {
  const styles = useStyles();
  return (
    <ImageBackground
      source={loyaltyImages.velkoraScreen.emptyShield}
      resizeMode="contain"
      style={[styles.shield, { width: size, height: size }]}
    >
      <Typography style={[styles.points, { fontSize: size / 5.5, lineHeight: size / 4 }]}>
        {points}
      </Typography>
      <Typography style={[styles.word, { fontSize: size / 9, lineHeight: size / 6 }]}>
        {translate('VELKORA_POINT')}
      </Typography>
    </ImageBackground>
  );
}

// The shield is dark in every theme.
const useStyles = createStyles(({ palette }) => ({
  shield: { alignItems: 'center', justifyContent: 'center' },
  points: { color: palette.common.white, fontWeight: '700' },
  word: { color: palette.common.white, fontWeight: '700' },
}));
