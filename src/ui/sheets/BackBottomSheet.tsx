import type { Ref } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

import { SlidingSheet, type Sheet } from './SlidingSheet';

interface BackBottomSheetProps {
  /** `snapTo(0)` opens the sheet, from the header's back control and the back key. */
  ref: Ref<Sheet>;
  /** Leaving goes back one screen. */
  goBack?: boolean;
  /** Otherwise, the route to which leaving goes. */
  navigation?: string;
}

/** Asks from the foot of the screen before the person leaves a road and loses what was entered. */
export function BackBottomSheet({ ref, goBack = false, navigation }: BackBottomSheetProps) {
  const styles = useStyles();

  const leave = () => {
    if (goBack) navigationStore.back();
    else if (navigation) navigationStore.leaveTo(navigation);
  };

  return (
    <SlidingSheet
      ref={ref}
      snapPoints={[290, 0]}
      onOverlayPress={close => close()}
      renderContent={close => (
        <View style={styles.content}>
          <View style={styles.handle} />
          <View style={styles.line} />
          <Typography variant="h6" textAlign="center" style={styles.question}>
            {translate('DO_YOU_WANT_TO_BACK')}
          </Typography>
          <Typography
            variant="subtitle1"
            color="textGreyColor"
            textAlign="center"
            style={styles.note}
          >
            {translate('ERASE_CONTENT')}
          </Typography>
          <TouchableOpacity
            accessibilityRole="button"
            style={[styles.button, styles.stay]}
            onPress={close}
          >
            <Typography variant="textSemiBold" color="secondary">
              {translate('STAY')}
            </Typography>
          </TouchableOpacity>
          <TouchableOpacity
            accessibilityRole="button"
            style={[styles.button, styles.leave]}
            onPress={() => {
              close();
              leave();
            }}
          >
            <Typography variant="textSemiBold" color="onSurfaceMediumEmphasis">
              {translate('LEAVE')}
            </Typography>
          </TouchableOpacity>
        </View>
      )}
    />
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  content: { height: 292, alignItems: 'center', backgroundColor: palette.others.surface },
  handle: {
    width: spacing(4),
    height: spacing(0.5),
    marginVertical: spacing(2),
    borderRadius: spacing(0.25),
    backgroundColor: palette.others.onSurface,
  },
  line: {
    width: spacing(45),
    maxWidth: '100%',
    height: 0.5,
    backgroundColor: palette.others.onSurface,
  },
  question: { marginTop: spacing(3), fontWeight: '700' },
  note: { marginTop: spacing(1) },
  button: {
    width: '90%',
    height: spacing(6),
    marginTop: spacing(2),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
  },
  stay: { backgroundColor: palette.primary.value },
  leave: { borderWidth: 1, borderColor: palette.others.outline },
}));
