import type { ComponentProps, ReactNode, Ref } from 'react';
import { View } from 'react-native';

import { createStyles } from '@/core/theme';
import { useInternetReachable } from '@/platform/network';
import type { WebPageHandle } from '@/platform/WebPage';
import { LoadedWebPage } from '@/ui/pages/LoadedWebPage';
import NoInternetPlaceHolder from '@/ui/pages/NoInternetPlaceHolder';

interface PageScreenProps extends Omit<ComponentProps<typeof LoadedWebPage>, 'ref'> {
  pageRef?: Ref<WebPageHandle>;
  header: ReactNode;
  /** Whether the page waits for the internet; without it, the phone says what is wrong. */
  needsInternet?: boolean;
  /** Above the page. */
  children?: ReactNode;
}

/** A web page under a header of the app's. */
export function PageScreen({
  pageRef,
  header,
  needsInternet = false,
  children,
  ...page
}: PageScreenProps) {
  const styles = useStyles();
  const isOffline = useInternetReachable() === false;
  return (
    <View style={styles.screen}>
      {header}
      {needsInternet && isOffline ? (
        <NoInternetPlaceHolder />
      ) : (
        <LoadedWebPage {...page} ref={pageRef} />
      )}
      {children}
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
}));
