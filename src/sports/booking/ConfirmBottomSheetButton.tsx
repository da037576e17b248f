import { useEffect, useRef, type ReactNode } from 'react';
import { View } from 'react-native';

import type { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { WithLoadingState } from '@/ui/pages/WithLoadingState';
import { BottomSheetContainer } from '@/ui/sheets/BottomSheetContainer';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

interface ConfirmBottomSheetButtonProps {
  buttonContent: ReactNode;
  buttonDisabled: boolean;
  /** What the member should know first. */
  sheetContent: ReactNode;
  buttonText: string;
  handleButtonClick(): unknown;
  clickLoadingState: LoadingState;
}

const SNAP_POINTS = [250, 0];

/** A button that tells something and asks again in a sheet. Place it last in what fills the screen. */
export function ConfirmBottomSheetButton({
  buttonContent,
  buttonDisabled,
  sheetContent,
  buttonText,
  handleButtonClick,
  clickLoadingState,
}: ConfirmBottomSheetButtonProps) {
  const styles = useStyles();
  const sheet = useRef<Sheet>(null);

  // What was chosen may be taken back while the sheet asks about it.
  useEffect(() => {
    if (buttonDisabled) sheet.current?.snapTo(1);
  }, [buttonDisabled]);

  return (
    <>
      <View style={styles.bar}>
        <Button
          size="block"
          disabled={buttonDisabled}
          accessibilityLabel={buttonText}
          onPress={() => sheet.current?.snapTo(0)}
        >
          {buttonContent}
        </Button>
      </View>
      <BottomSheetContainer
        ref={sheet}
        snapPoints={SNAP_POINTS}
        renderContent={() => (
          <View style={styles.sheet}>
            <View style={styles.handle} />
            <View style={styles.line} />
            <Typography variant="h6" textAlign="center" style={styles.notice}>
              {sheetContent}
            </Typography>
            <WithLoadingState loadingState={clickLoadingState} showOnIdle showChildrenOnError>
              <View style={styles.buttons}>
                <Button style={styles.button} onPress={handleButtonClick}>
                  {buttonText}
                </Button>
                <Button
                  variant="outlined"
                  style={styles.button}
                  onPress={() => sheet.current?.snapTo(1)}
                >
                  {translate('CANCEL')}
                </Button>
              </View>
            </WithLoadingState>
          </View>
        )}
      />
    </>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  // The home tab rises above the bar of tabs.
  bar: { paddingHorizontal: spacing(2), paddingTop: spacing(1), paddingBottom: spacing(3) },
  sheet: { height: 250, alignItems: 'center', paddingHorizontal: spacing(2) },
  handle: {
    width: 32,
    height: 4,
    marginVertical: spacing(1.5),
    borderRadius: 2,
    backgroundColor: palette.others.onSurface,
  },
  line: { alignSelf: 'stretch', height: 0.5, backgroundColor: palette.others.lightBorder },
  notice: { flex: 1, marginTop: spacing(3), lineHeight: 24 },
  buttons: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginBottom: spacing(3),
  },
  button: { width: '45%', minWidth: 0, height: 48 },
}));
