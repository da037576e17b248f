import { useEffect, useState } from 'react';
import { Animated, Easing, useWindowDimensions, View } from 'react-native';

import { createStyles } from '@/core/theme';
import { isMWeb } from '@/ui/platformConstants';

const PIECES = 20;
const FALL = 4000;
const COLORS = ['#FDD72F', '#EB5757', '#84D48F', '#189DE8', '#F8A131'];

/** A number between 0 and 1 that looks random, and is the same for a piece each time. */
const scatter = (index: number, seed: number): number => {
  const value = Math.sin(index * 12.9898 + seed * 78.233) * 43_758.5453;
  return value - Math.floor(value);
};

/** Falls once over whatever lies below it. */
export function Confetti() {
  const styles = useStyles();
  const { width, height } = useWindowDimensions();
  const [fallen] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const falling = Animated.timing(fallen, {
      toValue: 1,
      duration: FALL,
      easing: Easing.linear,
      useNativeDriver: !isMWeb,
    });
    falling.start();
    return () => falling.stop();
  }, [fallen]);

  return (
    <View aria-hidden style={styles.layer}>
      {Array.from({ length: PIECES }, (_piece, index) => (
        <Animated.View
          key={index}
          style={[
            styles.piece,
            {
              start: scatter(index, 1) * width,
              backgroundColor: COLORS[index % COLORS.length],
              transform: [
                {
                  translateY: fallen.interpolate({
                    inputRange: [0, 1],
                    outputRange: [-20 - scatter(index, 2) * 300, height + 20],
                  }),
                },
                {
                  rotate: fallen.interpolate({
                    inputRange: [0, 1],
                    outputRange: ['0deg', `${360 + scatter(index, 3) * 900}deg`],
                  }),
                },
              ],
            },
          ]}
        />
      ))}
    </View>
  );
}

const useStyles = createStyles(() => ({
  layer: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', top: 0, width: 10, height: 16, borderRadius: 2 },
}));
