import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { View } from 'react-native';

import { eticketingImages } from '@/assets/eticketing';
import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import {
  Button,
  createStyles,
  ExtendedSVG,
  Typography,
  useTheme,
  type ThemeColor,
} from '@/core/theme';
import { useReconnectedInFront } from '@/ui/hooks';

import { amountIn } from '../amountIn';
import { shortDate } from '../dates';
import { eTicketingStore } from '../ETicketingStore';
import { Fact } from '../Fact';
import { Loaded } from '../Loaded';
import { TicketPage } from '../TicketPage';
import type { BundleBalance } from '../types';

const { wallet } = eTicketingStore;

const buyBundles = () => navigationStore.navigateTo('ETicketingBundlesListScreen');

/** What is left of the bundles that the member has bought. */
export default observer(function PurchasedBundlesScreen() {
  const styles = useStyles();
  const { palette } = useTheme();
  const { userBundles, userBundlesState } = wallet;
  const balances = userBundles?.balancDetails ?? [];

  useFocusEffect(
    useCallback(() => {
      void wallet.getUserBundles();
      // The header shows their sum.
      void wallet.refreshWallet();
    }, []),
  );
  // Without any, the page loads by itself.
  useReconnectedInFront(() => balances.length > 0 && wallet.refreshUserBundles());

  return (
    <TicketPage selectedIndex={-1}>
      <Loaded
        state={userBundlesState}
        isEmpty={balances.length === 0}
        load={wallet.getUserBundles}
        empty={<NoBundles />}
      >
        <View style={styles.row}>
          <Typography accessibilityRole="header" style={styles.title}>
            {translate('ET_PURCHASED_BUNDLE_DETAILS')}
          </Typography>
          <ExtendedSVG
            svgFile={images.checkout.increaseQuantity}
            color={palette.others.primaryInk}
            width={32}
            height={32}
            accessibilityLabel={translate('ET_BUY_BUNDLES')}
            onPress={buyBundles}
          />
        </View>
        {balances.map((balance, index) => (
          <BalanceCard key={index} balance={balance} />
        ))}
      </Loaded>
    </TicketPage>
  );
});

function BalanceCard({ balance }: { balance: BundleBalance }) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <Fact label={translate('ET_EXPIRY_DATE')} value={shortDate(balance.expiryDate)} />
      <Fact label={translate('ET_BUNDLES_TOTAL_UNITS')} value={balance.noOfUnits} />
      <View style={styles.row}>
        <Units label="ET_CONSUMED" units={balance.noOfConsumedUnits} color="errorText" />
        <Units label="ET_REMAINING" units={balance.remainigUnits} color="primaryInk" />
      </View>
    </View>
  );
}

const Units = ({ label, units, color }: { label: string; units: number; color: ThemeColor }) => (
  <View>
    <Typography color={color}>{`${translate(label)}: `}</Typography>
    <Typography color={color} style={{ fontWeight: '700' }}>
      {amountIn('ET_UNITS', units)}
    </Typography>
  </View>
);

function NoBundles() {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.nothing}>
      <ExtendedSVG
        svgFile={eticketingImages.eticketing.FillWallet}
        color={palette.others.primaryInk}
        width={120}
        height={120}
      />
      <Typography textAlign="center">{translate('ET_REFILL_WALLET')}</Typography>
      <Button size="block" onPress={buyBundles}>
        {translate('ET_BUY_BUNDLES')}
      </Button>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flex: 1, fontSize: 18, lineHeight: 26, fontWeight: '700' },
  card: {
    gap: spacing(1),
    padding: spacing(2),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  nothing: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(3) },
}));
