import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { loyaltyImages } from '@/assets/loyalty';
import { isSameId } from '@/core/ids';
import { createStyles } from '@/core/theme';
import { TabHeader } from '@/home/TabHeader';
import { ListPage } from '@/ui/pages/ListPage';

import { EmptyPlace } from '../EmptyPlace';
import { FilterTabs } from './FilterTabs';
import { RequestStatus } from './kenyaPoints';
import { kenyaPointsStore } from './KenyaPointsStore';
import { RequestCard } from './RequestCard';
import { WalletSummaryCard } from './WalletSummaryCard';

const TABS = ['ALL', 'PENDING', 'APPROVED'];
/** The status of the requests behind each tab; the first one has them all. */
const STATUSES = [undefined, RequestStatus.PENDING, RequestStatus.APPROVED];

const load = () =>
  Promise.all([kenyaPointsStore.getWalletSummary(), kenyaPointsStore.getRedemptionRequests()]);

/** The points wallet of Kenya, and what the club wants to take from it. */
export default observer(function KenyaPointsMainScreen() {
  const styles = useStyles();
  if (memberStore.isLoggedIn) return <Wallet />;
  return (
    <View style={styles.screen}>
      <TabHeader />
      <EmptyPlace
        drawing={loyaltyImages.velkoraScreen.velkoraNoRecordsSVG}
        title="SIGN_IN_FOR_POINTS"
      />
    </View>
  );
});

const Wallet = observer(function Wallet() {
  const styles = useStyles();
  const [tab, setTab] = useState(0);
  const status = STATUSES[tab];
  const requests = kenyaPointsStore.redemptionRequests ?? [];
  return (
    <ListPage
      header={<TabHeader />}
      introduction={
        <View style={styles.introduction}>
          <WalletSummaryCard />
          <FilterTabs
            labels={TABS}
            selected={tab}
            onSelect={index => {
              setTab(index);
              void kenyaPointsStore.getRedemptionRequests();
            }}
          />
        </View>
      }
      rows={requests.filter(
        ({ redemptionRequestStatusId }) => !status || isSameId(redemptionRequestStatusId, status),
      )}
      state={kenyaPointsStore.redemptionRequestsState}
      load={load}
      keyOf={request => request.redemptionRequestId}
      renderRow={request => <RequestCard item={request} />}
      emptyText={
        <EmptyPlace
          drawing={loyaltyImages.velkoraScreen.velkoraNoRecordsSVG}
          title="NO_REQUESTS_FOUND"
        />
      }
    />
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  introduction: { gap: spacing(2) },
}));
