import { useState } from 'react';
import { Image, View, type ImageProps, type StyleProp, type ViewStyle } from 'react-native';

import { createStyles, Typography } from '@/core/theme';

interface AvatarProps extends Omit<ImageProps, 'source'> {
  /** The picture's address; without one, or with one that can't be loaded, the initials show. */
  source: string | undefined;
  name: string | undefined;
  /** The look of the box around the initials. */
  nameProps?: StyleProp<ViewStyle>;
}

export function AvatarWithFallBack({ source, name = '', nameProps, ...picture }: AvatarProps) {
  const styles = useStyles();
  const [failed, setFailed] = useState<string>();
  if (source && source !== failed) {
    return <Image {...picture} source={{ uri: source }} onError={() => setFailed(source)} />;
  }
  return (
    <View style={[styles.initials, nameProps]}>
      <Typography variant="h4" textAlign="center" style={styles.letters}>
        {name.slice(0, 2).toUpperCase()}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  initials: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.others.outline,
  },
  letters: { fontWeight: '700' },
}));
