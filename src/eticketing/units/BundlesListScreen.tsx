import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { eticketingImages } from '@/assets/eticketing';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

import { eTicketingStore } from '../ETicketingStore';
import { Loaded } from '../Loaded';
import { TicketPage } from '../TicketPage';
import type { Bundle } from '../types';
import { useMembersOnly } from '../useMembersOnly';
import { BundleCard } from './BundleCard';
import { PackagesModal } from './PackagesModal';

const { catalogue } = eTicketingStore;

export default function BundlesListScreen() {
  return useMembersOnly() ? <Bundles /> : null;
}

/** The bundles of units on sale. */
const Bundles = observer(function Bundles() {
  const styles = useStyles();
  const isFocused = useIsFocused();
  const { bundleList, bundleListState } = catalogue;
  const [isGrid, setIsGrid] = useState(true);
  const [chosen, setChosen] = useState<Bundle>();
  const [hasAccepted, setHasAccepted] = useState(false);

  useEffect(() => {
    if (catalogue.bundleList.length === 0) void catalogue.getBundleList();
  }, []);

  const choose = (bundle: Bundle | undefined) => {
    setChosen(bundle);
    setHasAccepted(false);
  };

  const pay = (bundle: Bundle) => {
    choose(undefined);
    navigationStore.navigateTo('ETicketingPaymentOptions', { package: bundle });
  };

  return (
    <>
      <TicketPage selectedIndex={0}>
        <Loaded
          state={bundleListState}
          isEmpty={bundleList.length === 0}
          load={catalogue.getBundleList}
          empty={
            <Typography textAlign="center">{translate('ETICKETING_NO_ACTIVE_BUNDLES')}</Typography>
          }
        >
          <View style={styles.views}>
            <ViewIcon kind="grid" isChosen={isGrid} onPress={() => setIsGrid(true)} />
            <ViewIcon kind="list" isChosen={!isGrid} onPress={() => setIsGrid(false)} />
          </View>
          <View style={styles.bundles}>
            {bundleList.map(bundle => (
              <BundleCard
                key={bundle.bundleId}
                bundle={bundle}
                isInGrid={isGrid}
                onPress={() => choose(bundle)}
              />
            ))}
          </View>
        </Loaded>
      </TicketPage>
      {chosen && (
        <PackagesModal
          // It would cover the terms, which open from it.
          modalVisible={isFocused}
          package={chosen}
          hasAccepted={hasAccepted}
          onToggle={() => setHasAccepted(!hasAccepted)}
          onClose={() => choose(undefined)}
          onPressConfirm={() => pay(chosen)}
        />
      )}
    </>
  );
});

interface ViewIconProps {
  kind: 'grid' | 'list';
  isChosen: boolean;
  onPress(): void;
}

function ViewIcon({ kind, isChosen, onPress }: ViewIconProps) {
  const { palette } = useTheme();
  return (
    <ExtendedSVG
      svgFile={eticketingImages.eticketing[kind]}
      color={isChosen ? palette.others.primaryInk : palette.others.onSurfaceMediumEmphasis}
      style={{ opacity: isChosen ? 1 : 0.6 }}
      accessibilityLabel={translate(kind === 'grid' ? 'ET_SHOW_GRID' : 'ET_SHOW_LIST')}
      onPress={onPress}
    />
  );
}

const useStyles = createStyles(({ spacing }) => ({
  views: { flexDirection: 'row', justifyContent: 'flex-end', gap: spacing(2) },
  bundles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 16 },
}));
