import { observer } from 'mobx-react-lite';
import { useEffect, useMemo, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Countries, isCountry, isLanguage, Languages } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { Settings } from '@/core/settings';
import { ThemeProvider } from '@/core/theme';
import { uiStore } from '@/core/uiStore';
import { AppNavigator } from '@/navigation/AppNavigator';
import { addScreens } from '@/navigation/routeTable';
import { expose } from '@/platform/twin';
import { restartApp } from '@/platform/restart';
import { storage } from '@/platform/storage';

import { areas } from './areas';
import { WithCountryModal } from './CountryGate';
import { rootStore } from './rootStore';

const { APP_LANGUAGE_CONTEXT, APP_COUNTRY_CONTEXT, ASYNC_STORAGE_KEYS } = Settings;

for (const area of areas) {
  addScreens(area);
  area.start?.();
}

// Lets a test or a developer open any screen from the page.
expose('navigation', navigationStore);

export const App = observer(function App() {
  const [hasMounted, setHasMounted] = useState(false);
  const [language, setLanguage] = useState<Languages>(Languages.EN);
  const [country, setCountry] = useState<Countries>();

  useEffect(() => {
    const start = async () => {
      await rootStore.hydratePersistedStores();
      const storedLanguage = await storage.getItem(ASYNC_STORAGE_KEYS.language);
      if (isLanguage(storedLanguage)) setLanguage(storedLanguage);
      const storedCountry = await storage.getItem(ASYNC_STORAGE_KEYS.country);
      setCountry(isCountry(storedCountry) ? storedCountry : Countries.EGYPT);
      setHasMounted(true);
    };
    void start();
  }, []);

  const languageContext = useMemo(
    () => ({
      language,
      setLanguage: async (next: Languages) => {
        await storage.setItem(ASYNC_STORAGE_KEYS.language, next);
        await restartApp();
      },
    }),
    [language],
  );
  const countryContext = useMemo(
    () => ({
      country,
      setCountry: async (next: Countries) => {
        await storage.setItem(ASYNC_STORAGE_KEYS.country, next);
        await restartApp();
      },
    }),
    [country],
  );

  if (!hasMounted) return null;
  return (
    <SafeAreaProvider>
      <APP_LANGUAGE_CONTEXT.Provider value={languageContext}>
        <ThemeProvider mode={uiStore.mode}>
          <APP_COUNTRY_CONTEXT.Provider value={countryContext}>
            <WithCountryModal languageProp={language}>
              <AppNavigator />
            </WithCountryModal>
          </APP_COUNTRY_CONTEXT.Provider>
        </ThemeProvider>
      </APP_LANGUAGE_CONTEXT.Provider>
    </SafeAreaProvider>
  );
});
