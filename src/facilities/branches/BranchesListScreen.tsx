import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';

import { translate } from '@/core/texts';
import Header from '@/ui/pages/Header';
import { ListPage } from '@/ui/pages/ListPage';

import { BranchCardComponent } from './BranchCardComponent';
import { branchStore } from './BranchStore';

/** The branches of the country; in Kenya they are a tab too, where there is no way back. */
export default observer(function BranchesListScreen() {
  const isTab = useRoute().name === 'branchesTab';
  return (
    <ListPage
      header={<Header title={translate('BRANCHES')} hasActionButton={!isTab} />}
      rows={branchStore.allBranchesList}
      state={branchStore.newIsLoading}
      load={() => branchStore.getAllBranches()}
      keyOf={branch => branch.branchId}
      renderRow={branch => <BranchCardComponent {...branch} />}
      emptyText=""
    />
  );
});
