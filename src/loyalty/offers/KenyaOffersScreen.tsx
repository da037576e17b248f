import { observer } from 'mobx-react-lite';

import { translate } from '@/core/texts';
import { ListPage } from '@/ui/pages/ListPage';

import { OfferTypes } from '../velkoraTypes';
import { OffersIntroduction } from './OffersIntroduction';
import { VelkoraOfferCard } from './VelkoraOfferCard';
import { velkoraOffersStore } from './VelkoraOffersStore';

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
