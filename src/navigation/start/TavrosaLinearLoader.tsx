import { memo, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, Text, View } from 'react-native';

import { translate } from '@/core/texts';
import { isMWeb } from '@/ui/platformConstants';

const SLOGANS = 6;
const SLOGAN_TIME = 4000;
const PASS_TIME = 3000;
const TRACK = 200;

const anotherSlogan = (shown: number): number => {
  const other = Math.floor(Math.random() * (SLOGANS - 1));
  return other < shown ? other : other + 1;
};

/** Something to read while the app starts, and while an update is applied. */
export function TavrosaLinearLoader({ updating = true }: { updating?: boolean }) {
  const [slogan, setSlogan] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setSlogan(anotherSlogan), SLOGAN_TIME);
    return () => clearInterval(timer);
  }, []);
  return (
    <View style={styles.column}>
      {updating && (
        <>
          <Text allowFontScaling={false} style={styles.title}>
            {translate('UPDATING')}
          </Text>
          <SlidingBar />
        </>
      )}
      <Text allowFontScaling={false} style={styles.slogan}>
        {translate(`SLOGAN_${slogan}`)}
      </Text>
    </View>
  );
}

/** Redrawn never, so that a new slogan doesn't disturb its motion. */
const SlidingBar = memo(function SlidingBar() {
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const motion = Animated.loop(
      Animated.timing(offset, {
        toValue: TRACK,
        duration: PASS_TIME,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: !isMWeb,
      }),
    );
    motion.start();
    return () => motion.stop();
  }, [offset]);
  return (
    <View style={styles.track} accessibilityRole="progressbar">
      <Animated.View style={[styles.bar, { transform: [{ translateX: offset }] }]} />
    </View>
  );
});

const YELLOW = '#FDD72F';

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  title: { marginBottom: 12, fontSize: 20, fontWeight: 'bold', color: YELLOW },
  track: {
    width: TRACK,
    height: 6,
    marginBottom: 12,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: '#2c2c2c',
  },
  bar: {
    position: 'absolute',
    left: 0,
    width: 60,
    height: 6,
    borderRadius: 3,
    backgroundColor: YELLOW,
  },
  slogan: { fontSize: 16, fontStyle: 'italic', textAlign: 'center', color: YELLOW },
});
