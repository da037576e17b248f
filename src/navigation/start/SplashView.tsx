import { Image, View } from 'react-native';

import { images } from '@/assets/images';
import { createStyles, StyleConstants, Typography } from '@/core/theme';

/** What stands on the screen until the app has something to show, and why it takes long. */
export function SplashView({ note }: { note?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      <Image source={images.splash.splashImage} style={styles.picture} resizeMode="contain" />
      {note !== undefined && (
        <View style={styles.note} role="status">
          <Typography variant="body2" color="closedWhite" textAlign="center">
            {note}
          </Typography>
        </View>
      )}
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    // The letters of the picture are white, so it stands on black in both themes.
    backgroundColor: StyleConstants.darkBlack,
  },
  picture: { width: 260, height: 260, maxWidth: '80%' },
  // Apart from the column, so that the picture keeps its place when the note appears.
  note: { position: 'absolute', top: '50%', marginTop: 120, paddingHorizontal: spacing(5) },
}));
