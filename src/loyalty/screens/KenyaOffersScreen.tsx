import { observer } from 'mobx-react-lite';

import { translate } from '@/core/texts';
import { ListPage } from '@/ui/ListPage';

import { OffersIntroduction } from '../components/OffersIntroduction';
import { VelkoraOfferCard } from '../components/VelkoraOfferCard';
import { velkoraOffersStore } from '../stores/VelkoraOffersStore';
import { OfferTypes } from '../velkoraTypes';

/** In Kenya partners give out no codes. */
const load = () => velkoraOffersStore.getVelkoraUserUnusedOffers(OfferTypes.CUSTOM);

export default observer(function KenyaOffersScreen() {
  return (
    <ListPage
      title={translate('OFFERS')}
      rows={velkoraOffersStore.velkoraUserUnusedOffers}
      state={velkoraOffersStore.newIsLoadingUnusedOffers}
      load={load}
      keyOf={offer => offer.offerId}
      renderRow={offer => <VelkoraOfferCard offer={offer} />}
      introduction={
        <OffersIntroduction title="VELKORA_OFFERS_DESCRIPTION_HEADER_KEN" text="ABOUT_OFFERS_KEN" />
      }
      emptyText=""
    />
  );
});
