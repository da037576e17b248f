import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import {
  ActivityIndicator,
  View,
  type RefreshControlProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { followDrags } from './drags.web';

const SIZE = 40;
/** How far the spinner must come down for the list to load anew. */
const THRESHOLD = 56;
const FARTHEST = 88;

interface Props extends RefreshControlProps {
  // The list wraps itself in its refresh control, and hands it its own style.
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Pulling a list down with a finger or the mouse, which the page's kit leaves out. */
export function RefreshControl({
  refreshing,
  onRefresh,
  enabled = true,
  colors,
  tintColor,
  progressBackgroundColor,
  progressViewOffset = 0,
  children,
  style,
}: Props) {
  const wrapper = useRef<View>(null);
  const spinner = useRef<View>(null);
  // A spinner that turns out of sight would keep the whole page drawing. Until the first pull there is none.
  const [isPulled, setPulled] = useState<boolean>();
  const isReady = useEffectEvent(() => !refreshing);
  const refresh = useEffectEvent(() => onRefresh?.());

  useEffect(() => {
    const area = wrapper.current as unknown as HTMLElement | null;
    const knob = spinner.current as unknown as HTMLElement | null;
    const list = area?.lastElementChild as HTMLElement | null;
    if (!area || !knob || !list || !enabled) return;
    // The browser's own pulling down would load the whole page anew.
    list.style.overscrollBehaviorY = 'contain';
    let distance = 0;
    const draw = (isHeld: boolean) => {
      knob.style.transition = isHeld ? 'none' : 'transform 200ms, opacity 200ms';
      knob.style.transform = `translateY(${distance - SIZE}px)`;
      knob.style.opacity = String(Math.min(distance / THRESHOLD, 1));
    };
    draw(false);
    return followDrags(
      area,
      {
        begins: (x, y) => y > Math.abs(x) && list.scrollTop <= 0 && isReady(),
        moves: (_, y) => {
          distance = Math.min(Math.max(y, 0) / 2, FARTHEST);
          draw(true);
          setPulled(true);
        },
        ends: () => {
          const isFarEnough = distance >= THRESHOLD;
          distance = 0;
          draw(false);
          setPulled(false);
          if (isFarEnough) refresh();
        },
      },
      true,
    );
  }, [enabled]);

  return (
    <View ref={wrapper} style={[style, { overflow: 'hidden' }]}>
      <View
        ref={spinner}
        pointerEvents="none"
        style={{
          position: 'absolute',
          top: progressViewOffset,
          alignSelf: 'center',
          zIndex: 1,
          width: SIZE,
          height: SIZE,
          borderRadius: SIZE / 2,
          justifyContent: 'center',
          opacity: 0,
          backgroundColor: String(progressBackgroundColor ?? 'white'),
          boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.3)',
        }}
      >
        {isPulled !== undefined && (
          <ActivityIndicator
            aria-hidden
            animating={isPulled}
            hidesWhenStopped={false}
            color={tintColor ?? colors?.[0]}
          />
        )}
      </View>
      {refreshing && (
        <ActivityIndicator
          aria-hidden
          color={tintColor ?? colors?.[0]}
          style={{ paddingTop: progressViewOffset, paddingBottom: 12 }}
        />
      )}
      {children}
    </View>
  );
}
