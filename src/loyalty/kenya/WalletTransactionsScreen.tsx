import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';

import { loyaltyImages } from '@/assets/loyalty';
import { isSameId } from '@/core/ids';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { ListPage } from '@/ui/pages/ListPage';

import { EmptyPlace } from '../EmptyPlace';
import { FilterTabs } from './FilterTabs';
import { dayOf, TransactionType, type WalletTransaction } from './kenyaPoints';
import { kenyaPointsStore } from './KenyaPointsStore';

const TABS = ['ALL', 'ACCUMULATION', 'REDEMPTIONS'];
const TYPES = [undefined, TransactionType.ACCUMULATION, TransactionType.REDEMPTION];

/** How the points of the wallet came and went. */
export default observer(function WalletTransactionsScreen() {
  const [tab, setTab] = useState(0);
  const type = TYPES[tab];
  const { transactions = [] } = kenyaPointsStore.walletSummary ?? {};
  return (
    <ListPage
      title={translate('TRANSACTIONS')}
      above={<FilterTabs labels={TABS} selected={tab} onSelect={setTab} />}
      rows={transactions.filter(
        ({ transactionTypeId }) => !type || isSameId(transactionTypeId, type),
      )}
      state={kenyaPointsStore.walletSummaryState}
      load={kenyaPointsStore.getWalletSummary}
      keyOf={transaction => transactions.indexOf(transaction)}
      renderRow={transaction => <PointsTransactionCard transaction={transaction} />}
      emptyText={
        <EmptyPlace
          drawing={loyaltyImages.velkoraScreen.velkoraNoRecordsSVG}
          title="NO_TRANSACTIONS_FOUND"
        />
      }
    />
  );
});

function PointsTransactionCard({ transaction }: { transaction: WalletTransaction }) {
  const styles = useStyles();
  const { pointsValue, consumedValue, transactionTypeId, validFrom, validTo } = transaction;
  const isEarned = isSameId(transactionTypeId, TransactionType.ACCUMULATION);
  return (
    <View style={styles.card}>
      <Typography style={styles.points}>
        {pointsValue} {translate('POINTS')}
      </Typography>
      <Typography variant="body2">
        {translate('CONSUMED_POINTS')} : {consumedValue} {translate('POINTS')}
      </Typography>
      <Day label="TRANSACTION_FROM" date={validFrom} />
      <View style={styles.row}>
        <Day label="TRANSACTION_TO" date={validTo} />
        <Typography variant="textSemiBold" color={isEarned ? 'granted' : 'refused'}>
          {translate(isEarned ? 'ACCUMULATION' : 'REDEMPTIONS')}
        </Typography>
      </View>
    </View>
  );
}

const Day = ({ label, date }: { label: string; date?: string }) => (
  <Typography variant="caption" color="onSurfaceMediumEmphasis">
    {date && `${translate(label)} : ${dayOf(date)}`}
  </Typography>
);

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    gap: spacing(0.5),
    paddingBottom: spacing(2),
    borderBottomWidth: 1,
    borderBottomColor: palette.others.outline,
  },
  points: { fontWeight: '700' },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
}));
