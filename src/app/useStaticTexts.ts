import { useEffect, useState } from 'react';

import { LoadingState, type Languages } from '@/core/enums';
import { answerOf } from '@/core/failure';
import { FirebaseCrashlytics } from '@/core/telemetry';
import { addTexts, installTexts, type StaticText } from '@/core/texts';
import { homeStore } from '@/home/HomeStore';
import { fetchInternetReachable } from '@/platform/network';

/** Why the first texts keep the person waiting. */
export type Delay = 'slow' | 'offline' | 'unavailable';

const RETRY_AFTER = 5000;
const SLOW_AFTER = 8000;

const { crashLog } = FirebaseCrashlytics;

/** Installs the texts that the phone has kept; says whether there are any. */
export function installHeldTexts(): boolean {
  const held = homeStore.StaticText;
  // What the phone keeps may come from anywhere.
  if (!Array.isArray(held) || held.length === 0) return false;
  installTexts(held);
  homeStore.languageState = LoadingState.SUCCESS;
  return true;
}

/** Installs the texts of the language and, while there are none, says what keeps them. */
export function useStaticTexts(language: Languages): Delay | undefined {
  const [delay, setDelay] = useState<Delay>();

  useEffect(() => {
    let isOver = false;
    const slow = setTimeout(() => setDelay(known => known ?? 'slow'), SLOW_AFTER);

    const firstTexts = async (): Promise<StaticText[]> => {
      for (;;) {
        try {
          return await homeStore.getLanguage();
        } catch (failure) {
          if (isOver) throw failure;
          setDelay(await reasonOf(failure));
          await new Promise(resolve => setTimeout(resolve, RETRY_AFTER));
        }
      }
    };

    const load = async () => {
      crashLog('splash - appLanguage');
      crashLog('splash - get translations');
      if (installHeldTexts()) {
        clearTimeout(slow);
        // Changed texts show from the next start on, and new ones at once.
        const newest = await homeStore.getLanguage();
        if (!isOver) addTexts(newest);
        return;
      }
      homeStore.languageState = LoadingState.LOADING;
      const texts = await firstTexts();
      if (isOver) return;
      installTexts(texts);
      clearTimeout(slow);
      setDelay(undefined);
      homeStore.languageState = LoadingState.SUCCESS;
    };
    load().catch(() => {});

    return () => {
      isOver = true;
      clearTimeout(slow);
    };
  }, [language]);

  return delay;
}

async function reasonOf(failure: unknown): Promise<Delay> {
  if (answerOf(failure)) return 'unavailable';
  return (await fetchInternetReachable()) ? 'unavailable' : 'offline';
}
