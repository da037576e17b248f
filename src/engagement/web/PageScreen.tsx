import { useState, type ReactNode, type Ref } from 'react';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Spinner, Typography } from '@/core/theme';
import { useInternetReachable } from '@/platform/network';
import { WebPage, type WebPageHandle, type WebPageProps } from '@/platform/WebPage';
import NoInternetPlaceHolder from '@/ui/NoInternetPlaceHolder';

interface PageScreenProps extends Omit<WebPageProps, 'ref' | 'style' | 'onFail'> {
  pageRef?: Ref<WebPageHandle>;
  header: ReactNode;
  /** Whether the page waits for the internet; without it, the phone says what is wrong. */
  needsInternet?: boolean;
  /** Above the page. */
  children?: ReactNode;
}

/** A web page under a header of the app's, with a spinner until it has loaded. */
export function PageScreen({
  pageRef,
  header,
  needsInternet = false,
  children,
  onLoad,
  ...page
}: PageScreenProps) {
  const styles = useStyles();
  const isOffline = useInternetReachable() === false;
  const [state, setState] = useState<'loading' | 'there' | 'failed'>('loading');
  return (
    <View style={styles.screen}>
      {header}
      {needsInternet && isOffline ? (
        <NoInternetPlaceHolder />
      ) : (
        <View style={styles.fill}>
          <WebPage
            {...page}
            ref={pageRef}
            style={styles.fill}
            onLoad={address => {
              setState(before => (before === 'failed' ? before : 'there'));
              onLoad?.(address);
            }}
            onFail={() => setState('failed')}
          />
          {state !== 'there' && (
            <View style={styles.cover}>
              {state === 'loading' ? (
                <Spinner size="large" />
              ) : (
                <Typography textAlign="center">{translate('ERROR')}</Typography>
              )}
            </View>
          )}
        </View>
      )}
      {children}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  fill: { flex: 1 },
  cover: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing(4),
    backgroundColor: palette.others.background,
  },
}));
