import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, useTheme } from '@/core/theme';
import Header from '@/ui/pages/Header';
import { ListPage } from '@/ui/pages/ListPage';

import { ClosePage } from '../ClosePage';
import { RestaurantListItem } from './RestaurantListItem';
import { restaurantStore } from './RestaurantStore';

/** All restaurants, or those of the branch that was searched for. */
export default observer(function RestaurantsListScreen() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { id, isSearching } = useRouteParams('restaurantsList');
  const branchId = isSearching && id !== '' ? id : undefined;
  const isSearch = branchId !== undefined;
  const { restaurants, restaurantsState, filteredRestaurants, filteredState } = restaurantStore;

  useEffect(() => restaurantStore.resetRestaurantsList, []);
  // Another search begins without the rows of the last one.
  useEffect(() => restaurantStore.resetFilteredList, [branchId]);

  const filter = () => {
    if (isSearch) navigation.setParams({ isSearching: false });
    else navigationStore.navigateTo('restaurantBranchSearch');
  };

  return (
    <>
      <ListPage
        // Loads anew when the search ends.
        key={String(branchId)}
        header={
          <Header
            title={translate('RESTAURANTS')}
            customRightButton={<FilterButton isActive={isSearch} onPress={filter} />}
          />
        }
        rows={(isSearch ? filteredRestaurants : restaurants).filter(
          ({ restaurantId }) => restaurantId,
        )}
        state={isSearch ? filteredState : restaurantsState}
        load={() =>
          isSearch
            ? restaurantStore.getRestaurantsByBranchId(branchId)
            : restaurantStore.getRestaurants()
        }
        keyOf={restaurant => restaurant.restaurantId}
        renderRow={restaurant => <RestaurantListItem restaurant={restaurant} />}
        emptyText=""
      />
      {isSearch && filteredState === LoadingState.ERROR && filteredRestaurants.length === 0 && (
        <ClosePage />
      )}
    </>
  );
});

interface FilterButtonProps {
  isActive: boolean;
  onPress(): void;
}

function FilterButton({ isActive, onPress }: FilterButtonProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.filter}>
      <ExtendedSVG
        svgFile={images.shared.filterImage}
        accessibilityLabel={translate(isActive ? 'CANCEL_FILTER' : 'GALLERY_FILTER')}
        color={isActive ? palette.primary.value : palette.others.onSurface}
        width={24}
        height={24}
        onPress={onPress}
      />
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({ filter: { paddingEnd: spacing(2) } }));
