import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Image, Platform, View } from 'react-native';

import { leadStore } from '@/account/leads/LeadStore';
import { memberStore } from '@/account/member/MemberStore';
import { authStore } from '@/account/signIn/AuthStore';
import { images } from '@/assets/images';
import { Analytics, LanguageChangedEvent, ScreenNames } from '@/core/analytics';
import { config } from '@/core/config';
import { Countries, FeatureAvailablity, Languages, LoadingState } from '@/core/enums';
import { useCountry, useLanguage } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { cachedContentCleared } from '@/core/services';
import { settingsStore } from '@/core/settingsStore';
import { translate } from '@/core/texts';
import { Button, createStyles, Spinner, Typography, useTheme } from '@/core/theme';
import { appVersion } from '@/platform/device';
import { storage } from '@/platform/storage';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

import { prepareMove } from '../country/prepareMove';
import { getScreenCountries } from '../routeTable';
import {
  CountrySVG,
  DeleteSVGComponent,
  LanguageSVG,
  PasswordSVG,
  TermsSVG,
  UpdateSVG,
} from './drawings';
import { ListItem, type SettingsRow } from './ListItem';
import { LoginLogoutButton } from './LoginLogoutButton';
import { logOpened } from './logOpened';
import { QuestionSheet } from './QuestionSheet';
import { deleteAccount, signOut } from './signOut';
import { ThemeSwitch } from './ThemeSwitch';

const OPEN = 0;
const CLOSED = 1;

const SettingsScreen = observer(function SettingsScreen() {
  const styles = useStyles();
  const { palette } = useTheme();
  const { country } = useCountry();
  const { language, setLanguage } = useLanguage();
  const logoutSheet = useRef<Sheet>(null);
  const deleteSheet = useRef<Sheet>(null);
  const [mustChangePassword, setMustChangePassword] = useState(false);
  const [isMoving, setIsMoving] = useState(false);

  useEffect(() => {
    storage.getItem('kenyaUser').then(
      value => setMustChangePassword(value === 'true'),
      () => {},
    );
  }, []);

  const handleChangeLanguage = async () => {
    const next = language === Languages.AR ? Languages.EN : Languages.AR;
    setIsMoving(true);
    if (await prepareMove(next)) {
      Analytics.logEventLanguageChanged(new LanguageChangedEvent(next));
      await cachedContentCleared.emit();
      await setLanguage(next);
    }
    setIsMoving(false);
  };

  const ink = palette.others.onSurface;
  const { isLoggedIn } = memberStore;
  // What is on its way can't be called back, nor sent twice from a sheet that opens anew.
  const isDeleting = authStore.deleteState === LoadingState.LOADING;
  const hasReleaseNotes =
    !!settingsStore.activeReleaseNotes &&
    !!country &&
    getScreenCountries('releaseNotesScreen').includes(country);

  const rows: (SettingsRow | false)[] = [
    config.SWITCH_THEME === FeatureAvailablity.ENABLED && {
      title: translate('DARK_MODE'),
      icon: <ThemeSwitch />,
      disabled: true,
    },
    isLoggedIn &&
      mustChangePassword && {
        title: translate('CHANGE_PASSWORD'),
        icon: <PasswordSVG color={ink} />,
        onPress() {
          logOpened(ScreenNames.CHANGE_PASSWORD_SCREEN);
          navigationStore.navigateTo('changePassword');
        },
      },
    country !== Countries.KENYA && {
      title: translate('CHANGE_LANGUAGE'),
      icon: isMoving ? <Spinner /> : <LanguageSVG color={ink} />,
      disabled: isMoving,
      onPress: () => void handleChangeLanguage(),
    },
    hasReleaseNotes && {
      title: translate('RELEASE_NOTES_LAST_UPDATES'),
      icon: <UpdateSVG color={ink} />,
      onPress() {
        logOpened(ScreenNames.RELEASE_NOTES_SCREEN);
        navigationStore.navigateTo('releaseNotesScreen');
      },
    },
    isLoggedIn && {
      title: translate('DELETE_ACCOUNT_REQUEST'),
      icon: <DeleteSVGComponent color={ink} />,
      onPress: () => deleteSheet.current?.snapTo(OPEN),
    },
    {
      title: translate('CHANGE_COUNTRY'),
      icon: <CountrySVG color={ink} />,
      onPress() {
        logOpened(ScreenNames.CHANGE_COUNTRY);
        navigationStore.navigateTo('changeCountry');
      },
    },
    {
      title: translate('TERMS_AND_CONDITIONS'),
      icon: <TermsSVG color={ink} />,
      onPress() {
        logOpened(ScreenNames.TERMS_AND_CONDITIONS);
        navigationStore.navigateTo('termsAndConditionsScreen');
      },
    },
  ];

  return (
    <>
      <ScreenContainerWithHeader headerRender={<Header title={translate('SETTINGS')} />}>
        <View style={styles.card}>
          {rows
            .filter(row => !!row)
            .map((row, index) => (
              <ListItem key={row.title} item={row} customStyle={index > 0 && styles.divider} />
            ))}
        </View>
        <LoginLogoutButton
          isSignedIn={isLoggedIn || !!leadStore.accessToken}
          onLogout={() => logoutSheet.current?.snapTo(OPEN)}
        />
        <Version />
      </ScreenContainerWithHeader>

      <QuestionSheet ref={logoutSheet} question={translate('DO_YOU_WANT_TO_LOGOUT')}>
        <Button
          size="block"
          onPress={() => {
            logoutSheet.current?.snapTo(CLOSED);
            void signOut();
          }}
        >
          {translate('LOGOUT')}
        </Button>
        <Button size="block" variant="outlined" onPress={() => logoutSheet.current?.snapTo(CLOSED)}>
          {translate('STAY')}
        </Button>
      </QuestionSheet>
      <QuestionSheet ref={deleteSheet} question={translate('DO_YOU_WANT_TO_DELETE')}>
        <Button size="block" variant="outlined" isLoading={isDeleting} onPress={deleteAccount}>
          {translate('DELETE')}
        </Button>
        <Button
          size="block"
          disabled={isDeleting}
          onPress={() => deleteSheet.current?.snapTo(CLOSED)}
        >
          {translate('CANCEL')}
        </Button>
      </QuestionSheet>
    </>
  );
});

export default SettingsScreen;

function Version() {
  const styles = useStyles();
  const { playStoreLogo, appleStoreLogo } = images.sideMenu;
  return (
    <View style={styles.version}>
      <Image
        source={Platform.OS === 'ios' ? appleStoreLogo : playStoreLogo}
        style={styles.store}
        resizeMode="contain"
      />
      <Typography variant="caption" color="onSurfaceMediumEmphasis">
        {`${translate('app_version_preText')} ${appVersion}`}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: { marginTop: spacing(2), borderRadius: spacing(1), overflow: 'hidden' },
  divider: { borderTopWidth: 1, borderTopColor: palette.others.outline },
  version: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1),
    marginVertical: spacing(3),
  },
  store: { width: 20, height: 20 },
}));
