import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { facilitiesImages } from '@/assets/facilities';
import { Analytics, SharedEntities, ShareEvent } from '@/core/analytics';
import { appLink } from '@/core/appLink';
import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import type { Id } from '@/core/ids';
import { translate } from '@/core/texts';
import { createStyles, useTheme } from '@/core/theme';
import Header from '@/ui/pages/Header';
import { share } from '@/ui/share';
import TouchableOpacityExtended from '@/ui/TouchableOpacityExtended';

import { ClosePage } from '../ClosePage';
import { OpenedPage } from '../OpenedPage';
import { branchStore, type BranchProfile } from './BranchStore';
import { BranchTabs } from './BranchTabs';

async function open(id: Id | undefined): Promise<boolean> {
  void branchStore.getAcademiesByBranchId(id);
  void branchStore.getFacilitiesByBranchId(id);
  void branchStore.getRestaurantsOfBranch(id);
  await branchStore.getBranchById(id);
  return branchStore.branchLoading !== LoadingState.ERROR;
}

async function shareBranch({ branchId }: BranchProfile): Promise<void> {
  const link = appLink({ redirect: 'branchDetails', entityId: branchId });
  if (!(await share(`${translate('SHARE_BRANCH_LINK_MESSAGE')} ${link}`))) return;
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
            customRightButton={<ShareButton onPress={() => shareBranch(branch)} />}
          />
          <BranchTabs key={branch.branchId} branch={branch} />
          {branchStore.branchRestaurantsState === LoadingState.ERROR && <ClosePage />}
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
