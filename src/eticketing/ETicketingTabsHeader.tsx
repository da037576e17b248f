import { useCallback, useEffect } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { useNewest, useScreenBackButton } from '@/ui/hooks';

import { BackgroundHeader } from './BackgroundHeader';
import { eTicketingStore } from './ETicketingStore';

export interface TabsHeaderProps {
  /** -1 for none. */
  selectedIndex: -1 | 0 | 1 | 2;
  /** In place of one step back. */
  onPressBack?(): void;
  /** A swipe from an iPhone's edge does the same, where one screen back would be wrong. */
  takesSwipes?: boolean;
  /** In place of what the tabs do; these run on the selected tab too. */
  onPressTabOne?(): void;
  onPressTabTwo?(): void;
  onPressTabThree?(): void;
}

/** The header with the three roads of e-ticketing, which also takes the back key. */
export function ETicketingTabsHeader({
  selectedIndex,
  onPressBack = navigationStore.back,
  takesSwipes = false,
  onPressTabOne,
  onPressTabTwo,
  onPressTabThree,
}: TabsHeaderProps) {
  const styles = useStyles();
  useEffect(() => void eTicketingStore.wallet.needWallet(), []);
  const goBack = useNewest(onPressBack);
  useScreenBackButton(
    useCallback(() => {
      goBack();
      return true;
    }, [goBack]),
    takesSwipes,
  );

  const tabs = [
    {
      text: 'ET_BUY_BUNDLES',
      open: () => navigationStore.navigateTo('ETicketingBundlesListScreen'),
      instead: onPressTabOne,
    },
    {
      text: 'ET_BUY_TICKETS',
      open: () => navigationStore.navigateTo('ETicketingDailyTicketsScreen'),
      instead: onPressTabTwo,
    },
    {
      text: 'ET_RESERVATIONS',
      open: () => navigationStore.navigateTo('ETicketingReservationsScreen'),
      instead: onPressTabThree,
    },
  ];
  return (
    <>
      <BackgroundHeader onBackHandler={goBack} />
      <View accessibilityRole="tablist" style={styles.tabs}>
        {tabs.map(({ text, open, instead }, index) => {
          const isSelected = index === selectedIndex;
          return (
            <TouchableOpacity
              key={text}
              accessibilityRole="tab"
              aria-selected={isSelected}
              style={[styles.tab, isSelected && styles.selected]}
              onPress={instead ?? (isSelected ? undefined : open)}
            >
              <Typography
                variant="subtitle2Bold"
                textAlign="center"
                style={isSelected ? styles.selectedText : undefined}
              >
                {translate(text)}
              </Typography>
            </TouchableOpacity>
          );
        })}
      </View>
    </>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  tabs: {
    flexDirection: 'row',
    gap: spacing(1),
    padding: spacing(1),
    backgroundColor: palette.others.surface,
  },
  tab: {
    flex: 1,
    minHeight: spacing(6),
    justifyContent: 'center',
    paddingHorizontal: spacing(0.5),
    borderRadius: spacing(1.5),
  },
  selected: { backgroundColor: palette.primary.value },
  selectedText: { color: palette.primary.contrast },
}));
