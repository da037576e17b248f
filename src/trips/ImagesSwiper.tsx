import { useState } from 'react';
import { Animated, TouchableOpacity, useWindowDimensions, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import BackIcon from '@/ui/pages/BackIcon';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';
import { usePages } from '@/ui/pictures/usePages';

interface ImagesSwiperProps {
  title: string;
  pictures: string[];
  pressBack(): void;
}

/** The pictures of a trip or a camp under its title, which is there without any picture too. */
export function ImagesSwiper({ title, pictures, pressBack }: ImagesSwiperProps) {
  const styles = useStyles();
  const { width, height } = useWindowDimensions();
  const pageHeight = Math.max(height * 0.24, 190);
  const { list, page } = usePages(width, Math.max(pictures.length, 1));

  return (
    <View>
      <Animated.ScrollView {...list}>
        {(pictures.length ? pictures : ['']).map((uri, index) => (
          <View key={`${uri} ${index}`} style={[styles.page, { width, height: pageHeight }]}>
            <Picture uri={uri} />
          </View>
        ))}
      </Animated.ScrollView>
      <View style={styles.bar}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={translate('BACK')}
          hitSlop={12}
          style={styles.back}
          onPress={pressBack}
        >
          <BackIcon color="#FFF" />
        </TouchableOpacity>
        <Typography
          accessibilityRole="header"
          textAlign="center"
          numberOfLines={1}
          style={styles.title}
        >
          {title}
        </Typography>
        <View style={styles.back} />
      </View>
      {pictures.length > 1 && (
        <View style={styles.dots} pointerEvents="none">
          {pictures.map((uri, index) => {
            const opacity = page.interpolate({
              inputRange: [index - 1, index, index + 1],
              outputRange: [0.35, 1, 0.35],
              extrapolate: 'clamp',
            });
            return <Animated.View key={`${uri} ${index}`} style={[styles.dot, { opacity }]} />;
          })}
        </View>
      )}
    </View>
  );
}

function Picture({ uri }: { uri: string }) {
  const styles = useStyles();
  const [source] = useState({ uri });
  return (
    <ImageWithFallBack
      source={source}
      fallBackUrl={images.placeHolder}
      resizeMethod="resize"
      style={styles.picture}
    />
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  page: { alignItems: 'center', paddingVertical: spacing(1) },
  picture: { width: '92%', height: '100%', borderRadius: spacing(2) },
  bar: {
    position: 'absolute',
    top: spacing(1),
    start: '4%',
    end: '4%',
    minHeight: spacing(6),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing(1.5),
    borderTopStartRadius: spacing(2),
    borderTopEndRadius: spacing(2),
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  back: { width: spacing(4) },
  title: { flex: 1, fontWeight: '700', color: palette.others.primaryYellow },
  dots: {
    position: 'absolute',
    bottom: spacing(2),
    start: 0,
    end: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: spacing(0.75),
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: palette.others.primaryYellow },
}));
