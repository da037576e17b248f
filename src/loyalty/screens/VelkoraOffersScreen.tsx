import { observer } from 'mobx-react-lite';
import { useWindowDimensions, View } from 'react-native';

import { images } from '@/assets/images';
import { useRouteParams } from '@/core/hooks';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import Header from '@/ui/Header';
import { LoadedList } from '@/ui/ListPage';
import { TabViewComponent, type TabRoute } from '@/ui/TabViewComponent';

import { EmptyPlace } from '../components/EmptyPlace';
import { OffersIntroduction } from '../components/OffersIntroduction';
import { VelkoraOfferCard } from '../components/VelkoraOfferCard';
import { velkoraOffersStore } from '../stores/VelkoraOffersStore';

/** The member's offers, and those already used. The loyalty tab shows it without a way back. */
export default function VelkoraOffersScreen({ showBack = true }: { showBack?: boolean }) {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const { initialTab } = useRouteParams('velkoraOffersScreen');
  return (
    <View style={styles.screen}>
      <Header title={translate('OFFERS')} hasActionButton={showBack} />
      <TabViewComponent
        routes={[
          { key: 'offers', title: translate('OFFERS') },
          { key: 'history', title: translate('HISTORY') },
        ]}
        initialTab={initialTab ?? 0}
        tabStyle={{ width: width / 2 }}
        renderScene={renderScene}
      />
    </View>
  );
}

const renderScene = ({ route }: { route: TabRoute }) =>
  route.key === 'offers' ? <Offers /> : <History />;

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

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
}));
