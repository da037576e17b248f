import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { Image, View } from 'react-native';

import { facilitiesImages } from '@/assets/facilities';
import { images } from '@/assets/images';
import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Spinner, Typography, useTheme } from '@/core/theme';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { PhoneNumberChoice } from './PhoneNumberChoice';
import { isChosen, type PhoneNumberType } from './phoneNumbers';
import { wifiPackages } from './WifiPackages';

/** Asks which number an internet package is billed to. */
export default observer(function WifiServices() {
  const styles = useStyles();
  const [method, setMethod] = useState<PhoneNumberType>();
  const [number, setNumber] = useState<string | null>(null);
  // The form itself needs no packages, so a failed load holds nobody up.
  const isWaiting = [LoadingState.IDLE, LoadingState.LOADING].includes(
    wifiPackages.newIsLoadingPackage,
  );

  useEffect(() => void wifiPackages.getPackages(), []);

  return (
    <View style={styles.screen}>
      <ScreenContainerWithHeader
        noPadding
        shouldBlockContent
        headerRender={<Header title={translate('WIFI_SERVICES_TITLE')} />}
        containerStyles={styles.content}
      >
        {isWaiting ? (
          <Spinner style={styles.waiting} />
        ) : (
          <>
            <Image
              source={facilitiesImages.wifi.header}
              resizeMode="cover"
              style={styles.picture}
            />
            <Notice />
            <PhoneNumberChoice
              method={method}
              setMethod={setMethod}
              number={number ?? ''}
              setNumber={setNumber}
            />
          </>
        )}
      </ScreenContainerWithHeader>
      {!isWaiting && (
        <Button
          size="block"
          style={styles.button}
          disabled={!isChosen(method, number ?? '')}
          onPress={() =>
            method &&
            navigationStore.navigateTo('wifiPackageListScreen', {
              mobileNumber: number,
              selectedMethod: method,
            })
          }
        >
          {translate('WIFI_SERVICES_PAY_NOW')}
        </Button>
      )}
    </View>
  );
});

function Notice() {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.notice}>
      <ExtendedSVG
        svgFile={images.shared.notAvailableServiceIcon}
        color={palette.others.errorText}
        width={40}
        height={40}
      />
      <Typography variant="subtitle2" color="errorText" style={styles.text}>
        {translate('WIFI_SERVICE_NOT_AVAILABLE_SERVICES_CLUB')}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  content: { gap: spacing(2), padding: spacing(2) },
  waiting: { marginTop: spacing(8) },
  picture: { width: '100%', height: 160, borderRadius: spacing(1.5) },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    padding: spacing(1.5),
    borderWidth: 1,
    borderColor: palette.others.errorText,
    borderRadius: spacing(1.5),
  },
  text: { flex: 1 },
  button: { margin: spacing(2) },
}));
