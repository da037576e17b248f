import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { routeTable } from '@/core/services';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';

import type { WidgetInstance } from '../customScreens/customScreen';
import { baseUIComponent, type WidgetProps } from './baseUIComponent';
import { Carousel } from './Carousel';
import { COLUMNS } from './grid';
import { isSet } from './look';
import { SkeletonBlock, SkeletonPlaceholderWrapper } from './SkeletonPlaceholderWrapper';

/** The nested widgets; nothing when the text is no list. */
function parseItems(data: string | undefined): WidgetInstance[] | undefined {
  try {
    const items: unknown = JSON.parse(data ?? '');
    if (!Array.isArray(items)) return undefined;
    return items.filter(item => typeof item === 'object' && item !== null);
  } catch {
    return undefined;
  }
}

function Slider({ widgetParams }: WidgetProps) {
  const styles = useStyles();
  const items = parseItems(widgetParams.data);
  if (!items) return null;
  const { showAction, title, actionRedirect, isCarousel, widgetWidth } = widgetParams;
  return (
    <View style={styles.cell}>
      {isSet(showAction) && <SliderHeader title={title} redirect={actionRedirect} />}
      <Carousel
        isCarousel={isCarousel}
        itemWidth={Number(widgetWidth) || COLUMNS}
        widgetInstances={items}
      />
    </View>
  );
}

function SliderHeader({ title, redirect }: { title?: string; redirect?: string }) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.header}>
      <Typography accessibilityRole="header" variant="subtitle2Bold">
        {title}
      </Typography>
      <TouchableOpacity
        accessibilityRole="link"
        hitSlop={8}
        style={styles.link}
        onPress={() => redirect && routeTable.current?.openFromOutside(redirect)}
      >
        <Typography variant="button" color="primaryInk">
          {translate('VELKORA_OFFERS_SHOW_MORE')}
        </Typography>
        <ExtendedSVG
          svgFile={images.arrowSvg}
          width={16}
          height={16}
          color={palette.primary.value}
          style={[styles.arrow, { transform: [{ scaleX: isRTL ? 1 : -1 }] }]}
        />
      </TouchableOpacity>
    </View>
  );
}

const SliderSkeleton = () => (
  <SkeletonPlaceholderWrapper>
    <View style={{ flex: 1, marginHorizontal: 16 }}>
      <SkeletonBlock style={{ width: '100%', height: '95%' }} />
      <View style={{ flexDirection: 'row', justifyContent: 'center', gap: 16, marginTop: 8 }}>
        {[0, 1, 2, 3].map(bullet => (
          <SkeletonBlock key={bullet} style={{ width: 15, height: 15, borderRadius: 8 }} />
        ))}
      </View>
    </View>
  </SkeletonPlaceholderWrapper>
);

/** Widgets that scroll across, under a title with a link to more. */
export const SliderWidget = baseUIComponent(Slider, SliderSkeleton);

const useStyles = createStyles(({ spacing }) => ({
  cell: { flex: 1, paddingBottom: spacing(2) },
  header: {
    width: '90%',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: spacing(1),
  },
  link: { flexDirection: 'row', alignItems: 'center' },
  arrow: { marginHorizontal: spacing(0.5) },
}));
