import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Image, TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore, type RouteName } from '@/core/navigation';
import { routeTable } from '@/core/services';
import { translate } from '@/core/texts';
import { createStyles, StyleConstants, Typography } from '@/core/theme';
import { useScreenReturn } from '@/ui/hooks';

import { CalendarSvgComponent, CartSvgComponent } from './drawings';
import { SportRervationStore } from './SportRervationStore';

const { counter } = SportRervationStore;

/** Above every screen of the sports tab: the way home, to the calendar and to the cart. */
export const SRSMainTabsHeader = observer(function SRSMainTabsHeader() {
  const styles = useStyles();
  const { cartCounter } = counter;
  // A place may have been paid or given back in “My academies”.
  useScreenReturn(counter.getCartCounter);
  return (
    <View style={styles.bar}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={translate('HOME')}
        onPress={() => navigationStore.resetTo('main')}
      >
        <Image source={images.headerLogo} resizeMode="contain" style={styles.logo} />
      </TouchableOpacity>
      <Typography variant="h6" numberOfLines={2} style={styles.title}>
        {translate('NEW_SRS_TITLE_HEADER')}
      </Typography>
      <Icon label={translate('NEW_SRS_CALENDAR_TITLE')} opens="srsCalendarScreen">
        <CalendarSvgComponent />
      </Icon>
      <Icon label={translate('NEW_SRS_CART_TITLE')} opens="sportsReservationCartScreen">
        <CartSvgComponent />
        {cartCounter > 0 && (
          <View style={styles.badge}>
            <Typography variant="overline" textAlign="center" style={styles.count}>
              {cartCounter}
            </Typography>
          </View>
        )}
      </Icon>
    </View>
  );
});

interface IconProps {
  label: string;
  opens: RouteName;
  children: ReactNode;
}

/** Guests sign in first. */
function Icon({ label, opens, children }: IconProps) {
  const styles = useStyles();
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={10}
      style={styles.icon}
      onPress={() => routeTable.current?.openFromOutside(opens)}
    >
      {children}
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    height: 88,
    paddingHorizontal: spacing(2),
    borderBottomStartRadius: spacing(2.5),
    borderBottomEndRadius: spacing(2.5),
    backgroundColor: palette.primary.value,
  },
  logo: { width: 40, height: 48 },
  title: { flex: 1, lineHeight: 22, fontWeight: '700', color: StyleConstants.darkBlack },
  icon: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: -7,
    end: -7,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 3,
    borderRadius: 8,
    justifyContent: 'center',
    backgroundColor: palette.others.bannerError,
  },
  count: { lineHeight: 14, fontWeight: '700', color: palette.common.white },
}));
