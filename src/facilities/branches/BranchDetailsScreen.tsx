import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { facilitiesImages } from '@/assets/facilities';
import { Analytics, SharedEntities, ShareEvent } from '@/core/analytics';
import type { Id } from '@/core/api/endpoints/encode';
import { appLink } from '@/core/appLink';
import { showSuccess } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { translate } from '@/core/texts';
import { createStyles, useTheme } from '@/core/theme';
import { shareText } from '@/platform/share';
import Header from '@/ui/Header';
import TouchableOpacityExtended from '@/ui/TouchableOpacityExtended';

import { OpenedPage } from '../components/OpenedPage';
import { branchStore, type BranchProfile } from '../stores/BranchStore';
import { restaurantStore } from '../stores/RestaurantStore';
import { BranchTabs } from './BranchTabs';

/** Without its restaurants a branch isn't shown either. */
async function open(id: Id | undefined): Promise<boolean> {
  restaurantStore.resetFilteredList();
  void branchStore.getAcademiesByBranchId(id);
  void branchStore.getFacilitiesByBranchId(id);
  await Promise.all([branchStore.getBranchById(id), restaurantStore.getRestaurantsByBranchId(id)]);
  return ![branchStore.branchLoading, restaurantStore.filteredState].includes(LoadingState.ERROR);
}

async function share({ branchId }: BranchProfile): Promise<void> {
  const link = appLink({ redirect: 'branchDetails', entityId: branchId });
  const { isCopied } = await shareText(`${translate('SHARE_BRANCH_LINK_MESSAGE')} ${link}`);
  if (isCopied) showSuccess(translate('COPIED'));
  Analytics.logShareEvent(new ShareEvent(SharedEntities.BRANCH, { clubId: String(branchId) }));
}

/** The page of one branch. */
export default observer(function BranchDetailsScreen() {
  const styles = useStyles();
  const { id } = useRouteParams('branchDetails');
  // "12" from a link, and "012" too, is branch 12; anything else is none.
  const branchId = id === undefined || id === '' ? undefined : Number(id);
  return (
    <OpenedPage
      id={branchId}
      record={branchStore.selectedBranch}
      idOf={branch => branch.branchId}
      load={open}
    >
      {branch => (
        <View style={styles.screen}>
          <Header
            title={branch.title}
            customRightButton={<ShareButton onPress={() => share(branch)} />}
          />
          <BranchTabs key={branch.branchId} branch={branch} />
        </View>
      )}
    </OpenedPage>
  );
});

function ShareButton({ onPress }: { onPress(): Promise<void> }) {
  const styles = useStyles();
  const { palette } = useTheme();
  const Drawing = facilitiesImages.shareSVG;
  return (
    <TouchableOpacityExtended
      accessibilityLabel={translate('SHARE_BRANCH')}
      styleArr={styles.share}
      onPress={onPress}
    >
      <Drawing color={palette.others.onSurface} width={24} height={24} />
    </TouchableOpacityExtended>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  share: { padding: spacing(1), marginEnd: spacing(1) },
}));
