import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { config } from '@/core/config';
import { useLanguage, useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { loyalty } from '@/core/services';
import { settingsStore } from '@/core/settingsStore';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import { Button, createStyles, Heading, Typography } from '@/core/theme';
import type { WebPageHandle } from '@/platform/WebPage';
import { useNewest } from '@/ui/hooks';
import Header from '@/ui/pages/Header';
import { Modal } from '@/ui/sheets/Modal';

import type { WebWheelParams } from '..';
import { PageScreen } from '../PageScreen';
import { wheelResult } from './webWheelResult';

const WON_SHOWS = 4000;
const REFUSAL_SHOWS = 500;

/** The web wheel of an event; a message may come back to it with another. */
export default function WebWheelScreen() {
  const params = useRouteParams('wofNewScreen');
  return <WebWheel key={params.id} {...params} />;
}

/** The club's page, which tells by its addresses how the spin went. */
function WebWheel({ id, fromRenewal, fromETicketingList }: WebWheelParams) {
  const { language } = useLanguage();
  const isFocused = useIsFocused();
  const page = useRef<WebPageHandle>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [mustRenew, setMustRenew] = useState(false);
  // Made once: a new token must not start the page anew while the wheel turns.
  const [address] = useState(() => {
    const [token, event] = [memberStore.accessToken ?? '', id ?? ''].map(encodeURIComponent);
    return `${config.WHEEL_OF_FORTUNE_URL}?token=${token}&eventId=${event}&language=${language}`;
  });
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      // The home lies beneath and shows the points of before, whatever way leads back there.
      void loyalty.current?.refreshVelkoraUserData();
    },
    [],
  );

  const later = (move: () => void, time: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(move, time);
  };
  const goHome = useNewest(() => {
    if (isFocused) navigationStore.resetToTab(TABS.HOME);
  });
  const follow = (visited: string) => {
    const result = wheelResult(visited);
    if (result === 'renew') later(() => setMustRenew(true), REFUSAL_SHOWS);
    else if (result) page.current?.stop();
    if (result === 'won') later(goHome, WON_SHOWS);
  };
  const leave = () => {
    if (fromRenewal || id) navigationStore.resetTo('main');
    else navigationStore.back();
  };

  return (
    <PageScreen
      pageRef={page}
      header={
        <Header
          title={translate('WHEEL_HEADER')}
          fromEticketingList={!!fromETicketingList}
          onPress={fromETicketingList ? undefined : leave}
        />
      }
      title={translate('WHEEL_HEADER')}
      address={address}
      needsInternet
      onNavigate={follow}
    >
      <RenewalModal
        visible={mustRenew && isFocused}
        onRenew={() => {
          setMustRenew(false);
          navigationStore.openRoute(settingsStore.renewalScreenName);
        }}
      />
    </PageScreen>
  );
}

function RenewalModal({ visible, onRenew }: { visible: boolean; onRenew(): void }) {
  const styles = useStyles();
  return (
    <Modal transparent animationType="fade" visible={visible} onRequestClose={() => {}}>
      <View style={styles.over}>
        <View style={styles.sheet}>
          <Heading>{translate('RENEW_FIRST_TITLE')}</Heading>
          <Typography textAlign="center">{` ${translate('RENEW_FIRST_CONTENT')}.`}</Typography>
          <Button size="block" style={styles.button} onPress={onRenew}>
            {translate('WHEEL_RENEW_NOW')}
          </Button>
        </View>
      </View>
    </Modal>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  over: { flex: 1, justifyContent: 'flex-end' },
  sheet: {
    minHeight: 300,
    gap: spacing(2),
    padding: spacing(4),
    borderTopStartRadius: spacing(5),
    borderTopEndRadius: spacing(5),
    backgroundColor: palette.others.surface,
  },
  button: { marginTop: 'auto' },
}));
