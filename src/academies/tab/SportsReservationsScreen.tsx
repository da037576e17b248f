import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { isLimited } from '@/account/limitedAccess/limitedAccess';
import { LimitedUserPlaceholder } from '@/account/limitedAccess/LimitedUserPlaceholder';
import { memberStore } from '@/account/member/MemberStore';
import { config } from '@/core/config';
import { FeatureAvailablity } from '@/core/enums';
import { translate } from '@/core/texts';
import { createStyles, Spinner, useTheme } from '@/core/theme';
import Header from '@/ui/pages/Header';

import { AcademiesManagment } from './AcademiesManagment';
import { AcademyNotLoggedInScreen } from './AcademyNotLoggedInScreen';
import { AcademyScreenContent } from './AcademyScreenContent';

/** The academies of the member's family, or what stands in their place. */
const SportsReservationsScreen = observer(function SportsReservationsScreen() {
  const styles = useStyles();
  const { palette } = useTheme();

  // Later loads leave the page as it is, with the player who was chosen.
  if (memberStore.isLoadingUserData && !memberStore.user) {
    return (
      <View style={[styles.screen, styles.waiting]}>
        <Spinner size="large" color={palette.primary.value} />
      </View>
    );
  }
  if (!memberStore.isLoggedIn) return <AcademyNotLoggedInScreen />;
  if (!isLimited() && config.SRS_FEATURE !== FeatureAvailablity.ENABLED) {
    return <AcademyScreenContent />;
  }
  return (
    <View style={styles.screen}>
      <Header title={translate('SRS_RESERVATIONS_TITLE')} />
      {isLimited() ? <LimitedUserPlaceholder /> : <AcademiesManagment />}
    </View>
  );
});

export default SportsReservationsScreen;

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  waiting: { alignItems: 'center', justifyContent: 'center' },
}));
