import type { ReactNode, Ref } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { createStyles } from '@/core/theme';
import { KeyboardAwareScroll } from '@/platform/KeyboardAwareScroll';
import { BottomSheetWrapper } from '@/ui/sheets/BottomSheetWrapper';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

interface AddressSheetProps {
  ref: Ref<Sheet>;
  /** Stays at the foot of the sheet. */
  floating?: ReactNode;
  children: ReactNode;
}

/** A sheet nearly as high as the screen, whose content scrolls in it. */
export function AddressSheet({ ref, floating, children }: AddressSheetProps) {
  const styles = useStyles();
  const height = useWindowDimensions().height - 100;
  return (
    <BottomSheetWrapper
      setRef={ref}
      hideLine
      disableGesture
      snapPoints={[height, 0]}
      contentStyles={[styles.sheet, { height }]}
      content={
        <>
          <KeyboardAwareScroll
            extraHeight={24}
            style={styles.scroll}
            contentContainerStyle={styles.content}
          >
            {children}
          </KeyboardAwareScroll>
          {floating && <View style={styles.floating}>{floating}</View>}
        </>
      }
    />
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  sheet: { width: '100%', alignItems: 'center', backgroundColor: palette.others.surface },
  scroll: { alignSelf: 'stretch', flex: 1 },
  content: { gap: spacing(2), paddingHorizontal: spacing(2), paddingBottom: spacing(5) },
  floating: { position: 'absolute', bottom: spacing(4), alignSelf: 'center' },
}));
