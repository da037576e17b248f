import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { ListPage } from '@/ui/pages/ListPage';

import { BillPicture } from '../BillPicture';
import { paymentStore } from '../NewPaymentStore';
import { ModalSelector } from './ModalSelector';
import type { MemberPayment } from './PaymentHistory';
import { ReceiptSheet } from './ReceiptSheet';
import { TransactionCard } from './TransactionCard';

const nameOf = ({ nameAr, nameEn }: { nameAr: string; nameEn: string }) =>
  isRTL ? nameAr : nameEn;

/** Everything that the membership has paid. */
export default observer(function MyPaymentsScreen() {
  const styles = useStyles();
  const [filters, setFilters] = useState<{ system?: number; method?: number }>({});
  const [selected, setSelected] = useState<MemberPayment>();
  const { memberPayments, memberPaymentsState, transactionSystems, paymentMethodsList } =
    paymentStore.history;

  const load = ({ system, method } = filters) =>
    paymentStore.history.getMemberPayments(memberStore.user?.membershipId ?? '', system, method);

  const choose = (choice: typeof filters) => {
    const chosen = { ...filters, ...choice };
    setFilters(chosen);
    // What was found for the filters before must not stand under these.
    paymentStore.history.memberPayments = [];
    void load(chosen);
  };

  useEffect(() => {
    void paymentStore.history.getPaymentMethods();
    void paymentStore.history.getTransactionSystems();
  }, []);

  const systems = useMemo(
    () => new Map(transactionSystems.map(system => [system.code, nameOf(system)])),
    [transactionSystems],
  );
  const close = useCallback(() => setSelected(undefined), []);

  return (
    <>
      <ListPage
        title={translate('PAYMENTS_SCREEN_TITLE')}
        above={
          <View style={styles.filters}>
            <ModalSelector
              placeholder={translate('PAYMENTS_SYSTEM')}
              options={transactionSystems.map(each => ({ key: each.id, label: nameOf(each) }))}
              chosen={filters.system}
              onSelect={system => choose({ system })}
            />
            <ModalSelector
              placeholder={translate('PAYMENTS_METHOD')}
              options={paymentMethodsList.map(each => ({ key: each.id, label: nameOf(each) }))}
              chosen={filters.method}
              onSelect={method => choose({ method })}
            />
          </View>
        }
        rows={memberPaymentsState === LoadingState.ERROR ? [] : memberPayments}
        state={memberPaymentsState}
        load={load}
        keyOf={({ transactionRequestId }) => transactionRequestId}
        renderRow={payment => (
          <TransactionCard
            payment={payment}
            system={systems.get(payment.transactionSystem)}
            onShowReceipt={setSelected}
          />
        )}
        emptyText={<NoPayments />}
      />
      <ReceiptSheet payment={selected} onClose={close} />
    </>
  );
});

function NoPayments() {
  const styles = useStyles();
  return (
    <View style={styles.empty}>
      <BillPicture />
      <Typography textAlign="center">{translate('PAYMENTS_MEMBER_NO_PAYMENTS')}</Typography>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  filters: { flexDirection: 'row', gap: spacing(2), padding: spacing(2), paddingBottom: 0 },
  empty: { alignItems: 'center', gap: spacing(2), marginTop: 50 },
}));
