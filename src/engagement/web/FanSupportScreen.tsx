import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { engagementImages } from '@/assets/engagement';
import { config } from '@/core/config';
import { LoadingState } from '@/core/enums';
import { useLanguage } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import { alert } from '@/platform/alert';
import { cameraAccess } from '@/platform/camera';
import { getUniqueDeviceId } from '@/platform/device';
import { openLink } from '@/platform/openLink';
import { shareText } from '@/platform/share';
import type { WebPageHandle } from '@/platform/WebPage';
import { useScreenBackButton } from '@/ui/hooks';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';
import Header from '@/ui/pages/Header';
import { LoadFailed } from '@/ui/pages/LoadFailed';

import { PageScreen } from '../PageScreen';
import { getBrelioURI, isOutside, isWebAddress } from './addresses';
import { CameraPermissionsModal } from './CameraPermissionsModal';

/** Tells the page how sharing went, in the way that it listens for. */
const answer = (isShared: boolean) => `
  localStorage.setItem('shareResult', '${isShared}');
  dispatchEvent(new StorageEvent('storage', {
    key: 'key', oldValue: 'oldValue', newValue: 'newValue', url: '*', storageArea: localStorage,
  }));`;

/** The link that the page wants shared, if its message is one. */
function linkIn(message: string): string | undefined {
  try {
    const { url } = JSON.parse(message) as { url?: unknown };
    return typeof url === 'string' ? url : undefined;
  } catch {
    return undefined;
  }
}

const leave = () => {
  navigationStore.resetTo('main');
  return true;
};

/** The fans' web app, which knows who comes by a signature of the club's. */
export default observer(function FanSupportScreen() {
  const styles = useStyles();
  const { language } = useLanguage();
  const page = useRef<WebPageHandle>(null);
  const [address, setAddress] = useState('');
  const [hasFailed, setHasFailed] = useState(false);
  const [asksForCamera, setAsksForCamera] = useState(false);
  const [keyboard, setKeyboard] = useState(0);
  const lastInside = useRef('');
  useScreenBackButton(leave, false);

  const load = useCallback(async () => {
    setHasFailed(false);
    const { isLoggedIn, user } = memberStore;
    const deviceId = await getUniqueDeviceId();
    setAddress(getBrelioURI(config.BRELIO_APP_SERVER_URL, deviceId, isLoggedIn ? user : undefined));
    const ask = isLoggedIn
      ? memberStore.services.getBrelioAppSignatureMember
      : memberStore.services.getBrelioAppSignatureGuest;
    await ask(deviceId).catch(() => undefined);
    setHasFailed(!memberStore.services.brelioAppSignature);
  }, []);
  useEffect(() => {
    void load();
    cameraAccess.isRefused().then(setAsksForCamera, () => {});
    const listeners = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
        setKeyboard(endCoordinates.height),
      ),
      Keyboard.addListener('keyboardDidHide', () => setKeyboard(0)),
    ];
    return () => {
      listeners.forEach(listener => listener.remove());
      memberStore.services.clearBrelioAppSignature();
    };
  }, [load]);

  const follow = (visited: string) => {
    if (!isOutside(visited, config.BRELIO_APP_SERVER_URL)) {
      lastInside.current = visited;
      return;
    }
    if (isWebAddress(visited)) {
      openLink(visited).catch(error =>
        alert(translate('PAGE_NOT_OPENED') + (error?.message ?? '')),
      );
    }
    page.current?.run(`location.href = ${JSON.stringify(lastInside.current || address)}`);
  };
  const share = async (message: string) => {
    const link = linkIn(message);
    if (!link) return;
    const isShared = await shareText(link, link).then(
      () => true,
      () => false,
    );
    page.current?.run(answer(isShared));
  };

  const header = (
    <Header
      image={engagementImages.exitButton}
      exitIconHelperText={translate('FAN_SUPPORT_EXIT_BUTTON_TEXT')}
      onPress={leave}
    />
  );
  const { brelioAppSignature } = memberStore.services;
  if (!address || !brelioAppSignature) {
    return (
      <View style={styles.screen}>
        {header}
        {hasFailed ? (
          <LoadFailed onRetry={load} />
        ) : (
          <BackendResourceWrapper state={LoadingState.LOADING} />
        )}
      </View>
    );
  }
  return (
    <View style={[styles.screen, { paddingBottom: keyboard }]}>
      <PageScreen
        pageRef={page}
        header={header}
        title={translate('FAN_SUPPORT')}
        isApp
        address={address}
        headers={{
          'x-auth-signature': brelioAppSignature,
          'x-brelioapp-id': config.BRELIO_APP_ID,
          'x-locale': language,
        }}
        onNavigate={follow}
        onMessage={message => void share(message)}
      />
      {asksForCamera && (
        <CameraPermissionsModal
          onPressAllow={async () => {
            await cameraAccess.ask().catch(() => {});
            setAsksForCamera(false);
          }}
          onPressDisallow={() => setAsksForCamera(false)}
        />
      )}
    </View>
  );
});

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
}));
