import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { eticketingImages } from '@/assets/eticketing';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

import { eTicketingStore } from '../ETicketingStore';
import { Panel } from '../Panel';

const { Bell, FillWallet } = eticketingImages.eticketing;
const { wallet, checkout } = eTicketingStore;

interface ModalConfirmationProps {
  modalVisible: boolean;
  ticketsNumber: number;
  /** What all the tickets cost. */
  units: number;
  onClose(): void;
  /** Its promise keeps further presses away. */
  onPressConfirm(): unknown;
}

/** Asks whether to pay with units; a wallet that holds too few leads to the bundles. */
export const ModalConfirmation = observer(function ModalConfirmation({
  modalVisible,
  ticketsNumber,
  units,
  onClose,
  onPressConfirm,
}: ModalConfirmationProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const color = palette.others.primaryInk;
  const isPaying = checkout.loadingPayWithUnits;

  const navigateToPackages = () => {
    onClose();
    navigationStore.navigateTo('ETicketingBundlesListScreen');
  };

  const question = [
    translate('ET_CONVERT_CONFIRMATION_ONE'),
    units,
    translate('ET_CONVERT_CONFIRMATION_TWO'),
    ticketsNumber,
    translate('ET_CONVERT_CONFIRMATION_THREE'),
  ].join(' ');

  return (
    <Panel isVisible={modalVisible} onClose={onClose}>
      {isPaying || units <= (wallet.walletDetails?.availableBalace ?? 0) ? (
        <>
          <ExtendedSVG svgFile={Bell} color={color} width={64} height={64} />
          <Typography textAlign="center">{translate('QUESTION', { question })}</Typography>
          <View style={styles.buttons}>
            <Button
              size="block"
              isLoading={isPaying}
              style={styles.button}
              onPress={onPressConfirm}
            >
              {translate('ET_CONFIRM')}
            </Button>
            <Button variant="outlined" size="block" style={styles.button} onPress={onClose}>
              {translate(isPaying ? 'CLOSE' : 'ET_CANCEL')}
            </Button>
          </View>
        </>
      ) : (
        <>
          <ExtendedSVG svgFile={FillWallet} color={color} width={64} height={64} />
          <Typography textAlign="center">{translate('ET_REFILL_WALLET')}</Typography>
          <Button size="block" onPress={navigateToPackages}>
            {translate('ET_BUY_BUNDLES')}
          </Button>
        </>
      )}
    </Panel>
  );
});

const useStyles = createStyles(() => ({
  buttons: { flexDirection: 'row', alignSelf: 'stretch', justifyContent: 'space-between' },
  button: { width: '48%' },
}));
