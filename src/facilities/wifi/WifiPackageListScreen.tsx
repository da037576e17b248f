import { useEffect } from 'react';

import { translate } from '@/core/texts';
import { Typography } from '@/core/theme';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { wifiPackages } from './WifiPackages';

/** Where the packages will be sold; the club sells none at present. */
export default function WifiPackageListScreen() {
  useEffect(() => void wifiPackages.getPackages(), []);
  return (
    <ScreenContainerWithHeader
      noPadding
      shouldBlockContent
      headerRender={<Header title={translate('WIFI_SERVICES_SUBSCRIPTION_MODAL_TITLE')} />}
      containerStyles={{ padding: 24 }}
    >
      <Typography textAlign="center">{translate('WIFI_PACKAGES_NOT_SOLD')}</Typography>
    </ScreenContainerWithHeader>
  );
}
