import { Image, TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { useHasScreen } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

import { baseUIComponent, type WidgetProps } from './baseUIComponent';
import { SHADOW } from './look';
import { SkeletonBlock, SkeletonPlaceholderWrapper } from './SkeletonPlaceholderWrapper';

function NoPoints({ defaultPaddings }: WidgetProps) {
  const styles = useStyles();
  const canLearnMore = useHasScreen()('VelkoraFeaturedScreen');
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={!canLearnMore}
      style={[styles.card, defaultPaddings]}
      onPress={() => navigationStore.openRoute('VelkoraFeaturedScreen')}
    >
      <Image source={images.shared.noPointsIcon} resizeMode="contain" style={styles.picture} />
      <Typography variant="subtitle2Bold" textAlign="center">
        {translate('VELKORA_NO_POINTS_CARD_TITLE')}
      </Typography>
      <Typography variant="caption" color="onSurfaceMediumEmphasis" textAlign="center">
        {translate('VELKORA_NO_POINTS_CARD_SUBTITLE')}
      </Typography>
      {canLearnMore && (
        <View style={styles.button}>
          <Typography variant="button" style={styles.label}>
            {translate('VELKORA_NO_POINTS_CARD_BUTTON')}
          </Typography>
        </View>
      )}
    </TouchableOpacity>
  );
}

const NoPointsSkeleton = () => (
  <SkeletonPlaceholderWrapper>
    <SkeletonBlock style={{ width: '100%', height: 180 }} />
  </SkeletonPlaceholderWrapper>
);

/** What a member without points sees: the way to the first ones. */
export const NoPointsWidget = baseUIComponent(NoPoints, NoPointsSkeleton);

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    ...SHADOW,
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1),
    padding: spacing(2),
    borderRadius: 16,
    backgroundColor: palette.others.surface,
  },
  picture: { width: 64, height: 64 },
  button: {
    marginTop: spacing(0.5),
    paddingVertical: spacing(1),
    paddingHorizontal: spacing(3),
    borderRadius: spacing(3),
    backgroundColor: palette.primary.value,
  },
  label: { color: palette.primary.contrast, fontWeight: '700' },
}));
