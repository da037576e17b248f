import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import { widgetsOf } from '@/home/customScreens/customScreen';
import { CustomScreenContent } from '@/home/customScreens/CustomScreenContent';
import { customScreens, Status } from '@/home/customScreens/CustomScreensStore';
import { useFetchStatus } from '@/home/customScreens/useFetchStatus';
import { AccountControlWidget } from '@/home/widgets/AccountControlWidget';
import { HeaderInfoWidget } from '@/home/widgets/HeaderInfoWidget';
import Header from '@/ui/pages/Header';
import { LoadFailed } from '@/ui/pages/LoadFailed';

import { velkoraStore } from '../wallet/VelkoraStore';

/** The member's loyalty account, as the server lays it out for the main member and for the others. */
export default observer(function ControlYourAccountScreen() {
  const styles = useStyles();
  const [status, follow] = useFetchStatus();
  const { isMainMember } = velkoraStore.velkoraUserData;
  // Until it comes, the wallet would show 0 points.
  const isWalletAwaited = velkoraStore.isLoadingUserData && !velkoraStore.isWalletLoaded;
  const fetch = isMainMember
    ? customScreens.getControlAccountMainMembersScreen
    : customScreens.getControlAccountNonMainMembersScreen;
  const screen = isMainMember
    ? customScreens.controlAccountMainMemberScreen
    : customScreens.controlAccountNonMainMemberScreen;

  useEffect(() => void velkoraStore.needVelkoraUserData(), []);
  useEffect(() => void follow(fetch()), [fetch, follow]);

  return (
    <View style={styles.screen}>
      <Header title={translate('VELKORA_CONTROL_ACCOUNT')} />
      {velkoraStore.isWalletMissing ? (
        <LoadFailed onRetry={velkoraStore.getVelkoraUserData} />
      ) : (
        <CustomScreenContent
          widgetInstances={widgetsOf(screen)}
          isLoading={status === Status.LOADING || isWalletAwaited}
          hasFailed={status === Status.ERROR}
          SkeletonComponent={ControlAccountSkeleton}
          onRefresh={() => follow(fetch())}
        />
      )}
    </View>
  );
});

function ControlAccountSkeleton() {
  const styles = useStyles();
  return (
    <View style={styles.skeleton}>
      <AccountControlWidget isLoading />
      <HeaderInfoWidget isLoading />
      <HeaderInfoWidget isLoading />
      <HeaderInfoWidget isLoading />
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  skeleton: { flex: 1, gap: spacing(2), padding: spacing(2), overflow: 'hidden' },
}));
