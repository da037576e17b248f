import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { ImageBackground, ScrollView, TouchableOpacity, View } from 'react-native';

import { engagementImages } from '@/assets/engagement';
import { showError } from '@/core/banner';
import { config } from '@/core/config';
import { LoadingState } from '@/core/enums';
import { showFailure } from '@/core/failure';
import { useRouteParams } from '@/core/hooks';
import { isSameId, type Id } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Heading, Typography } from '@/core/theme';
import { alert } from '@/platform/alert';
import { isRTL } from '@/platform/direction';
import { openLink } from '@/platform/openLink';
import { useReducedMotion } from '@/platform/reducedMotion';
import { useScreenBackButton, useScreenReturn } from '@/ui/hooks';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';
import Header from '@/ui/pages/Header';

import { Confetti } from './Confetti';
import { NewRedeem } from './NewRedeem';
import { NotAllowedToPlayComponent, RenewalComponent } from './refusals';
import { Wheel } from './Wheel';
import { EventType, WOFReasons } from './WheelOfFortuneTypes';
import { isExplained, wheelStore } from './WheelStore';
import { WifiRedeemComponent } from './WifiRedeemComponent';

const SPIN = 5000;
/** The prize stands still for a moment before the result takes the wheel's place. */
const PAUSE = 2000;

const LEADS_TERMS = `${config.TV_URL}/uploadedimages/LEADS_WHEEL/T&C/${isRTL ? 'AR' : 'EN'}.html`;

const askToLeave = () => {
  // A message may bring another screen to the front meanwhile.
  const isStillHere = navigationStore.rememberPlace();
  alert(translate('WOF_CONFIRMATION_BACK_TITLE'), translate('WOF_CONFIRMATION_BACK_MESSAGE'), [
    { text: translate('CANCEL'), style: 'cancel' },
    { text: translate('OK'), onPress: () => isStillHere() && navigationStore.leave() },
  ]);
  return true;
};

/** The wheel of fortune of an event: why somebody can't play, the wheel, or what was won. */
export default observer(function LeadWheelOfFortuneScreen() {
  const styles = useStyles();
  const { id } = useRouteParams('leadWheelOfFortuneScreen');
  const isStill = useReducedMotion();
  const [wasPlaying] = useState(!!wheelStore.player);
  const [isReady, setIsReady] = useState(false);
  const [hasJustWon, setHasJustWon] = useState(false);
  const [failure, setFailure] = useState<{ of: Id; reason: unknown }>();
  useScreenBackButton(askToLeave);

  useEffect(() => {
    if (!wheelStore.player) return;
    // What an abandoned wheel still brings is not for the next one.
    let isWanted = true;
    const load = async () => {
      setIsReady(false);
      setHasJustWon(false);
      setFailure(undefined);
      wheelStore.setEventId(id);
      try {
        await wheelStore.getUserWinningPrize(id);
        if (!isWanted) return;
        // Both have to end before anybody judges the failure: the event may say why.
        const answers = await Promise.allSettled([
          wheelStore.getEvent(id),
          wheelStore.getEventPrizes(id),
        ]);
        if (!isWanted) return;
        const failed = answers.find(answer => answer.status === 'rejected');
        if (failed && !isExplained(wheelStore.errorReason)) throw failed.reason;
        setIsReady(true);
      } catch (reason) {
        if (isWanted) setFailure({ of: id, reason });
      }
    };
    void load();
    return () => {
      isWanted = false;
    };
  }, [id]);

  // Another page may have come to the front meanwhile.
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!failure || !isSameId(failure.of, id) || !isFocused || !wheelStore.player) return;
    showFailure(failure.reason);
    navigationStore.resetTo('main');
  }, [failure, id, isFocused]);
  // A lead whose session has ended comes back from the sign-in, and needs no failure explained.
  useScreenReturn(() => {
    if (wasPlaying && !wheelStore.player) navigationStore.resetTo('main');
  });

  const content = () => {
    if (!wheelStore.player) return <NotAllowedToPlayComponent />;
    const { errorReason, eventType, userCanSpin } = wheelStore;
    if (!isReady) return <BackendResourceWrapper state={LoadingState.LOADING} />;
    if (errorReason === WOFReasons.notAllowed) return <NotAllowedToPlayComponent />;
    if (errorReason === WOFReasons.hasRenewals) return <RenewalComponent />;
    const hasWifi = errorReason === WOFReasons.NOT_REDEEM_WIFI_PRIZE;
    if (userCanSpin && !hasWifi) return <WheelView id={id} onStopped={() => setHasJustWon(true)} />;
    const isPlain = eventType === EventType.RENEWAL || eventType === EventType.LEADS;
    return (
      <View style={styles.fill}>
        {isPlain && !hasWifi ? <NewRedeem /> : <WifiRedeemComponent />}
        {hasJustWon && !isStill && <Confetti />}
      </View>
    );
  };
  return (
    <View style={styles.screen}>
      <Header title={translate('WHEEL_HEADER')} onPress={askToLeave} />
      {content()}
    </View>
  );
});

