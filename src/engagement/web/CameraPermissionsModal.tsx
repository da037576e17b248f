import { View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Heading, Typography, useTheme } from '@/core/theme';

interface CameraPermissionsModalProps {
  onPressAllow(): Promise<void>;
  onPressDisallow(): void;
}

/** Says what the camera is for before the phone asks. */
export function CameraPermissionsModal({
  onPressAllow,
  onPressDisallow,
}: CameraPermissionsModalProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.cover} role="dialog">
      <View style={styles.words}>
        <ExtendedSVG
          svgFile={images.shared.emptyScreencameraPermission}
          color={palette.primary.value}
          width={180}
          height={180}
        />
        <Heading>{translate('CAMERA_PERMISSIONS_MODAL_TITLE')}</Heading>
        <Typography textAlign="center" color="onSurfaceMediumEmphasis" style={styles.text}>
          {translate('CAMERA_PERMISSIONS_MODAL_SUBTITLE')}
        </Typography>
      </View>
      <Button size="block" onPress={onPressAllow}>
        {translate('CAMERA_PERMISSIONS_MODAL_ALLOW_BUTTON')}
      </Button>
      <Button size="block" variant="outlined" onPress={onPressDisallow}>
        {translate('CAMERA_PERMISSIONS_MODAL_DISALLOW_BUTTON')}
      </Button>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  cover: {
    position: 'absolute',
    inset: 0,
    gap: spacing(1.5),
    padding: spacing(3),
    paddingBottom: spacing(5),
    backgroundColor: palette.others.background,
  },
  words: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(2) },
  text: { width: '85%' },
}));
