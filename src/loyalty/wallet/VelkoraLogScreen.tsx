import { observer } from 'mobx-react-lite';

import { loyaltyImages } from '@/assets/loyalty';
import { translate } from '@/core/texts';
import { LoadedList } from '@/ui/pages/ListPage';

import { EmptyPlace } from '../EmptyPlace';
import { velkoraOffersStore } from '../offers/VelkoraOffersStore';
import { TabbedPage } from '../TabbedPage';
import { PointsEntry } from './PointsEntry';
import { UsedOfferCard } from './UsedOfferCard';
import { velkoraLogStore } from './VelkoraLogStore';

const { emptyPointsExchangeSVG, velkoraNoRecordsSVG } = loyaltyImages.velkoraScreen;

/** Where the member’s points came from and went, and the offers that were used. */
export default function VelkoraLogScreen() {
  return <TabbedPage title={translate('VELKORA_HISTORY')} tabs={TABS} />;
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
      renderRow={({ wonCash, spentPoints, ...entry }) => (
        <PointsEntry {...entry} cash={wonCash} points={spentPoints} />
      )}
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
      renderRow={({ spentCash, wonPoints, ...entry }) => (
        <PointsEntry {...entry} cash={spentCash} points={wonPoints} />
      )}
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

const TABS = [
  { key: 'changePoints', title: 'VELKORA_CHANGE_POINTS', List: ExchangedPointsComponent },
  { key: 'collectPoints', title: 'VELKORA_COLLECT_POINTS', List: CollectedPointsComponent },
  { key: 'offersHistory', title: 'OFFERS_HISTORY', List: OffersHistoryComponent },
];
