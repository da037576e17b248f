import { View } from 'react-native';

import { Countries } from '@/core/enums';
import { useTheme } from '@/core/theme';
import Header from '@/ui/pages/Header';

import { TabHeader } from '../TabHeader';
import { mapCustomScreensByCountry } from './customScreen';
import { FetchedScreen } from './FetchedScreen';

/** What the Kenyan club tells its members about their membership. */
export default function KenyaMemberInfoCustomScreen() {
  return (
    <View style={{ flex: 1, backgroundColor: useTheme().palette.others.background }}>
      <TabHeader />
      <Header />
      <FetchedScreen name={mapCustomScreensByCountry[Countries.KENYA].memberInfo} />
    </View>
  );
}
