import { useCallback } from 'react';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Heading, Typography, useTheme } from '@/core/theme';
import { useScreenBackButton } from '@/ui/hooks';
import { Notice } from '@/ui/Notice';

import { CartTripsHeader } from '../components/CartTripsHeader';
import { tripReserve } from '../stores/TripReserve';

/** Thanks for a reservation, which now waits for its payment. */
export default function PaymentMessageScreen() {
  const styles = useStyles();
  const { palette } = useTheme();

  useScreenBackButton(
    useCallback(() => {
      navigationStore.resetTo('travelMain');
      return true;
    }, []),
  );

  const goOn = async () => {
    const isStillHere = navigationStore.rememberPlace();
    await tripReserve.mine.getMemberReservations();
    if (isStillHere()) navigationStore.replace('tripReservationDetails');
  };

  return (
    <View style={styles.screen}>
      <CartTripsHeader title={translate('TAVROSA_TRIPS')} />
      <Notice>
        <ExtendedSVG
          svgFile={images.shared.passwordChangedIcon}
          color={palette.primary.value}
          width={180}
          height={180}
        />
        <Heading>{translate('THANK_YOU')}</Heading>
        <Typography textAlign="center">{translate('SUCCESS_MESSAGE')}</Typography>
      </Notice>
      <View style={styles.foot}>
        <View style={styles.warning}>
          <ExtendedSVG
            svgFile={images.shared.infoIcon}
            color={palette.others.primaryInk}
            width={20}
            height={20}
          />
          <Typography variant="body2" style={styles.words}>
            {translate('ALERT_MESSAGE')}
          </Typography>
        </View>
        <Button size="block" onPress={goOn}>
          {translate('CONTINUE')}
        </Button>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  foot: { gap: spacing(3), padding: spacing(3) },
  warning: { flexDirection: 'row', gap: spacing(1) },
  words: { flex: 1 },
}));
