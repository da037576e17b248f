import { observer } from 'mobx-react-lite';
import { TouchableOpacity, View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { Countries } from '@/core/enums';
import { useCountry, useLanguage } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { loyalty } from '@/core/services';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, StyleConstants, Typography } from '@/core/theme';
import { usablePoints } from '@/home/widgets/usablePoints';
import { formatNumber } from '@/ui/formatNumber';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';

import { ForwardArrow } from './SideMenueSection';

/** The cards with which the menu begins for a member. */
export const ProfileComponent = observer(function ProfileComponent() {
  const styles = useStyles();
  if (!memberStore.isLoggedIn || !memberStore.user) return null;
  return (
    <View style={styles.cards}>
      <MenuProfileComponent />
      <MenuPointsComponent />
    </View>
  );
});

const NAMES_SHOWN = 3;

const MenuProfileComponent = observer(function MenuProfileComponent() {
  const styles = useStyles();
  const { language } = useLanguage();
  const { profilePicture, membershipId } = memberStore.user ?? {};
  const names = memberStore.getCurrentUserName(language).split(' ').slice(0, NAMES_SHOWN);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={styles.profile}
      onPress={() => navigationStore.openRoute('profileScreen')}
    >
      <ImageWithFallBack
        source={{ uri: profilePicture }}
        fallBackUrl={images.placeHolder}
        style={styles.picture}
      />
      <View style={styles.fill}>
        <Typography variant="subtitle2Bold" numberOfLines={1}>
          {names.join(' ')}
        </Typography>
        <Typography variant="caption" color="onSurfaceMediumEmphasis">
          {membershipId}
        </Typography>
      </View>
      <Typography variant="caption" color="onSurfaceMediumEmphasis">
        {translate('MODIFYING_FILE')}
      </Typography>
      <ForwardArrow />
    </TouchableOpacity>
  );
});

const INK = StyleConstants.black;

const MenuPointsComponent = observer(function MenuPointsComponent() {
  const styles = useStyles();
  const { country } = useCountry();
  const isKenya = country === Countries.KENYA;
  const tab = isKenya ? TABS.kenyaPointsMain : TABS.OFFERS;
  if (!navigationStore.tabs.includes(tab)) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={styles.points}
      onPress={() => navigationStore.resetToTab(tab)}
    >
      <ExtendedSVG svgFile={images.sideMenu.walletSvg} color={INK} />
      <Typography variant="textSemiBold" style={[styles.fill, styles.ink]}>
        {translate('POINTS')}
      </Typography>
      {!isKenya && (
        <>
          <Typography variant="textSemiBold" style={styles.ink}>
            {formatNumber(
              usablePoints(loyalty.current?.velkoraUserData, memberStore.user?.accessLevel),
            )}
          </Typography>
          <ForwardArrow color={INK} />
        </>
      )}
    </TouchableOpacity>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  cards: { alignSelf: 'center', width: '90%', gap: spacing(1.5), marginTop: spacing(2) },
  profile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    height: 90,
    paddingHorizontal: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  picture: { width: 32, height: 32, borderRadius: 16 },
  fill: { flex: 1 },
  points: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    height: 64,
    paddingHorizontal: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: palette.primary.value,
  },
  ink: { color: INK },
}));
