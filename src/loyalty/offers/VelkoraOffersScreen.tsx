import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';

import { images } from '@/assets/images';
import { useRouteParams } from '@/core/hooks';
import { translate } from '@/core/texts';
import { LoadedList } from '@/ui/pages/ListPage';

import { EmptyPlace } from '../EmptyPlace';
import { TabbedPage } from '../TabbedPage';
import { OffersIntroduction } from './OffersIntroduction';
import { VelkoraOfferCard } from './VelkoraOfferCard';
import { velkoraOffersStore } from './VelkoraOffersStore';

/** The member’s offers, and those already used. The loyalty tab shows it without a way back. */
export default function VelkoraOffersScreen({ showBack = true }: { showBack?: boolean }) {
  const { initialTab } = useRouteParams('velkoraOffersScreen');
  // The next visit doesn't begin with what this one failed to load.
  useFocusEffect(useCallback(() => velkoraOffersStore.resetOffer, []));
  return (
    <TabbedPage
      title={translate('OFFERS')}
      showBack={showBack}
      tabs={TABS}
      initialTab={initialTab ?? 0}
    />
  );
}

const Offers = observer(function Offers() {
  return (
    <LoadedList
      rows={velkoraOffersStore.velkoraUserUnusedOffers}
      state={velkoraOffersStore.newIsLoadingUnusedOffers}
      load={velkoraOffersStore.getVelkoraUserUnusedOffers}
      keyOf={offer => offer.offerId}
      renderRow={offer => <VelkoraOfferCard offer={offer} />}
      introduction={
        <OffersIntroduction title="VELKORA_OFFERS_DESCRIPTION_HEADER" text="ABOUT_OFFERS" />
      }
      emptyText=""
    />
  );
});

const History = observer(function History() {
  return (
    <LoadedList
      rows={velkoraOffersStore.velkoraUserUsedOffers}
      state={velkoraOffersStore.newIsLoadingUsedOffers}
      load={velkoraOffersStore.getVelkoraUserUsedOffers}
      keyOf={offer => offer.offerId}
      renderRow={offer => <VelkoraOfferCard offer={offer} />}
      emptyText={
        <EmptyPlace
          drawing={images.shared.emptyOfferIcon}
          title="Velkora_No_Logs_Warning"
          note="Velkora_No_Logs_Note"
        />
      }
    />
  );
});

const TABS = [
  { key: 'offers', title: 'OFFERS', List: Offers },
  { key: 'history', title: 'HISTORY', List: History },
];
