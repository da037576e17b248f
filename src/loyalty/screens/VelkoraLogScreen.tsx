import { observer } from 'mobx-react-lite';
import { useWindowDimensions, View } from 'react-native';

import { loyaltyImages } from '@/assets/loyalty';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import Header from '@/ui/Header';
import { LoadedList } from '@/ui/ListPage';
import { TabViewComponent, type TabRoute } from '@/ui/TabViewComponent';

import { EmptyPlace } from '../components/EmptyPlace';
import { PointsEntry } from '../components/PointsEntry';
import { UsedOfferCard } from '../components/UsedOfferCard';
import { velkoraLogStore } from '../stores/VelkoraLogStore';
import { velkoraOffersStore } from '../stores/VelkoraOffersStore';

const { emptyPointsExchangeSVG, velkoraNoRecordsSVG } = loyaltyImages.velkoraScreen;

/** Where the member's points came from and went, and the offers that were used. */
export default function VelkoraLogScreen() {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  return (
    <View style={styles.screen}>
      <Header title={translate('VELKORA_HISTORY')} />
      <TabViewComponent
        routes={[
          { key: 'changePoints', title: translate('VELKORA_CHANGE_POINTS') },
          { key: 'collectPoints', title: translate('VELKORA_COLLECT_POINTS') },
          { key: 'offersHistory', title: translate('OFFERS_HISTORY') },
        ]}
        tabStyle={{ width: width / 3 }}
        renderScene={renderScene}
      />
    </View>
  );
}

function renderScene({ route }: { route: TabRoute }) {
  switch (route.key) {
    case 'changePoints':
      return <ExchangedPointsComponent />;
    case 'collectPoints':
      return <CollectedPointsComponent />;
    default:
      return <OffersHistoryComponent />;
  }
}

const emptyPoints = (
  <EmptyPlace
    drawing={emptyPointsExchangeSVG}
    title="VELKORA_EMPTY_POINTS_EXCHANGE_TITLE"
    note="VELKORA_EMPTY_POINTS_EXCHANGE_BODY"
  />
);

const ExchangedPointsComponent = observer(function ExchangedPointsComponent() {
  const rows = velkoraLogStore.velkoraUserPointsExchangeLog;
  return (
    <LoadedList
      rows={rows}
      state={velkoraLogStore.pointsExchangeLogState}
      load={velkoraLogStore.getVelkoraUserPointsExchangeLog}
      keyOf={entry => rows.indexOf(entry)}
      renderRow={entry => <PointsEntry entry={entry} />}
      emptyText={emptyPoints}
    />
  );
});

const CollectedPointsComponent = observer(function CollectedPointsComponent() {
  const rows = velkoraLogStore.velkoraUserPointsCollectionLog;
  return (
    <LoadedList
      rows={rows}
      state={velkoraLogStore.pointsCollectionLogState}
      load={velkoraLogStore.getVelkoraUserPointsCollectionLog}
      keyOf={entry => rows.indexOf(entry)}
      renderRow={entry => <PointsEntry entry={entry} />}
      emptyText={emptyPoints}
    />
  );
});

const OffersHistoryComponent = observer(function OffersHistoryComponent() {
  return (
    <LoadedList
      rows={velkoraOffersStore.velkoraUserUsedOffers}
      state={velkoraOffersStore.newIsLoadingUsedOffers}
      load={velkoraOffersStore.getVelkoraUserUsedOffers}
      keyOf={offer => offer.offerId}
      renderRow={offer => <UsedOfferCard offer={offer} />}
      emptyText={
        <EmptyPlace
          drawing={velkoraNoRecordsSVG}
          title="Velkora_No_Logs_Warning"
          note="Velkora_No_Logs_Note"
        />
      }
    />
  );
});

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
}));
