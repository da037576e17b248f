import { observer } from 'mobx-react-lite';
import { useEffect, useState, type ReactNode, type RefObject } from 'react';

import { memberStore } from '@/account/member/MemberStore';
import { showSuccess } from '@/core/banner';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button } from '@/core/theme';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

import { AddressFields } from './AddressFields';
import { AddressSheet } from './AddressSheet';
import { cardsDelivery } from './CardsDelivery';
import { isComplete, type DeliveryAddress } from './delivery';

interface CardDeliveryAddressFormProps {
  /** Opens and closes the sheet that holds the form. */
  sheetRef: RefObject<Sheet | null>;
  /** What the form starts with; what was typed gives way when it changes. */
  savedAddress?: DeliveryAddress;
  /** Instead of closing the sheet after a save. */
  onSavePaymentAddress?(): void;
  /** The member wants no delivery after all. Without it, dismissing only closes the sheet. */
  onClose?(): void;
  /** Stands above the fields. */
  children?: ReactNode;
}

/** A message may open a second one above a checkout, whose address must outlive it. */
let openForms = 0;

/**
 * The address to which the membership card goes, in a sheet. The form lives as long as the screen that
 * holds it, whether the sheet is open or not: meanwhile the store holds the address kept on the phone.
 */
export const CardDeliveryAddressForm = observer(function CardDeliveryAddressForm({
  sheetRef,
  savedAddress,
  onSavePaymentAddress,
  onClose,
  children,
}: CardDeliveryAddressFormProps) {
  const [address, setAddress] = useState<Partial<DeliveryAddress>>(savedAddress ?? {});
  const [seen, setSeen] = useState(savedAddress);
  const [hasTried, setHasTried] = useState(false);
  if (seen !== savedAddress) {
    setSeen(savedAddress);
    setAddress(savedAddress ?? {});
  }

  useEffect(() => {
    void cardsDelivery.getShipingAddresses();
    void cardsDelivery.getCardsDeliveryFees();
    void cardsDelivery.getCardAddress();
    openForms += 1;
    return () => {
      openForms -= 1;
      if (openForms === 0) cardsDelivery.letGoOfAddress();
    };
  }, []);

  const closeSheet = () => sheetRef.current?.snapTo(1);

  const save = () => {
    setHasTried(true);
    if (!isComplete(address)) return;
    cardsDelivery.addCardAddress(address).catch(() => {}); // it still serves this time
    if (onSavePaymentAddress) {
      onSavePaymentAddress();
    } else if (memberStore.user) {
      // The screen beneath looks as before.
      showSuccess(translate('DATA_SAVED_SUCCESSFULLY'));
      closeSheet();
    } else {
      navigationStore.openRoute('renewalPaymentOptionsScreen', {
        orderType: 'renewal',
        enableCashOnDelivery: true,
        address,
      });
    }
  };

  const dismiss = () => {
    if (!onClose) {
      closeSheet();
      return;
    }
    cardsDelivery.removeCardAddress().catch(() => {});
    onClose();
  };

  return (
    <AddressSheet ref={sheetRef}>
      {children}
      <AddressFields
        address={address}
        showsErrors={hasTried}
        onChange={fields => setAddress(before => ({ ...before, ...fields }))}
      />
      <Button size="block" onPress={save}>
        {translate('CARDS_DELIVERY_ADD_ADDRESS_SAVE')}
      </Button>
      <Button size="block" variant="outlined" onPress={dismiss}>
        {translate('CARDS_DELIVERY_ADD_ADDRESS_DISMISS')}
      </Button>
    </AddressSheet>
  );
});
