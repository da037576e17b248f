import { observer } from 'mobx-react-lite';
import { TouchableOpacity, View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { isSameId } from '@/core/ids';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { RadioMark } from '@/ui/fields/marks';

import { getPlacePickerItems } from './delivery';
import { oldCardsDelivery } from './OldCardsDelivery';

/** One of the member's addresses as the main API keeps it. */
export interface SavedAddress {
  memberAddressId: number;
  addressCategoryId?: number;
  addressDetails?: string;
  landmark?: string;
  zone?: string;
  governorateId?: number;
  mobileNumber?: string;
}

export const savedAddresses = () => memberStore.addresses.userAddresses as SavedAddress[];

interface AddressProps {
  address: SavedAddress;
  isSelected: boolean;
  selecteAddress(address: SavedAddress): unknown;
  updateAddress(address: SavedAddress): void;
}

export const Address = observer(function Address({
  address,
  isSelected,
  selecteAddress,
  updateAddress,
}: AddressProps) {
  const styles = useStyles();
  const { addressCategoryId, addressDetails, landmark, zone, governorateId, mobileNumber } =
    address;
  const kind = getPlacePickerItems().find(({ value }) => isSameId(value, addressCategoryId))?.label;
  const governorate = oldCardsDelivery.governorates.find(({ governmentId }) =>
    isSameId(governmentId, governorateId),
  )?.governmentName;

  return (
    <View style={styles.card}>
      <TouchableOpacity
        accessibilityRole="radio"
        accessibilityLabel={[kind, addressDetails].filter(Boolean).join(', ')}
        aria-checked={isSelected}
        activeOpacity={0.7}
        style={styles.choice}
        onPress={() => selecteAddress(address)}
      >
        <View style={styles.row}>
          <Typography style={styles.kind}>{kind}</Typography>
          <RadioMark isChosen={isSelected} />
        </View>
        {[addressDetails, landmark, zone, governorate, mobileNumber].map(
          (line, index) =>
            !!line && (
              <Typography key={index} variant="body2" color="onSurfaceMediumEmphasis">
                {line}
              </Typography>
            ),
        )}
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        style={styles.update}
        onPress={() => updateAddress(address)}
      >
        <Typography variant="body2" style={styles.link}>
          {translate('CARDS_DELIVERY_UPDATE_ADDRESS')}
        </Typography>
      </TouchableOpacity>
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    borderWidth: 1,
    borderColor: palette.others.outline,
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  choice: { gap: spacing(0.5), padding: spacing(2), paddingBottom: spacing(0.5) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  kind: { fontWeight: '700' },
  update: {
    alignSelf: 'flex-start',
    paddingHorizontal: spacing(2),
    paddingTop: spacing(0.5),
    paddingBottom: spacing(2),
  },
  link: { color: palette.common.link },
}));
