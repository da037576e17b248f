import { observer } from 'mobx-react-lite';
import { TouchableOpacity, View } from 'react-native';

import { leadStore } from '@/account/leads/LeadStore';
import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { useLanguage } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';

import { Bell } from './Bell';
import { GuestGreeting, HeaderCard, HeaderTitle } from './parts';

/** The header with the person's picture and name, for a member, a lead or a guest. */
export const MainTabsProfileHeader = observer(function MainTabsProfileHeader({
  count,
}: {
  count?: number;
}) {
  const styles = useStyles();
  const { language } = useLanguage();
  const { isLoggedIn, user } = memberStore;

  if (!isLoggedIn && !leadStore.accessToken) {
    return (
      <HeaderCard style={styles.card}>
        <GuestGreeting />
        <Bell count={count} numbered />
      </HeaderCard>
    );
  }

  const name = isLoggedIn
    ? user && memberStore.getCurrentUserName(language)
    : leadStore.leadDetails?.name;
  return (
    <HeaderCard style={styles.card}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={translate('OPEN_PROFILE')}
        onPress={() => navigationStore.openRoute('profileScreen')}
      >
        <ImageWithFallBack
          source={{ uri: user?.profilePicture }}
          fallBackUrl={images.placeHolder}
          style={styles.picture}
        />
      </TouchableOpacity>
      <View style={styles.name}>
        <HeaderTitle>{name}</HeaderTitle>
      </View>
      {isLoggedIn && <Bell count={count} numbered />}
    </HeaderCard>
  );
});

const useStyles = createStyles(() => ({
  card: { height: 88 },
  name: { flex: 1 },
  picture: { width: 48, height: 48, borderRadius: 24 },
}));
