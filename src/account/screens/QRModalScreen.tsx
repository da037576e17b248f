import { observer } from 'mobx-react-lite';
import { useWindowDimensions, View } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, MODES, Typography, useTheme } from '@/core/theme';
import { uiStore } from '@/core/uiStore';
import Header from '@/ui/Header';
import { ScreenContainerWithHeader } from '@/ui/ScreenContainerWithHeader';

import { QRCodeComponent } from '../components/QRCodeComponent';
import { isLimited } from '../limitedAccess';
import { memberStore } from '../stores/MemberStore';
import { CounterStatus, useCounter } from '../useCounter';

const SECONDS = 60;
const SIZE = 375;
/** What stands above the code, which has to be whole without scrolling. */
const ABOVE = 300;
const LIMITED_BANNER = 72;

const clock = (seconds: number) =>
  `0${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;

/** The code that lets the member into the club, good for a minute. */
const QRModalScreen = observer(function QRModalScreen() {
  const styles = useStyles();
  const { palette, spacing } = useTheme();
  const { width, height } = useWindowDimensions();
  const room = height - ABOVE - (isLimited() ? LIMITED_BANNER : 0);
  const { counter, status, startCounter } = useCounter(SECONDS, -1, 1000, 0, true);
  const [membershipNumber, sequenceNumber] = memberStore.user?.membershipId?.split('_') ?? [];

  return (
    <ScreenContainerWithHeader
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
          <QRCodeComponent
            size={Math.min(SIZE, width - spacing(4), room)}
            membershipNumber={membershipNumber}
            sequenceNumber={sequenceNumber}
            canReload={status === CounterStatus.COMPLETED || status === CounterStatus.STOPPED}
            onReload={startCounter}
          />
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
  content: { gap: spacing(2), paddingBottom: spacing(4) },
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
