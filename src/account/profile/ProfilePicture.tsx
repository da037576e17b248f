import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedImage, ExtendedSVG, StyleConstants } from '@/core/theme';

const SIZE = 128;

/** The member's picture, which a press changes. */
export function ProfilePicture({ uri, onPress }: { uri: string | undefined; onPress(): void }) {
  const styles = useStyles();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={translate('CHANGE_PICTURE')}
      style={styles.area}
      onPress={onPress}
    >
      <ExtendedImage
        source={uri ? { uri } : images.placeHolder}
        fallbackImage={images.placeHolder}
        style={styles.picture}
      />
      <View style={styles.badge}>
        <ExtendedSVG
          svgFile={images.shared.cameraProfileIcon}
          color={StyleConstants.black}
          width={20}
          height={20}
        />
      </View>
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  area: { alignSelf: 'center', width: SIZE, height: SIZE, marginTop: spacing(2) },
  picture: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: palette.others.surface,
  },
  badge: {
    position: 'absolute',
    bottom: 0,
    end: 0,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: palette.others.background,
    borderRadius: 20,
    backgroundColor: palette.primary.value,
  },
}));
