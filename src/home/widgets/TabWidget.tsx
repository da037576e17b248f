import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';

import { openRedirect } from './actions';
import { baseUIComponent, type WidgetProps } from './baseUIComponent';
import { ExtendImage } from './ExtendImage';
import { isSet, SHADOW } from './look';
import { SkeletonBlock, SkeletonPlaceholderWrapper } from './SkeletonPlaceholderWrapper';

function Tab({ widgetParams, defaultPaddings }: WidgetProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { imageURL, subTitle, textImage, redirect, entityId, params } = widgetParams;
  const showsTextImage = isSet(widgetParams.showTextImage);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={subTitle}
      activeOpacity={1}
      style={[styles.bar, defaultPaddings]}
      onPress={() => openRedirect(redirect, entityId, params)}
    >
      {!!imageURL && (
        <View style={styles.iconBox}>
          <ExtendImage
            uri={imageURL}
            svgProps={{ color: palette.primary.value, style: styles.icon }}
            imageProps={{ style: styles.icon }}
          />
        </View>
      )}
      <View style={styles.middle}>
        {showsTextImage ? (
          <View style={styles.textImageBox}>
            <ExtendImage
              uri={textImage}
              svgProps={{ color: palette.others.onSurface, style: styles.textImage }}
              imageProps={{ style: styles.textImage }}
            />
          </View>
        ) : (
          <Typography variant="subtitle1" style={styles.subTitle}>
            {subTitle}
          </Typography>
        )}
      </View>
      {isSet(widgetParams.isImageArrow) && (
        <View style={styles.arrow}>
          <ExtendedSVG
            svgFile={images.shared.tapIconLeft}
            width={16}
            height={16}
            color={palette.others.onSurface}
            style={{ transform: [{ rotate: isRTL ? '0deg' : '180deg' }] }}
          />
        </View>
      )}
    </TouchableOpacity>
  );
}

export const FullRowSkeleton = () => (
  <SkeletonPlaceholderWrapper>
    <SkeletonBlock style={{ width: '100%', height: 160 }} />
  </SkeletonPlaceholderWrapper>
);

/** A bar that opens a screen: icon, text, arrow. */
export const TabWidget = baseUIComponent(Tab, FullRowSkeleton);

const useStyles = createStyles(({ palette, spacing }) => ({
  bar: {
    ...SHADOW,
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing(1),
    borderRadius: 8,
    backgroundColor: palette.others.surface,
  },
  iconBox: { minWidth: '10%', minHeight: 24, marginHorizontal: spacing(1), alignItems: 'center' },
  icon: { width: 24, height: 24 },
  middle: { flex: 1 },
  subTitle: { marginVertical: spacing(1) },
  textImageBox: { marginHorizontal: spacing(0.5), marginTop: spacing(1) },
  textImage: { width: 120, height: 24 },
  arrow: { flex: 0.1, alignItems: 'center' },
}));
