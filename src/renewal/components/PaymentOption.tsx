import { observer } from 'mobx-react-lite';
import type { ComponentType, ReactNode } from 'react';
import { Image, Pressable, View, type ImageSourcePropType } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme, type DrawingProps } from '@/core/theme';
import { uiStore } from '@/core/uiStore';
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

/** One way to pay. */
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

/** Tells once on each phone that a renewal can be paid with points. */
export const WithPointsTooltip = observer(function WithPointsTooltip({
  children,
}: {
  children: ReactNode;
}) {
  const styles = useStyles();
  return (
    <View>
      {children}
      {!uiStore.hasSeenRenewalTutorial && (
        <Pressable
          accessibilityRole="button"
          accessibilityHint={translate('CLOSE')}
          onPress={() => uiStore.setHasSeenRenewalTutorial(true)}
        >
          <View style={styles.arrow} />
          <View style={styles.bubble}>
            <Typography variant="subtitle2" textAlign="center" style={styles.hint}>
              {translate('RENEWAL_POINTS_TUTORIAL_HEADER')}
            </Typography>
          </View>
        </Pressable>
      )}
    </View>
  );
});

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
  arrow: {
    width: 0,
    height: 0,
    marginTop: spacing(0.5),
    alignSelf: 'center',
    borderStartWidth: 8,
    borderEndWidth: 8,
    borderBottomWidth: 8,
    borderStartColor: 'transparent',
    borderEndColor: 'transparent',
    borderBottomColor: palette.primary.value,
  },
  bubble: {
    minHeight: 45,
    justifyContent: 'center',
    padding: spacing(1),
    borderRadius: spacing(1),
    backgroundColor: palette.primary.value,
  },
  hint: { color: '#141414' },
}));
