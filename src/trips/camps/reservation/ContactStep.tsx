import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { showError } from '@/core/banner';
import { translate } from '@/core/texts';
import { Button, Heading } from '@/core/theme';
import { isMobileNumber } from '@/ui/fields/localPhones';
import { TextField } from '@/ui/fields/TextField';

import { tripReserve } from '../../TripReserve';
import type { Booking } from './Booking';
import { isEmail } from './checks';

/** Whom the club calls if something happens at the camp. */
export const ContactStep = observer(function ContactStep({ booking }: { booking: Booking }) {
  const { campForm } = tripReserve;
  const { emergencyPhone: phone, emeregencyEmail: email } = campForm;
  const [isChecked, setIsChecked] = useState(false);
  const phoneError = isMobileNumber(phone)
    ? undefined
    : translate('PLEASE_ENTER_A_VALID_PHONE_NUMBER');
  const emailError = isEmail(email) ? undefined : translate('PLEASE_ENTER_A_VALID_EMAIL');

  const goOn = () => {
    setIsChecked(true);
    const error = phoneError ?? emailError;
    if (error) showError(error);
    else booking.goOn();
  };

  return (
    <>
      <Heading>{translate('EMERGENCY_CONTACTS')}</Heading>
      <TextField
        label={translate('PHONE')}
        kind="phone"
        value={phone ?? ''}
        error={isChecked ? phoneError : undefined}
        onChangeText={campForm.setEmeregencyPhone}
      />
      <TextField
        label={translate('EMAIL')}
        kind="email"
        value={email ?? ''}
        error={isChecked ? emailError : undefined}
        onChangeText={campForm.setEmeregencyEmail}
      />
      <Button size="block" onPress={goOn}>
        {translate('CONTINUE')}
      </Button>
    </>
  );
});
