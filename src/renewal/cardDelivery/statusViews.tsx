import { observer } from 'mobx-react-lite';
import { useEffect, useRef, type ReactNode } from 'react';
import { View, type ImageSourcePropType } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { renewalImages } from '@/assets/renewal';
import { navigationStore } from '@/core/navigation';
import { cardBranch, supportChat } from '@/core/services';
import { settingsStore } from '@/core/settingsStore';
import { translate } from '@/core/texts';
import { Button, createStyles, Heading, Typography, useTheme } from '@/core/theme';
import { paymentStore } from '@/payments/NewPaymentStore';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

import { CardDeliveryAddressForm } from './CardDeliveryAddressForm';
import { cardsDelivery } from './CardsDelivery';
import { ExtendedCardsDeliveryStatus } from './delivery';
import { IconRoundedContainer } from './IconRoundedContainer';

const { cardsDelivery: pictures } = renewalImages;

interface StatusProps {
  image: ImageSourcePropType;
  heading: string;
  text: string;
  /** The one step that fits, if any. */
  children?: ReactNode;
}

function Status({ image, heading, text, children }: StatusProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.status}>
      <IconRoundedContainer
        backgroundColor={palette.others.surface}
        radius={180}
        image={image}
        imageWidth={130}
        imageHeight={130}
      />
      <Heading color="primaryInk">{heading}</Heading>
      <Typography color="onSurfaceMediumEmphasis" textAlign="center">
        {text}
      </Typography>
      {children}
    </View>
  );
}

export const DeliveryRequestedStatus = () => (
  <Status
    image={pictures.deliveryRequested}
    heading={translate('CARDS_DELIVERY_PENDING')}
    text={translate('CARDS_DELIVERY_PENDING_DURATION')}
  />
);

export const CardsDeliveredStatus = () => (
  <Status
    image={pictures.cardsDelivered}
    heading={translate('CARDS_DELIVERY_DONE')}
    text={translate('CARDS_DELIVERY_CUSTOMER_SERVICE_MEESAGE')}
  >
    <Button onPress={() => supportChat.current?.showConversations()}>
      {translate('CARDS_DELIVERY_CUSTOMER_SERVICE')}
    </Button>
  </Status>
);

const renew = () => {
  if (memberStore.addresses.userAddresses.length > 0) {
    navigationStore.navigateTo('CardsDeliveryServiceScreen');
  } else {
    cardsDelivery.updateCardDeliveryStatus(ExtendedCardsDeliveryStatus.NO_ADDRESS);
  }
};

export const RenewMembershipStatus = () => (
  <Status
    image={pictures.renewalStatus}
    heading={translate('CARDS_DELIVERY_RENEW')}
    text={translate('CARDS_DELIVERY_RENEW_GUIDE')}
  >
    <Button onPress={renew}>{translate('CARDS_DELIVERY_RENEW_NOW')}</Button>
  </Status>
);

/** Whoever collects the card at the branch. It isn't made before the renewal is paid. */
export const BranchPickupStatus = observer(function BranchPickupStatus() {
  useEffect(() => {
    paymentStore.getMemberRenewal().catch(() => {});
  }, []);
  return (
    <Status
      image={pictures.renewalStatus}
      heading={translate('CARDS_DELIVERY_RENEW')}
      text={cardBranch.current?.cardBranchMessage ?? ''}
    >
      {paymentStore.bill.totalAmount > 0 && (
        <Button onPress={() => navigationStore.openRoute(settingsStore.renewalScreenName)}>
          {translate('CARDS_DELIVERY_RENEW_NOW')}
        </Button>
      )}
    </Status>
  );
});

export function NoAddressesStatus() {
  const sheet = useRef<Sheet>(null);
  return (
    <>
      <Status
        image={pictures.noAddresses}
        heading={translate('NO_ADDRESSES')}
        text={translate('CARDS_DELIVERY_ADDRESS_REQUEST')}
      >
        <Button onPress={() => sheet.current?.snapTo(0)}>
          {translate('CARDS_DELIVERY_ADD_ADDRESS')}
        </Button>
      </Status>
      <CardDeliveryAddressForm sheetRef={sheet} />
    </>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  status: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    padding: spacing(3),
  },
}));
