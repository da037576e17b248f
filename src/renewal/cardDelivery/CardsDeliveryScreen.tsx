import { observer } from 'mobx-react-lite';
import { useEffect, type ComponentType } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import ComponentWithLoading from '@/ui/pages/ComponentWithLoading';
import Header from '@/ui/pages/Header';

import { cardsDelivery } from './CardsDelivery';
import {
  DeliveryStatus,
  ExtendedCardsDeliveryStatus,
  type CardsDeliveryStatus as Status,
} from './delivery';
import { oldCardsDelivery } from './OldCardsDelivery';
import {
  BranchPickupStatus,
  CardsDeliveredStatus,
  DeliveryRequestedStatus,
  NoAddressesStatus,
  RenewMembershipStatus,
} from './statusViews';

/** Keys of the server's texts; that of "noAddress" does end in a blank. */
const StatusTitles: Record<Status['status'], string> = {
  [DeliveryStatus.DELIVERED]: 'CARDS_DELIVERY_HEADER_NO_ADDRESSES',
  [DeliveryStatus.PENDING]: 'CARDS_DELIVERY_HEADER_NO_ADDRESSES',
  [DeliveryStatus.notRequested]: 'CARDS_DELIVERY_HEADER_REQUEST_SENT',
  [DeliveryStatus.BranchPickup]: 'CARDS_DELIVERY_HEADER_REQUEST_SENT',
  [ExtendedCardsDeliveryStatus.NO_ADDRESS]: 'CARDS_DELIVERY_HEADER_REQUEST_SENT ',
  [ExtendedCardsDeliveryStatus.NO_RENEWAL]: 'CARDS_DELIVERY_HEADER_RENEWAL_NOT_PAID',
};

const StatusContent: Record<Status['status'], ComponentType> = {
  [DeliveryStatus.DELIVERED]: CardsDeliveredStatus,
  [DeliveryStatus.PENDING]: DeliveryRequestedStatus,
  [DeliveryStatus.notRequested]: RenewMembershipStatus,
  [DeliveryStatus.BranchPickup]: BranchPickupStatus,
  [ExtendedCardsDeliveryStatus.NO_ADDRESS]: NoAddressesStatus,
  [ExtendedCardsDeliveryStatus.NO_RENEWAL]: RenewMembershipStatus,
};

function CardsDeliveryStatus({ status }: Status) {
  const styles = useStyles();
  const Content = StatusContent[status];
  return (
    <View style={styles.screen}>
      <Header title={translate(StatusTitles[status])} />
      <Content />
    </View>
  );
}

/** Where the delivery of the membership card stands, and the step that comes next. */
export default observer(function CardsDeliveryScreen() {
  useEffect(() => {
    memberStore.addresses.getUserAddresses().catch(() => {}); // those held before still count
    void oldCardsDelivery.getUserCardsDeliveryStatus();
  }, []);

  const { status } = cardsDelivery.cardsDeliveryStatus;
  // A courier may have been ordered before this start, or on another phone.
  const isOnItsWay =
    status === DeliveryStatus.notRequested &&
    oldCardsDelivery.cardsDeliveryStatus.status === DeliveryStatus.PENDING;
  return (
    <ComponentWithLoading
      isLoading={
        memberStore.addresses.userAddressesLoading || oldCardsDelivery.cardsDeliveryStatusLoading
      }
    >
      <CardsDeliveryStatus status={isOnItsWay ? DeliveryStatus.PENDING : status} />
    </ComponentWithLoading>
  );
});

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
}));
