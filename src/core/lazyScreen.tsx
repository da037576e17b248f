import { lazy, Suspense, type ComponentType } from 'react';
import { View } from 'react-native';

import { useTheme } from './theme';
import type { Screen } from './area';

type Load = () => Promise<{ default: ComponentType }>;

const RETRY_AFTER = 1000;

/** The scripts of a screen may fail to arrive on a poor line; one more try saves most of them. */
const loadWithRetry = (load: Load): ReturnType<Load> =>
  load().catch(async () => {
    await new Promise(resolve => setTimeout(resolve, RETRY_AFTER));
    return load();
  });

/** A screen whose code loads when it is first opened, so that the start doesn't pay for all of them. */
export function lazyScreen(load: Load): Screen {
  const Loaded = lazy(() => loadWithRetry(load));
  return function LazyScreen() {
    return (
      <Suspense fallback={<Blank />}>
        <Loaded />
      </Suspense>
    );
  };
}

function Blank() {
  const { palette } = useTheme();
  return <View style={{ flex: 1, backgroundColor: palette.others.background }} />;
}
