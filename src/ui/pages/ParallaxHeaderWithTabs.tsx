import { LinearGradient } from 'expo-linear-gradient';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import {
  Animated,
  Image,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

import { images } from '@/assets/images';
import { createStyles, Typography } from '@/core/theme';
import { pinned } from '@/platform/pinned';

import { useNewest } from '../hooks';
import { ImageBackgroundWithFallBack } from '../pictures/ImageBackgroundWithFallBack';
import { isMWeb, SCREEN_HEIGHT } from '../platformConstants';
import { TabViewComponent, type TabViewProps } from './TabViewComponent';

/** The picture's height, and how far the page scrolls before the tab bar sticks. */
export const HEADER_HEIGHT = 150;
/** The screen's own header. */
const SCREEN_HEADER_HEIGHT = 64;
const TAB_HEGHT = 50;
/** A tab's content is at least so high, so that the picture can scroll away. */
export const MIN_CONTENT_HEIGHT =
  SCREEN_HEIGHT - SCREEN_HEADER_HEIGHT - TAB_HEGHT - (initialWindowMetrics?.insets.top ?? 0);

const FOOT = 50;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface ParallaxHeaderProps extends TabViewProps {
  headerImage?: string;
  logo?: string;
  restaurantName?: string;
  title?: string;
  /** The tab whose content sizes the page at the start. */
  activeTabIndex?: number;
  /** One height for each tab, kept current by the screen. */
  tabsContentHeights: number[];
  /** Each change takes the page's size back to `activeTabIndex`. */
  intialTabChangesFinished?: boolean;
  onScroll?(offset: number): void;
  onScrollBeginDrag?(event: ScrollEvent): void;
  onMomentumScrollEnd?(event: ScrollEvent): void;
  /** Receives the page, for screens that scroll it. */
  setRef?: Ref<ScrollView>;
}

/** A page whose picture scrolls away, until the tab bar under it sticks to the top. */
export function ParallaxHeaderWithTabs({
  headerImage,
  logo,
  restaurantName,
  title,
  activeTabIndex = 0,
  tabsContentHeights,
  intialTabChangesFinished,
  onScroll,
  onScrollBeginDrag,
  onMomentumScrollEnd,
  setRef,
  onChangeTabIndex,
  ...tabs
}: ParallaxHeaderProps) {
  const styles = useStyles();
  const [scrolled] = useState(() => new Animated.Value(0));
  const page = useRef<ScrollView>(null);
  const offset = useRef(0);
  useImperativeHandle(setRef, () => page.current as ScrollView);
  const followScroll = useNewest(({ nativeEvent }: ScrollEvent) => {
    offset.current = nativeEvent.contentOffset.y;
    onScroll?.(offset.current);
  });
  const [sizingIndex, setSizingIndex] = useState(activeTabIndex);
  const [changes, setChanges] = useState(intialTabChangesFinished);
  if (changes !== intialTabChangesFinished) {
    setChanges(intialTabChangesFinished);
    setSizingIndex(activeTabIndex);
  }

  const height = (tabsContentHeights[sizingIndex] ?? 0) + HEADER_HEIGHT + SCREEN_HEADER_HEIGHT;
  const opacity = scrolled.interpolate({
    inputRange: [0, HEADER_HEIGHT],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  const transform = [
    { translateY: Animated.multiply(scrolled, 0.65) },
    {
      scale: scrolled.interpolate({
        inputRange: [-25, 0],
        outputRange: [1.1, 1],
        extrapolateRight: 'clamp',
      }),
    },
  ];

  return (
    <Animated.ScrollView
      ref={page}
      bounces={false}
      scrollEventThrottle={5}
      showsVerticalScrollIndicator={false}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolled } } }], {
        useNativeDriver: !isMWeb,
        listener: followScroll,
      })}
      onScrollBeginDrag={onScrollBeginDrag}
      onMomentumScrollEnd={onMomentumScrollEnd}
    >
      <View style={{ height }}>
        <Animated.View style={[styles.header, { transform }]}>
          <Animated.View style={{ opacity }}>
            <ImageBackgroundWithFallBack
              source={{ uri: headerImage }}
              fallBackUrl={images.placeHolder}
              resizeMode="stretch"
              style={styles.picture}
            >
              <LinearGradient colors={['transparent', 'rgba(0, 0, 0, 0.7)']} style={styles.foot}>
                {!!logo && (
                  <View style={styles.brand}>
                    <Image source={{ uri: logo }} style={styles.logo} />
                    <Typography variant="textSemiBold" style={styles.text}>
                      {restaurantName}
                    </Typography>
                  </View>
                )}
                {!!title && (
                  <Typography accessibilityRole="header" style={[styles.text, styles.title]}>
                    {title}
                  </Typography>
                )}
              </LinearGradient>
            </ImageBackgroundWithFallBack>
          </Animated.View>
        </Animated.View>
        <TabViewComponent
          {...tabs}
          isTabsWithParallaxHeader
          pinnedStyle={pinned(scrolled, HEADER_HEIGHT)}
          onChangeTabIndex={index => {
            setSizingIndex(index);
            // A tab begins at its top, which may lie far above the end of a longer one.
            if (offset.current > HEADER_HEIGHT) {
              page.current?.scrollTo({ y: HEADER_HEIGHT, animated: false });
            }
            onChangeTabIndex?.(index);
          }}
        />
      </View>
      <View style={{ height: FOOT }} />
    </Animated.ScrollView>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  header: { height: HEADER_HEIGHT, backgroundColor: '#000' },
  picture: { width: '100%', height: HEADER_HEIGHT, justifyContent: 'flex-end' },
  foot: { gap: spacing(0.5), paddingTop: spacing(3), padding: spacing(1.5) },
  brand: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  logo: { width: 32, height: 32, borderRadius: 16 },
  text: { color: '#fff' },
  title: { fontWeight: '700' },
}));
