import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { View } from 'react-native';

import { config } from '@/core/config';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import Header from '@/ui/pages/Header';
import { LoadedWebPage } from '@/ui/pages/LoadedWebPage';

import { isDeletionRequested } from './deletionPage';

/** Leaves the member time to read that the request has arrived. */
const PAUSE = 3000;

/** The club's page on which a member asks for the deletion of the account. */
export default function DeleteAccountWebView() {
  const styles = useStyles();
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
      <Header title={translate('DELETION_REQUEST')} onPress={() => navigationStore.back()} />
      <LoadedWebPage
        address={`${config.DASHBOARD_URL}/userDeleteRequest`}
        title={translate('DELETION_REQUEST')}
        onNavigate={follow}
      />
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
}));
