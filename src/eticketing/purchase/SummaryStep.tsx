import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { isSameId } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Spinner } from '@/core/theme';

import { amountIn } from '../amountIn';
import { longDate } from '../dates';
import { eTicketingStore } from '../ETicketingStore';
import { Fact } from '../Fact';
import { TERMS_PATH } from '../terms';
import { TermsRow } from '../TermsRow';
import type { DailyPurchase } from './DailyPurchase';

const { catalogue, checkout } = eTicketingStore;

/** The last step: what is bought, and the payment. */
export const SummaryStep = observer(function SummaryStep({
  purchase,
}: {
  purchase: DailyPurchase;
}) {
  const styles = useStyles();
  const { isOnline, clubBranchId, hasAcceptedTerms, total } = purchase;
  const branch = catalogue.branches?.find(({ value }) => isSameId(value, clubBranchId));

  const navigateToTermsAndConditions = () => {
    purchase.openTerms();
    navigationStore.navigateTo('termsAndConditionsScreen', {
      termsAndConditionsURL: TERMS_PATH,
      fromETicketingList: true,
    });
  };

  if (checkout.loadingPayWithUnits) return <Spinner size="large" />;
  return (
    <>
      <View style={styles.card}>
        <Fact isBold label={translate('ET_DATE')} value={longDate(purchase.selectedStartDate)} />
        <Fact
          isBold
          label={translate('ET_PAYMENT_METHOD')}
          value={translate(isOnline ? 'ET_PAY_ONLINE' : 'ET_POINTS')}
        />
        <Fact isBold label={translate('ET_NUMBER_TICKETS')} value={purchase.numberOfTicket} />
        {clubBranchId !== undefined && (
          <Fact isBold label={translate('ET_BRANCH')} value={branch?.label ?? ''} />
        )}
        <Fact
          isBold
          label={translate('ET_TOTAL')}
          value={amountIn(isOnline ? 'ET_CURRENCY' : 'ET_UNITS', total)}
        />
      </View>
      <TermsRow
        isAccepted={hasAcceptedTerms}
        onToggle={purchase.toggleTerms}
        onOpen={navigateToTermsAndConditions}
      />
      <Button
        size="block"
        disabled={!hasAcceptedTerms}
        // A step back and forth must not buy twice.
        isLoading={checkout.isPurchasing === LoadingState.LOADING}
        onPress={isOnline ? purchase.payOnline : purchase.confirm}
      >
        {translate('ET_PAYMENT_PROCEED')}
      </Button>
    </>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    gap: spacing(1.5),
    padding: spacing(2),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
}));
