import BottomSheet, { type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useEffect, useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';

import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';

export interface DrawerHandle {
  close(): void;
}

interface SheetDrawerProps {
  ref: Ref<DrawerHandle>;
  /** The heights at which it may rest. */
  heights: number[];
  height: number;
  renderContent(): ReactNode;
  disableGesture?: boolean;
  onOverlayPress?(): void;
  onClose(): void;
}

/** The open sheet: it slides in when first drawn, and tells when it has slid out. */
export default function SheetDrawer({
  ref,
  heights,
  height,
  renderContent,
  disableGesture = false,
  onOverlayPress,
  onClose,
}: SheetDrawerProps) {
  const styles = useStyles();
  const sheet = useRef<BottomSheet>(null);
  const snapPoints = [...heights].sort((a, b) => a - b);
  const index = snapPoints.indexOf(height);

  useImperativeHandle(ref, () => ({ close: () => sheet.current?.close() }), []);
  useEffect(() => sheet.current?.snapToIndex(index), [index]);

  return (
    <GestureHandlerRootView style={StyleSheet.absoluteFill} pointerEvents="box-none">
      <BottomSheet
        ref={sheet}
        index={index}
        snapPoints={snapPoints}
        enableDynamicSizing={false}
        enablePanDownToClose
        enableContentPanningGesture={!disableGesture}
        handleComponent={null}
        backgroundStyle={styles.sheet}
        style={styles.clip}
        backdropComponent={backdrop => <Overlay {...backdrop} onPress={onOverlayPress} />}
        onClose={onClose}
      >
        {renderContent()}
      </BottomSheet>
    </GestureHandlerRootView>
  );
}

function Overlay({
  animatedIndex,
  style,
  onPress,
}: BottomSheetBackdropProps & { onPress?(): void }) {
  const styles = useStyles();
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.value, [-1, 0], [0, 1], Extrapolation.CLAMP),
  }));
  return (
    <Animated.View style={[style, styles.overlay, fade]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate('CLOSE')}
        disabled={!onPress}
        style={StyleSheet.absoluteFill}
        onPress={onPress}
      />
    </Animated.View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  sheet: { borderRadius: 16, backgroundColor: palette.others.surface },
  clip: { borderRadius: 16, overflow: 'hidden' },
  overlay: { backgroundColor: palette.others.overlay },
}));
