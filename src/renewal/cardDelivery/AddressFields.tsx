import { observer } from 'mobx-react-lite';

import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { Typography } from '@/core/theme';
import { SelectField } from '@/ui/fields/SelectField';
import { TextField } from '@/ui/fields/TextField';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';

import { cardsDelivery } from './CardsDelivery';
import { AddressFormKeys, type DeliveryAddress, type Place } from './delivery';
import { FeeRow } from './FeeRow';

const TEXT_FIELDS = [
  [AddressFormKeys.street, 'CARDS_DELIVERY_STREET', 'text', 45],
  [AddressFormKeys.building, 'CARDS_DELIVERY_BUILDING', 'number', 4],
  [AddressFormKeys.apartment, 'CARDS_DELIVERY_APARTMENT', 'number', 4],
  [AddressFormKeys.floor, 'CARDS_DELIVERY_FLOOR', 'number', 4],
] as const;

const optionsOf = (places: Place[] = []) =>
  places.map(({ id, name }) => ({ label: name, value: id }));

interface AddressFieldsProps {
  address: Partial<DeliveryAddress>;
  showsErrors: boolean;
  onChange(fields: Partial<DeliveryAddress>): void;
}

export const AddressFields = observer(function AddressFields({
  address,
  showsErrors,
  onChange,
}: AddressFieldsProps) {
  const { getAddressesState, shippingAddresses, shippingZones, cardsDeliveryFees } = cardsDelivery;
  const isLoading = [LoadingState.IDLE, LoadingState.LOADING].includes(getAddressesState);
  const errorOf = (key: keyof DeliveryAddress, textKey: string) =>
    showsErrors && !address[key] ? translate(`${textKey}_ERROR`) : undefined;

  return (
    <>
      {isLoading ? (
        <BackendResourceWrapper state={LoadingState.LOADING} />
      ) : (
        <>
          <SelectField
            label={translate('CARDS_DELIVERY_ADDRESS_CITY')}
            placeholder={translate('SELECT')}
            options={optionsOf(shippingAddresses)}
            value={address.city}
            error={errorOf('city', 'CARDS_DELIVERY_ADDRESS_CITY')}
            onChange={city => {
              // A zone of the old city would send the card to a place that doesn't exist.
              if (city !== address.city) onChange({ city, zone: '' });
            }}
          />
          <SelectField
            label={translate('CARDS_DELIVERY_ADDRESS_ZONE')}
            placeholder={translate('SELECT')}
            options={optionsOf(shippingZones[address.city ?? ''])}
            value={address.zone}
            error={errorOf('zone', 'CARDS_DELIVERY_ADDRESS_ZONE')}
            onChange={zone => onChange({ zone })}
          />
        </>
      )}
      {TEXT_FIELDS.map(([key, textKey, kind, maxLength]) => (
        <TextField
          key={key}
          label={translate(textKey)}
          kind={kind}
          maxLength={maxLength}
          selectTextOnFocus
          value={address[key] ?? ''}
          error={errorOf(key, textKey)}
          onChangeText={text => onChange({ [key]: text })}
        />
      ))}
      <Typography variant="body2">{translate('CARD_ADDRESS_DETAILS')}</Typography>
      <FeeRow fee={cardsDeliveryFees} />
    </>
  );
});
