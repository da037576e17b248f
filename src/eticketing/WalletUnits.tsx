import { observer } from 'mobx-react-lite';

import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { Spinner, Typography, type ThemeColor } from '@/core/theme';
import { useReconnectedInFront } from '@/ui/hooks';

import { eTicketingStore } from './ETicketingStore';

interface WalletUnitsProps {
  /** Of the words and of the number. */
  colors?: [words: ThemeColor, number: ThemeColor];
  isWaiting?: boolean;
}

/** How many units the member can spend; guests have none. */
export const WalletUnits = observer(function WalletUnits({
  colors: [words, number] = ['onSurface', 'primaryInk'],
  isWaiting = false,
}: WalletUnitsProps) {
  const { wallet } = eTicketingStore;
  const { walletDetails, walletState } = wallet;
  useReconnectedInFront(wallet.refreshWallet);
  if (isWaiting || walletState === LoadingState.LOADING) return <Spinner size="small" />;
  if (!walletDetails && walletState === LoadingState.ERROR) {
    return (
      <Typography variant="body2" color={words}>
        {translate('ERROR')}
      </Typography>
    );
  }
  return (
    <Typography color={words}>
      {`${translate('ET_YOU_HAVE')} `}
      <Typography color={number} style={{ fontWeight: '700' }}>
        {walletDetails?.availableBalace ?? 0}
      </Typography>
      {` ${translate('ET_UNITS')}`}
    </Typography>
  );
});
