import { useEffect, useState, type ComponentType } from 'react';
import { View } from 'react-native';

import type { Screen } from './area';
import { navigationStore } from './navigation';
import { translate } from './texts';
import { Button, createStyles, Typography } from './theme';

type Load = () => Promise<{ default: ComponentType }>;

const RETRY_AFTER = 1000;

/** Scripts may fail to arrive on a poor line; one more try saves most of them. */
export const loadWithRetry = <M,>(load: () => Promise<M>): Promise<M> =>
  load().catch(async () => {
    await new Promise(resolve => setTimeout(resolve, RETRY_AFTER));
    return load();
  });

/**
 * A screen whose code loads when it is first opened, so that the start doesn't pay for all of them.
 * React's own `lazy` would hold a screen back for a moment after another one has just appeared.
 */
export function lazyScreen(load: Load): Screen & { preload(): void } {
  let Loaded: ComponentType | undefined;

  const keep = async (loading: ReturnType<Load>) => {
    Loaded = (await loading).default;
  };

  function LazyScreen() {
    const [hasFailed, setHasFailed] = useState(false);
    const [, setIsLoaded] = useState(Loaded !== undefined);

    useEffect(() => {
      if (hasFailed) return;
      // It may have come since the drawing.
      const loading = Loaded ? Promise.resolve() : keep(loadWithRetry(load));
      loading.then(
        () => setIsLoaded(true),
        () => setHasFailed(true),
      );
    }, [hasFailed]);

    if (Loaded) return <Loaded />;
    return <Missing hasFailed={hasFailed} onRetry={() => setHasFailed(false)} />;
  }

  /** Has the screen ready before it is opened; if that fails, opening it tries again. */
  LazyScreen.preload = () => void keep(load()).catch(() => {});
  return LazyScreen;
}

/** Stands in the screen's place while it loads, and says so when it can't. */
function Missing({ hasFailed, onRetry }: { hasFailed: boolean; onRetry(): void }) {
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      {hasFailed && (
        <>
          <Typography textAlign="center">{translate('SCREEN_NOT_LOADED')}</Typography>
          <Button onPress={onRetry}>{translate('TRY_AGAIN')}</Button>
          <Button variant="text" onPress={navigationStore.back}>
            {translate('BACK')}
          </Button>
        </>
      )}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: {
    flex: 1,
    justifyContent: 'center',
    gap: spacing(3),
    padding: spacing(4),
    backgroundColor: palette.others.background,
  },
}));
