import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { LoadingState } from '@/core/enums';
import { isSameId } from '@/core/ids';
import { cardBranch } from '@/core/services';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { ValueRow } from '@/ui/ValueRow';

import { hasFee, withCurrency } from '../amounts';
import { Section } from '../Bill';
import { cardsDelivery } from '../cardDelivery/CardsDelivery';
import { DeliveryStatus, type DeliveryAddress } from '../cardDelivery/delivery';

/** How the new card reaches the member: from a branch, or by the courier. */
export const CardSection = observer(function CardSection({
  onWantDelivery,
}: {
  onWantDelivery(): void;
}) {
  const address = cardsDelivery.cardDeliveryAddress;
  return (
    <Section title={translate('CARD_DELIVERY_ADDRESS')}>
      {address ? (
        <AddressSummary address={address} onEdit={onWantDelivery} />
      ) : (
        <PickupNotice onWantDelivery={onWantDelivery} />
      )}
    </Section>
  );
});

/** The names of zone and city; their codes until the courier's list is there. */
function placeOf({ city, zone }: DeliveryAddress): string {
  const { shippingAddresses, shippingZones } = cardsDelivery;
  const cityName = shippingAddresses.find(({ id }) => isSameId(id, city))?.name ?? city;
  const zoneName = shippingZones[city]?.find(({ id }) => isSameId(id, zone))?.name ?? zone;
  return `${zoneName} - ${cityName}`;
}

const dismiss = () => {
  cardsDelivery.updateCardDeliveryStatus(DeliveryStatus.notRequested);
  cardsDelivery.removeCardAddress().catch(() => {});
};

const AddressSummary = observer(function AddressSummary({
  address,
  onEdit,
}: {
  address: DeliveryAddress;
  onEdit(): void;
}) {
  const styles = useStyles();
  const { cardsDeliveryFees } = cardsDelivery;
  return (
    <>
      <ValueRow label={translate('SELECTED_ADDRESS')} value={placeOf(address)} />
      {hasFee(cardsDeliveryFees) && (
        <ValueRow label={translate('CARD_DELIVERY_FEES')} value={withCurrency(cardsDeliveryFees)} />
      )}
      <View style={styles.buttons}>
        <Button size="small" style={styles.button} onPress={onEdit}>
          {translate('CARDS_DELIVERY_ADDRESS_EDIT')}
        </Button>
        <Button size="small" variant="outlined" style={styles.button} onPress={dismiss}>
          {translate('CARDS_DELIVERY_ADDRESS_DISMISS')}
        </Button>
      </View>
    </>
  );
});

const PickupNotice = observer(function PickupNotice({
  onWantDelivery,
}: {
  onWantDelivery(): void;
}) {
  const { getAddressesState, shippingFeesState } = cardsDelivery;
  const isOutOfOrder = [getAddressesState, shippingFeesState].includes(LoadingState.ERROR);
  const canHaveItSent =
    !memberStore.membership_id.toUpperCase().startsWith('KEN') && memberStore.user?.isMainMember;
  const pickup = cardBranch.current?.cardBranchMessage;
  return (
    <>
      {!!pickup && <Typography>{pickup}</Typography>}
      {canHaveItSent && (
        <>
          {!!pickup && (
            <Typography textAlign="center" color="onSurfaceMediumEmphasis">
              {translate('OR')}
            </Typography>
          )}
          <Button variant="outlined" size="block" disabled={isOutOfOrder} onPress={onWantDelivery}>
            {isOutOfOrder
              ? `${translate('RENEWAL_DELIVER_TO_HOME')} (${translate('TRY_LATER')})`
              : translate('RENEWAL_DELIVER_TO_HOME')}
          </Button>
        </>
      )}
    </>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  buttons: { flexDirection: 'row', gap: spacing(2) },
  button: { flex: 1 },
}));
