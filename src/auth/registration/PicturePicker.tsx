import { Image, TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { showFailure } from '@/core/failure';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, useTheme } from '@/core/theme';
import { pickPicture } from '@/platform/pictures';

import type { NewAccount } from './registration';

interface PicturePickerProps {
  uri: string;
  onPick(picture: NewAccount['picture']): void;
}

/** The picture of a new account. */
export function PicturePicker({ uri, onPick }: PicturePickerProps) {
  const styles = useStyles();
  const { palette } = useTheme();

  const pick = async () => {
    const picture = await pickPicture({ width: 300, height: 400 }).catch(showFailure);
    if (!picture) return;
    const { fileType, fileBase64 } = picture;
    onPick({ uri: picture.uri, imageData: { fileType, fileBase64 } });
  };

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={translate('ADD_PROFILE_PICTURE')}
      style={styles.area}
      onPress={pick}
    >
      <View style={styles.frame}>
        {uri ? (
          <Image source={{ uri }} resizeMode="cover" style={styles.picture} />
        ) : (
          <ExtendedSVG
            svgFile={images.profile}
            color={palette.others.onSurfaceMediumEmphasis}
            width={56}
            height={56}
          />
        )}
      </View>
      <View style={styles.badge}>
        <ExtendedSVG svgFile={images.camera} color={palette.common.black} width={18} height={18} />
      </View>
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette }) => ({
  area: { alignSelf: 'center', width: 112, height: 112 },
  frame: {
    width: 112,
    height: 112,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 56,
    backgroundColor: palette.others.surface,
  },
  picture: { width: '100%', height: '100%' },
  badge: {
    position: 'absolute',
    bottom: 0,
    end: 0,
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: palette.others.background,
    borderRadius: 17,
    backgroundColor: palette.primary.value,
  },
}));
