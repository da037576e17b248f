import type { ComponentType } from 'react';
import { Image, type ImageSourcePropType } from 'react-native';

import { images } from '@/assets/images';
import { createStyles, ExtendedSVG, Typography, useTheme, type DrawingProps } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import TouchableOpacityExtended from '@/ui/TouchableOpacityExtended';

interface PaymentOptionProps {
  methodName: string;
  methodImage?: ComponentType<DrawingProps> | ImageSourcePropType;
  handler(): unknown;
}

const isDrawing = (
  image: NonNullable<PaymentOptionProps['methodImage']>,
): image is ComponentType<DrawingProps> => typeof image === 'function';

/** One way to pay, in a list of them. */
export function PaymentOption({ methodName, methodImage, handler }: PaymentOptionProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <TouchableOpacityExtended styleArr={styles.row} onPress={handler}>
      {methodImage &&
        (isDrawing(methodImage) ? (
          <ExtendedSVG
            svgFile={methodImage}
            color={palette.others.primaryInk}
            width={28}
            height={28}
          />
        ) : (
          <Image source={methodImage} resizeMode="contain" style={styles.image} />
        ))}
      <Typography style={styles.name}>{methodName}</Typography>
      <ExtendedSVG
        svgFile={images.chevronLeftSvg}
        color={palette.others.onSurfaceMediumEmphasis}
        width={20}
        height={20}
        style={!isRTL && styles.mirrored}
      />
    </TouchableOpacityExtended>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    paddingHorizontal: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  image: { width: 28, height: 28 },
  name: { flex: 1 },
  mirrored: { transform: [{ scaleX: -1 }] },
}));
