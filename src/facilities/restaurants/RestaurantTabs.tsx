import { useRef, useState, type ReactNode } from 'react';
import { View, type ScrollView } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { useWheelScroll } from '@/platform/scrolling';
import { ParallaxHeaderWithTabs } from '@/ui/pages/ParallaxHeaderWithTabs';
import { useTabLayout } from '@/ui/pages/useTabLayout';
import { GalleryTab } from '@/ui/pictures/GalleryTab';

import { MenuCategoryChips } from './MenuCategoryChips';
import { MenuSpy } from './MenuSpy';
import { MenuTab } from './MenuTab';
import type { RestaurantWithMenu } from './RestaurantStore';

const KEYS = ['menu', 'clubs', 'gallery'] as const;
const TITLES = { menu: 'MENU_TITLE', clubs: 'CLUBS_TITLE', gallery: 'GALLERY_TITLE' };
const MENU = 0;
/** The chips lie over the menu's end. */
const ROOM_FOR_CHIPS = 100;

/** A restaurant's menu, branches and pictures, under its own picture. */
export function RestaurantTabs({ restaurant }: { restaurant: RestaurantWithMenu }) {
  const styles = useStyles();
  const { measure, layout } = useTabLayout(KEYS, KEYS.length, ROOM_FOR_CHIPS);
  const [spy] = useState(() => new MenuSpy(restaurant.categories));
  const page = useRef<ScrollView>(null);
  const tab = useRef(MENU);
  useWheelScroll(page, spy.follow);

  const scenes: Record<string, ReactNode> = {
    menu: <MenuTab spy={spy} />,
    clubs: restaurant.branches?.map(({ title }, index) => <ClubCard key={index} title={title} />),
    gallery: <GalleryTab gallery={restaurant.restaurantGallery} />,
  };

  return (
    <ParallaxHeaderWithTabs
      {...layout}
      setRef={page}
      headerImage={restaurant.restaurantImages?.[0]?.imageURL}
      logo={restaurant.logoURL}
      restaurantName={restaurant.title}
      routes={KEYS.map(key => ({ key, title: translate(TITLES[key]) }))}
      renderScene={({ route: { key } }) => (
        // The categories begin where the chips scroll to.
        <View onLayout={measure(key)} style={key !== 'menu' && styles.scene}>
          {scenes[key]}
        </View>
      )}
      tabHeader={({ navigationState }) =>
        navigationState.index === MENU && (
          <View style={styles.chips}>
            <MenuCategoryChips
              spy={spy}
              onPress={id => page.current?.scrollTo({ y: spy.choose(id), animated: true })}
            />
            <Typography variant="caption" color="onSurfaceMediumEmphasis" textAlign="center">
              {translate('RESTAURANTS_VAT_HINT')}
            </Typography>
          </View>
        )
      }
      onChangeTabIndex={index => {
        tab.current = index;
      }}
      onScrollBeginDrag={spy.follow}
      onScroll={offset => spy.look(offset, tab.current === MENU)}
    />
  );
}

function ClubCard({ title }: { title: string }) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.club}>
      <Typography variant="subtitle2Bold" style={styles.label}>
        {title}
      </Typography>
      <View style={styles.line} />
      <ExtendedSVG
        svgFile={academiesImages.academeis.locationSvg}
        color={palette.primary.value}
        width={24}
        height={24}
      />
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  scene: { gap: spacing(1.5), padding: spacing(2) },
  chips: { gap: spacing(1), paddingVertical: spacing(1) },
  club: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    paddingHorizontal: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  label: { flex: 1 },
  line: { width: 1, height: 34, backgroundColor: palette.others.outline },
}));
