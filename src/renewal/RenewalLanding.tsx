import { observer } from 'mobx-react-lite';
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { LoadingState } from '@/core/enums';
import { settingsStore } from '@/core/settingsStore';
import { translate } from '@/core/texts';
import { createStyles, Heading } from '@/core/theme';
import type { RenewalStatus } from '@/payments/vocabulary';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import type { PrimeStore } from './prime/prime';
import { PrimeCard } from './prime/PrimeCard';
import { PrimeFeatures } from './prime/PrimeFeatures';
import { PrimeModal } from './prime/PrimeModal';
import { usePrimePurchase } from './prime/usePrimePurchase';
import { RenewalBanners } from './RenewalBanners';

interface RenewalLandingProps {
  header: ReactNode;
  isLoading: boolean;
  store: PrimeStore;
  status: RenewalStatus | undefined;
  isDue: boolean;
  /** The renewal card. */
  children: ReactNode;
}

/** Where both renewal roads begin: the renewal card between the club's banners and the prime offer. */
export const RenewalLanding = observer(function RenewalLanding({
  header,
  isLoading,
  store,
  status,
  isDue,
  children,
}: RenewalLandingProps) {
  const styles = useStyles();
  const [showsMembers, setShowsMembers] = useState(false);
  const { isSold, buy, isRefused, forgetRefusal } = usePrimePurchase(store, { status, isDue });
  const hasPrime =
    isSold &&
    !!memberStore.membership_id &&
    settingsStore.tavrosaSettings?.PrimeMembership?.showInMenu;
  const closeModal = () => {
    setShowsMembers(false);
    forgetRefusal();
  };

  if (isLoading) {
    return (
      <View style={styles.screen}>
        {header}
        <BackendResourceWrapper state={LoadingState.LOADING} />
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      <ScreenContainerWithHeader
        noPadding
        shouldBlockContent
        headerRender={header}
        containerStyles={styles.content}
      >
        <Heading>{translate('PRIME_HEADER')}</Heading>
        <RenewalBanners />
        <View style={styles.cards}>
          {hasPrime && <PrimeFeatures />}
          {children}
          {hasPrime && (
            <PrimeCard
              details={store.primeDetails}
              error={store.primeError}
              isStarting={store.isLoadingPrimePaymentStart}
              onPessMembers={() => setShowsMembers(true)}
              onPessGoPrime={buy}
            />
          )}
        </View>
      </ScreenContainerWithHeader>
      <PrimeModal
        isVisible={showsMembers || isRefused}
        isFailedToSubscribePrime={isRefused}
        members={store.primeDetails?.personNames ?? []}
        onCloseCB={closeModal}
        onConfirmCB={closeModal}
      />
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  content: { paddingBottom: spacing(4) },
  cards: { gap: spacing(2), paddingHorizontal: spacing(2) },
}));
