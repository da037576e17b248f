import { useEffect, useState } from 'react';
import { Animated, Easing, TouchableOpacity, View } from 'react-native';

import { engagementImages } from '@/assets/engagement';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, useTheme } from '@/core/theme';
import { useReducedMotion } from '@/platform/reducedMotion';
import { isMWeb } from '@/ui/platformConstants';

const TURN = 2500;

/** An entry for links; the fans' app takes its place, so that nobody comes back to an empty page. */
export default function BrelioApp() {
  useEffect(() => navigationStore.replaceRoute('fanSupportScreen'), []);
  return null;
}

/** The fans' app as a tab of the bottom bar, its mark turning for ever. */
function BrelioAppTabIcon(_props: { focused: boolean }) {
  const styles = useStyles();
  const { palette } = useTheme();
  const isStill = useReducedMotion();
  const [angle] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isStill) return;
    const turning = Animated.loop(
      Animated.timing(angle, {
        toValue: 1,
        duration: TURN,
        easing: Easing.linear,
        useNativeDriver: !isMWeb,
      }),
    );
    turning.start();
    return () => turning.stop();
  }, [angle, isStill]);
  const rotate = angle.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <View pointerEvents="box-none" style={styles.cell}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={translate('FAN_SUPPORT')}
        onPress={() => navigationStore.navigateTo('fanSupportScreen')}
      >
        <Animated.View style={{ transform: [{ rotate }] }}>
          <ExtendedSVG svgFile={engagementImages.brelioAppSVG} color={palette.primary.value} />
        </Animated.View>
      </TouchableOpacity>
    </View>
  );
}
BrelioApp.tabBarIcon = BrelioAppTabIcon;

const useStyles = createStyles(({ palette }) => ({
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.others.surface,
  },
}));