const WheelView = observer(function WheelView({
  id,
  onStopped,
}: {
  id: number | string;
  onStopped(): void;
}) {
  const styles = useStyles();
  const { prizes, eventType } = wheelStore;
  const [isAccepted, setIsAccepted] = useState(false);
  const [winner, setWinner] = useState(-1);
  const page = useRef<ScrollView>(null);
  const showing = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(showing.current), []);

  const spin = async () => {
    const isStillHere = navigationStore.rememberPlace();
    try {
      await wheelStore.setWinner(id);
    } catch {
      // A lead may try again; a member's turn may have been taken.
      if (wheelStore.player === 'member' && isStillHere()) navigationStore.resetTo('main');
      return;
    }
    const place = prizes.findIndex(({ prizeId }) =>
      isSameId(prizeId, wheelStore.userPrize?.prizeId),
    );
    if (place === -1) {
      show();
      return;
    }
    // On a small phone the wheel is out of sight while its button is pressed.
    page.current?.scrollTo({ y: 0 });
    setWinner(place);
  };
  const show = () => {
    onStopped();
    wheelStore.userCanSpin = false;
  };
  const openTerms = () => {
    if (eventType === EventType.RENEWAL) navigationStore.navigateTo('wheelTermsScreen');
    else openLink(LEADS_TERMS).catch(() => showError(translate('ERROR')));
  };

  return (
    <ImageBackground
      source={{ uri: `${config.TV_URL}/UploadedImages/WOF/background.jpg` }}
      resizeMode="stretch"
      style={styles.fill}
    >
      <ScrollView
        ref={page}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <Wheel
          start={winner >= 0}
          count={prizes.length}
          winner={winner}
          duration={SPIN}
          getWinner={() => {
            showing.current = setTimeout(show, PAUSE);
          }}
        />
        <View style={styles.words}>
          <Heading style={styles.light}>{translate('WHEEL_ABOUT')}</Heading>
          <Typography textAlign="center" style={styles.light}>
            {translate(
              eventType === EventType.LEADS ? 'WHEEL_DESCRIPTION_LEAD' : 'WHEEL_DESCRIPTION',
            )}
          </Typography>
        </View>
        <View style={styles.terms}>
          <TouchableOpacity
            accessibilityRole="checkbox"
            accessibilityLabel={translate('WHEEL_ACCEPT')}
            aria-checked={isAccepted}
            hitSlop={12}
            style={styles.box}
            onPress={() => setIsAccepted(!isAccepted)}
          >
            {isAccepted && (
              <ExtendedSVG
                svgFile={engagementImages.wheelCheckBox}
                color="#fff"
                width={18}
                height={18}
              />
            )}
          </TouchableOpacity>
          <Typography variant="body2" style={[styles.light, styles.fill]}>
            {translate('WHEEL_ACCEPT')}{' '}
            <Typography
              variant="body2"
              accessibilityRole="link"
              style={styles.link}
              onPress={openTerms}
            >
              {translate('WHEEL_AGREEMENT_TERMS')}
            </Typography>{' '}
            {translate('WHEEL_VELKORA_POINTS')}
          </Typography>
        </View>
        <Button size="block" disabled={!isAccepted} isLoading={winner >= 0} onPress={spin}>
          {translate('WHEEL_ROTATE')}
        </Button>
      </ScrollView>
    </ImageBackground>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  fill: { flex: 1 },
  page: { flexGrow: 1, alignItems: 'center', gap: spacing(3), padding: spacing(3) },
  words: { gap: spacing(1) },
  // The background is a dark picture in every theme.
  light: { color: '#fff' },
  terms: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  box: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: '#fff',
    borderRadius: 4,
  },
  link: { color: '#FDD72F', textDecorationLine: 'underline' },
}));
