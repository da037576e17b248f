import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ImageBackground } from 'react-native';

import { images } from '@/assets/images';
import { createStyles, MODES } from '@/core/theme';
import { uiStore } from '@/core/uiStore';

import { SHADOW } from './look';

/** A card on the dotted background of the theme. */
export const DottedCard = observer(function DottedCard({ children }: { children: ReactNode }) {
  const styles = useStyles();
  const isDark = uiStore.mode === MODES.DEFAULT;
  return (
    <ImageBackground
      source={isDark ? images.dotsBackground : images.dotsBackgroundLight}
      resizeMode="cover"
      style={styles.card}
    >
      {children}
    </ImageBackground>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    ...SHADOW,
    flex: 1,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1),
    margin: spacing(1),
    padding: spacing(2),
    borderRadius: 16,
    backgroundColor: palette.others.surface,
  },
}));
