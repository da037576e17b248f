import { useRef, useState } from 'react';
import { Animated, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { images } from '@/assets/images';
import type { EventParams } from '@/core/analytics';
import { createStyles, TextStyles, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';

import { useInterval } from '../hooks';
import { SCREEN_WIDTH } from '../platformConstants';
import TouchableOpacityExtended, { EventTypes } from '../TouchableOpacityExtended';
import { ImageBackgroundWithFallBack } from './ImageBackgroundWithFallBack';
import { usePages } from './usePages';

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
/** The lit bar moves the way in which one reads. */
const TOWARDS_END = isRTL ? -BAR_WIDTH : BAR_WIDTH;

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
  const [isAdvancing, setIsAdvancing] = useState(true);
  const count = imageSliderItems.length;
  const next = useRef(count);
  const { list, page, show } = usePages(size, count);

  useInterval(
    () => {
      const advanced = next.current < count ? next.current : 0;
      next.current = advanced + 1;
      show(advanced);
    },
    isAdvancing && count > 1 ? ADVANCES_EVERY : null,
  );

  const stop = () => setIsAdvancing(false);

  return (
    <View style={own.container ?? styles.container}>
      <Animated.ScrollView
        {...list}
        snapToInterval={size}
        decelerationRate="fast"
        disableIntervalMomentum
        onScrollBeginDrag={parentOnScrollBeginDrag}
      >
        {imageSliderItems.map(item => (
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
          {imageSliderItems.map((item, index) => {
            const translateX = page.interpolate({
              inputRange: [index - 1, index + 1],
              outputRange: [-TOWARDS_END, TOWARDS_END],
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
