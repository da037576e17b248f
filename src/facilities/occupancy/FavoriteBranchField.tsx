import { observer } from 'mobx-react-lite';
import { TouchableOpacity, View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { facilitiesImages } from '@/assets/facilities';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';

import { clubsCapacityStore, type BranchOccupancy } from './ClubsCapacity';

/** The branch picked last, else the member's; a press opens the choice. */
export const FavoriteBranchField = observer(function FavoriteBranchField() {
  const styles = useStyles();
  const { palette } = useTheme();
  const chosen = clubsCapacityStore.selectedFavoriteBranch ?? memberStore.user?.favoriteBranch;
  const label = translate('CLUBS_OCCUPANCY_CHOOSE_CLUB');

  const choose = () =>
    navigationStore.navigateTo('dropdownOptions', {
      title: label,
      options: clubsCapacityStore.branchCapacity.slice(),
      selectProp: 'branchId',
      labelProp: 'title',
      selectedValue: chosen?.branchId,
      onSelect: branch => clubsCapacityStore.setSelectedFavoriteBranchId(branch as BranchOccupancy),
    });

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={[label, chosen?.title].filter(Boolean).join(', ')}
      style={styles.field}
      onPress={choose}
    >
      <View style={styles.texts}>
        <Typography variant="caption" color="onSurfaceMediumEmphasis">
          {label}
        </Typography>
        <Typography variant="subtitle1" color={chosen ? 'onSurface' : 'placeholder'}>
          {chosen?.title ?? translate('SELECT')}
        </Typography>
      </View>
      <View style={!isRTL && styles.forward}>
        <ExtendedSVG
          svgFile={facilitiesImages.wifi.arrowSVG}
          color={palette.others.onSurface}
          width={20}
          height={20}
        />
      </View>
    </TouchableOpacity>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: spacing(8),
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  texts: { flex: 1, gap: spacing(0.5) },
  forward: { transform: [{ rotate: '180deg' }] },
}));
