import { Component, useEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';

import type { Screen } from './area';
import { watchAnswers } from './keptAnswers';
import { componentLoader, type LoadComponent } from './lazyCode';
import { navigationStore } from './navigation';
import { FirebaseCrashlytics } from './telemetry';
import { translate } from './texts';
import { Button, createStyles, Spinner, Typography } from './theme';

/**
 * A screen whose code loads when it is first opened, so that the start doesn't pay for all of them.
 * React's own `lazy` would hold a screen back for a moment after another one has just appeared.
 */
export function lazyScreen(load: LoadComponent<object>): Screen & { preload(): void } {
  const useLoaded = componentLoader(load);

  function LazyScreen() {
    const { Loaded, hasFailed, retry } = useLoaded();
    if (!Loaded) return <Missing hasFailed={hasFailed} onRetry={retry} />;
    return (
      <ScreenBoundary>
        <Loaded />
      </ScreenBoundary>
    );
  }

  LazyScreen.preload = useLoaded.preload;
  return LazyScreen;
}

/** Keeps a screen that can't draw what a service sent from taking the app with it. */
class ScreenBoundary extends Component<{ children: ReactNode }> {
  state = { hasFailed: false };
  private readonly drawnAnswers = watchAnswers();
  private letGoOfAnswers = () => {};

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  componentDidCatch(error: unknown) {
    this.letGoOfAnswers = this.drawnAnswers();
    FirebaseCrashlytics.recordError(error);
  }

  private readonly retry = () => {
    this.letGoOfAnswers();
    this.setState({ hasFailed: false });
  };

  render() {
    return this.state.hasFailed ? <Missing hasFailed onRetry={this.retry} /> : this.props.children;
  }
}

/** Stands in the screen's place while it loads, and says so when it can't. */
function Missing({ hasFailed, onRetry }: { hasFailed: boolean; onRetry(): void }) {
  const styles = useStyles();
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const waiting = setTimeout(() => setIsSlow(true), 500);
    return () => clearTimeout(waiting);
  }, []);
  return (
    <View style={styles.screen}>
      {isSlow && !hasFailed && <Spinner />}
      {hasFailed && (
        <>
          <Typography textAlign="center">{translate('SCREEN_NOT_LOADED')}</Typography>
          <Button onPress={onRetry}>{translate('TRY_AGAIN')}</Button>
          <Button variant="text" onPress={() => void navigationStore.handleBackKey()}>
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
