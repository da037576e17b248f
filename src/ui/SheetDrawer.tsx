import BottomSheet, { type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';

import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import { useModalFocus } from '@/platform/modalFocus';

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
  const body = useRef<View>(null);
  const snapPoints = [...heights].sort((a, b) => a - b);

  useImperativeHandle(ref, () => ({
    slideTo: height => sheet.current?.snapToIndex(snapPoints.indexOf(height)),
    close: () => sheet.current?.close(),
  }));
  useModalFocus(body);

  return (
    <BottomSheet
      ref={sheet}
      index={snapPoints.indexOf(initialHeight)}
      snapPoints={snapPoints}
      enableDynamicSizing={false}
      enablePanDownToClose
      enableContentPanningGesture={!disableGesture}
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      handleComponent={null}
      backgroundComponent={({ style }) => <View style={[style, styles.sheet]} />}
      backdropComponent={backdrop => <Overlay {...backdrop} onPress={onOverlayPress} />}
      style={styles.sheet}
      onClose={onClose}
    >
      <View ref={body} role="dialog" aria-modal tabIndex={-1} style={styles.body}>
        {renderContent()}
      </View>
    </BottomSheet>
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
  sheet: { borderRadius: 16, overflow: 'hidden', backgroundColor: palette.others.surface },
  body: { flex: 1, outlineWidth: 0 },
  overlay: { backgroundColor: palette.others.overlay },
}));
