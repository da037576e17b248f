import { Image } from 'react-native';

import { images } from '@/assets/images';
import { createStyles } from '@/core/theme';

/** The club's name at the head of a form. */
export function Logo() {
  const styles = useStyles();
  return <Image source={images.logo} resizeMode="contain" style={styles.logo} />;
}

const useStyles = createStyles(({ spacing }) => ({
  logo: {
    width: '60%',
    height: 60,
    alignSelf: 'center',
    marginTop: spacing(1),
    marginBottom: spacing(5),
  },
}));
