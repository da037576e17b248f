import type { ReactNode, Ref } from 'react';
import { useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';

import { createStyles } from '@/core/theme';

import { BottomSheetContainer, type BottomSheetContainerProps } from './BottomSheetContainer';
import type { Sheet } from './SlidingSheet';

interface BottomSheetWrapperProps extends Omit<
  BottomSheetContainerProps,
  'ref' | 'initialSnap' | 'renderContent'
> {
  /** The screen behind the sheet. */
  children?: ReactNode;
  /** What the sheet shows. */
  content: ReactNode;
  setRef?: Ref<Sheet>;
  /** Replaces the style of the sheet's body. */
  contentStyles?: StyleProp<ViewStyle>;
  /** Replaces the style of the handle. */
  rectangleStyle?: StyleProp<ViewStyle>;
  hideLine?: boolean;
}

/** A screen with a sheet of the standard look. */
export function BottomSheetWrapper({
  children,
  content,
  setRef,
  contentStyles,
  rectangleStyle,
  hideLine = false,
  ...container
}: BottomSheetWrapperProps) {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  return (
    <>
      {children}
      <BottomSheetContainer
        {...container}
        ref={setRef}
        renderContent={() => (
          <View style={contentStyles ?? [styles.body, { height }]}>
            <View style={rectangleStyle ?? styles.handle} />
            {!hideLine && <View style={styles.line} />}
            {content}
          </View>
        )}
      />
    </>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  body: { width: '100%', alignItems: 'center', backgroundColor: palette.others.surface },
  handle: {
    width: '9%',
    height: spacing(0.5),
    marginVertical: spacing(1.5),
    borderRadius: spacing(0.25),
    backgroundColor: palette.others.onSurface,
  },
  line: {
    width: '90%',
    height: 0.5,
    marginBottom: spacing(2),
    backgroundColor: palette.others.onSurface,
  },
}));
