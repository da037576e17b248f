import { TouchableOpacity, View } from 'react-native';

import { createStyles, Typography } from '@/core/theme';

import { Picture } from '../Picture';
import { internalNavigation } from './actions';
import { baseUIComponent, type WidgetProps } from './baseUIComponent';
import { SHADOW } from './look';
import { SkeletonBlock, SkeletonPlaceholderWrapper } from './SkeletonPlaceholderWrapper';

function Thumbnail({ widgetParams, defaultPaddings }: WidgetProps) {
  const styles = useStyles();
  const { imageURL, title, redirect, entityId } = widgetParams;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title}
      style={[styles.card, defaultPaddings]}
      onPress={() => internalNavigation(redirect, entityId)}
    >
      <View style={styles.box}>
        <Picture uri={imageURL} style={styles.picture} />
      </View>
      <Typography variant="h6" textAlign="center" numberOfLines={3} style={styles.title}>
        {title}
      </Typography>
    </TouchableOpacity>
  );
}

const ThumbnailSkeleton = () => (
  <SkeletonPlaceholderWrapper>
    <SkeletonBlock style={{ width: '100%', aspectRatio: 1, borderRadius: 16 }} />
  </SkeletonPlaceholderWrapper>
);

/** A round picture over its title. */
export const ThmbnailWidget = baseUIComponent(Thumbnail, ThumbnailSkeleton);

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    ...SHADOW,
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    borderRadius: 16,
    backgroundColor: palette.others.surface,
  },
  // Gives way to a title of several lines.
  box: { height: '60%', minHeight: 40, flexShrink: 1, justifyContent: 'center' },
  picture: {
    overflow: 'hidden',
    height: '100%',
    maxHeight: 64,
    aspectRatio: 1,
    borderRadius: 32,
  },
  title: { maxWidth: '100%', paddingHorizontal: spacing(0.5), lineHeight: 20 },
}));
