import { TouchableOpacity, View } from 'react-native';

import type { Languages } from '@/core/enums';
import { createStyles, Typography, useTheme } from '@/core/theme';

import type { WidgetParams } from '../customScreens/customScreen';
import { ActionButtonType, externalNavigation, openRedirect } from './actions';
import { baseUIComponent, type DrawnWidgetProps } from './baseUIComponent';
import { ExtendImage } from './ExtendImage';
import { isSet, SHADOW } from './look';
import { runNativeAction } from './nativeActions';
import { SkeletonBlock, SkeletonPlaceholderWrapper } from './SkeletonPlaceholderWrapper';

const NATIVE = 'NATIVE';

function press(params: WidgetParams, language: Languages): void {
  switch (params.cardActionType) {
    case ActionButtonType.INTERNAL:
      return openRedirect(params.cardActionRedirect, params.cardActionEntityId, params.params);
    case ActionButtonType.EXTERNAL:
      return externalNavigation(params.cardActionExternalLink);
    case NATIVE:
      runNativeAction(params.nativeModuleName, params.nativeModuleMethodName, language);
  }
}

function Icon({ widgetParams, defaultPaddings, language }: DrawnWidgetProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { imageURL, title, textColor, buttonText } = widgetParams;
  const captionColor =
    textColor === 'onSurface'
      ? palette.others.onSurface
      : textColor === 'onSurfaceMedium'
        ? palette.others.onSurfaceMediumEmphasis
        : palette.primary.value;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title}
      style={styles.cell}
      onPress={() => press(widgetParams, language)}
    >
      <View style={[styles.tile, defaultPaddings]}>
        <View style={styles.iconBox}>
          <ExtendImage
            uri={imageURL}
            svgProps={{ color: palette.primary.value, style: styles.icon }}
            imageProps={{ style: styles.icon }}
          />
        </View>
      </View>
      <View style={styles.captionBox}>
        <Typography
          variant="caption"
          textAlign="center"
          numberOfLines={2}
          style={{ color: captionColor }}
        >
          {title}
        </Typography>
      </View>
      {isSet(widgetParams.isButton) && (
        <View style={styles.bar}>
          <Typography variant="subtitle1" textAlign="center" style={styles.barText}>
            {buttonText}
          </Typography>
        </View>
      )}
    </TouchableOpacity>
  );
}

const IconsSkeleton = () => (
  <SkeletonPlaceholderWrapper>
    <View style={{ flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: 16 }}>
      {[0, 1, 2].map(column => (
        <View key={column} style={{ gap: 8 }}>
          <SkeletonBlock style={{ width: 85, height: 85 }} />
          <SkeletonBlock style={{ width: 85, height: 8, borderRadius: 4 }} />
        </View>
      ))}
    </View>
  </SkeletonPlaceholderWrapper>
);

/** A tile with an icon over its caption: a shortcut. */
export const IconWidget = baseUIComponent(Icon, IconsSkeleton);

const useStyles = createStyles(({ palette }) => ({
  cell: { flex: 1, justifyContent: 'center' },
  tile: {
    ...SHADOW,
    flex: 1,
    // Leaves a gap on phones too small for the full width.
    width: '86%',
    maxWidth: 80,
    maxHeight: 88,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: palette.others.surface,
  },
  iconBox: { width: '75%', height: '75%', alignItems: 'center', justifyContent: 'center' },
  icon: { width: '60%', height: '60%' },
  captionBox: { flex: 0.25, marginVertical: 12 },
  bar: {
    height: 40,
    justifyContent: 'center',
    borderBottomStartRadius: 8,
    borderBottomEndRadius: 8,
    backgroundColor: palette.others.primaryText,
  },
  barText: { color: '#141414' },
}));
