import { observer } from 'mobx-react-lite';
import { useEffect, useState, type ReactNode, type RefObject } from 'react';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { Button, Typography } from '@/core/theme';
import { RadioOption } from '@/ui/fields/marks';
import { SelectField } from '@/ui/fields/SelectField';
import { TextField } from '@/ui/fields/TextField';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

import { AddressSheet } from '../cardDelivery/AddressSheet';
import { getPlacePickerItems } from '../cardDelivery/delivery';
import { FeeRow } from '../cardDelivery/FeeRow';
import { oldCardsDelivery } from '../cardDelivery/OldCardsDelivery';
import { addressInitialValues } from '../cardDelivery/oldDeliveryAddress';

interface OldCardDeliveryAddressFormProps {
  sheetRef: RefObject<Sheet | null>;
  /** The address is complete; it lies in the store. */
  onSavePaymentAddress(): void;
  onClose(): void;
  /** Stands above the fields. */
  children?: ReactNode;
}

/** The address to which the renewal's previous road has the card sent, in a sheet. */
export const OldCardDeliveryAddressForm = ({
  sheetRef,
  children,
  ...form
}: OldCardDeliveryAddressFormProps) => {
  // Every visit of the checkout starts with an empty address.
  useEffect(() => oldCardsDelivery.updateCardDeliveryAddress(addressInitialValues), []);
  return (
    <AddressSheet ref={sheetRef}>
      {children}
      <Fields {...form} />
    </AddressSheet>
  );
};

const Fields = observer(function Fields({
  onSavePaymentAddress,
  onClose,
}: Pick<OldCardDeliveryAddressFormProps, 'onSavePaymentAddress' | 'onClose'>) {
  const [hasTried, setHasTried] = useState(false);
  const { governorates, cardsDeliveryFees, updateCardDeliveryAddress: write } = oldCardsDelivery;
  const { addressCategoryId, addressDetails, governorateId, main } =
    oldCardsDelivery.cardDeliveryAddress ?? addressInitialValues;
  const places = getPlacePickerItems();
  const errorOf = (value: unknown, textKey: string) =>
    hasTried && !value ? translate(textKey) : undefined;

  useEffect(() => {
    // Runs each time the sheet opens.
    if (oldCardsDelivery.governorates.length === 0) void oldCardsDelivery.getGovernorates();
  }, []);

  const save = () => {
    setHasTried(true);
    if (addressCategoryId && addressDetails && governorateId) onSavePaymentAddress();
  };

  return (
    <>
      <SelectField
        label={translate('CARDS_DELIVERY_ADDRESS_TYPE')}
        options={places}
        value={addressCategoryId}
        error={errorOf(addressCategoryId, 'CARDS_DELIVERY_ADDRESS_TYPE_ERROR')}
        onChange={chosen =>
          write({
            addressCategoryId: chosen,
            addressCategoryLabel: places.find(({ value }) => value === chosen)?.label,
          })
        }
      />
      <TextField
        label={translate('CARDS_DELIVERY_ADDRESS')}
        value={addressDetails}
        error={errorOf(addressDetails, 'CARDS_DELIVERY_ADDRESS_ERROR')}
        onChangeText={text => write({ addressDetails: text })}
      />
      <SelectField
        label={translate('CARDS_DELIVERY_ADDRESS_GOVERNORATE')}
        options={governorates.map(({ governmentId, governmentName }) => ({
          label: governmentName,
          value: governmentId,
        }))}
        value={governorateId}
        error={errorOf(governorateId, 'CARDS_DELIVERY_ADDRESS_GOVERNORATE_ERROR')}
        onChange={chosen => {
          write({ governorateId: chosen });
          void oldCardsDelivery.getCardsDeliveryFees(chosen);
        }}
      />
      <Typography variant="body2">{translate('CARD_ADDRESS_DETAILS')}</Typography>
      <View accessibilityRole="radiogroup">
        <RadioOption
          label={translate('CARD_ADDRESS_MAIN')}
          isChosen={main}
          onPress={() => write({ main: true })}
        />
        <RadioOption
          label={translate('CARD_ADDRESS_TEMP')}
          isChosen={!main}
          onPress={() => write({ main: false })}
        />
      </View>
      {!!governorateId && <FeeRow fee={cardsDeliveryFees} />}
      <Button size="block" variant="outlined" onPress={onClose}>
        {translate('CARDS_DELIVERY_ADDRESS_DISMISS')}
      </Button>
      <Button size="block" onPress={save}>
        {translate('CARDS_DELIVERY_ADDRESS_SAVE')}
      </Button>
    </>
  );
});
