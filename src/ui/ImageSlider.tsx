import { useRef, useState } from 'react';
import {
  Animated,
  View,
  type ScrollView,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { images } from '@/assets/images';
import type { EventParams } from '@/core/analytics';
import { createStyles, TextStyles, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { useMouseScroll } from '@/platform/mouseScroll';
import { offsetOfPage, pageInView } from '@/platform/pages';

import { useInterval } from './hooks';
import { ImageBackgroundWithFallBack } from './ImageBackgroundWithFallBack';
import { isAndroid, isMWeb, SCREEN_WIDTH } from './platformConstants';
import TouchableOpacityExtended, { EventTypes } from './TouchableOpacityExtended';

/** The widths that a page can have. */
export enum ImageSliderSizes {
  SMALL = SCREEN_WIDTH - 26,
  LARGE = SCREEN_WIDTH - 16,
}

export enum ImageSliderDataTypes {
  ARTICLE,
  SPORTS_AD,
}

export interface SliderItem {
  id: number;
  imageURL: string;
  type: ImageSliderDataTypes;
  title?: string;
  link?: string;
}

interface ImageSliderProps<Item extends SliderItem> {
  imageSliderItems: Item[];
  size: ImageSliderSizes;
  onPress?(item: Item): void;
  /** The card's name in the analytics of a press. */
  eventTitle: string;
  eventParams?: EventParams;
  /** Leaves the pictures as bright as they are. */
  withOutOverLay?: boolean;
  styles?: {
    container?: StyleProp<ViewStyle>;
    overlay?: StyleProp<ViewStyle>;
    text?: TextStyle;
    textContainer?: StyleProp<ViewStyle>;
  };
  parentOnScrollBeginDrag?(): void;
}

const ADVANCES_EVERY = 7000;
const BAR_WIDTH = 20;

/** Pictures side by side that change by themselves, until the person touches one. */
export function ImageSlider<Item extends SliderItem>({
  imageSliderItems,
  size,
  onPress,
  eventTitle,
  eventParams,
  withOutOverLay = false,
  styles: own = {},
  parentOnScrollBeginDrag,
}: ImageSliderProps<Item>) {
  const styles = useStyles();
  const list = useRef<ScrollView>(null);
  const [scrolled] = useState(() => new Animated.Value(0));
  const [isAdvancing, setIsAdvancing] = useState(true);
  const count = imageSliderItems.length;
  const step = useRef(count);
  // Android lays a list of a right-to-left screen out from the left.
  const items = isRTL && isAndroid ? [...imageSliderItems].reverse() : imageSliderItems;

  useMouseScroll(list);
  useInterval(
    () => {
      let page: number;
      if (isRTL) {
        page = step.current - 1;
        step.current = page > 0 ? page : count;
      } else {
        page = step.current < count ? step.current : 0;
        step.current = page + 1;
      }
      list.current?.scrollTo({ x: offsetOfPage(page, size, count), animated: true });
    },
    isAdvancing && count > 1 ? ADVANCES_EVERY : null,
  );

  const stop = () => setIsAdvancing(false);
  const page = pageInView(scrolled, size, count);

  return (
    <View style={own.container ?? styles.container}>
      <Animated.ScrollView
        ref={list}
        horizontal
        pagingEnabled
        snapToInterval={size}
        decelerationRate="fast"
        disableIntervalMomentum
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: scrolled } } }], {
          useNativeDriver: !isMWeb,
        })}
        onScrollBeginDrag={parentOnScrollBeginDrag}
      >
        {items.map(item => (
          <ImageBackgroundWithFallBack
            key={item.id}
            source={{ uri: item.imageURL }}
            fallBackUrl={images.placeHolder}
            style={{ width: size, height: '100%' }}
          >
            <TouchableOpacityExtended
              accessibilityLabel={item.title}
              analyticsEventType={EventTypes.CardClicked}
              cardEventTitle={eventTitle}
              analyticsEventParams={{
                ...eventParams,
                type: 'carousel',
                title: item.title ?? '',
                ...(item.type === ImageSliderDataTypes.ARTICLE && { article_id: String(item.id) }),
              }}
              styleArr={[styles.layer, own.overlay ?? (!withOutOverLay && styles.overlay)]}
              delayPressIn={0}
              onPressIn={stop}
              onPress={() => onPress?.(item)}
            >
              {!!item.title && (
                <View style={own.textContainer ?? styles.textContainer}>
                  <Typography style={own.text ?? styles.text}>{item.title}</Typography>
                </View>
              )}
            </TouchableOpacityExtended>
          </ImageBackgroundWithFallBack>
        ))}
      </Animated.ScrollView>
      {count > 1 && (
        <View style={styles.bars} pointerEvents="none">
          {items.map((item, index) => {
            const lit = isRTL ? count - 1 - index : index;
            const translateX = page.interpolate({
              inputRange: [lit - 1, lit + 1],
              outputRange: [-BAR_WIDTH, BAR_WIDTH],
              extrapolate: 'clamp',
            });
            return (
              <View key={item.id} style={styles.track}>
                <Animated.View style={[styles.bar, { transform: [{ translateX }] }]} />
              </View>
            );
          })}
        </View>
      )}
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  container: { height: 182, marginHorizontal: 13, justifyContent: 'center' },
  layer: { flex: 1 },
  overlay: {
    alignItems: 'flex-start',
    justifyContent: 'center',
    padding: spacing(2),
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  textContainer: { position: 'absolute', top: 40, start: 10, end: 10 },
  text: { ...TextStyles.h1Style, lineHeight: 32, color: '#FFCC00' },
  bars: {
    position: 'absolute',
    bottom: 40,
    start: 0,
    end: 0,
    flexDirection: 'row',
    justifyContent: 'center',
  },
  track: {
    width: BAR_WIDTH,
    height: 2,
    marginHorizontal: 2.5,
    overflow: 'hidden',
    backgroundColor: '#ccc',
  },
  bar: { width: BAR_WIDTH, height: 2, backgroundColor: '#FFCC00' },
}));
