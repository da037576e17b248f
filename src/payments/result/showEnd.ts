import { navigationStore, type RouteParams } from '@/core/navigation';
import { translate } from '@/core/texts';

/**
 * How a payment has ended well, with only the home beneath: the screen where it began still holds the
 * bill, and nobody goes back there to pay it again.
 */
export const showEnd = (params: RouteParams['successedScreen']): void =>
  navigationStore.resetHistory(
    [{ routeName: 'main' }, { routeName: 'successedScreen', params: { ...params } }],
    1,
  );

/** Nobody can pay at a counter without the number. The bill stays open until the club hears of the payment. */
export const showOutlet = (
  number: string | undefined,
  goOn = () => navigationStore.resetTo('main'),
): void =>
  showEnd({
    confirmationTitle: number
      ? translate('SRS_PAY_AT_OUTLET_TITLE', { number })
      : translate('PAY_AT_OUTLET_TITLE'),
    confirmationDescription: translate('PAY_AT_OUTLET_BODY'),
    buttonText: translate('CONTINUE'),
    onPress: goOn,
  });
