import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { translate } from '@/core/texts';
import { createStyles, Heading, Typography } from '@/core/theme';
import { BackendResourceWrapper } from '@/ui/BackendResourceWrapper';
import Header from '@/ui/Header';
import { LoadFailed } from '@/ui/LoadFailed';
import { TabViewComponent, type TabRoute } from '@/ui/TabViewComponent';

import { VelkoraEmptyOfferCard } from '../components/VelkoraEmptyOfferCard';
import { VelkoraOfferCard } from '../components/VelkoraOfferCard';
import { velkoraOffersStore } from '../stores/VelkoraOffersStore';

async function loadOffers(): Promise<void> {
  await velkoraOffersStore.getVelkoraUserUsedOffers();
  await velkoraOffersStore.getVelkoraUserUnusedOffers();
}

/** The member's offers, and those already used. The loyalty tab shows it without a way back. */
export default observer(function VelkoraOffersScreen({ showBack = true }: { showBack?: boolean }) {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const { initialTab } = useRouteParams('velkoraOffersScreen');
  const { newIsLoadingUsedOffers, newIsLoadingUnusedOffers } = velkoraOffersStore;
  const states = [newIsLoadingUsedOffers, newIsLoadingUnusedOffers];

  useFocusEffect(
    useCallback(() => {
      void loadOffers();
      return velkoraOffersStore.resetOffer;
    }, []),
  );

  const content = () => {
    if (states.includes(LoadingState.IDLE) || states.includes(LoadingState.LOADING)) {
      return <BackendResourceWrapper state={LoadingState.LOADING} />;
    }
    if (states.includes(LoadingState.ERROR)) return <LoadFailed onRetry={loadOffers} />;
    return (
      <TabViewComponent
        routes={[
          { key: 'offers', title: translate('OFFERS') },
          { key: 'history', title: translate('HISTORY') },
        ]}
        initialTab={initialTab ?? 0}
        tabStyle={{ width: width / 2 }}
        renderScene={renderScene}
      />
    );
  };
  return (
    <View style={styles.screen}>
      <Header title={translate('OFFERS')} hasActionButton={showBack} />
      {content()}
    </View>
  );
});

const renderScene = ({ route }: { route: TabRoute }) =>
  route.key === 'offers' ? <Offers /> : <History />;

const Offers = observer(function Offers() {
  const styles = useStyles();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.introduction}>
        <Heading textAlign="start">{translate('VELKORA_OFFERS_DESCRIPTION_HEADER')}</Heading>
        <Typography variant="body2" color="onSurfaceMediumEmphasis">
          {translate('ABOUT_OFFERS')}
        </Typography>
      </View>
      <VelkoraOfferCard offersItems={velkoraOffersStore.velkoraUserUnusedOffers} />
    </ScrollView>
  );
});

const History = observer(function History() {
  const styles = useStyles();
  const { velkoraUserUsedOffers } = velkoraOffersStore;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {velkoraUserUsedOffers.length > 0 ? (
        <VelkoraOfferCard offersItems={velkoraUserUsedOffers} />
      ) : (
        <VelkoraEmptyOfferCard />
      )}
    </ScrollView>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  page: { gap: spacing(3), padding: spacing(2), paddingBottom: spacing(5) },
  introduction: { gap: spacing(1) },
}));
