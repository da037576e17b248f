import { View } from 'react-native';

import { images } from '@/assets/images';
import { createStyles, ExtendedSVG, StyleConstants, Typography } from '@/core/theme';

/** What went wrong, between the fields and their button. */
export function ErrorBox({ message }: { message: string }) {
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <ExtendedSVG
        svgFile={images.addPlayer.error}
        color={StyleConstants.white}
        width={32}
        height={32}
      />
      <Typography accessibilityRole="alert" style={styles.message}>
        {message}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  box: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    padding: spacing(1.5),
    borderRadius: 10,
    backgroundColor: palette.others.bannerError,
  },
  message: { flex: 1, color: StyleConstants.white },
}));
