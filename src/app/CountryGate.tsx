import { observer } from 'mobx-react-lite';
import { lazy, Suspense, type ReactNode } from 'react';
import { Image } from 'react-native';

import { images } from '@/assets/images';
import { LoadingState, type Languages } from '@/core/enums';
import { useCountry } from '@/core/hooks';
import { loadWithRetry } from '@/core/lazyCode';
import { translate } from '@/core/texts';
import { Typography } from '@/core/theme';
import { homeStore } from '@/home/HomeStore';
import { SplashView } from '@/navigation/start/SplashView';

import { useStaticTexts, type Delay } from './useStaticTexts';

const CountryPickerModal = lazy(() =>
  loadWithRetry(() => import('@/navigation/country/CountryPickerModal')),
);

const HIDDEN = { position: 'absolute', width: 0, height: 0 } as const;

/** Shown while the club's own texts are what is missing. */
const NOTES: Record<Delay, string> = {
  slow: 'START_SLOW',
  offline: 'START_OFFLINE',
  unavailable: 'START_UNAVAILABLE',
};

/** Lets the screens in once the texts are there and a country is chosen. */
export const WithCountryModal = observer(function WithCountryModal({
  languageProp,
  children,
}: {
  languageProp: Languages;
  children: ReactNode;
}) {
  const { country } = useCountry();
  const delay = useStaticTexts(languageProp);

  if (homeStore.languageState !== LoadingState.SUCCESS) {
    return (
      <>
        <SplashView>
          {delay && (
            <Typography role="status" variant="body2" color="closedWhite" textAlign="center">
              {translate(NOTES[delay])}
            </Typography>
          )}
        </SplashView>
        {/* The picture of the next screen comes along with the texts. */}
        {!country && <Image source={images.egyptBackgroundActive} style={HIDDEN} />}
      </>
    );
  }
  if (country) return children;
  return (
    <Suspense fallback={<SplashView />}>
      <CountryPickerModal />
    </Suspense>
  );
});
