import { useEffect } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { Analytics, ScreenNames, ScreenViewedEvent } from '@/core/analytics';
import { navigationStore } from '@/core/navigation';
import { clubsCapacity } from '@/core/services';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme, type Palette } from '@/core/theme';

import { baseUIComponent } from './baseUIComponent';
import { SHADOW } from './look';
import { SkeletonBlock, SkeletonPlaceholderWrapper } from './SkeletonPlaceholderWrapper';

const BAR_WIDTH = 250;

interface Occupancy {
  percentage?: number;
  text?: string;
  closed: boolean;
}

/** How an occupancy shows: its words, the bar's colour and fill, and where the word floats. */
export function levelOf({ percentage, text = '', closed }: Occupancy, { error, others }: Palette) {
  if (closed) {
    const word = translate('CLUBS_OCCUPANCY_BRANCH_CLOSED');
    return { description: word, word, color: others.disabledBlack, fill: 1, start: 0 };
  }
  if (!percentage) {
    const word = translate('CLUBS_OCCUPANCY_NO_DATA');
    return { description: word, word, color: others.outlineMain, fill: 0, start: 0 };
  }
  const [level, color, offset] =
    percentage >= 75
      ? ['HIGH', error.value, 30]
      : percentage > 65
        ? ['MEDIUM', others.primaryMediumCapacity, 50]
        : ['LOW', others.safeGreen, 30];
  const fill = Math.min(percentage / 100, 1);
  return {
    description: translate(`CLUBS_OCCUPANCY_DESCRIPTION_${level}`),
    word: text,
    color,
    fill,
    start: Math.max(fill * BAR_WIDTH - offset, 0),
  };
}

/** The bar with its word above the end of the filled part; on a narrow phone both give way. */
export function OccupancyBar({
  word,
  color,
  fill,
  start,
}: Omit<ReturnType<typeof levelOf>, 'description'>) {
  const styles = useStyles();
  return (
    <View style={styles.level}>
      <View style={styles.line}>
        <View style={[styles.space, { width: start }]} />
        <Typography variant="caption">{word}</Typography>
      </View>
      <View style={styles.bar}>
        <View style={[styles.fill, { width: `${fill * 100}%`, backgroundColor: color }]} />
      </View>
    </View>
  );
}

function open(): void {
  const { user } = memberStore;
  if (!user) return;
  const [route, name] = user.favoriteBranch
    ? ['clubCapacityScreen', ScreenNames.CLUBS_CAPACITY_SCREEN]
    : ['clubCapacitySettingsScreen', ScreenNames.CLUBS_CAPACITY_SETTINGS];
  navigationStore.openRoute(route);
  Analytics.LogEventScreenViewed(new ScreenViewedEvent(name, { source: ScreenNames.Home_Screen }));
}

function ClubOccupancy() {
  const styles = useStyles();
  const { palette } = useTheme();
  const capacity = clubsCapacity.current;

  useEffect(() => {
    const load = async () => {
      await memberStore.getCurrentUser().catch(() => undefined);
      await clubsCapacity.current?.getAllBranches();
    };
    load().catch(() => undefined);
  }, []);

  const level = levelOf(capacity?.getOccupancyData('full') ?? { closed: false }, palette);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={!memberStore.user}
      style={styles.card}
      onPress={open}
    >
      <Typography variant="subtitle2Bold">
        {memberStore.user?.favoriteBranch?.title ?? ''}
      </Typography>
      <Typography variant="caption" color="onSurfaceMediumEmphasis">
        {level.description}
      </Typography>
      <View style={styles.row}>
        <ExtendedSVG
          svgFile={images.clubCapacity.capacityWidgetSvg}
          width={48}
          height={48}
          color={palette.primary.value}
        />
        <OccupancyBar {...level} />
      </View>
    </TouchableOpacity>
  );
}

const OccupancySkeleton = () => (
  <SkeletonPlaceholderWrapper>
    <SkeletonBlock style={{ minHeight: 122, width: '80%', borderRadius: 16 }} />
  </SkeletonPlaceholderWrapper>
);

/** How crowded the member's favourite branch is now. */
export const ClubOccupancyWidget = baseUIComponent(ClubOccupancy, OccupancySkeleton);

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    ...SHADOW,
    flex: 1,
    justifyContent: 'center',
    margin: spacing(1),
    paddingHorizontal: spacing(2),
    gap: spacing(0.5),
    borderRadius: 16,
    backgroundColor: palette.others.surface,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  level: { width: BAR_WIDTH, flexShrink: 1 },
  line: { flexDirection: 'row' },
  space: { flexShrink: 1 },
  bar: {
    height: 8,
    marginTop: spacing(0.5),
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: palette.others.outlineMain,
  },
  fill: { height: 8, borderRadius: 4 },
}));
