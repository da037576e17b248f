import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { Analytics, ScreenNames, ScreenViewedEvent } from '@/core/analytics';
import { isSameId } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Spinner, Typography, useTheme } from '@/core/theme';
import { useScreenBackButton } from '@/ui/hooks';
import Header from '@/ui/pages/Header';
import { LoadFailed } from '@/ui/pages/LoadFailed';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { BranchPercentage } from './BranchPercentage';
import { clubsCapacityStore, type BranchOccupancy } from './ClubsCapacity';

/** What the figure means for somebody who is about to leave home; its steps differ from the bar's. */
export function describe({ percentage, closed }: { percentage?: number; closed: boolean }): string {
  if (closed) return translate('CLUBS_OCCUPANCY_BRANCH_CLOSED');
  if (!percentage) return translate('CLUBS_OCCUPANCY_NO_DATA');
  const level = percentage > 75 ? 'HIGH' : percentage >= 50 ? 'MEDIUM' : 'LOW';
  return translate(`CLUBS_OCCUPANCY_DESCRIPTION_${level}`);
}

function leave(): boolean {
  navigationStore.resetTo('main');
  return true;
}

function openSettings(): void {
  Analytics.LogEventScreenViewed(
    new ScreenViewedEvent(ScreenNames.CLUBS_CAPACITY_SETTINGS, {
      source: ScreenNames.CLUBS_CAPACITY_SCREEN,
    }),
  );
  navigationStore.navigateTo('clubCapacitySettingsScreen', { onSave: navigationStore.back });
}

/** How full the member's branch is, and then the others. */
export default observer(function ClubCapacityScreen() {
  const styles = useStyles();
  const { palette } = useTheme();
  const { isLoadingBranches } = clubsCapacityStore;

  useScreenBackButton(leave, false);
  useFocusEffect(
    useCallback(() => {
      // The favourite is looked for by the newest choice, if that can be had.
      void memberStore
        .getCurrentUser()
        .catch(() => undefined)
        .then(clubsCapacityStore.getAllBranches);
    }, []),
  );

  return (
    <ScreenContainerWithHeader
      noPadding
      shouldBlockContent
      headerRender={
        <Header
          title={translate('CLUBS_OCCUPANCY_TITLE')}
          onPress={leave}
          customRightButton={
            <View style={styles.settings}>
              <ExtendedSVG
                svgFile={images.clubCapacity.settingIcon}
                accessibilityLabel={translate('SETTINGS')}
                color={palette.others.onSurface}
                width={24}
                height={24}
                onPress={openSettings}
              />
            </View>
          }
        />
      }
      containerStyles={styles.content}
    >
      {isLoadingBranches ? <Spinner style={styles.waiting} /> : <Figures />}
    </ScreenContainerWithHeader>
  );
});

const Figures = observer(function Figures() {
  const styles = useStyles();
  const { branchCapacity, hasNoFigures, getAllBranches } = clubsCapacityStore;
  const favorite = clubsCapacityStore.getOccupancyData('full');
  const favoriteBranch = memberStore.user?.favoriteBranch;
  const isFavorite = ({ tvkBranchId }: BranchOccupancy) =>
    isSameId(tvkBranchId, favoriteBranch?.tvkBranchId);
  const rows = [
    ...branchCapacity.filter(isFavorite),
    ...branchCapacity.filter(branch => !isFavorite(branch)),
  ];
  if (hasNoFigures) return <LoadFailed onRetry={getAllBranches} />;
  return (
    <>
      {favoriteBranch && (
        <BranchPercentage
          branchName={favoriteBranch.title ?? ''}
          description={describe(favorite)}
          {...favorite}
        />
      )}
      <Typography accessibilityRole="header" style={styles.title}>
        {translate('CLUBS_OCCUPANCY_OTHER_CLUBS')}
      </Typography>
      {rows.map(({ branchId, title, occupancyRate, closed }) => (
        <BranchPercentage
          key={branchId}
          branchName={title}
          percentage={occupancyRate}
          closed={closed}
        />
      ))}
    </>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  content: { gap: spacing(2), padding: spacing(2) },
  waiting: { marginTop: spacing(8) },
  settings: { paddingEnd: spacing(2) },
  title: { marginTop: spacing(1), fontWeight: '700' },
}));
