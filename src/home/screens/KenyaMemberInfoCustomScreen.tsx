import { View } from 'react-native';

import { Countries } from '@/core/enums';
import { useTheme } from '@/core/theme';

import { FetchedScreen } from '../components/FetchedScreen';
import { TabHeader } from '../components/TabHeader';
import { mapCustomScreensByCountry } from '../customScreen';

/** What the Kenyan club tells its members about their membership. */
export default function KenyaMemberInfoCustomScreen() {
  return (
    <View style={{ flex: 1, backgroundColor: useTheme().palette.others.background }}>
      <TabHeader />
      <FetchedScreen name={mapCustomScreensByCountry[Countries.KENYA].memberInfo} />
    </View>
  );
}
