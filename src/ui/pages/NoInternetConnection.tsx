import { useEffect, useState } from 'react';
import { Image, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, StyleConstants, TextStyles, Typography } from '@/core/theme';
import { useInternetReachable } from '@/platform/network';

const START_TAKES = 5000;

/** A red bar above the screens while the internet can't be reached. */
export function NoInternetConnection() {
  const styles = useStyles();
  const [hasStarted, setHasStarted] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => {
      setHasStarted(true);
      // The offline page's drawing too has to be there before the connection goes.
      import('@/assets/drawings/scenes').catch(() => {});
    }, START_TAKES);
    return () => clearTimeout(timer);
  }, []);
  if (useInternetReachable()) {
    // A browser couldn't fetch the picture any more when it is needed.
    return hasStarted && <Image source={images.noInternetConnectionIc} style={styles.ahead} />;
  }
  return (
    <View style={styles.bar}>
      <Image source={images.noInternetConnectionIc} style={styles.picture} resizeMode="contain" />
      <Typography accessibilityRole="alert" variant="caption" style={styles.message}>
        {translate('NO_NETWORK')}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(() => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 5,
    backgroundColor: StyleConstants.errorText,
  },
  ahead: { position: 'absolute', width: 0, height: 0 },
  picture: { width: 20, height: 16, marginHorizontal: 5 },
  message: { ...TextStyles.pBahijStyle, color: StyleConstants.black },
}));
