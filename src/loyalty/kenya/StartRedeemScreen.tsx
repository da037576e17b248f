import { Image, View } from 'react-native';

import { loyaltyImages } from '@/assets/loyalty';
import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import { Button, createStyles, Heading } from '@/core/theme';
import Header from '@/ui/pages/Header';

/** Only Kenya's bar has the points wallet; elsewhere points are spent on offers. */
const start = () =>
  navigationStore.resetToTab(
    navigationStore.tabs.includes(TABS.kenyaPointsMain) ? TABS.kenyaPointsMain : TABS.OFFERS,
  );

/** What points are good for, before the member spends the first ones. */
export default function StartRedeemScreen() {
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      <Header title={translate('KENYA_POINTS')} />
      <View style={styles.page}>
        <View style={styles.middle}>
          <Image
            source={loyaltyImages.velkoraScreen.velkoraNonMember}
            resizeMode="contain"
            style={styles.picture}
          />
          <Heading>{translate('REDEEM_DESCRIPTION')}</Heading>
        </View>
        <Button size="block" onPress={start}>
          {translate('START_REDEEMING')}
        </Button>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  page: { flex: 1, padding: spacing(2) },
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(3),
  },
  picture: { width: 240, height: 200 },
}));
