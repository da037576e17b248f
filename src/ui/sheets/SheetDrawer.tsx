import BottomSheet from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { KeyboardAvoidingView, Pressable, StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';

import { useClosingBackButton } from '../hooks';

export interface DrawerHandle {
  slideTo(height: number): void;
  close(): void;
}

export interface SheetDrawerProps {
  ref: Ref<DrawerHandle>;
  /** The heights at which it may rest. */
  heights: number[];
  /** Where it first slides to. */
  initialHeight: number;
  renderContent(): ReactNode;
  disableGesture?: boolean;
  onOverlayPress?(): void;
  onClose(): void;
}

/** A sheet that the keyboard lifts leaves so much of the screen free. */
const LEAST_ABOVE = 60;

/** The open sheet: it slides in when first drawn, and tells when it has slid out. */
export default function SheetDrawer({
  ref,
  heights,
  initialHeight,
  renderContent,
  disableGesture = false,
  onOverlayPress,
  onClose,
}: SheetDrawerProps) {
  const styles = useStyles();
  const sheet = useRef<BottomSheet>(null);
  const [snapPoints] = useState(() => [...heights].sort((a, b) => a - b));
  /** -1 while closed, 0 at the lowest height. */
  const position = useSharedValue(-1);
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(position.value, [-1, 0], [0, 1], Extrapolation.CLAMP),
  }));

  useClosingBackButton(!!onOverlayPress, onOverlayPress);

  useImperativeHandle(ref, () => ({
    slideTo: height => sheet.current?.snapToIndex(snapPoints.indexOf(height)),
    close: () => sheet.current?.close(),
  }));

  return (
    <KeyboardAvoidingView
      behavior="padding"
      // For iPhones, where it counts among the views beside it: `aria-modal` does nothing there.
      accessibilityViewIsModal
      style={StyleSheet.absoluteFill}
    >
      <View style={[styles.fill, { minHeight: Math.max(...heights) + LEAST_ABOVE }]}>
        <Animated.View style={[styles.overlay, fade]}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={translate('CLOSE')}
            disabled={!onOverlayPress}
            style={styles.fill}
            onPress={onOverlayPress}
          />
        </Animated.View>
        <BottomSheet
          ref={sheet}
          index={snapPoints.indexOf(initialHeight)}
          animatedIndex={position}
          snapPoints={snapPoints}
          enableDynamicSizing={false}
          enablePanDownToClose
          enableContentPanningGesture={!disableGesture}
          accessible={false}
          accessibilityRole={null}
          accessibilityLabel={null}
          handleComponent={null}
          backgroundComponent={null}
          style={styles.sheet}
          onClose={onClose}
        >
          <View role="dialog" aria-modal style={styles.fill}>
            {renderContent()}
          </View>
        </BottomSheet>
      </View>
    </KeyboardAvoidingView>
  );
}

const useStyles = createStyles(({ palette }) => ({
  sheet: { borderRadius: 16, overflow: 'hidden', backgroundColor: palette.others.surface },
  fill: { flex: 1 },
  overlay: { position: 'absolute', inset: 0, backgroundColor: palette.others.overlay },
}));
