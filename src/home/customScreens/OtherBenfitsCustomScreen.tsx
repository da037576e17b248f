import { View } from 'react-native';

import { Countries } from '@/core/enums';
import { translate } from '@/core/texts';
import { useTheme } from '@/core/theme';
import Header from '@/ui/pages/Header';

import { mapCustomScreensByCountry } from './customScreen';
import { FetchedScreen } from './FetchedScreen';

/** What else a membership is good for. */
export default function OtherBenfitsCustomScreen() {
  return (
    <View style={{ flex: 1, backgroundColor: useTheme().palette.others.background }}>
      <View style={{ paddingHorizontal: 10 }}>
        <Header title={translate('OTHER_BENFITS_TITLE')} isHeaderExit={false} />
      </View>
      <FetchedScreen name={mapCustomScreensByCountry[Countries.EGYPT].otherBenfitsScreen} />
    </View>
  );
}
