import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import type { Id } from '@/core/ids';
import { createStyles } from '@/core/theme';
import Header from '@/ui/pages/Header';

import { OpenedPage } from '../OpenedPage';
import { restaurantStore } from './RestaurantStore';
import { RestaurantTabs } from './RestaurantTabs';

async function open(id: Id | undefined): Promise<boolean> {
  await restaurantStore.getRestaurantById(id);
  return restaurantStore.newIsLoading !== LoadingState.ERROR;
}

/** The page of one restaurant. */
export default observer(function RestaurantDetailsScreen() {
  const styles = useStyles();
  const { id } = useRouteParams('restaurantDetails');
  return (
    <OpenedPage
      id={id}
      record={restaurantStore.selectedRestaurant}
      idOf={restaurant => restaurant.restaurantId}
      load={open}
    >
      {restaurant => (
        <View style={styles.screen}>
          <Header title={restaurant.title} />
          <RestaurantTabs key={restaurant.restaurantId} restaurant={restaurant} />
        </View>
      )}
    </OpenedPage>
  );
});

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
}));
