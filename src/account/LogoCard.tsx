import type { ReactNode } from 'react';
import { Image, View } from 'react-native';

import { images } from '@/assets/images';
import { createStyles, Heading } from '@/core/theme';

const LOGO = 100;

/** A framed form with the club's logo on its upper edge. */
export function LogoCard({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Image source={images.headerLogo} resizeMode="contain" style={styles.logo} />
      <Heading>{title}</Heading>
      {children}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    gap: spacing(2.5),
    marginTop: LOGO / 2 + spacing(2),
    marginBottom: spacing(4),
    padding: spacing(2.5),
    paddingTop: LOGO / 2 + spacing(1),
    borderWidth: 2,
    borderColor: palette.others.surface,
    borderRadius: spacing(2.5),
  },
  logo: {
    position: 'absolute',
    top: -LOGO / 2,
    alignSelf: 'center',
    width: LOGO,
    height: LOGO,
    backgroundColor: palette.others.background,
  },
}));
