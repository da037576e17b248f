import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { ScrollView, View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Heading, Typography } from '@/core/theme';
import {
  useAppReturn,
  useReconnectedInFront,
  useScreenBackButton,
  useScreenReturn,
} from '@/ui/hooks';

import { BackgroundHeader } from './BackgroundHeader';
import { eTicketingStore } from './ETicketingStore';
import { TERMS_PATH } from './terms';

const { catalogue, checkout, requests, wallet } = eTicketingStore;

function goBack(): void {
  navigationStore.resetTo('main');
  catalogue.resetBundles();
}

function buyTickets(): void {
  checkout.setVisitorsList([]);
  navigationStore.navigateTo('ETicketingDailyTicketsScreen');
}

const openTerms = () =>
  navigationStore.navigateTo('termsAndConditionsScreen', { termsAndConditionsURL: TERMS_PATH });

/** Tickets and units may have been paid for on another page, or at an outlet. */
function refresh(): void {
  void requests.refreshUnUsedTickets();
  void wallet.refreshWallet();
}

/** Where the member begins to invite visitors. */
export default function ETicketingHomeScreen() {
  const styles = useStyles();
  useEffect(() => {
    void requests.getUnUsedTickets();
    if (wallet.walletState !== LoadingState.LOADING) void wallet.getMembersWalletPoints();
  }, []);
  const navigation = useNavigation();
  useScreenReturn(refresh);
  useAppReturn(() => {
    if (navigation.isFocused()) refresh();
  });
  useReconnectedInFront(requests.refreshUnUsedTickets);
  useScreenBackButton(
    useCallback(() => {
      goBack();
      return true;
    }, []),
    false,
  );

  return (
    <ScrollView showsVerticalScrollIndicator={false} style={styles.screen}>
      <BackgroundHeader showWallet onBackHandler={goBack} />
      <View style={styles.content}>
        <Heading>{translate('ET_HOME_BOOK_NOW')}</Heading>
        <Typography textAlign="center" color="onSurfaceMediumEmphasis" style={styles.info}>
          {translate('ET_HOME_BOOK_INFO')}
        </Typography>
        <Button variant="outlined" size="block" onPress={buyTickets}>
          {translate('ET_BUY_TICKETS')}
        </Button>
        <Button
          variant="outlined"
          size="block"
          onPress={() => navigationStore.navigateTo('ETicketingBundlesListScreen')}
        >
          {translate('ET_BUY_BUNDLES')}
        </Button>
        <Button variant="text" textStyle={styles.link} onPress={openTerms}>
          {translate('ET_TERMS_AND_CONDITIONS')}
        </Button>
      </View>
    </ScrollView>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  // At its end the home tab rises above the bar of tabs.
  content: { gap: spacing(2), padding: spacing(2), paddingVertical: spacing(4) },
  info: { marginBottom: spacing(1) },
  link: { textDecorationLine: 'underline' },
}));
