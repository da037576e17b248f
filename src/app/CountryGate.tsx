import { observer } from 'mobx-react-lite';
import { lazy, Suspense, type ReactNode } from 'react';

import { Languages, LoadingState } from '@/core/enums';
import { useCountry } from '@/core/hooks';
import { loadWithRetry } from '@/core/lazyCode';
import { homeStore } from '@/home/stores/HomeStore';

import { SplashView } from './SplashView';
import { useStaticTexts, type Delay } from './useStaticTexts';

const CountryPickerModal = lazy(() =>
  loadWithRetry(() => import('@/navigation/screens/CountryPickerModal')),
);

/** Shown while the club's own texts are what is missing. */
const NOTES: Record<Delay, [english: string, arabic: string]> = {
  slow: [
    'This is taking longer than usual. Thank you for waiting.',
    'يستغرق الأمر وقتًا أطول من المعتاد. شكرًا لانتظارك.',
  ],
  offline: [
    'You are offline. We will carry on as soon as you are connected.',
    'أنت غير متصل بالإنترنت. سنتابع فور عودة الاتصال.',
  ],
  unavailable: [
    'We can’t reach the club right now, but we keep trying.',
    'لا يمكننا الوصول إلى النادي الآن، لكننا نواصل المحاولة.',
  ],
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
    const note = delay && NOTES[delay][languageProp === Languages.AR ? 1 : 0];
    return <SplashView note={note} />;
  }
  if (country) return children;
  return (
    <Suspense fallback={<SplashView />}>
      <CountryPickerModal />
    </Suspense>
  );
});
