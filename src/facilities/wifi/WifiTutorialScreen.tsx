import { useNavigation, type ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback, useEffect, useRef } from 'react';
import { View } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, Heading, Typography } from '@/core/theme';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

const STEPS = [
  'WIFI_FIRST_TUTORIAL_STEP',
  'WIFI_SECOND_TUTORIAL_STEP',
  'WIFI_THIRD_TUTORIAL_STEP',
  'WIFI_FOURTH_TUTORIAL_STEP',
  'WIFI_FIFTH_TUTORIAL_STEP',
];

/** Goes back, but not before the screen has come to rest. */
function useCalmBack(): () => void {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const isMoving = useRef(false);
  const isLeaving = useRef(false);
  useEffect(() => {
    const stopListening = [
      navigation.addListener('transitionStart', () => {
        isMoving.current = true;
      }),
      navigation.addListener('transitionEnd', () => {
        isMoving.current = false;
        if (isLeaving.current) navigationStore.back();
        isLeaving.current = false;
      }),
    ];
    return () => stopListening.forEach(stop => stop());
  }, [navigation]);
  return useCallback(() => {
    if (isMoving.current) isLeaving.current = true;
    else navigationStore.back();
  }, []);
}

/** How to get online in the club. */
export default function WifiTutorialScreen() {
  const styles = useStyles();
  const goBack = useCalmBack();
  return (
    <ScreenContainerWithHeader
      noPadding
      headerRender={<Header title={translate('WIFI_SERVICES_TITLE')} onPress={goBack} />}
      containerStyles={styles.content}
    >
      <Heading textAlign="start" color="primaryInk">
        {translate('WIFI_TUTORIAL_CONNECT')}
      </Heading>
      {STEPS.map((step, index) => (
        <WifiTutorialStep key={step} index={index + 1} title={translate(step)} />
      ))}
    </ScreenContainerWithHeader>
  );
}

function WifiTutorialStep({ index, title }: { index: number; title: string }) {
  const styles = useStyles();
  return (
    <View style={styles.step}>
      <View style={styles.circle}>
        <Typography variant="caption" textAlign="center" style={styles.number}>
          {index}
        </Typography>
      </View>
      <Typography style={styles.title}>{title}</Typography>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  content: { gap: spacing(2.5), padding: spacing(2) },
  step: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  circle: {
    width: 32,
    height: 32,
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: palette.primary.value,
  },
  number: { color: '#000', fontWeight: '700' },
  title: { flex: 1 },
}));
