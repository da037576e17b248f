import { observer } from 'mobx-react-lite';
import { ImageBackground, TouchableOpacity, View } from 'react-native';

import { eticketingImages } from '@/assets/eticketing';
import { images } from '@/assets/images';
import { LoadingState } from '@/core/enums';
import { addUp } from '@/core/money';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import BackIcon from '@/ui/pages/BackIcon';

import { eTicketingStore } from './ETicketingStore';
import { ticketsIn } from './requests/requests';
import { WalletUnits } from './WalletUnits';

interface BackgroundHeaderProps {
  onBackHandler(): void;
  /** The wallet in a card below the picture, instead of a line in it. */
  showWallet?: boolean;
}

const openBundles = () => navigationStore.navigateTo('PurchasedBundlesScreen');

/** The picture above all e-ticketing screens, with the member's units. */
export function BackgroundHeader({ onBackHandler, showWallet = false }: BackgroundHeaderProps) {
  const styles = useStyles();
  return (
    <>
      <ImageBackground source={eticketingImages.eticketing.eticketingHome} style={styles.picture}>
        <View style={styles.shade}>
          <View style={styles.row}>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={translate('BACK')}
              style={styles.disc}
              onPress={onBackHandler}
            >
              <BackIcon color="#fff" />
            </TouchableOpacity>
            <Typography accessibilityRole="header" textAlign="center" style={styles.title}>
              {translate('ET_HEADER_TITLE')}
            </Typography>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={translate('ET_HOME')}
              style={styles.disc}
              onPress={() => navigationStore.resetTo('ETicketingHomeScreen')}
            >
              <ExtendedSVG svgFile={images.homeLightSVG} color="#fff" width={22} height={22} />
            </TouchableOpacity>
          </View>
          {!showWallet && <WalletBanner />}
        </View>
      </ImageBackground>
      {showWallet && <WalletComponent />}
    </>
  );
}

function WalletBanner() {
  const styles = useStyles();
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.line} onPress={openBundles}>
      <ExtendedSVG svgFile={eticketingImages.eticketing.info} color="#fff" width={20} height={20} />
      <View style={styles.units}>
        <WalletUnits colors={['lightWight', 'primaryYellow']} />
      </View>
      <Typography variant="body2" color="lightWight" style={styles.details}>
        {translate('ET_DETAILS')}
      </Typography>
    </TouchableOpacity>
  );
}

const WalletComponent = observer(function WalletComponent() {
  const styles = useStyles();
  const { palette } = useTheme();
  const { unUsedTickets = {}, unUsedTicketsState } = eTicketingStore.requests;
  const { requests = [], count = addUp(requests.map(ticketsIn)) } = unUsedTickets;
  return (
    <View style={styles.card}>
      <View style={styles.wallet}>
        <ExtendedSVG
          svgFile={images.sideMenu.walletTimerSvg}
          color={palette.others.primaryInk}
          width={32}
          height={32}
        />
        <WalletUnits isWaiting={unUsedTicketsState === LoadingState.LOADING} />
      </View>
      {requests.length > 0 && (
        <Button
          variant="outlined"
          size="block"
          style={styles.upcoming}
          onPress={() =>
            navigationStore.navigateTo('ETicketingReservationsScreen', { fromHome: true })
          }
        >
          <View style={styles.tickets}>
            <ExtendedSVG svgFile={images.sideMenu.TicketIcon} color={palette.others.primaryInk} />
            <Typography variant="textSemiBold" color="primaryInk">
              {`${translate('ET_YOU_HAVE')} ${count} ${translate('UPCOMING_TICKET')}`}
            </Typography>
          </View>
        </Button>
      )}
      <Button size="block" onPress={openBundles}>
        {translate('ET_DETAILS')}
      </Button>
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  picture: { width: '100%', height: 200 },
  // White words stand on the picture in both themes.
  shade: { flex: 1, justifyContent: 'space-between', backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1), padding: spacing(2) },
  disc: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  title: { flex: 1, fontSize: 20, lineHeight: 28, fontWeight: '700', color: '#fff' },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    minHeight: spacing(6),
    paddingHorizontal: spacing(2),
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  units: { flex: 1, alignItems: 'flex-start' },
  details: { textDecorationLine: 'underline' },
  card: {
    alignSelf: 'center',
    width: '95%',
    gap: spacing(2),
    marginTop: -spacing(5),
    padding: spacing(2),
    borderWidth: 1,
    borderColor: palette.others.outline,
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  wallet: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  upcoming: { borderStyle: 'dashed' },
  tickets: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
}));
