import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { images } from '@/assets/images';
import { createStyles, Heading } from '@/core/theme';
import { ImageBackgroundWithFallBack } from '@/ui/pictures/ImageBackgroundWithFallBack';

interface ReservationImageHeaderProps {
  address?: string;
  /** The player whom the page is about. */
  name: string | undefined;
  /** Stands beside the name. */
  children?: ReactNode;
}

/** The academy's picture over the whole width, with the player's name on a dark band. */
export function ReservationImageHeader({ address, name, children }: ReservationImageHeaderProps) {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  return (
    <ImageBackgroundWithFallBack
      source={{ uri: address }}
      fallBackUrl={images.placeHolder}
      resizeMode="cover"
      style={[styles.picture, { height: height / 4 }]}
    >
      <View style={styles.band}>
        <Heading textAlign="start" style={styles.name}>
          {name}
        </Heading>
        {children}
      </View>
    </ImageBackgroundWithFallBack>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  picture: { width: '100%', justifyContent: 'flex-end' },
  band: {
    minHeight: spacing(7),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing(2),
    paddingVertical: spacing(1),
    paddingHorizontal: spacing(2),
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  name: { flexShrink: 1, color: palette.common.white },
}));
