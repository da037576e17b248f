import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { View } from 'react-native';

import { config } from '@/core/config';
import { navigationStore } from '@/core/navigation';
import { createStyles } from '@/core/theme';
import { WebPage } from '@/platform/WebPage';
import ComponentWithLoading from '@/ui/ComponentWithLoading';
import Header from '@/ui/Header';

import { isDeletionRequested } from '../deletionPage';

const TITLE = 'Delete Account Request';
/** Leaves the member time to read that the request has arrived. */
const PAUSE = 3000;

/** The club's page on which a member asks for the deletion of the account. */
export default function DeleteAccountWebView() {
  const styles = useStyles();
  const [isLoading, setIsLoading] = useState(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Once the member has gone on, another screen must not be taken away.
  useFocusEffect(
    useCallback(
      () => () => {
        clearTimeout(timer.current);
        timer.current = undefined;
      },
      [],
    ),
  );

  const follow = (address: string) => {
    if (!isDeletionRequested(address)) return;
    timer.current ??= setTimeout(() => navigationStore.replace('Settings'), PAUSE);
  };

  return (
    <View style={styles.screen}>
      <Header title={TITLE} onPress={() => navigationStore.back()} />
      <View style={styles.fill}>
        <WebPage
          address={`${config.DASHBOARD_URL}/userDeleteRequest`}
          title={TITLE}
          style={styles.fill}
          onLoad={() => setIsLoading(false)}
          onNavigate={follow}
        />
        {isLoading && (
          <View style={styles.cover}>
            <ComponentWithLoading isLoading />
          </View>
        )}
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  fill: { flex: 1 },
  cover: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    end: 0,
    justifyContent: 'center',
    backgroundColor: palette.others.background,
  },
}));
