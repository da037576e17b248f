import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { Button, createStyles } from '@/core/theme';
import { _navigation } from '@/ui/_navigation';
import { SelectField } from '@/ui/fields/SelectField';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';
import Header from '@/ui/pages/Header';
import { NotLoaded } from '@/ui/pages/NotLoaded';

import { branchStore } from '../branches/BranchStore';

/** Chooses the branch whose restaurants the list below shows. */
export default observer(function RestaurantBranchSearchScreen() {
  const styles = useStyles();
  const { allBranchesList, newIsLoading, getAllBranches } = branchStore;
  const [picked, setPicked] = useState<number>();
  const options = allBranchesList
    .filter(({ branchId, title }) => branchId && title)
    .map(({ branchId, title }) => ({ label: title, value: branchId }));
  const selected = picked ?? options[0]?.value;

  useEffect(() => {
    if (branchStore.allBranchesList.length === 0) void branchStore.getAllBranches();
    return branchStore.resetBranchesList;
  }, []);

  const isEmpty = allBranchesList.length === 0;
  return (
    <View style={styles.screen}>
      <Header isHeaderExit title={translate('RESTAURANTS')} />
      {newIsLoading === LoadingState.LOADING ? (
        <BackendResourceWrapper state={newIsLoading} />
      ) : isEmpty && newIsLoading === LoadingState.ERROR ? (
        <NotLoaded load={() => getAllBranches()} />
      ) : (
        <View style={styles.form}>
          <SelectField
            label={translate('PICK_BRANCH')}
            options={options}
            value={selected}
            onChange={setPicked}
          />
          <Button size="block" onPress={() => _navigation('restaurantsList', selected, true)}>
            {translate('SEARCH')}
          </Button>
        </View>
      )}
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  form: { gap: spacing(3), padding: spacing(2) },
}));
