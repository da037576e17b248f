import { useEffect } from 'react';

import { translate } from '@/core/texts';
import Header from '@/ui/Header';
import { ScreenContainerWithHeader } from '@/ui/ScreenContainerWithHeader';

import { wifiPackages } from '../stores/WifiPackages';

/** Where the packages will be sold; the club sells none at present. */
export default function WifiPackageListScreen() {
  useEffect(() => void wifiPackages.getPackages(), []);
  return (
    <ScreenContainerWithHeader
      noPadding
      shouldBlockContent
      headerRender={<Header title={translate('WIFI_SERVICES_SUBSCRIPTION_MODAL_TITLE')} />}
    />
  );
}
