import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, MODES, Typography, useTheme } from '@/core/theme';
import { uiStore } from '@/core/uiStore';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { memberStore } from '../member/MemberStore';
import { QRCodeComponent } from './QRCodeComponent';
import { CounterStatus, useCounter } from './useCounter';

const SECONDS = 60;
const SIZE = 375;
/** On the smallest phones the page scrolls instead. */
const LEAST_SIZE = 180;

const clock = (seconds: number) =>
  `0${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

/** The code that lets the member into the club, good for a minute. */
const QRModalScreen = observer(function QRModalScreen() {
  const styles = useStyles();
  const { palette } = useTheme();
  // The code has to be whole without scrolling, whatever stands above it.
  const [room, setRoom] = useState(LEAST_SIZE);
  const isFocused = useIsFocused();
  const { counter, status, startCounter } = useCounter(SECONDS, -1, 1000, 0, true);
  const [membershipNumber, sequenceNumber] = memberStore.user?.membershipId?.split('_') ?? [];

  return (
    <ScreenContainerWithHeader
      containerStyles={styles.page}
      headerRender={
        <Header
          title={translate('LOGIN')}
          image={uiStore.mode === MODES.LIGHT ? images.closeBlackButton : images.closeWhiteButton}
          onPress={() => navigationStore.resetTo('main')}
        />
      }
    >
      {membershipNumber && sequenceNumber ? (
        <View style={styles.content}>
          <View style={styles.warning}>
            <Typography textAlign="center">{translate('QR_CODE_WARNING')}</Typography>
            <Typography accessibilityRole="timer" textAlign="center" style={styles.clock}>
              {clock(counter)}
            </Typography>
          </View>
          <View style={styles.info}>
            <ExtendedSVG
              svgFile={images.shared.infoIcon}
              color={palette.primary.value}
              width={24}
              height={24}
            />
            <Typography variant="body2" style={styles.text}>
              {translate('QR_CODE_INFO')}
            </Typography>
          </View>
          <View
            style={styles.room}
            onLayout={({ nativeEvent: { layout } }) =>
              setRoom(Math.max(LEAST_SIZE, Math.min(layout.width, layout.height)))
            }
          >
            {/* The minute begins anew with the screen, and so must the code. */}
            {isFocused && (
              <QRCodeComponent
                size={Math.min(SIZE, room)}
                membershipNumber={membershipNumber}
                sequenceNumber={sequenceNumber}
                canReload={status === CounterStatus.COMPLETED || status === CounterStatus.STOPPED}
                onReload={startCounter}
              />
            )}
          </View>
        </View>
      ) : (
        <Typography textAlign="center" style={styles.nobody}>
          {translate('QR_CODE_MEMBERS_ONLY')}
        </Typography>
      )}
    </ScreenContainerWithHeader>
  );
});

export default QRModalScreen;

const useStyles = createStyles(({ palette, spacing }) => ({
  page: { minHeight: '100%' },
  content: { flexGrow: 1, gap: spacing(2), paddingBottom: spacing(2) },
  room: { flexGrow: 1, flexBasis: 0, minHeight: LEAST_SIZE },
  warning: {
    gap: spacing(0.5),
    padding: spacing(2),
    borderWidth: 1,
    borderColor: palette.primary.value,
    borderRadius: spacing(2),
  },
  clock: {
    fontSize: 28,
    lineHeight: 36,
    fontWeight: '700',
    color: palette.others.primaryInk,
    writingDirection: 'ltr',
  },
  info: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    padding: spacing(2),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  text: { flex: 1 },
  nobody: { marginTop: spacing(8) },
}));
