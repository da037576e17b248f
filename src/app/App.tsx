import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useState, type ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ConnectionsProvider, tellConnections } from '@/core/api/ConnectionsProvider';
import { showError } from '@/core/banner';
import { NotificationBanner } from '@/core/bars/NotificationBanner';
import { StatusBarComponent } from '@/core/bars/StatusBarComponent';
import { setDateLanguage } from '@/core/dates';
import { LoadingState, type Countries, type Languages } from '@/core/enums';
import { signedIn } from '@/core/session';
import { Settings, type CountryContext, type LanguageContext } from '@/core/settings';
import { setTextLanguage, translate } from '@/core/texts';
import { createStyles, MODES, ThemeProvider } from '@/core/theme';
import { uiStore } from '@/core/uiStore';
import { homeStore } from '@/home/HomeStore';
import { AppNavigator } from '@/navigation/AppNavigator';
import { prepareStart } from '@/navigation/start/startSequence';
import { setAlertTheme } from '@/platform/alert';
import { PhoneRoot } from '@/platform/PhoneRoot';
import { restartApp } from '@/platform/restart';
import { firstSafeArea } from '@/platform/safeArea';
import { hideSplashScreen } from '@/platform/splashScreen';

import { WithCountryModal } from './CountryGate';
import { DeveloperPage } from './developerPage';
import { keepPlace, storeCountry, storeLanguage } from './place';
import { startUp, type Place } from './startUp';

const { APP_LANGUAGE_CONTEXT, APP_COUNTRY_CONTEXT } = Settings;

let firstPlace: Place | undefined;

// Begins before the first drawing, so that this one already shows the app where storage is quick.
const started = startUp().then(place => {
  if (place?.country && homeStore.languageState === LoadingState.SUCCESS) {
    tellConnections(place.language, place.country);
    prepareStart(place.country);
  }
  firstPlace = place;
  return place;
});

/** Draws nothing until the start-up is through. */
export function App() {
  const [place, setPlace] = useState(firstPlace);

  useEffect(() => {
    void started.then(setPlace);
  }, []);

  useEffect(() => {
    if (!place) return;
    // The first screen does so itself, as soon as it has something to show.
    setTimeout(hideSplashScreen, 1000);
    return signedIn.listen(() => keepPlace(place.language));
  }, [place]);

  const actions = useMemo(() => {
    const change = (part: Partial<Place>) => setPlace(known => known && { ...known, ...part });
    return {
      async setLanguage(language: Languages): Promise<void> {
        change({ language });
        setTextLanguage(language);
        void setDateLanguage(language);
        try {
          await storeLanguage(language);
          await restartApp();
        } catch {
          showError(translate('ERROR'));
        }
      },
      async setCountry(country: Countries): Promise<void> {
        try {
          await storeCountry(country);
          await restartApp();
        } catch {
          // A phone that can't keep the choice still gets to use it until the app ends.
          change({ country });
        }
      },
    };
  }, []);

  return place && <Providers {...place} {...actions} />;
}

const Providers = observer(function Providers({
  language,
  setLanguage,
  country,
  setCountry,
}: LanguageContext & CountryContext) {
  const languageContext = useMemo(() => ({ language, setLanguage }), [language, setLanguage]);
  const countryContext = useMemo(() => ({ country, setCountry }), [country, setCountry]);
  const { mode } = uiStore;
  useEffect(() => setAlertTheme(mode === MODES.LIGHT ? 'light' : 'dark'), [mode]);
  return (
    <PhoneRoot>
      <SafeAreaProvider initialMetrics={firstSafeArea}>
        <APP_LANGUAGE_CONTEXT.Provider value={languageContext}>
          <ThemeProvider mode={mode}>
            <StatusBarComponent />
            <BelowStatusBar>
              <APP_COUNTRY_CONTEXT.Provider value={countryContext}>
                <ConnectionsProvider>
                  <WithCountryModal languageProp={language}>
                    {DeveloperPage ? <DeveloperPage /> : <AppNavigator />}
                  </WithCountryModal>
                  <NotificationBanner />
                </ConnectionsProvider>
              </APP_COUNTRY_CONTEXT.Provider>
            </BelowStatusBar>
          </ThemeProvider>
        </APP_LANGUAGE_CONTEXT.Provider>
      </SafeAreaProvider>
    </PhoneRoot>
  );
});

/** Measures the safe area anew, since the band above holds the notch already. */
function BelowStatusBar({ children }: { children: ReactNode }) {
  const styles = useStyles();
  return <SafeAreaProvider style={styles.screens}>{children}</SafeAreaProvider>;
}

const useStyles = createStyles(({ palette }) => ({
  screens: { backgroundColor: palette.background.value },
}));
