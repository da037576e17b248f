import { useFocusEffect } from '@react-navigation/native';
import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { dropAnswers } from '@/core/operation';
import { settingsStore } from '@/core/settingsStore';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { BottomSheetWrapper } from '@/ui/sheets/BottomSheetWrapper';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

import type { SrsCartItem } from '../records';
import { SportRervationStore } from '../SportRervationStore';
import { SRSMainTabsHeader } from '../SRSMainTabsHeader';
import { TitleRow } from '../TitleRow';
import { useOpening } from '../useOpening';
import { CartItemsView } from './CartItemsView';
import { CheckoutSheet } from './CheckoutSheet';
import { RemovalSheet } from './RemovalSheet';

const { cart, counter } = SportRervationStore;

const OPEN = 0;
const CLOSED = 1;

/** What the family has booked and not paid yet. */
export default observer(function SportsReservationCartScreen() {
  const styles = useStyles();
  const paymentSheet = useRef<Sheet>(null);
  const removalSheet = useRef<Sheet>(null);
  const [itemToRemove, setItemToRemove] = useState<SrsCartItem>();
  const [itemToPayWithPoints, setItemToPayWithPoints] = useState<SrsCartItem>();
  const { cartItems, cartItemsState, checkoutState, contents, totalFinalAmount } = cart;

  const isOpen = useOpening(
    () => {
      dropAnswers(cart, 'cartItemsState');
      dropAnswers(cart, 'checkoutState');
      dropAnswers(cart, 'cancelReservationState');
      void settingsStore.getTavrosaSettings();
    },
    () => (cart.cartItems = []),
  );
  // Also after the payment page, when there may be less to pay.
  useFocusEffect(useCallback(() => void cart.getCartItems(), []));
  // A booking may still have been on its way when the cart opened.
  useEffect(
    () =>
      reaction(
        () => counter.cartCounter,
        count => {
          if (count > cart.cartItems.length) void cart.getCartItems();
        },
      ),
    [],
  );

  // What a sheet asks about may have been paid or removed on another phone.
  useEffect(() => {
    paymentSheet.current?.snapTo(CLOSED);
    removalSheet.current?.snapTo(CLOSED);
  }, [contents]);

  const askToRemove = (item: SrsCartItem) => {
    setItemToRemove(item);
    removalSheet.current?.snapTo(OPEN);
  };
  const payWithPoints = (item: SrsCartItem) => {
    setItemToPayWithPoints(item);
    paymentSheet.current?.snapTo(OPEN);
  };

  if (!isOpen) return null;
  return (
    <View style={styles.screen}>
      <SRSMainTabsHeader />
      <TitleRow title={translate('NEW_SRS_CART_TITLE')} />
      <CartItemsView deletePressed={askToRemove} pointsPressed={payWithPoints} />
      {cartItems.length > 0 && cartItemsState === LoadingState.SUCCESS && (
        <View style={styles.footer}>
          <View>
            <Typography variant="caption" color="onSurfaceMediumEmphasis">
              {translate('NEW_SRS_TOTAL')}
            </Typography>
            <Typography variant="subtitle2Bold">
              {`${totalFinalAmount.toFixed(2)} ${translate('EGP')}`}
            </Typography>
          </View>
          <Button
            size="small"
            isLoading={checkoutState === LoadingState.LOADING}
            style={styles.checkout}
            onPress={() => paymentSheet.current?.snapTo(OPEN)}
          >
            {translate('NEW_SRS_CHECKOUT')}
          </Button>
        </View>
      )}
      <BottomSheetWrapper
        setRef={paymentSheet}
        snapPoints={[475, 0]}
        hideLine
        content={
          <CheckoutSheet
            itemToPayWithPoints={itemToPayWithPoints}
            close={() => paymentSheet.current?.snapTo(CLOSED)}
          />
        }
        onClose={() => setItemToPayWithPoints(undefined)}
      />
      <BottomSheetWrapper
        setRef={removalSheet}
        snapPoints={[375, 0]}
        hideLine
        content={
          itemToRemove && (
            <RemovalSheet item={itemToRemove} close={() => removalSheet.current?.snapTo(CLOSED)} />
          )
        }
        onClose={() => setItemToRemove(undefined)}
      />
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spacing(2),
    borderTopWidth: 1,
    borderTopColor: palette.others.outline,
  },
  checkout: { alignSelf: 'center', minWidth: spacing(16) },
}));
