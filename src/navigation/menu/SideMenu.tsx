import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { useCountry } from '@/core/hooks';
import { trips } from '@/core/services';
import { settingsStore } from '@/core/settingsStore';
import { createStyles } from '@/core/theme';
import { uiStore } from '@/core/uiStore';
import { useInternetReachable } from '@/platform/network';

import { MainTabsProfileHeader } from '../headers/MainTabsProfileHeader';
import { ContactButton } from './ContactButton';
import { ProfileComponent } from './ProfileComponent';
import { SideMenueSection } from './SideMenueSection';
import { sideMenuItems } from './sideMenuItems';

/** The trips and camps screens find their lists filled. */
async function loadTrips(): Promise<void> {
  if (!memberStore.membership_id) return;
  void trips.current?.getTripsList();
  void trips.current?.getCampusList();
  await trips.current?.getMemberReservations();
  await trips.current?.getMemberCampusReservations();
}

const SideMenu = observer(function SideMenu() {
  const styles = useStyles();
  const { country } = useCountry();
  const isFocused = useIsFocused();
  const isOnline = useInternetReachable();
  const hasAskedForTrips = useRef(false);
  useEffect(() => {
    // Without internet they would tell of a failure to somebody who has asked for nothing.
    if (!isOnline || hasAskedForTrips.current) return;
    hasAskedForTrips.current = true;
    void loadTrips();
  }, [isOnline]);
  useEffect(() => {
    // Half of a member's menu depends on them, and the start may have had no connection.
    if (isFocused && isOnline && !settingsStore.tavrosaSettings) {
      void settingsStore.getTavrosaSettings();
    }
  }, [isFocused, isOnline]);
  return (
    <View style={styles.screen}>
      {!memberStore.isLoggedIn && <MainTabsProfileHeader count={uiStore.notificationCount} />}
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <ProfileComponent />
        {country &&
          sideMenuItems(country).map(section => (
            <SideMenueSection key={section.title} {...section} />
          ))}
      </ScrollView>
      <ContactButton />
    </View>
  );
});

export default SideMenu;

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  // Room for the contact button, so that it hides no entry.
  content: { paddingBottom: spacing(12) },
}));
