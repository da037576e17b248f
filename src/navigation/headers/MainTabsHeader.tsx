import { observer } from 'mobx-react-lite';
import { TouchableOpacity } from 'react-native';

import { leadStore } from '@/account/leads/LeadStore';
import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { config } from '@/core/config';
import { useCountry } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, StyleConstants, Typography } from '@/core/theme';
import { CountryFlagComponent } from '@/ui/fields/CountryFlagComponent';

import { Bell } from './Bell';
import { GuestGreeting, HeaderCard, HeaderLogo, HeaderTitle } from './parts';

const changeCountry = () => navigationStore.navigateTo('changeCountry');

/** The header with the club's logo, for a member, a lead or a guest. */
export const MainTabsHeader = observer(function MainTabsHeader({ count }: { count?: number }) {
  if (memberStore.isLoggedIn) return <MemberHeader count={count} />;
  if (leadStore.accessToken) {
    return (
      <HeaderCard>
        <HeaderLogo />
        <HeaderTitle>{leadStore.leadDetails?.name}</HeaderTitle>
        <StagingLabel />
      </HeaderCard>
    );
  }
  return <GuestHeader count={count} />;
});

function MemberHeader({ count }: { count?: number }) {
  const styles = useStyles();
  return (
    <HeaderCard>
      <HeaderLogo />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={translate('CHANGE_COUNTRY')}
        style={styles.name}
        onPress={changeCountry}
      >
        <HeaderTitle>Tavrosa Clubs</HeaderTitle>
        <StagingLabel />
        <CountryFlag />
      </TouchableOpacity>
      <ExtendedSVG
        svgFile={images.sideMenu.settingsItem}
        color={StyleConstants.darkBlack}
        width={24}
        height={24}
        accessibilityLabel={translate('SETTINGS')}
        onPress={() => navigationStore.navigateTo('Settings')}
      />
      <Bell count={count} />
    </HeaderCard>
  );
}

const GuestHeader = ({ count }: { count?: number }) => (
  <HeaderCard>
    <GuestGreeting>
      <StagingLabel />
    </GuestGreeting>
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={translate('CHANGE_COUNTRY')}
      hitSlop={10}
      onPress={changeCountry}
    >
      <CountryFlag />
    </TouchableOpacity>
    <Bell count={count} />
  </HeaderCard>
);

function CountryFlag() {
  const { country } = useCountry();
  return country ? <CountryFlagComponent country={country} size={16} /> : null;
}

/** Tells testers that nothing here is real. */
const StagingLabel = () =>
  config.ENV_TYPE === 'staging' ? (
    <Typography variant="caption" style={{ color: StyleConstants.darkBlack }}>
      Staging
    </Typography>
  ) : null;

const useStyles = createStyles(({ spacing }) => ({
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
}));
