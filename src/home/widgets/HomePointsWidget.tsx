import { useEffect } from 'react';
import { Image, TouchableOpacity, View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { loyalty } from '@/core/services';
import { TABS } from '@/core/tabs';
import { createStyles, Typography, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { formatNumber } from '@/ui/formatNumber';

import { Gradient } from '../Gradient';
import { baseUIComponent, type WidgetProps } from './baseUIComponent';
import { SHADOW } from './look';
import { PointsSkeleton } from './PointsWidget';

function HomePoints({ widgetParams, defaultPaddings }: WidgetProps) {
  const styles = useStyles();
  const { surfaceGradient, surfaceGradientLight } = useTheme().palette.others;
  const { isLoggedIn } = memberStore;
  useEffect(() => {
    if (isLoggedIn) void loyalty.current?.getVelkoraUserData();
  }, [isLoggedIn]);

  const { title, pointsSpan } = widgetParams;
  const points = formatNumber(loyalty.current?.velkoraUserData?.pointsBalance ?? 0);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={[styles.card, defaultPaddings]}
      onPress={() => navigationStore.resetToTab(TABS.OFFERS)}
    >
      <Image
        source={images.widgets.homePointsBackground}
        resizeMode="cover"
        style={styles.picture}
      />
      <Gradient
        isHorizontal
        colors={
          isRTL
            ? [surfaceGradientLight, surfaceGradient, surfaceGradient]
            : [surfaceGradient, surfaceGradient, surfaceGradientLight]
        }
        stops={isRTL ? [0, 0.7, 0.9] : [0.1, 0.3, 1]}
        style={styles.row}
      >
        <Typography variant="subtitle2Bold" style={styles.title}>
          {title}
        </Typography>
        <View style={styles.points}>
          <Typography variant="subtitle2Bold" color="primaryInk">
            {points}
          </Typography>
          <Typography variant="subtitle2">{pointsSpan}</Typography>
        </View>
      </Gradient>
    </TouchableOpacity>
  );
}

/** The loyalty balance in one line, which leads to the loyalty tab. */
export const HomePointsWidget = baseUIComponent(HomePoints, PointsSkeleton);

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    ...SHADOW,
    flex: 1,
    overflow: 'hidden',
    borderRadius: 16,
    backgroundColor: palette.others.surface,
  },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing(2),
  },
  title: { flex: 1 },
  points: {
    flexDirection: 'row',
    gap: spacing(0.5),
    paddingVertical: spacing(0.75),
    paddingHorizontal: spacing(1.5),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
}));
