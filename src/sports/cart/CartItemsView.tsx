import { observer } from 'mobx-react-lite';
import { FlatList } from 'react-native';

import { LoadingState } from '@/core/enums';
import { createStyles, useTheme } from '@/core/theme';
import { RefreshControl } from '@/platform/RefreshControl';
import { LoadFailed } from '@/ui/pages/LoadFailed';
import { WithLoadingState } from '@/ui/pages/WithLoadingState';

import type { SrsCartItem } from '../records';
import { SportRervationStore } from '../SportRervationStore';
import { CartItemComponent } from './CartItemComponent';
import { EmptyCart } from './EmptyCart';

const { cart } = SportRervationStore;

interface CartItemsViewProps {
  deletePressed(item: SrsCartItem): void;
  pointsPressed(item: SrsCartItem): void;
}

/** The entries of the cart. It is called empty only once the server has said so. */
export const CartItemsView = observer(function CartItemsView(presses: CartItemsViewProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { cartItems, cartItemsState } = cart;
  const isLoading = cartItemsState === LoadingState.LOADING;
  const failure =
    cartItemsState === LoadingState.ERROR ? <LoadFailed onRetry={cart.getCartItems} /> : null;
  return (
    <WithLoadingState
      // What is there stays while it loads anew.
      loadingState={isLoading && cartItems.length > 0 ? LoadingState.SUCCESS : cartItemsState}
      showChildrenOnError
    >
      <FlatList
        data={cartItems}
        keyExtractor={({ cartItem }) => String(cartItem.cartId)}
        renderItem={({ item }) => <CartItemComponent item={item} {...presses} />}
        ListEmptyComponent={failure ?? <EmptyCart />}
        // Nothing can be paid until it is known what is in the cart now.
        ListFooterComponent={cartItems.length > 0 ? failure : null}
        contentContainerStyle={styles.list}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControl
            refreshing={isLoading}
            onRefresh={cart.getCartItems}
            tintColor={palette.primary.value}
            colors={[palette.primary.value]}
          />
        }
      />
    </WithLoadingState>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  list: { flexGrow: 1, gap: 20, padding: spacing(2) },
}));
