import { navigationStore, type RouteParams } from '@/core/navigation';

/**
 * How a payment has ended well, with only the home beneath: the screen where it began still holds the
 * bill, and nobody goes back there to pay it again.
 */
export const showEnd = (params: RouteParams['successedScreen']): void =>
  navigationStore.resetHistory(
    [{ routeName: 'main' }, { routeName: 'successedScreen', params: { ...params } }],
    1,
  );
