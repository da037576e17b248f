import { useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';

import { createStyles, Typography } from '@/core/theme';
import { WebPage, type WebPageHandle, type WebPageProps } from '@/platform/WebPage';

import ComponentWithLoading from './ComponentWithLoading';
import { LoadFailed } from './LoadFailed';

interface LoadedWebPageProps extends Omit<WebPageProps, 'style' | 'onStart' | 'onFail'> {
  /** Whether the app needs nothing more of an address: its load is ended. */
  isEnd?(address: string): boolean;
  /** Told when a later page can't be reached, where none may be loaded again. */
  lostText?: string;
}

/** A web page that fills its place, covered while there is nothing to see. */
export function LoadedWebPage({
  ref,
  isEnd,
  lostText,
  onLoad,
  onNavigate,
  ...props
}: LoadedWebPageProps) {
  const styles = useStyles();
  const [state, setState] = useState<'loading' | 'failed' | 'shown' | 'lost'>('loading');
  /** Whether the load that is under way leads on from a page. */
  const isLater = useRef(false);
  const page = useRef<WebPageHandle>(null);
  useImperativeHandle(ref, () => page.current!);

  const retry = () => {
    setState('loading');
    page.current?.reload();
  };

  const cover = {
    loading: () => <ComponentWithLoading isLoading />,
    failed: () => <LoadFailed onRetry={retry} />,
    lost: () => (
      <Typography textAlign="center" accessibilityRole="alert" style={styles.lost}>
        {lostText}
      </Typography>
    ),
    shown: undefined,
  }[state];

  return (
    <View style={styles.page}>
      <WebPage
        {...props}
        ref={page}
        style={styles.page}
        onStart={() => (isLater.current = state === 'shown' || state === 'lost')}
        onLoad={address => {
          // Phones report the end of a failed load too, Android even before its failure.
          setState(known => (known === 'loading' ? 'shown' : known));
          onLoad?.(address);
        }}
        onFail={() => setState(isLater.current && lostText ? 'lost' : 'failed')}
        onNavigate={address => {
          onNavigate?.(address);
          if (isEnd?.(address)) page.current?.stop();
        }}
      />
      {cover && <View style={styles.cover}>{cover()}</View>}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  page: { flex: 1 },
  cover: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    justifyContent: 'center',
    backgroundColor: palette.others.background,
  },
  lost: { padding: spacing(4) },
}));
