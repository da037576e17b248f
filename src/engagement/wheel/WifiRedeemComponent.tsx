import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';

import { engagementImages } from '@/assets/engagement';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Heading, Typography, useTheme } from '@/core/theme';
import { KeyboardAwareScroll } from '@/platform/KeyboardAwareScroll';

import { PhoneNumberComponent } from './PhoneNumberComponent';
import { PrizeCard } from './PrizeCard';
import { wheelStore } from './WheelStore';

/** A wifi package that was won, and the way to have it on a phone. */
export const WifiRedeemComponent = observer(function WifiRedeemComponent() {
  const styles = useStyles();
  const { palette } = useTheme();
  const [isFormOpen, setIsFormOpen] = useState(false);
  const { userPrize, hasRedeemedWifiPackage } = wheelStore;

  const pressCard = () => {
    if (hasRedeemedWifiPackage) navigationStore.openRoute('wifiTutorialScreen');
    else setIsFormOpen(true);
  };
  return (
    <KeyboardAwareScroll extraHeight={24} contentContainerStyle={styles.page}>
      <View style={styles.rays}>
        <ExtendedSVG svgFile={engagementImages.wifiWheelSvg} color={palette.primary.value} />
      </View>
      <Heading>{translate('WHEEL_CONGRATULATIONS')}</Heading>
      <Typography textAlign="center">{translate('WHEEL_WIFI_PACKAGE_ADDED')}</Typography>
      <Typography textAlign="center" color="primaryInk" style={styles.figure}>
        {userPrize?.value || 0}
      </Typography>
      {isFormOpen && !hasRedeemedWifiPackage ? (
        <PhoneNumberComponent />
      ) : (
        <PrizeCard onPress={pressCard} />
      )}
    </KeyboardAwareScroll>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    gap: spacing(2),
    padding: spacing(3),
    paddingTop: spacing(10),
    backgroundColor: palette.others.background,
  },
  rays: { position: 'absolute', top: 0, start: 0, end: 0, height: 300, opacity: 0.25 },
  figure: { fontSize: 56, lineHeight: 68, fontWeight: '700' },
}));
