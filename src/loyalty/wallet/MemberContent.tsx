import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { AccessLevel } from '@/core/enums';
import { useLanguage } from '@/core/hooks';
import { createStyles } from '@/core/theme';
import { widgetsOf } from '@/home/customScreens/customScreen';
import { CustomScreenContent } from '@/home/customScreens/CustomScreenContent';
import { customScreens, Status } from '@/home/customScreens/CustomScreensStore';
import { TabHeader } from '@/home/TabHeader';
import { ImageWidget } from '@/home/widgets/ImageWidget';
import { NoPointsWidget } from '@/home/widgets/NoPointsWidget';
import { LoadFailed } from '@/ui/pages/LoadFailed';

import { velkoraFamilyStore } from '../family/VelkoraFamilyStore';
import { velkoraFeaturedStore } from '../featured/VelkoraFeaturedStore';
import { fetchLoyaltyScreen, hasNoPoints, refreshLoyaltyTab } from './loyaltyScreen';
import { MemberRequestsContainerComponent } from './MemberRequests';
import { velkoraStore } from './VelkoraStore';

/** What the server lays out for members with points, or for those without, under the requests to join. */
export const MemberContent = observer(function MemberContent() {
  const styles = useStyles();
  const { language } = useLanguage();
  const { velkoraNoPointsScreen, velkoraWithPointsScreen, requestStatus } = customScreens;
  const widgets = widgetsOf(hasNoPoints() ? velkoraNoPointsScreen : velkoraWithPointsScreen);
  const isLoading =
    requestStatus === Status.LOADING ||
    velkoraStore.isLoadingUserData ||
    velkoraFeaturedStore.isLoadingFeaturedComponentList;
  // What is there stays in its place while the newest loads.
  const isThere = widgets.length > 0 && velkoraStore.isWalletLoaded;
  return (
    <View style={styles.screen}>
      <TabHeader />
      {showsRequests() && <MemberRequestsContainerComponent />}
      {velkoraStore.isWalletMissing ? (
        <LoadFailed onRetry={() => refreshLoyaltyTab(language)} />
      ) : (
        <CustomScreenContent
          widgetInstances={widgets}
          isLoading={isLoading && !isThere}
          SkeletonComponent={VelkoraNoPointsSkeleton}
          onRefresh={fetchLoyaltyScreen}
        />
      )}
    </View>
  );
});

const showsRequests = (): boolean =>
  memberStore.user?.accessLevel === AccessLevel.FULL &&
  velkoraStore.velkoraUserData.velkoraUserId > 0 &&
  velkoraFamilyStore.familyMembersWithRequests.length > 0;

function VelkoraNoPointsSkeleton() {
  const styles = useStyles();
  return (
    <View style={styles.skeleton}>
      <NoPointsWidget isLoading />
      <NoPointsWidget isLoading />
      <View style={styles.pictures}>
        <ImageWidget isLoading />
        <ImageWidget isLoading />
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  skeleton: { flex: 1, gap: spacing(2), padding: spacing(2), overflow: 'hidden' },
  pictures: { flexDirection: 'row', justifyContent: 'space-between' },
}));
