import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { showInfo } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { dropAnswers } from '@/core/operation';
import { usePress } from '@/core/press';
import { loyalty } from '@/core/services';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography, useTheme } from '@/core/theme';
import { allowedMethods, openPaymentPage, PaymentMethodERP } from '@/payments/pay';
import { WithLoadingState } from '@/ui/pages/WithLoadingState';

import { PaymentSvgComponent } from '../drawings';
import type { SrsCartItem } from '../records';
import { SportRervationStore } from '../SportRervationStore';

const { cart } = SportRervationStore;

interface CheckoutSheetProps {
  /** Pays this entry alone; without it the whole cart is paid. */
  itemToPayWithPoints: SrsCartItem | undefined;
  close(): void;
}

/** Reads the cart anew: somebody of the family may have changed or paid it on another phone. */
async function isAsSeen(): Promise<boolean> {
  const ids = () => cart.cartItems.map(({ cartItem }) => cartItem.systemItemId).join();
  const [seen, idsSeen] = [cart.contents, ids()];
  if (!(await cart.getCartItems())) return false;
  if (cart.contents === seen) return true;
  showInfo(translate(ids() === idsSeen ? 'PRICE_CHANGED' : 'NEW_SRS_RESERVATION_UPDATED'));
  return false;
}

/** The ways to pay. */
export const CheckoutSheet = observer(function CheckoutSheet({
  itemToPayWithPoints: item,
  close,
}: CheckoutSheetProps) {
  const styles = useStyles();

  const { press: paymentCheckoutPressed, isBusy } = usePress(
    async (payMethod: PaymentMethodERP) => {
      const isThere = navigationStore.rememberPlace();
      // What went wrong before isn't said of this press.
      dropAnswers(cart, 'checkoutState');
      if (!(await isAsSeen())) return;
      const isReady =
        item && payMethod === PaymentMethodERP.POINTS
          ? await cart.checkoutPoints(item.systemItemId)
          : await cart.checkout(payMethod);
      if (!isReady || !isThere()) return;
      close();
      openPaymentPage(cart.returnUrl);
    },
  );

  const options = item
    ? [{ methodName: 'NEW_SRS_POINTS', methodId: PaymentMethodERP.POINTS }]
    : allowedMethods('SRS', paymentCheckoutPressed);
  return (
    <View style={styles.content}>
      <Sign>{item ? <PointsDue item={item} /> : translate('Payment Methods')}</Sign>
      <WithLoadingState
        loadingState={isBusy ? LoadingState.LOADING : cart.checkoutState}
        showOnIdle
        showChildrenOnError
      >
        <View style={styles.buttons}>
          {options.map(({ methodName, methodId }) => (
            <Button key={methodId} size="block" onPress={() => paymentCheckoutPressed(methodId)}>
              {translate(methodName)}
            </Button>
          ))}
          <Button size="block" color="secondary" onPress={close}>
            {translate('BACK')}
          </Button>
        </View>
      </WithLoadingState>
    </View>
  );
});

function Sign({ children }: { children: ReactNode }) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.sign}>
      <PaymentSvgComponent fill={palette.others.onSurface} />
      <Typography textAlign="center">{children}</Typography>
    </View>
  );
}

const PointsDue = observer(function PointsDue({ item }: { item: SrsCartItem }) {
  const { pointsBalance = 0 } = loyalty.current?.velkoraUserData ?? {};
  return (
    <>
      {translate('NEW_SRS_POINTS_BALANCE_1')}{' '}
      <Typography color="primaryInk">{pointsBalance}</Typography>{' '}
      {translate('NEW_SRS_POINTS_BALANCE_2')}{' '}
      <Typography color="primaryInk">{loyalty.current?.pointsFor(item.amount ?? 0)}</Typography>
    </>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  content: { width: '100%', gap: spacing(3), padding: spacing(3) },
  sign: { alignItems: 'center', gap: spacing(1.5) },
  buttons: { gap: spacing(1.5) },
}));
