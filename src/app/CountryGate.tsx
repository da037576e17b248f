import { observer } from 'mobx-react-lite';
import { useEffect, type ReactNode } from 'react';

import { Languages, LoadingState } from '@/core/enums';
import { installTexts } from '@/core/texts';
import { homeStore } from '@/home/stores/HomeStore';

/** Holds the screens back until the texts of the language are there. */
export const WithCountryModal = observer(function WithCountryModal({
  languageProp,
  children,
}: {
  languageProp: Languages;
  children: ReactNode;
}) {
  useEffect(() => {
    const load = async () => {
      homeStore.languageState = LoadingState.LOADING;
      const texts = await homeStore.getLanguage();
      installTexts(texts);
      homeStore.languageState = LoadingState.SUCCESS;
    };
    load().catch(() => {});
  }, [languageProp]);
  return homeStore.languageState === LoadingState.SUCCESS ? children : null;
});
