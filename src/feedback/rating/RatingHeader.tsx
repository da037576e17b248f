import { observer } from 'mobx-react-lite';
import { Image, StyleSheet } from 'react-native';

import { feedbackImages } from '@/assets/feedback';
import { navigationStore } from '@/core/navigation';
import { MODES } from '@/core/theme';
import { uiStore } from '@/core/uiStore';
import Header from '@/ui/pages/Header';

/** The club's name in place of a title. */
const RatingFacilityLogo = observer(function RatingFacilityLogo() {
  const { ratingFacilityHeaderLight, ratingFacilityHeaderDark } = feedbackImages;
  return (
    <Image
      source={uiStore.mode === MODES.LIGHT ? ratingFacilityHeaderLight : ratingFacilityHeaderDark}
      resizeMode="contain"
      style={styles.logo}
    />
  );
});

/** The header of all screens about the rating of facilities. */
export const RatingHeader = ({ onPress = navigationStore.leave }: { onPress?(): void }) => (
  <Header Logo={RatingFacilityLogo} onPress={onPress} />
);

const styles = StyleSheet.create({ logo: { width: 150, height: 20 } });
