import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { cameraAccess } from '@/platform/camera';
import { CodeScanner } from '@/platform/CodeScanner';
import { openLink } from '@/platform/openLink';
import { useAppReturn } from '@/ui/hooks';
import { linkIn } from '@/ui/isValidURL';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { isNewlySeen, keepHolding } from './heldCode';
import { RatingHeader } from './RatingHeader';
import { useLeave } from './useLeave';

/** Follows the link in a code; any other code says nothing to the app. */
function read(text: string): void {
  const link = isNewlySeen(text) && linkIn(text);
  if (link) openLink(link).catch(() => console.warn('A scanned link could not be opened'));
}

/** The camera, to hold over the code at a facility. */
export default function QrScanningScreen() {
  const styles = useStyles();
  const { palette } = useTheme();
  const isFocused = useIsFocused();
  const [isRefused, setIsRefused] = useState(false);
  const leave = useLeave({});
  useFocusEffect(keepHolding);
  useAppReturn(() => {
    if (isRefused) cameraAccess.isRefused().then(setIsRefused, () => {});
  });

  return (
    <ScreenContainerWithHeader
      noPadding
      headerRender={<RatingHeader onPress={leave} />}
      containerStyles={styles.page}
    >
      <View style={styles.camera}>
        {isRefused ? (
          <View style={styles.refused}>
            <Typography textAlign="center">{translate('SCANNER_NO_CAMERA')}</Typography>
            <Button onPress={async () => setIsRefused(!(await cameraAccess.ask()))}>
              {translate('SCANNER_ALLOW_CAMERA')}
            </Button>
          </View>
        ) : (
          <>
            <CodeScanner isActive={isFocused} onRead={read} onRefused={() => setIsRefused(true)} />
            <View pointerEvents="none" style={styles.frame}>
              <ExtendedSVG
                svgFile={images.shared.scannerImage}
                color={palette.primary.value}
                width="80%"
                height="80%"
              />
            </View>
          </>
        )}
      </View>
      {!isRefused && <Typography textAlign="center">{translate('PLEASE_SCAN_CODE ')}</Typography>}
    </ScreenContainerWithHeader>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  page: { gap: spacing(3), padding: spacing(2) },
  camera: {
    width: '100%',
    aspectRatio: 1,
    borderRadius: spacing(2),
    overflow: 'hidden',
    backgroundColor: palette.others.surface,
  },
  refused: { flex: 1, justifyContent: 'center', gap: spacing(3), padding: spacing(3) },
  frame: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
